import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { MONTH_NAME } from '../../state/meetup/monthNames';
import { Pictures } from '../../theme/morePictures';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { formatDay } from '../../utils/datePatterns';
import { Picture, type PictureSource } from '../Picture/Picture';
import { DimmingPressable } from '../Pressable/PressableOpacity';
import { addMonths, isDay, monthOf, partsOf, today as phoneToday, weeksOf, within } from './days';

const WEEKDAYS = {
  [Language.EN]: ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'],
  [Language.ZH]: ['日', '一', '二', '三', '四', '五', '六'],
};
const MONTHS = { [Language.EN]: MONTH_NAME, [Language.ZH]: MONTH_NAME.map((_, index) => `${index + 1}月`) };

interface MonthGridProps {
  /** Days are texts such as "2026-09-01". Earlier and later ones cannot be tapped, nor their months be reached. */
  first?: string;
  last?: string;
  chosen?: string;
  /** The current day, by default that of the phone's clock. Set it when the days follow another clock. */
  today?: string;
  marked?: readonly string[];
  markStyle?: StyleProp<ViewStyle>;
  onPressDay?: (day: string) => void;
  /** Gets the month that is shown from now on, such as "2026-09". */
  onChangeMonth?: (month: string) => void;
  /** The month at the start; by default that of the chosen day, or the present one. */
  startMonth?: string;
  onPressTitle?: (month: string) => void;
  /** From January and from Sunday on; by default in the member's language. */
  monthNames?: readonly string[];
  weekdayNames?: readonly string[];
}

interface ArrowProps {
  label: string;
  picture: PictureSource;
  disabled: boolean;
  onPress: () => void;
}
const Arrow = ({ label, picture, disabled, onPress }: ArrowProps) => (
  <DimmingPressable
    accessibilityLabel={label}
    disabled={disabled}
    style={[styles.arrow, disabled && styles.out]}
    onPress={onPress}
  >
    <Picture source={picture} style={styles.arrowIcon} />
  </DimmingPressable>
);

/** The days of one month, and the way to the months beside it. */
export function MonthGrid({ first, last, chosen, today = phoneToday(), marked, markStyle, ...props }: MonthGridProps) {
  useTheme();
  const language = useLanguage();
  const [firstMonth, lastMonth] = [first && monthOf(first), last && monthOf(last)];
  const [month, setMonth] = useState(
    () => props.startMonth ?? within(monthOf(isDay(chosen) ? chosen : today), firstMonth, lastMonth),
  );
  const [year, number] = partsOf(month);
  const monthName = (props.monthNames ?? MONTHS[language])[number - 1];
  const title = <Text style={styles.title}>{strings('medWord.year_month', { month: monthName, year })}</Text>;

  const turn = (count: number) => {
    const next = addMonths(month, count);
    setMonth(next);
    props.onChangeMonth?.(next);
  };

  const dayCell = (day: string) => {
    const isOut = day < (first ?? day) || day > (last ?? day);
    const isChosen = day === chosen;
    const isToday = day === today;
    return (
      <DimmingPressable
        testID={`day_${day}`}
        accessibilityLabel={formatDay(day, language)}
        aria-selected={isChosen}
        disabled={isOut || !props.onPressDay}
        style={styles.touch}
        onPress={() => props.onPressDay?.(day)}
      >
        <View style={[styles.day, marked?.includes(day) && [styles.marked, markStyle], isChosen && styles.chosen]}>
          <Text style={[styles.dayText, isToday && styles.today, isOut && styles.out, isChosen && styles.chosenText]}>
            {Number(day.slice(8))}
          </Text>
        </View>
      </DimmingPressable>
    );
  };

  return (
    <View>
      <View style={styles.header}>
        <Arrow
          label={strings('common.previous_month')}
          picture={Pictures.calendarPrevious}
          disabled={month <= (firstMonth ?? '')}
          onPress={() => turn(-1)}
        />
        {props.onPressTitle ? (
          <DimmingPressable testID="month_title" style={styles.titleArea} onPress={() => props.onPressTitle?.(month)}>
            {title}
            <Picture source={Pictures.opportunityIconDownArrow} style={styles.titleIcon} />
          </DimmingPressable>
        ) : (
          title
        )}
        <Arrow
          label={strings('common.next_month')}
          picture={Pictures.calendarNext}
          disabled={Boolean(lastMonth) && month >= lastMonth!}
          onPress={() => turn(1)}
        />
      </View>
      <View style={styles.week}>
        {(props.weekdayNames ?? WEEKDAYS[language]).map((name, index) => (
          <Text key={index} style={styles.weekday}>
            {name}
          </Text>
        ))}
      </View>
      <View style={styles.weeks}>
        {weeksOf(month).map((week, index) => (
          <View key={index} style={styles.week}>
            {week.map((day, weekday) => (
              <View key={day ?? weekday} style={styles.cell}>
                {day && dayCell(day)}
              </View>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

const ROW = 44;

const styles = createStyles({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 48 },
  arrow: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  arrowIcon: { width: 20, height: 20 },
  titleArea: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minWidth: 120, height: 44 },
  title: { fontSize: 16, fontWeight: '500', color: '$fontColor' },
  titleIcon: { width: 16, height: 16, marginLeft: 4 },
  // As high as the longest month, so that nothing below moves.
  weeks: { height: 6 * ROW },
  week: { flexDirection: 'row' },
  weekday: { flex: 1, fontSize: 12, lineHeight: 24, textAlign: 'center', color: '$grayDarkFont3' },
  cell: { flex: 1, height: ROW },
  touch: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  day: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 18,
  },
  marked: { borderColor: '$themeColor' },
  chosen: { borderColor: '$themeColor', backgroundColor: '$themeColor' },
  dayText: { fontSize: 15, color: '$fontColor2' },
  today: { fontWeight: '700', color: '$btnTheme' },
  out: { opacity: 0.3 },
  chosenText: { fontWeight: '500', color: ThemeColors.white },
});
