/*
 * Shows the rank of an institution in one row and opens the ranking list for the same RankingType,
 * or shows nothing if there is no rank.
 */
import { Text } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import { GROUP_DETAIL_TYPE } from '../../../state/group/groupConstants';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';

/** The institution's place among others of its kind. A tap opens the whole ranking. */
export function RankingCard({ group: { Ranking, RankingType = '' } }: { group: Partial<GroupDetail> }) {
  // Has to stay above the return below, or the number of hooks would change once a rank arrives.
  useTheme();
  if (!Ranking) return null;
  // Education is the one type that is tested. Any other, and the empty default too, gets the
  // hospital title, so a further kind of ranking needs its own case here.
  const isSchool = RankingType === GROUP_DETAIL_TYPE.Education;
  return (
    <PressableOpacity
      testID="group_ranking"
      style={styles.row}
      onPress={() => openScene('groupRankingList', { rankingType: RankingType })}
    >
      <Text numberOfLines={1} style={styles.title}>
        {isSchool ? strings('group.education_rank') : strings('group.hospital_rank')}
      </Text>
      <Text style={styles.place}>{Ranking}</Text>
      <Picture source={Images.arrow.next} style={styles.arrow} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 54,
    marginTop: '$grid',
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  title: { flex: 1, fontSize: 15, lineHeight: 21, color: '$fontColor2' },
  place: { marginHorizontal: 8, ...FontStyles.style.bold, fontSize: 22, color: '$themeColor' },
  arrow: { width: 16, height: 16 },
});
