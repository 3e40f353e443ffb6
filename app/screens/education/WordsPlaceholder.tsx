/*
 * Draws seven fading blocks of three lines each, to hold the place of a list of words.
 */
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { Placeholder, PlaceholderLine } from '../../components/CustomPlaceholder/Placeholder';
import { createStyles } from '../../theme/styleSheet';

export function WordsPlaceholder() {
  useTheme();
  const shapes = Array.from({ length: 7 }, (_, index) => (
    <View key={index} style={styles.word}>
      <PlaceholderLine width={120} height={18} />
      <PlaceholderLine width={200} />
      <PlaceholderLine width={160} />
    </View>
  ));
  return <Placeholder animate="fade" shapes={shapes} />;
}

/**
 * The height is fixed and includes the padding, so with the gap of 8 the seven blocks take up 777
 * in all.
 */
const styles = createStyles({
  word: { height: 103, marginBottom: 8, padding: 16, backgroundColor: '$backgroundThirdColor' },
});
