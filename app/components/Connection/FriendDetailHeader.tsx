/*
 * Draws the head of a profile: avatar, name and description, further details, and a row of
 * actions. It can be shown twice for the same member, first with the little that a list row knows
 * and then with the full profile, and it reserves space so that the content below moves little in
 * between. Which action appears depends on whose profile it is: editing for the own one, the
 * relationship buttons of InteractiveBtn for another's.
 */
import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { UserProfile } from '../../state/profile/userProfile';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { SingleButton } from '../button/SingleButton';
import { AdditionalUserDesc } from '../Profile/AdditionalUserDesc';
import { ProfileUserInfo } from '../Profile/ProfileUserInfo';
import { UserAvatar } from '../UserAvatar';
import { InteractiveBtn } from './InteractiveBtn';
import type { ShownRelationship } from './relationshipButtons';

interface Props {
  /**
   * Profile fields may be missing, as they are while only the list row is known. The avatar can be
   * pressed only when AvatarVersion is truthy; otherwise onPressAvatar is not passed on.
   */
  data: Partial<UserProfile> & ShownRelationship;
  language: Language;
  /**
   * Not enough for the edit button, which also needs onPressBtn. When it is left out, the profile
   * counts as another member's.
   */
  isSelf?: boolean;
  /** Only a picture that the member has uploaded can be looked at. */
  onPressAvatar?: () => void;
  showUnVerifiedIcon?: boolean;
  /** Only the data of the member's list row is known yet. The space for the rest is kept free. */
  isPartial?: boolean;
  /** Edits the own profile; only its own page offers that. */
  onPressBtn?: () => void;
  /** Receives what the buttons of another member's page change. */
  actionHandler?: (changed: ShownRelationship) => void;
}

/** The card at the top of a profile. The avatar stands half above it. */
export function FriendDetailHeader({ data, language, isSelf, onPressAvatar, showUnVerifiedIcon, ...props }: Props) {
  useTheme();
  // While isPartial is set, another member's buttons are held back together with the details. The
  // edit button does not wait for the full data, because it needs none of it. The row of actions
  // is drawn in each case, if need be empty.
  return (
    <View style={styles.card}>
      <View style={styles.ring}>
        <UserAvatar
          avatar={data.UserId}
          avatarVersion={data.AvatarVersion}
          type={data.UserType}
          name={data.DisplayName}
          userStatus={data.Status}
          showUnVerifiedIcon={showUnVerifiedIcon}
          avatarStyle={styles.avatar}
          onAvatarPress={data.AvatarVersion ? onPressAvatar : undefined}
        />
      </View>
      <ProfileUserInfo
        data={data}
        language={language}
        customStyles={{
          container: styles.info,
          nameStyle: styles.name,
          descBox: styles.descriptionBox,
          descStyle: styles.description,
        }}
      />
      {props.isPartial ? (
        <View style={styles.moreRoom} />
      ) : (
        <AdditionalUserDesc
          data={data}
          language={language}
          introFeedItemId={data.IntroFeedItemId?.[language]}
          locationIcon={Images.profile.address_gray}
          customStyles={{ container: styles.more }}
        />
      )}
      <View style={styles.actions}>
        {isSelf && props.onPressBtn && (
          <SingleButton
            testID="edit_profile"
            btnText={strings('profile.edit_baseInfo')}
            btnContainerStyle={styles.edit}
            btnStyle={styles.editText}
            onPressBtn={props.onPressBtn}
          />
        )}
        {!isSelf && !props.isPartial && <InteractiveBtn data={data} actionHandler={props.actionHandler} />}
      </View>
    </View>
  );
}

/**
 * The ring is 64 high and moved up by 32, so half of it stands above the card; the card's own top
 * margin of 32 makes room for that half. Ring and card share a background, and the avatar of 60
 * leaves an edge of 2 around itself. Change these sizes together. The fixed heights of moreRoom
 * and actions, 44 and 34, and the minimum of 40 for the description hold the space for what
 * arrives later.
 */
const styles = createStyles({
  card: {
    alignItems: 'center',
    marginTop: 32,
    paddingHorizontal: 20,
    paddingBottom: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundThirdColor',
  },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 64,
    height: 64,
    marginTop: -32,
    marginBottom: 8,
    borderRadius: 32,
    backgroundColor: '$backgroundThirdColor',
  },
  avatar: { width: 60, height: 60, borderRadius: 30 },
  info: { alignItems: 'center', maxWidth: '100%' },
  name: { fontSize: 20, lineHeight: 28 },
  descriptionBox: { justifyContent: 'center', minHeight: 40 },
  description: { textAlign: 'center' },
  more: { alignItems: 'center', maxWidth: '100%' },
  moreRoom: { height: 44 },
  actions: { alignItems: 'center', justifyContent: 'center', height: 34, marginTop: 12 },
  edit: { width: 110, height: 34 },
  editText: { paddingHorizontal: 4, fontSize: 14 },
});
