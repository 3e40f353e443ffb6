import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import {
  Placeholder,
  PlaceholderBlock,
  PlaceholderLine,
  type PlaceholderProps,
} from '../CustomPlaceholder/Placeholder';

interface Props extends PlaceholderProps {
  itemCount: number;
}

/** Stands for the rows of a search result that are still loading. */
export function GlobalItemPlaceholder({ itemCount, animate }: Props) {
  useTheme();
  return (
    <Placeholder
      animate={animate}
      shapes={Array.from({ length: itemCount }, (_, index) => (
        <View key={index} style={styles.card}>
          <PlaceholderBlock width={50} height={50} />
          <View style={styles.lines}>
            <PlaceholderLine width="90%" />
            <PlaceholderLine width="90%" />
            <PlaceholderLine width="50%" style={styles.lastLine} />
          </View>
        </View>
      ))}
    />
  );
}

const styles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 80,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  lines: { flex: 1, marginLeft: 12 },
  lastLine: { marginBottom: 0 },
});
