import type { Ref } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useGuardedPress } from '../hoc/withPreventDoubleTap';
import { config } from '../services/config';
import { getLanguage, strings } from '../services/translations';
import type { NameByLanguage } from '../services/translations/byLanguage';
import { UserTypeEnums, VerifyStatusEnums } from '../state/accounts/userEnums';
import type { MemberSummary } from '../state/connection/memberSummary';
import { Images } from '../theme/images';
import { Pictures } from '../theme/morePictures';
import { createStyles } from '../theme/styleSheet';
import { inEitherLanguage } from '../services/translations/byLanguage';
import { loadAvatarImage } from './loadAvatarImage';
import { Picture, type PictureProps } from './Picture/Picture';
import type { PictureAction } from './PicturePicker/pickPictures';
import { type Placeholder, useUploadedPicture } from './useUploadedPicture';
import { useHandle } from '../utils/useHandle';
import { whenFetched } from '../utils/whenFetched';

const WIDTH = 35;
/** From this width on the mark of a verified member is the large one. */
const LARGE = 40;

export interface UserAvatarHandle {
  /** Lets the member pick or take a new picture, and stores it. */
  pickUpImage(action: PictureAction): void;
}

export interface UserAvatarProps {
  /** The member's `UserId`. */
  avatar?: string;
  /** The version of the uploaded picture. Without one, the member has a picture of the member's kind. */
  avatarVersion?: string | number;
  /** The member's kind. */
  type?: string;
  /** What a screen reader calls the picture. */
  name?: NameByLanguage | string;
  staticAvatarUrl?: string;
  extension?: string;
  userStatus?: string;
  showVerifiedIcon?: boolean;
  showUnVerifiedIcon?: boolean;
  /** Called with all of these properties. Without it the avatar takes no taps. */
  onAvatarPress?: (props: UserAvatarProps) => void;
  /** Shown in place of everything else. */
  initDefaultAvatar?: Placeholder;
  /** Style of the box and of the picture. */
  avatarStyle?: StyleProp<ViewStyle>;
  avatarImgStyle?: PictureProps['style'];
  androidStyle?: StyleProp<ViewStyle>;
  /** Receives the form of a new picture once it is stored. */
  updateAvatarData?: (form: FormData) => void;
  ref?: Ref<UserAvatarHandle>;
}

/** What the avatar takes from a member's record. */
export const avatarOf = (
  member?: Partial<Pick<MemberSummary, 'UserId' | 'AvatarVersion' | 'UserStatus' | 'UserType' | 'DisplayName'>> | null,
) => ({
  avatar: member?.UserId,
  avatarVersion: member?.AvatarVersion,
  userStatus: member?.UserStatus,
  type: member?.UserType,
  name: member?.DisplayName,
});

function markOf({ userStatus, showUnVerifiedIcon }: UserAvatarProps, isLarge: boolean) {
  if (userStatus !== VerifyStatusEnums.Verified) return showUnVerifiedIcon ? Pictures.uncertified : undefined;
  return isLarge ? Images.profile.profile_label_certified : Pictures.iconVipMini;
}

/** A member's picture, with a mark that tells whether the member is verified. */
export function UserAvatar(props: UserAvatarProps) {
  const { avatar = '0', avatarVersion, type = UserTypeEnums.Physician, extension, onAvatarPress } = props;
  const { staticAvatarUrl = config.staticAvatarUrl, showVerifiedIcon = true, initDefaultAvatar, avatarStyle } = props;
  const address = `${staticAvatarUrl}${avatar}.${extension || 'jpg'}`;
  const picture = useUploadedPicture(address, 't', avatarVersion, loadAvatarImage(type, avatar));
  const press = useGuardedPress(() => onAvatarPress?.(props));

  useHandle(props.ref, () => ({
    pickUpImage: (action) =>
      whenFetched(import('./PicturePicker/replaceStoredPicture'), ({ replaceAvatar }) =>
        replaceAvatar(action, props.avatar, props.updateAvatarData),
      ),
  }));

  const width = StyleSheet.flatten(avatarStyle)?.width;
  const isLarge = typeof width === 'number' && width >= LARGE;
  const mark = showVerifiedIcon && markOf(props, isLarge);
  const Box = onAvatarPress ? Pressable : View;
  return (
    <Box
      style={[styles.box, avatarStyle, props.androidStyle]}
      {...(onAvatarPress && {
        accessibilityRole: 'button',
        accessibilityLabel: inEitherLanguage(props.name, getLanguage()) || strings('me.profile'),
        hitSlop: 5,
        onPress: press,
      })}
    >
      <Picture
        {...picture}
        source={initDefaultAvatar ?? picture.source}
        style={[styles.box, avatarStyle as PictureProps['style'], props.avatarImgStyle]}
      />
      {mark && <Picture source={mark} style={[styles.mark, isLarge ? styles.largeMark : styles.smallMark]} />}
    </Box>
  );
}

const styles = createStyles({
  box: { width: WIDTH, height: WIDTH, borderRadius: 5 },
  mark: { position: 'absolute', right: 0, bottom: 0 },
  smallMark: { width: 12, height: 12 },
  largeMark: { width: 20, height: 20 },
});
