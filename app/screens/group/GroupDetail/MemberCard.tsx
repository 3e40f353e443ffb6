/*
 * Shows a row with a few faces and the number of members, and opens the member list on a tap. The
 * outer component decides from the group alone whether there is a row; the inner one then asks the
 * API for the faces. The number comes from the group and not from that request, so it can be shown
 * before the faces arrive.
 */
import { Text, View } from 'react-native';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { avatarOf, UserAvatar } from '../../../components/UserAvatar';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { SHOW_IMAGE_COUNT } from '../../../state/group/groupConstants';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { renderCountNumber } from '../../../utils/counts';

interface Props {
  gId: string;
  group: Partial<GroupDetail>;
}

/** Those who belong to the institution see who else does. */
export const MemberCard = ({ gId, group: { IsGroupMember, CountMembers } }: Props) =>
  IsGroupMember && CountMembers ? <Members gId={gId} count={CountMembers} /> : null;

/**
 * Kept apart from MemberCard because hooks cannot be called conditionally: the request starts when
 * this mounts, so someone who is not a member, or a count of zero, causes no request.
 */
function Members({ gId, count }: { gId: string; count: number }) {
  useTheme();
  const language = useLanguage();
  // Asks for just as many members as there are faces to show. While data is undefined the row has
  // its title, count and arrow, and no faces.
  const { data } = useApiRequest(() => api.getAssociationMembers({ aId: gId, skip: 0, take: SHOW_IMAGE_COUNT }), gId);
  // The pill is at least 30 wide and 30 high with a radius of 15, so a short number sits in a
  // circle. From 11 on it gets 8 of padding on either side and may grow; 10 still goes without.
  return (
    <PressableOpacity
      testID="group_members"
      style={styles.row}
      onPress={() => openScene('groupMemberList', { gid: gId, isOnlyLook: true })}
    >
      <Text numberOfLines={1} style={styles.title}>
        {strings('group.member')}
      </Text>
      {data?.Members?.map((member) => (
        <UserAvatar key={member.UserId} {...avatarOf(member)} showVerifiedIcon={false} avatarStyle={styles.avatar} />
      ))}
      <View style={[styles.pill, count > 10 && styles.wide]}>
        <Text style={styles.count}>{renderCountNumber(count, language)}</Text>
      </View>
      <Picture source={Images.arrow.next} style={styles.arrow} />
    </PressableOpacity>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 62,
    marginTop: '$grid',
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  title: { flex: 1, ...FontStyles.style.bold, fontSize: 18, lineHeight: 24, color: '$fontColor' },
  avatar: { width: 30, height: 30, marginLeft: 4, borderRadius: 15 },
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 30,
    height: 30,
    marginLeft: 4,
    borderRadius: 15,
    backgroundColor: '$backgroundSecondColor',
  },
  wide: { paddingHorizontal: 8 },
  count: { fontSize: 12, color: '$grayDarkFont2' },
  arrow: { width: 16, height: 16, marginLeft: 8 },
});
