import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { OpportunitySummary } from '../../state/opportunity/opportunitySummary';
import { createStyles } from '../../theme/styleSheet';

type Props = { item: Pick<OpportunitySummary, 'NumberWanted' | 'NumberFulfilled' | 'Duration'> };

/** How many places of an opportunity are taken, and how long it lasts. */
export function OpportunityCardFooter({ item: { NumberWanted, NumberFulfilled, Duration } }: Props) {
  useTheme();
  const share = NumberWanted ? Math.min(1, (NumberFulfilled ?? 0) / NumberWanted) : 0;
  return (
    <View>
      {Boolean(NumberWanted) && (
        <View style={styles.track}>
          <View style={[styles.taken, { width: `${(share * 100).toFixed(2)}%` as `${number}%` }]} />
        </View>
      )}
      {Boolean(NumberWanted || Duration) && (
        <View style={styles.row}>
          {Boolean(NumberWanted) && (
            <Text style={styles.value}>
              {NumberFulfilled ? `${NumberFulfilled}/${NumberWanted}` : NumberWanted}
              <Text style={styles.unit}> {strings('opportunity.spots')}</Text>
            </Text>
          )}
          {Boolean(Duration) && (
            <Text style={[styles.value, styles.duration]}>
              {Duration}
              <Text style={styles.unit}> {strings('opportunity.days')}</Text>
            </Text>
          )}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  track: { height: 3, marginTop: 24, borderRadius: 2, overflow: 'hidden', backgroundColor: '$progressBack' },
  taken: { height: '100%', backgroundColor: '$themeColor' },
  row: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 12 },
  value: { fontSize: 13, lineHeight: 18, color: '$fontColor2' },
  unit: { color: '$grayDarkFont3' },
  duration: { marginLeft: 30 },
});
