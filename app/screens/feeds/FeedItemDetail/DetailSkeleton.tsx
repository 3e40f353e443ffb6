import { View } from 'react-native';
import {
  Placeholder,
  PlaceholderBlock,
  PlaceholderLine,
  PlaceholderRound,
} from '../../../components/CustomPlaceholder/Placeholder';
import { useTheme } from '../../../context/ThemeManager';
import { ScreenMetrics } from '../../../theme/metrics';
import { createStyles } from '../../../theme/styleSheet';

const LINES = ['100%', '96%', '100%', '92%', '60%'] as const;

const lines = () =>
  LINES.map((width, index) => <PlaceholderLine key={index} width={width} height={14} style={styles.line} />);

/** Stands for the text of an article while the rest of it is known. */
export const TextSkeleton = () => <Placeholder animate="fade" style={styles.text} shapes={<>{lines()}</>} />;

/** Stands for the item while it loads: its author and its first lines. */
export function DetailSkeleton() {
  useTheme();
  return (
    <Placeholder
      animate="fade"
      style={styles.page}
      shapes={
        <>
          <View style={styles.author}>
            <PlaceholderRound size={40} />
            <View style={styles.names}>
              <PlaceholderLine width={140} />
              <PlaceholderLine width={200} height={10} />
            </View>
          </View>
          {lines()}
          <PlaceholderBlock height={160} style={styles.picture} />
        </>
      }
    />
  );
}

const styles = createStyles({
  page: { flex: 1, padding: 16, paddingTop: 20, backgroundColor: '$backgroundThirdColor' },
  author: { flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
  names: { flex: 1, marginLeft: 10, paddingTop: 8 },
  line: { marginBottom: 10 },
  picture: { marginTop: 10 },
  // So high that what follows an article does not show before the article.
  text: { height: ScreenMetrics.screen.height, marginTop: 24, marginHorizontal: 16 },
});
