import { memo, useCallback } from 'react';
import { useTheme } from '../../context/ThemeManager';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import type { Language } from '../../services/constants/locale';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { UserDesc } from '../Connection/UserDesc';
import { HorizontalList } from '../List/HorizontalList';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { avatarOf, UserAvatar } from '../UserAvatar';

interface CardProps {
  member: MemberSummary;
  index: number;
  language: Language;
}

const MemberCard = memo(function MemberCard({ member, index, language }: CardProps) {
  useTheme();
  const open = () => {
    openScene('friendDetail', { id: member.MemberId });
    analytics.onEvent('num_recommend_friend');
  };
  return (
    <PressableOpacity testID={`recommend_friend_${index}`} style={styles.card} onPress={open}>
      <UserAvatar {...avatarOf(member)} avatar={member.AvatarId || member.UserId} avatarStyle={styles.avatar} />
      <UserDesc
        data={member}
        language={language}
        showInstitutionOnly
        numberOfLines={2}
        containerStyle={styles.texts}
        descStyle={styles.institution}
      />
      <Picture source={Images.arrow.next} style={styles.arrow} />
    </PressableOpacity>
  );
});

const keyOf = ({ UserId }: MemberSummary) => UserId;

/** Members whom the reader may know. */
export const RecommendFriendList = memo(function RecommendFriendList({
  data,
  language,
}: {
  data: readonly MemberSummary[];
  language: Language;
}) {
  const renderItem = useCallback(
    ({ item, index }: { item: MemberSummary; index: number }) => (
      <MemberCard member={item} index={index} language={language} />
    ),
    [language],
  );
  return <HorizontalList data={data} keyExtractor={keyOf} renderItem={renderItem} />;
});

const styles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 300,
    height: 86,
    marginRight: 12,
    paddingHorizontal: 12,
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: '$borderColor2',
  },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  texts: { flex: 1, marginHorizontal: 12 },
  institution: { color: '$grayDarkFont3' },
  arrow: { width: 16, height: 16 },
});
