/*
 * Shows one weekday with its slots, either as checkboxes or as plain text. `canSave` makes the
 * choice: the checkboxes get all remaining props, among them the callback that reports a change,
 * while the text gets nothing but the hours. The card holds no hours itself, so a press shows once
 * the parent passes new `data` down.
 */
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { WEEK_DAY_TYPE } from '../../state/patientCare/consultationConstants';
import { createStyles } from '../../theme/styleSheet';
import { WorkTimeDisplay } from './WorkTimeDisplay';
import { WorkTimeSelect } from './WorkTimeSelect';

interface Props extends ComponentProps<typeof WorkTimeSelect> {
  /** Slots can be chosen; otherwise only the chosen ones are shown. */
  canSave: boolean;
  /**
   * Picks the name of the weekday; the slots are written as clock times and do not need it.
   */
  language: Language;
}

/** The hours of one day. */
export function WorkDayCard({ canSave, language, ...hours }: Props) {
  useTheme();
  return (
    <View style={styles.card}>
      <Text style={styles.day}>{WEEK_DAY_TYPE[hours.dataKey][language]}</Text>
      <View style={styles.slots}>
        {canSave ? <WorkTimeSelect {...hours} /> : <WorkTimeDisplay data={hours.data} />}
      </View>
    </View>
  );
}

const styles = createStyles({
  card: { marginTop: '$grid', paddingVertical: 14, paddingHorizontal: 20, backgroundColor: '$backgroundThirdColor' },
  day: { marginBottom: 6, fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor' },
  slots: { flexDirection: 'row', flexWrap: 'wrap' },
});
