import { type Ref, useEffect, useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useDispatch } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { api } from '../../services/api';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { followUser, unFollowUser } from '../../state/connection/actions';
import type { UserProfile } from '../../state/profile/userProfile';
import { ask } from '../../state/requests';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';
import { UserDesc } from '../Connection/UserDesc';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { avatarOf, UserAvatar } from '../UserAvatar';
import { FollowAuthor } from './FollowAuthor';
import { useHandle } from '../../utils/useHandle';
import { useStaysCurrent } from '../../utils/useReconnected';

export interface SubjectUserCardHandle {
  fetchProfile(memberId: string): Promise<void>;
}

interface Props {
  memberId: string;
  language: Language;
  /** The signed-in member, who cannot follow himself. */
  myUserId?: string | null;
  onPressSubjectUser?: (memberId: string) => void;
  /** Heads the card with "KOL". */
  showKolInfo?: boolean;
  /** Accepted from callers that name the look; the card follows the shown mode by itself. */
  isDark?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  touchContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<SubjectUserCardHandle>;
}

/** The member whom something is about. */
export function SubjectUserCard({ memberId, language, myUserId, onPressSubjectUser, showKolInfo, ...props }: Props) {
  useTheme();
  const dispatch = useDispatch();
  const [profile, setProfile] = useState<Partial<UserProfile>>({});
  const [followed, setFollowed] = useState(false);

  const fetchProfile = (mId: string) =>
    api.getProfile({ mId }).then((reply) => {
      setProfile(reply);
      setFollowed(Boolean(reply.FollowedByMe));
    }, showError);
  useEffect(() => void fetchProfile(memberId), [memberId, myUserId]);
  useStaysCurrent(() => void fetchProfile(memberId));
  useHandle(props.ref, () => ({ fetchProfile }));

  const toggleFollow = async () => {
    const outcome = await ask(dispatch, followed ? unFollowUser(memberId) : followUser(memberId));
    if (outcome === 'done') setFollowed(!followed);
  };

  return (
    <View style={[styles.card, props.containerStyle]}>
      {showKolInfo && (
        <View style={styles.header}>
          <View style={styles.headerBar} />
          <Text style={styles.headerText}>{strings('feeds.kol')}</Text>
        </View>
      )}
      <View style={[styles.bar, props.touchContainerStyle]}>
        <PressableOpacity
          testID="subject_user_card"
          style={styles.member}
          onPress={() => onPressSubjectUser?.(memberId)}
        >
          <UserAvatar {...avatarOf(profile)} userStatus={profile.Status} avatarStyle={styles.avatar} />
          <UserDesc data={profile} language={language} numberOfLines={1} containerStyle={styles.texts} />
        </PressableOpacity>
        {myUserId !== profile.UserId && <FollowAuthor followed={followed} onPress={() => void toggleFollow()} />}
      </View>
    </View>
  );
}

const styles = createStyles({
  card: { paddingLeft: 15, paddingVertical: 15 },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: 18 },
  headerBar: { width: 3, height: 16, marginRight: 5, backgroundColor: ThemeColors.kolColor },
  headerText: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: '$fontColor2' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 65,
    paddingLeft: 12,
    borderTopLeftRadius: 33,
    borderBottomLeftRadius: 33,
    backgroundColor: '$userCardBack',
    shadowColor: '$shadowColorD8E',
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.4,
    shadowRadius: 6,
    elevation: '$elevation',
  },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, marginLeft: 15, marginRight: 24 },
});
