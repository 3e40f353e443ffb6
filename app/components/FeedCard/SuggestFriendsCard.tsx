import { memo } from 'react';
import { Pressable, Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import { lightTap } from '../../platform/haptics';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { Images } from '../../theme/images';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { UserDesc } from '../Connection/UserDesc';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { avatarOf, UserAvatar } from '../UserAvatar';

interface Props {
  data: MemberSummary;
  index: number;
  language: Language;
  followFriend: (member: MemberSummary) => void;
  ignoreCard: (member: MemberSummary) => void;
}

/** A member whom the reader may know. */
export const SuggestFriendsCard = memo(function SuggestFriendsCard({ data, index, language, ...actions }: Props) {
  useTheme();
  const open = useGuardedPress(() => openScene('friendDetail', { user: data, id: data.MemberId }));
  const follow = authDecorator(() => {
    actions.followFriend(data);
    lightTap();
  });
  const ignore = authDecorator(() => actions.ignoreCard(data));
  return (
    <View style={styles.card}>
      <Pressable
        testID={`suggest_friend_card_${index}`}
        accessibilityRole="button"
        style={styles.member}
        onPress={() => open()}
      >
        <UserAvatar {...avatarOf(data)} avatar={data.AvatarId || data.UserId} avatarStyle={styles.avatar} />
        <UserDesc
          data={data}
          language={language}
          numberOfLines={2}
          showInstitutionOnly
          containerStyle={styles.texts}
          nameContainerStyle={styles.name}
          descStyle={styles.institution}
        />
      </Pressable>
      <PressableOpacity testID={`suggest_friend_follow_${index}`} hitSlop={8} style={styles.follow} onPress={follow}>
        <Text style={styles.followText}>{strings('contact.follow')}</Text>
      </PressableOpacity>
      <PressableOpacity
        testID={`suggest_friend_close_${index}`}
        accessibilityLabel={strings('common.close')}
        hitSlop={8}
        style={styles.close}
        onPress={ignore}
      >
        <Picture source={Images.common.close} tintColor={ThemeColors.weak} style={styles.closeIcon} />
      </PressableOpacity>
    </View>
  );
});

const styles = createStyles({
  card: {
    alignItems: 'center',
    width: 135,
    height: 189,
    marginVertical: 20,
    marginHorizontal: 7.5,
    paddingBottom: 14,
    borderRadius: 4,
    borderWidth: '$androidCardBorder',
    borderColor: '$borderColor',
    backgroundColor: '$backgroundFifthColor',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
  member: { flex: 1, alignItems: 'center', alignSelf: 'stretch', paddingTop: 18, paddingHorizontal: 10 },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  texts: { alignSelf: 'stretch', alignItems: 'center', marginTop: 8 },
  name: { maxWidth: '100%', marginRight: 0, marginBottom: 2 },
  institution: { lineHeight: 16, textAlign: 'center', color: '$grayDarkFont3' },
  follow: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 72,
    height: 24,
    borderRadius: 12,
    backgroundColor: '$btnTheme',
  },
  followText: { fontSize: 12, lineHeight: 16, color: ThemeColors.white },
  close: { position: 'absolute', top: 0, right: 0, padding: 8 },
  closeIcon: { width: 14, height: 14 },
});
