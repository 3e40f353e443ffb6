/*
 * Draws a checkbox for each slot that can be offered and reports the day's new hours when one is
 * pressed. What is ticked comes from `data` alone, so the parent has to store the reported list
 * and pass it back.
 */
import { Text } from 'react-native';
import { Picture } from '../../components/Picture/Picture';
import { DimmingPressable } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { type WeekDay, WORK_TIME_MAP } from '../../state/patientCare/consultationConstants';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { slotText, toggleHour } from './workHours';

interface Props {
  dataKey: WeekDay;
  /** The hours at which the chosen slots begin. */
  data: readonly number[];
  disabled?: boolean;
  /**
   * Gets the whole new list of the day, not just the pressed hour, so the receiver can replace the
   * old list with it.
   */
  onSelect: (day: WeekDay, hours: number[]) => void;
}

/**
 * `parseInt` stops at the first character that is no digit, so a slot written as "8:00" would give
 * 8. This is the form in which `hoursOf` reads saved hours, and that makes the two comparable.
 */
const ALL_HOURS = WORK_TIME_MAP.map((slot) => parseInt(slot, 10));

/** All slots of a day, to choose from. */
export function WorkTimeSelect({ dataKey, data, disabled, onSelect }: Props) {
  useTheme();
  return ALL_HOURS.map((hour) => {
    // A held hour that is no slot, such as 9 between slots at 8 and 10, ticks no box. It still
    // stays in `data`, because `toggleHour` adds or removes the pressed hour alone.
    const isChosen = data.includes(hour);
    return (
      <DimmingPressable
        key={hour}
        testID={`hour_${dataKey}_${hour}`}
        role="checkbox"
        aria-checked={isChosen}
        disabled={disabled}
        style={styles.choice}
        onPress={() => onSelect(dataKey, toggleHour(data, hour))}
      >
        <Picture
          source={isChosen ? Images.profile.check_box_select : Images.profile.check_box_nor}
          style={styles.mark}
        />
        <Text style={styles.text}>{slotText(hour)}</Text>
      </DimmingPressable>
    );
  });
}

const styles = createStyles({
  choice: { flexDirection: 'row', alignItems: 'center', width: '50%', height: 44 },
  mark: { width: 20, height: 20, marginRight: 8 },
  text: { fontSize: 14, lineHeight: 24, color: '$fontColor2' },
});
