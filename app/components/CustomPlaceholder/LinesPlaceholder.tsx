import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Placeholder, PlaceholderLine } from './Placeholder';

const ROWS = 10;

/** Stands for rows of text that are still loading. */
export function LinesPlaceholder() {
  useTheme();
  const shapes = Array.from({ length: ROWS }, (_, index) => (
    <View key={index} style={styles.row}>
      <PlaceholderLine width="70%" height={16} />
      <PlaceholderLine width="40%" />
    </View>
  ));
  return <Placeholder animate="fade" shapes={shapes} />;
}

const styles = createStyles({
  row: {
    paddingTop: 16,
    paddingBottom: 8,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
});
