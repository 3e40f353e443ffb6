import { useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { MaskedModal } from '../Modal/MaskedModal';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { inYear, isDay, monthOf, partsOf, sameDayIn, today, within } from './days';
import { MonthGrid } from './MonthGrid';
import { YearGrid } from './YearGrid';

export interface DateRange {
  /** Days are texts such as "2026-09-01". */
  first?: string;
  last?: string;
}
interface Props extends DateRange {
  label?: string;
  day?: string | null;
  onConfirm: (day: string) => void;
  onClose: () => void;
}

const WIDEST = 380;
/** How far the years reach when no last day is given. */
const YEARS_AHEAD = 20;

/** Asks for a day. */
export function DateDialog({ label, day, first = '1900-01-01', last, onConfirm, onClose }: Props) {
  useTheme();
  const { width } = useWindowDimensions();
  const [chosen, setChosen] = useState(() => within(isDay(day) ? day : today(), first, last));
  const [month, setMonth] = useState(monthOf(chosen));
  const [isChoosingYear, setChoosingYear] = useState(false);
  const [year] = partsOf(month);

  const changeYear = (next: number) => {
    const moved = within(sameDayIn(inYear(month, next), chosen), first, last);
    setChosen(moved);
    setMonth(monthOf(moved));
    setChoosingYear(false);
  };
  const button = (text: string, onPress: () => void, isMain?: boolean) => (
    <PressableOpacity testID={isMain ? 'date_confirm' : 'date_cancel'} style={styles.button} onPress={onPress}>
      <Text style={[styles.buttonText, isMain && styles.confirm]}>{text}</Text>
    </PressableOpacity>
  );

  return (
    <MaskedModal visible label={label} onPressMask={onClose}>
      <View style={[styles.card, { width: Math.min(width - 24, WIDEST) }]}>
        <View style={styles.content}>
          {isChoosingYear ? (
            <YearGrid
              first={partsOf(monthOf(first))[0]}
              last={last ? partsOf(monthOf(last))[0] : partsOf(monthOf(today()))[0] + YEARS_AHEAD}
              chosen={year}
              onPressYear={changeYear}
            />
          ) : (
            <MonthGrid
              first={first}
              last={last}
              chosen={chosen}
              startMonth={month}
              onPressDay={setChosen}
              onPressTitle={(shown) => {
                setMonth(shown);
                setChoosingYear(true);
              }}
            />
          )}
        </View>
        <View style={styles.buttons}>
          {button(strings('common.cancel'), onClose)}
          {button(strings('common.confirm'), () => onConfirm(chosen), true)}
        </View>
      </View>
    </MaskedModal>
  );
}

const styles = createStyles({
  card: { paddingTop: 8, borderRadius: 12, overflow: 'hidden', backgroundColor: '$backgroundThirdColor' },
  // A month with its header, so that the years take the same room.
  content: { height: 344, paddingHorizontal: 8 },
  buttons: { flexDirection: 'row', borderTopWidth: 0.5, borderTopColor: '$borderColor2' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', height: 52 },
  buttonText: { fontSize: 16, color: '$fontColor2' },
  confirm: { fontWeight: '500', color: '$btnTheme' },
});
