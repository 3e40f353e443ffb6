/*
 * Draws a single pressable row with a title, the first few medals and an arrow. The whole row is
 * one button, so a press on a medal does the same as a press beside it.
 */
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import type { EarnedMedal } from '../../state/point/pointTypes';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Medal } from '../Learn/Medal';
import { Picture } from '../Picture/Picture';
import { sectionStyles } from '../Profile/sectionStyles';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  /**
   * Shown in the given order, without sorting. An empty list still leaves the title and the arrow,
   * so a caller who wants no row must not render it. BadgeId serves as key and has to differ among
   * the medals shown.
   */
  data: readonly EarnedMedal[];
  onPress: () => void;
}

/**
 * Five medals of 20 with four gaps of 8 take 132 of the row's width; check that a larger number
 * still fits on a narrow screen.
 */
const SHOWN = 5;

/** The first medals of a member, and the way to all of them. */
export function FriendBadgeEntry({ data, onPress }: Props) {
  useTheme();
  return (
    <PressableOpacity
      testID="friend_badges"
      accessibilityLabel={strings('study.badge')}
      style={styles.row}
      onPress={onPress}
    >
      <Text style={sectionStyles.titleText}>{strings('study.badge')}</Text>
      <View style={styles.medals}>
        {data.slice(0, SHOWN).map(({ BadgeId, Level }) => (
          <Medal key={BadgeId} fileName={Level?.IconFileName} style={styles.medal} />
        ))}
      </View>
      <Picture source={Images.arrow.profile_label_right_arrow} style={styles.arrow} />
    </PressableOpacity>
  );
}

/**
 * The medals take the space left by title and arrow and are pushed to its right end, so fewer than
 * five still stand next to the arrow.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  medals: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: 8 },
  medal: { width: 20, height: 20 },
  arrow: { width: 16, height: 16, marginLeft: 8 },
});
