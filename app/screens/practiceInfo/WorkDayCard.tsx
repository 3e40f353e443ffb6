import { Text, View } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { DimmingPressable } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { WEEK_DAY_TYPE, type WeekDay, WORK_TIME_MAP } from '../../state/patientCare/consultationConstants';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { slotOf, toggleHour } from './workHours';

interface Props {
  dataKey: WeekDay;
  /** The hours at which the chosen slots begin. */
  data: readonly number[];
  onSelect: (day: WeekDay, hours: number[]) => void;
  /** Slots can be chosen; otherwise only the chosen ones are shown. */
  canSave: boolean;
  disabled?: boolean;
  language: Language;
}

const ALL_HOURS = WORK_TIME_MAP.map((slot) => parseInt(slot, 10));

const slotText = (hour: number) => {
  const { Start, End } = slotOf(hour);
  return `${Start} - ${End}`;
};

/** The hours of one day. */
export function WorkDayCard({ dataKey, data, onSelect, canSave, disabled, language }: Props) {
  useTheme();
  return (
    <View style={styles.card}>
      <Text style={styles.day}>{WEEK_DAY_TYPE[dataKey][language]}</Text>
      <View style={styles.slots}>
        {canSave
          ? ALL_HOURS.map((hour) => {
              const isChosen = data.includes(hour);
              return (
                <DimmingPressable
                  key={hour}
                  testID={`hour_${dataKey}_${hour}`}
                  role="checkbox"
                  aria-checked={isChosen}
                  disabled={disabled}
                  style={[styles.slot, styles.choice]}
                  onPress={() => onSelect(dataKey, toggleHour(data, hour))}
                >
                  <Picture
                    source={isChosen ? Images.profile.check_box_select : Images.profile.check_box_nor}
                    style={styles.mark}
                  />
                  <Text style={styles.text}>{slotText(hour)}</Text>
                </DimmingPressable>
              );
            })
          : data.map((hour) => (
              <Text key={hour} style={[styles.slot, styles.text]}>
                {slotText(hour)}
              </Text>
            ))}
        {!canSave && !data.length && <Text style={styles.none}>{strings('chronicPain.wort_time_empty')}</Text>}
      </View>
    </View>
  );
}

const styles = createStyles({
  card: { marginTop: '$grid', paddingVertical: 14, paddingHorizontal: 20, backgroundColor: '$backgroundThirdColor' },
  day: { marginBottom: 6, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  slots: { flexDirection: 'row', flexWrap: 'wrap' },
  slot: { width: '50%' },
  choice: { flexDirection: 'row', alignItems: 'center', height: 44 },
  mark: { width: 20, height: 20, marginRight: 8 },
  text: { fontSize: 14, lineHeight: 24, color: '$fontColor2' },
  none: { fontSize: 14, lineHeight: 24, color: '$grayDarkFont3' },
});
