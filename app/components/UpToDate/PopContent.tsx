import { Text } from 'react-native';
import { strings } from '../../services/translations';
import type { PendingSummary } from '../../state/uptodate/learningRecords';
import { wholePercent } from '../../state/uptodate/percentile';
import { createStyles } from '../../theme/styleSheet';
import { nowInChina } from '../../utils/chinaTime';

/** Says how well the member learned yesterday. */
export function PopContent({ Percentile }: PendingSummary) {
  const yesterday = nowInChina().subtract(1, 'day');
  return (
    <Text style={styles.text}>
      {strings('academy.summary1', { month: yesterday.month() + 1, day: yesterday.date() })}
      <Text style={styles.percentage}>{wholePercent(Percentile)}%</Text>
      {strings('academy.summary3')}
    </Text>
  );
}

const styles = createStyles({
  text: { fontSize: 14, lineHeight: 25, color: '$fontColor2' },
  percentage: { fontSize: 20, lineHeight: 25, color: '$themeColor' },
});
