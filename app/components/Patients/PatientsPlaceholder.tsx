/*
 * Draws eight grey rows in place of a list of patients, with the avatar size, height and margins
 * of `PatientsItem`, so that little moves when real rows take over.
 */
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Placeholder, PlaceholderLine, PlaceholderRound } from '../CustomPlaceholder/Placeholder';

const ROWS = 8;

/**
 * A function, because `styles` is defined further down and cannot be read while the module is
 * still loading.
 */
const shapes = () =>
  Array.from({ length: ROWS }, (_, index) => (
    <View key={index} style={styles.row}>
      <PlaceholderRound size={44} />
      <View style={styles.texts}>
        <PlaceholderLine width="40%" height={16} />
        <PlaceholderLine width="70%" />
      </View>
    </View>
  ));

export function PatientsPlaceholder() {
  useTheme();
  return <Placeholder animate="fade" shapes={shapes()} style={styles.rows} />;
}

const styles = createStyles({
  rows: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center', height: 76, paddingHorizontal: 16 },
  texts: { flex: 1, marginLeft: 12 },
});
