/*
 * Lists the chosen slots of a day as text, or a line saying that there are none. Each slot takes
 * half the width and the texts come without a container, so the parent has to lay them out in a
 * wrapping row, as `WorkDayCard` does.
 */
import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { slotText } from './workHours';

/** The chosen slots of a day, by the hours at which they begin. */
export function WorkTimeDisplay({ data }: { data: readonly number[] }) {
  useTheme();
  if (!data.length) return <Text style={[styles.text, styles.none]}>{strings('chronicPain.wort_time_empty')}</Text>;
  return data.map((hour) => (
    <Text key={hour} style={[styles.text, styles.slot]}>
      {slotText(hour)}
    </Text>
  ));
}

const styles = createStyles({
  text: { fontSize: 14, lineHeight: 24, color: '$fontColor2' },
  slot: { width: '50%' },
  none: { color: '$grayDarkFont3' },
});
