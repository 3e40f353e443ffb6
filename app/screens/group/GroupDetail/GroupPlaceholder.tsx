/*
 * Draws grey shapes in the rough outline of an institution's page while its data is loading: a
 * wide picture, a card of text lines and a row of scenery blocks. It takes no props and scales the
 * picture to the window.
 */
import { useWindowDimensions, View } from 'react-native';
import { Placeholder, PlaceholderBlock, PlaceholderLine } from '../../../components/CustomPlaceholder/Placeholder';
import { useTheme } from '../../../context/ThemeManager';
import { createStyles } from '../../../theme/styleSheet';

export function GroupPlaceholder() {
  useTheme();
  const { width } = useWindowDimensions();
  // The picture's height follows the width at 198 to 375, so a window 390 wide gives 205.92,
  // floored to 205.
  return (
    <Placeholder
      animate="fade"
      shapes={
        <>
          <PlaceholderBlock width={width} height={Math.floor((198 * width) / 375)} style={styles.picture} />
          <View style={styles.card}>
            <View style={styles.head}>
              <PlaceholderBlock width={48} height={48} />
              <PlaceholderLine width="50%" style={styles.place} />
            </View>
            <PlaceholderLine width="90%" height={20} />
            <PlaceholderLine width="60%" height={20} style={styles.name} />
            <PlaceholderLine />
            <PlaceholderLine />
            <PlaceholderLine width="70%" />
          </View>
          <View style={styles.scenery}>
            <PlaceholderBlock width={164} height={91} />
            <PlaceholderBlock width={91} height={91} />
            <PlaceholderBlock width={91} height={91} />
          </View>
        </>
      }
    />
  );
}

/**
 * The scenery blocks are meant to run off the edge: 164 + 91 + 91 with two gaps of 12 make 370,
 * and the padding brings it to 402, more than a window 375 wide. overflow cuts off the rest. The
 * picture's radius of 0 keeps its corners square against the screen edges.
 */
const styles = createStyles({
  picture: { borderRadius: 0 },
  card: { padding: 16, backgroundColor: '$backgroundThirdColor' },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 16 },
  place: { marginLeft: 12, marginBottom: 0 },
  name: { marginBottom: 16 },
  scenery: {
    flexDirection: 'row',
    gap: 12,
    marginTop: '$grid',
    padding: 16,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
});
