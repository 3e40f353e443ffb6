import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { Images } from '../../theme/images';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { Picture } from '../Picture/Picture';

/** A place in a ranking: the first three stand out, and the first has a star. */
export function RankColumn({ rank }: { rank?: number }) {
  useTheme();
  return (
    <View style={styles.column}>
      <Text numberOfLines={1} style={[styles.rank, rank && rank <= 3 ? styles.best : undefined]}>
        {rank}
      </Text>
      {rank === 1 && <Picture source={Images.learn.standing_star} style={styles.star} />}
    </View>
  );
}

const styles = createStyles({
  column: { alignItems: 'center', width: 32, marginRight: 8 },
  rank: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', fontStyle: 'italic', color: '$grayDarkFont2' },
  best: { color: BaseColors.rankColor },
  star: { width: 10, height: 10 },
});
