import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Placeholder, PlaceholderLine, type PlaceholderProps, PlaceholderRound } from './Placeholder';

/** Stands for the rows of a profile that is still loading. */
export function ProfilePlaceholder({ itemCount, ...placeholder }: PlaceholderProps & { itemCount: number }) {
  useTheme();
  return (
    <Placeholder
      {...placeholder}
      shapes={Array.from({ length: itemCount }, (_, index) => (
        <View key={index} style={styles.row}>
          <PlaceholderRound size={50} />
          <View style={styles.lines}>
            <PlaceholderLine width="90%" />
            <PlaceholderLine width="90%" />
          </View>
        </View>
      ))}
    />
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  lines: { flex: 1, marginLeft: 16, marginBottom: -8 },
});
