import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { ActivitiesType, CreatorType } from '../../state/feeds/feedEnums';
import type { InstitutionSummary } from '../../state/group/institution';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { UserDesc } from '../Connection/UserDesc';
import { Picture, type PictureProps } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { avatarOf, UserAvatar, type UserAvatarProps } from '../UserAvatar';
import { FeedGroupUser } from './FeedGroupUser';

type Author = Partial<MemberSummary>;

interface Props {
  data?: Author | null;
  language: Language;
  creatorType?: string;
  institution?: Partial<InstitutionSummary> | null;
  activityType?: string;
  showRightMenu?: boolean;
  /** Opens the menu of the item; without it there is none. */
  onPressRight?: (author?: Author | null) => void;
  /** The line of an institution takes no taps. */
  pressDisabled?: boolean;
  avatarStyle?: UserAvatarProps['avatarStyle'];
  groupLogoStyle?: PictureProps['style'];
  index?: number;
}

/** Who wrote an item, or who passed it on, with the menu of the item at the right. */
export const FeedUser = memo(function FeedUser({
  data,
  language,
  creatorType,
  institution,
  activityType = ActivitiesType.Create,
  showRightMenu = true,
  onPressRight,
  pressDisabled,
  avatarStyle,
  groupLogoStyle,
  index,
}: Props) {
  useTheme();
  const id = data?.MemberId;
  const open = useGuardedPress(() => id && openScene('friendDetail', { id }));
  // Whoever passes something on does so as a person.
  const isInstitution = activityType !== ActivitiesType.Share && creatorType === CreatorType.Institution;
  const hasMenu = showRightMenu && onPressRight;
  return (
    <View style={[styles.row, !hasMenu && styles.withoutMenu]}>
      {isInstitution ? (
        <FeedGroupUser
          institution={institution}
          language={language}
          logoStyle={groupLogoStyle}
          pressDisabled={pressDisabled}
        />
      ) : (
        <Pressable
          testID="feed_user"
          accessibilityRole="button"
          disabled={!id}
          style={styles.member}
          onPress={() => open()}
        >
          <UserAvatar {...avatarOf(data)} avatarStyle={[styles.avatar, avatarStyle]} />
          <UserDesc
            data={data}
            language={language}
            numberOfLines={1}
            containerStyle={styles.texts}
            nameContainerStyle={styles.name}
            descStyle={styles.description}
          />
        </Pressable>
      )}
      {hasMenu && (
        <PressableOpacity
          testID={`feed_more_btn_${index}`}
          accessibilityLabel={strings('common.more')}
          style={styles.more}
          onPress={() => onPressRight(data)}
        >
          <Picture source={Images.feed.followed_more} style={styles.moreIcon} />
        </PressableOpacity>
      )}
    </View>
  );
});

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  withoutMenu: { paddingRight: 16 },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 30, height: 30, borderRadius: 15 },
  texts: { flex: 1, marginLeft: 10 },
  name: { marginBottom: 1 },
  description: { lineHeight: 16, color: '$grayDarkFont3' },
  // Taller than the line, which keeps its height.
  more: { alignItems: 'center', justifyContent: 'center', width: 52, height: 44, marginVertical: -6 },
  moreIcon: { width: 20, height: 20 },
});
