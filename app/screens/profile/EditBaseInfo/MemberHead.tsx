/*
 * Shows the avatar, name and kind of the member, each of which can be pressed to change it. The
 * avatar opens a sheet whose choices call into UserAvatar, and the resulting form is dispatched
 * from here. Name and kind open scenes of their own and are read back from the stored profile. The
 * lock applies to name and kind, not to the picture.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { UserAvatar, type UserAvatarHandle } from '../../../components/UserAvatar';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { getIncompleteInfo } from '../../../state/accounts/selectors';
import { UploadAction, USER_TYPE, type UserType, UserTypeEnums } from '../../../state/accounts/userEnums';
import { updateAvatarData } from '../../../state/profile/actions';
import { getCurrentProfile } from '../../../state/profile/selectors';
import { FontStyles } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import { Pictures } from '../../../theme/morePictures';
import { createStyles } from '../../../theme/styleSheet';

/** Picture, name and kind of the member. */
export function MemberHead({ isLocked }: { isLocked: boolean }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  // While this is set, the name line shows a prompt to enter the full name instead of DisplayName.
  const isNameless = useSelector(getIncompleteInfo);
  const { UserId, AvatarVersion, UserType, Status, DisplayName } = useSelector(getCurrentProfile);
  // Lets the action sheet start the picking inside UserAvatar. It is null while the avatar is not
  // mounted, and the callbacks then do nothing.
  const avatar = useRef<UserAvatarHandle>(null);

  // Titles and callbacks belong together by position: the first is the album, the second the
  // camera. A new entry has to go into both arrays at the same place.
  const changePicture = () =>
    ActionSheet.show({
      mainTitle: strings('common.update_avatar'),
      itemTitles: [strings('common.choose_photo_from_library'), strings('common.take_photo')],
      selectionCallbacks: [
        () => avatar.current?.pickUpImage(UploadAction.Album),
        () => avatar.current?.pickUpImage(UploadAction.Take_Photo),
      ],
    });
  // Other takes its text from the translations, the remaining kinds from USER_TYPE. A kind that is
  // missing there gives undefined; the chip then asks to select one, and its accessibility label
  // ends after the word for identity.
  const kind =
    UserType === UserTypeEnums.Other ? strings('common.other') : USER_TYPE[UserType as UserType]?.DisplayText[language];

  // Under the lock the name and the chip are disabled and lose their icons, and the chip turns
  // grey as well, so neither looks as if it could be pressed. The avatar keeps its press handler
  // either way.
  return (
    <View style={styles.head}>
      <PressableOpacity
        testID="base_info_avatar"
        accessibilityLabel={strings('common.update_avatar')}
        onPress={changePicture}
      >
        <UserAvatar
          ref={avatar}
          avatar={UserId}
          avatarVersion={AvatarVersion}
          type={UserType}
          userStatus={Status}
          showVerifiedIcon={false}
          avatarStyle={styles.avatar}
          updateAvatarData={(form) => dispatch(updateAvatarData(form))}
        />
        <Picture source={Images.profile.icon_photo} style={styles.camera} />
      </PressableOpacity>
      <PressableOpacity
        testID="base_info_name"
        disabled={isLocked}
        style={styles.nameLine}
        onPress={() => openScene('fullName')}
      >
        <Text numberOfLines={1} style={[styles.name, isNameless && styles.missing]}>
          {isNameless ? strings('profile.enter_full_name') : inEitherLanguage(DisplayName, language)}
        </Text>
        {!isLocked && <Picture source={Images.profile.icon_edit} style={styles.icon} />}
      </PressableOpacity>
      <PressableOpacity
        testID="base_info_type"
        hitSlop={6}
        accessibilityLabel={`${strings('common.identity')} ${kind ?? ''}`}
        disabled={isLocked}
        style={[styles.chip, isLocked && styles.lockedChip]}
        onPress={() => openScene('currentUserType')}
      >
        <Text style={[styles.chipText, isLocked && styles.lockedText]}>
          {kind || strings('userInfo.select_userType')}
        </Text>
        {!isLocked && <Picture source={Pictures.contentIconRightArrow} style={styles.icon} />}
      </PressableOpacity>
    </View>
  );
}

/**
 * The sizes depend on each other. The chip's one line of text gives 20 + 2 * 5 padding + 2 * 1
 * border = 32, so a radius of 16 makes its ends round; with a hitSlop of 6 above and below it can
 * be touched over 44, the minimum height of the name line. The camera hangs 8 of its 24 points
 * over the corner. The name may shrink, which leaves room for the pencil beside a long one, and
 * missing follows name in the style array so that its size of 18 wins over 20.
 */
const styles = createStyles({
  head: {
    alignItems: 'center',
    marginBottom: '$grid',
    paddingVertical: 20,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  avatar: { width: 80, height: 80, borderRadius: 8 },
  camera: { position: 'absolute', right: -8, bottom: -8, width: 24, height: 24 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%', minHeight: 44, marginTop: 12 },
  name: { flexShrink: 1, ...FontStyles.style.bold, fontSize: 20, lineHeight: 28, color: '$fontColor' },
  missing: { fontSize: 18, color: '$grayDarkFont3' },
  icon: { width: 16, height: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 32,
    paddingVertical: 5,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: '$btnTheme',
    borderRadius: 16,
  },
  chipText: { fontSize: 14, lineHeight: 20, color: '$themeColor' },
  lockedChip: { borderColor: '$borderColor2' },
  lockedText: { color: '$grayDarkFont3' },
});
