import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { authDecorator } from '../../navigations/authDecorator';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { isAuthUser, session } from '../../services/session';
import { strings, type TextKey } from '../../services/translations';
import { VISITOR_TYPE } from '../../state/accounts/userEnums';
import type { ConnectionSummary } from '../../state/connection/memberSummary';
import type { UserProfile } from '../../state/profile/userProfile';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { UserDesc } from '../Connection/UserDesc';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { UserAvatar } from '../UserAvatar';
import { SummaryBlock } from './SummaryBlock';

interface Props {
  profile: Partial<UserProfile>;
  summary: Partial<ConnectionSummary>;
  language: Language;
}

const openProfile = authDecorator(() => openScene('profile'));

const SmallButton = ({ label, scene }: { label: TextKey; scene: 'authentication' | 'editBaseInfo' }) => (
  <PressableOpacity testID={`me_${scene}`} hitSlop={6} style={styles.button} onPress={() => openScene(scene)}>
    <Text style={styles.buttonText}>{strings(label)}</Text>
  </PressableOpacity>
);

/** Who is signed in, and with how many others the member is connected. */
export function MeHeaderCard({ profile, summary, language }: Props) {
  useTheme();
  const isMember = isAuthUser();
  const { MemberId: mId = '' } = profile;
  const { FeedItemNum, FollowerNum = 0, FolloweeNum = 0, FriendNum } = summary;
  const isUnread = isMember && FeedItemNum === undefined;
  const numbers = [
    { text: strings('profile.activity'), count: FeedItemNum, open: () => openScene('activityList', { memberId: mId }) },
    {
      text: strings('me.fans'),
      count: FollowerNum,
      open: () => openScene('followersList', { mId, num: FollowerNum }),
    },
    {
      text: strings('me.following'),
      count: FolloweeNum,
      open: () => openScene('followeesList', { mId, num: FolloweeNum, isSelf: true }),
    },
    { text: strings('me.friend'), count: FriendNum, open: () => openScene('contactsList', { mId: { mId } }) },
  ];
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.user}>
          <PressableOpacity testID="me_profile" onPress={openProfile}>
            {isMember ? (
              <UserDesc data={profile} language={language} showInstitutionOnly nameStyle={styles.name} />
            ) : (
              <Text style={styles.name}>{strings('me.visitor_name')}</Text>
            )}
          </PressableOpacity>
          {isMember && (
            <View style={styles.buttons}>
              <SmallButton label="profile.authentication" scene="authentication" />
              <SmallButton label="profile.edit_baseInfo" scene="editBaseInfo" />
            </View>
          )}
        </View>
        <UserAvatar
          type={isMember ? profile.UserType : VISITOR_TYPE}
          avatar={profile.UserId}
          avatarVersion={profile.AvatarVersion}
          userStatus={profile.Status}
          showUnVerifiedIcon={isMember && Boolean(profile.Status)}
          avatarStyle={styles.avatar}
          onAvatarPress={openProfile}
        />
      </View>
      {!session.isDemoEnv && (
        <View style={styles.numbers}>
          {numbers.map(({ text, count, open }, index) => (
            <SummaryBlock
              key={text}
              testID={`me_summary_${index}`}
              index={index}
              count={isUnread ? null : count}
              text={text}
              language={language}
              onPress={authDecorator(open)}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = createStyles({
  card: { backgroundColor: '$backgroundThirdColor' },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 100, paddingHorizontal: 16, paddingVertical: 12 },
  user: { flex: 1, marginRight: 16 },
  name: { ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$fontColor2' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 10 },
  button: {
    justifyContent: 'center',
    minHeight: 28,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: '$borderThemeColor',
  },
  buttonText: { fontSize: 12, lineHeight: 16, color: '$themeColor' },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  numbers: { flexDirection: 'row', alignItems: 'center', height: 72, paddingBottom: 8 },
});
