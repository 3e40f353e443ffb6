/*
 * Draws the loading skeleton of the suggestions: a title line, then rows with a round avatar,
 * three text lines and a button block, all fading together inside one `Placeholder`.
 */
import { View } from 'react-native';
import { useTheme } from '../../../context/ThemeManager';
import {
  Placeholder,
  PlaceholderBlock,
  PlaceholderLine,
  PlaceholderRound,
} from '../../../components/CustomPlaceholder/Placeholder';
import { createStyles } from '../../../theme/styleSheet';

/**
 * Seven rows of 76 take up 532 points below the title line. The rows never change order, so the
 * index serves as their key.
 */
const ROWS = 7;

/** Stands for the suggested people. */
export function ConnectionPlaceholder() {
  useTheme();
  return (
    <Placeholder
      animate="fade"
      style={styles.box}
      shapes={
        <>
          <PlaceholderLine width={160} height={18} />
          {Array.from({ length: ROWS }, (_, index) => (
            <View key={index} style={styles.row}>
              <PlaceholderRound size={50} />
              <View style={styles.lines}>
                <PlaceholderLine width="50%" />
                <PlaceholderLine width="90%" height={10} />
                <PlaceholderLine width="70%" height={10} style={styles.last} />
              </View>
              <PlaceholderBlock width={56} height={29} />
            </View>
          ))}
        </>
      }
    />
  );
}

/**
 * A row of 76 centres the avatar of 50, which leaves 13 points above and below it.
 */
const styles = createStyles({
  box: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', height: 76 },
  lines: { flex: 1, marginHorizontal: 15 },
  last: { marginBottom: 0 },
});
