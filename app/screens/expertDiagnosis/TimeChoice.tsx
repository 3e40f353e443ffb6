/*
 * Lets the user pick a day from a month grid and one of the fixed slots, and turns such a pick
 * into a complete date. TimeChoice holds no pick itself: it draws the one it is given and reports
 * a change through onPick. timeOf joins day and slot, and isOpenTime builds on it to tell whether
 * the pick can still be used.
 */
import { Text, View } from 'react-native';
import { MonthGrid } from '../../components/DatePicker/MonthGrid';
import { DimmingPressable } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { DIAGNOSIS_SLOTS, hasBegun, isMeetingDay } from '../../state/edChoose/bookingRules';
import type { DiagnosisDate } from '../../state/edChoose/expertDiagnosis';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { chinaZone, todayInChina } from '../../utils/chinaTime';
import { showRootToast } from '../../utils/rootToast';
import { headingStyles } from './headingStyles';

/** A day and the place of a slot, as far as they are picked. */
export interface PickedTime {
  Day?: string;
  slot?: number;
}

/**
 * Gives undefined until both halves are there. The slot is compared with index rather than tested
 * for truth, so a slot 0 would count as picked.
 */
export function timeOf({ Day, slot }: PickedTime): DiagnosisDate | undefined {
  const times = DIAGNOSIS_SLOTS.find(({ index }) => index === slot);
  return Day && times ? { Day, ...times } : undefined;
}

/** Both are picked, and the time has not come yet. */
export function isOpenTime(picked: PickedTime) {
  const time = timeOf(picked);
  return Boolean(time && !hasBegun(time));
}

interface Props {
  picked: PickedTime;
  onPick: (picked: PickedTime) => void;
}

/** The days and slots on which experts meet. */
export function TimeChoice({ picked, onPick }: Props) {
  useTheme();
  const { Day, slot } = picked;
  const today = todayInChina();
  // Only the changed half is reported, here and for the slot, so the receiver has to keep the
  // other one. A day without meetings still reports Day: undefined, which clears a day picked
  // before instead of leaving it marked.
  const onDateChange = (day: string) => {
    if (!isMeetingDay(day)) showRootToast('只能选择周一至周四', true);
    onPick({ Day: isMeetingDay(day) ? day : undefined });
  };
  const selectSegmentAtIndex = (index: number) => onPick({ slot: index });
  return (
    <>
      <Text style={headingStyles.heading}>选择会诊日期</Text>
      <View style={styles.calendar}>
        <MonthGrid first={today} today={today} chosen={Day} onPressDay={onDateChange} />
      </View>
      <Text style={headingStyles.heading}>{`选择会诊时间${chinaZone()}`}</Text>
      <View style={styles.slots}>
        {DIAGNOSIS_SLOTS.map(({ index, StartTime, EndTime }) => {
          // Without a day no slot counts as over, so a slot may be picked first.
          const isOver = Boolean(Day) && hasBegun({ Day: Day!, StartTime });
          // A slot picked for a later day may have begun on a newly picked one. It is then shown
          // as unpicked though it stays in picked, and isOpenTime turns false as well.
          const isPicked = index === slot && !isOver;
          return (
            <DimmingPressable
              key={index}
              testID={`ed_slot_${index}`}
              accessibilityRole="radio"
              aria-checked={isPicked}
              disabled={isOver}
              style={[styles.slot, isPicked && styles.picked, isOver && styles.over]}
              onPress={() => selectSegmentAtIndex(index)}
            >
              <Text style={[styles.slotText, isPicked && styles.pickedText]}>{`${StartTime} - ${EndTime}`}</Text>
            </DimmingPressable>
          );
        })}
      </View>
    </>
  );
}

const styles = createStyles({
  calendar: { marginBottom: 20, paddingHorizontal: 8, borderRadius: 12, backgroundColor: '$backgroundThirdColor' },
  slots: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  slot: {
    flexGrow: 1,
    flexBasis: '40%',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '$actionSheetBorder',
  },
  picked: { backgroundColor: ThemeColors.theme },
  over: { opacity: 0.4 },
  slotText: { fontSize: 15, lineHeight: 20, color: '$fontColor2' },
  pickedText: { color: ThemeColors.white },
});
