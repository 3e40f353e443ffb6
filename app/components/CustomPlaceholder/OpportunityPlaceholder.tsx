import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { Placeholder, PlaceholderBlock, type PlaceholderProps } from './Placeholder';

export function OpportunityPlaceholder({ itemCount, animate }: PlaceholderProps & { itemCount: number }) {
  useTheme();
  return (
    <Placeholder
      animate={animate}
      shapes={Array.from({ length: itemCount }, (_, index) => (
        <View key={index} style={[styles.card, index > 0 && styles.next]}>
          <View style={styles.band}>
            <PlaceholderBlock width={20} height={20} />
            <PlaceholderBlock width={150} height={20} style={styles.institution} />
          </View>
          <PlaceholderBlock height={44} />
          <PlaceholderBlock height={3} style={styles.progress} />
          <View style={styles.numbers}>
            <PlaceholderBlock width={70} height={20} />
            <PlaceholderBlock width={70} height={20} style={styles.days} />
          </View>
        </View>
      ))}
    />
  );
}

const styles = createStyles({
  card: { height: 190, paddingHorizontal: 16, borderRadius: 8, backgroundColor: '$backgroundThirdColor' },
  next: { marginTop: 12 },
  band: { flexDirection: 'row', alignItems: 'center', height: 52 },
  institution: { marginLeft: 8 },
  progress: { marginTop: 24 },
  numbers: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 16 },
  days: { marginLeft: 30 },
});
