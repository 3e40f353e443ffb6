import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Placeholder, PlaceholderBlock, PlaceholderLine, type PlaceholderProps } from './Placeholder';

const SHOWN = 4;

/** Stands for the strip of hot circles with its title. */
export function HotCirclePlaceholder({ animate }: PlaceholderProps) {
  useTheme();
  return (
    <Placeholder
      animate={animate}
      shapes={
        <View style={styles.section}>
          <PlaceholderLine width={110} height={22} style={styles.title} />
          <View style={styles.row}>
            {Array.from({ length: SHOWN }, (_, index) => (
              <View key={index} style={styles.circle}>
                <PlaceholderBlock width={70} height={70} style={styles.picture} />
                <PlaceholderLine width={60} height={22} style={styles.name} />
              </View>
            ))}
          </View>
        </View>
      }
    />
  );
}

const styles = createStyles({
  section: { paddingLeft: 16 },
  title: { marginBottom: 12 },
  row: { flexDirection: 'row', overflow: 'hidden' },
  circle: { alignItems: 'center', width: 72, marginRight: 16 },
  picture: { borderRadius: 8 },
  name: { marginTop: 6, marginBottom: 0 },
});
