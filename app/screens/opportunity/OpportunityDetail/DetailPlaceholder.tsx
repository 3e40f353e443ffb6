/*
 * Draws the fading grey shapes that stand in for an opportunity's detail page. The caller gives
 * the height of the picture, so that this block can match the real one; the other sizes are fixed
 * here.
 */
import { View } from 'react-native';
import { Placeholder, PlaceholderBlock, PlaceholderLine } from '../../../components/CustomPlaceholder/Placeholder';
import { useTheme } from '../../../context/ThemeManager';
import { createStyles } from '../../../theme/styleSheet';

export function DetailPlaceholder({ pictureHeight }: { pictureHeight: number }) {
  useTheme();
  return (
    <Placeholder
      animate="fade"
      shapes={
        <>
          <PlaceholderBlock height={pictureHeight} style={styles.picture} />
          <View style={styles.column}>
            <PlaceholderLine width={80} height={20} />
            <PlaceholderLine height={22} />
            <PlaceholderLine width="60%" height={22} style={styles.title} />
            <PlaceholderLine width="40%" />
            <PlaceholderLine width="70%" style={styles.title} />
            <View style={styles.numbers}>
              <PlaceholderBlock height={70} style={styles.number} />
              <PlaceholderBlock height={70} style={styles.number} />
            </View>
            <PlaceholderLine />
            <PlaceholderLine />
            <PlaceholderLine width="80%" />
          </View>
        </>
      }
    />
  );
}

/**
 * `title` goes on the last line of a group, where its margin of 28 sets the group off from the
 * next. `numbers` repeats the row and the gap of 12 used for the cards of spots and duration, so a
 * change there belongs here too.
 */
const styles = createStyles({
  picture: { borderRadius: 0 },
  column: { paddingTop: 12, paddingHorizontal: 16 },
  title: { marginBottom: 28 },
  numbers: { flexDirection: 'row', gap: 12, marginBottom: 32 },
  number: { flex: 1 },
});
