import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Placeholder, PlaceholderBlock, PlaceholderLine, type PlaceholderProps, PlaceholderRound } from './Placeholder';

/** Stands for the cards of a feed that is still loading. */
export function FeedItemPlaceholder({ itemCount, animate }: PlaceholderProps & { itemCount: number }) {
  useTheme();
  return (
    <Placeholder
      animate={animate}
      shapes={Array.from({ length: itemCount }, (_, index) => (
        <View key={index} style={styles.card}>
          <View style={styles.author}>
            <PlaceholderRound size={40} style={styles.avatar} />
            <View style={styles.lines}>
              <PlaceholderLine width="90%" />
              <PlaceholderLine width="50%" style={styles.lastLine} />
            </View>
          </View>
          <PlaceholderBlock height={56} />
        </View>
      ))}
    />
  );
}

const styles = createStyles({
  card: { marginBottom: '$grid', padding: 16, backgroundColor: '$backgroundThirdColor' },
  author: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  avatar: { marginRight: 12 },
  lines: { flex: 1 },
  lastLine: { marginBottom: 0 },
});
