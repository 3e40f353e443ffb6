import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Placeholder, PlaceholderBlock, PlaceholderLine, type PlaceholderProps, PlaceholderRound } from './Placeholder';

/** Stands for a section of positions or schools that is still loading. */
export function ExperiencePlaceholder({ itemCount = 1, ...placeholder }: PlaceholderProps & { itemCount?: number }) {
  useTheme();
  return (
    <Placeholder
      {...placeholder}
      style={styles.section}
      shapes={
        <>
          <View style={[styles.row, styles.title]}>
            <PlaceholderBlock width={200} height={20} />
            <PlaceholderRound size={22} />
          </View>
          {Array.from({ length: itemCount }, (_, index) => (
            <View key={index} style={styles.row}>
              <PlaceholderBlock width={40} height={40} />
              <View style={styles.lines}>
                <PlaceholderLine width={87} height={20} />
                <PlaceholderLine width="80%" height={20} />
                <PlaceholderLine width={80} height={20} />
              </View>
            </View>
          ))}
        </>
      }
    />
  );
}

const styles = createStyles({
  section: { backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    marginHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  title: { justifyContent: 'space-between' },
  lines: { flex: 1, marginLeft: 12, marginBottom: -8 },
});
