/*
 * Draws one narrow card with a title, a number and its change against an earlier period. The
 * caller decides whether the numbers are known: a text in `unknown` replaces both of them, and the
 * change then takes neither the rise nor the fall colour.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import { createStyles } from '../../../theme/styleSheet';

interface Props {
  title: string;
  value: number;
  change: number;
  /** Shown in place of both numbers while they are not known. */
  unknown?: string;
  /** With which period it is compared. */
  compared: string;
}

export function FigureCard({ title, value, change, unknown, compared }: Props) {
  useTheme();
  // Three of these cards share a row inside page margins of 16 on both sides. In a window 375
  // wide, (375 - 32) / 3 - 6 gives about 108.3, so about 18 is left over for the two gaps.
  const width = (useWindowDimensions().width - 32) / 3 - 6;
  // A positive change needs its plus sign added, since a number prints without one: 5 becomes
  // "+5", while -5 already brings its minus.
  const rises = change > 0;
  return (
    <View style={[styles.card, { width }]}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.value}>{unknown ?? value}</Text>
      <Text style={styles.compared}>
        {compared}{' '}
        <Text style={!unknown && (rises ? styles.rise : styles.fall)}>
          {unknown ?? (rises ? `+${change}` : change)}
        </Text>
      </Text>
    </View>
  );
}

const styles = createStyles({
  card: { paddingVertical: 14, paddingHorizontal: 10, borderRadius: 10, backgroundColor: '$backgroundThirdColor' },
  title: { fontSize: 13, lineHeight: 18, color: '$commonDarkFont2' },
  value: { marginVertical: 4, fontSize: 28, lineHeight: 36, fontWeight: '600', color: '$fontColor' },
  compared: { fontSize: 11, lineHeight: 16, color: '$grayDarkFont3' },
  rise: { fontWeight: '500', color: '#45D69D' },
  fall: { fontWeight: '500', color: '#FC6C6C' },
});
