import { View } from 'react-native';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

const STARS = [0, 1, 2, 3, 4];

/** How many of five stars somebody has given. A part of a star shines like a whole one. */
export const RatingStar = ({ score = 0 }: { score?: number }) => (
  <View accessible accessibilityRole="image" accessibilityLabel={`${score} / 5`} style={styles.stars}>
    {STARS.map((place) => (
      <Picture
        key={place}
        source={Images.patientCare.comment_star}
        style={[styles.star, !(place < score) && styles.pale]}
      />
    ))}
  </View>
);

const styles = createStyles({
  stars: { flexDirection: 'row', gap: 2 },
  star: { width: 16, height: 16 },
  pale: { opacity: 0.2 },
});
