import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { openScene } from '../../navigations/navigation';
import { serverTime } from '../../services/api/http';
import { APP_MODAL_TYPES, type AppModalType } from '../../services/constants/popups';
import { getLanguage, strings } from '../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import { UTDRouter } from '../../state/uptodate/utdConstants';
import { FontStyles } from '../../theme/fonts';
import { Images } from '../../theme/images';
import { Pictures } from '../../theme/morePictures';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { CommonButton } from '../button/CommonButton';
import { MaskedModal } from '../Modal/MaskedModal';
import { popUpStyles } from '../Overlay/popUpStyles';
import type { PopUpProps } from '../Overlay/showPopUp';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { UserAvatar } from '../UserAvatar';

export interface GuidePopProps extends PopUpProps {
  type: AppModalType;
  /** Who is welcomed. */
  currentUser?: { userId?: string; AvatarVersion?: string; DisplayName?: NameByLanguage };
  /** What a summary says, and which one it is. */
  content?: ReactNode;
  sId?: string;
  /** Called when a summary closes, before `handleClose`. */
  setUptodatePopClosed?: () => void;
  /** Called after the cross has closed the pop-up. */
  onPressClose?: () => void;
  /** Called when a button that leads to the profile is pressed, before the pop-up closes. */
  onPressComplete?: () => void;
}

const contentOf = {
  [APP_MODAL_TYPES.WELCOME]: () => ({
    picture: Pictures.popWelcome,
    title: strings('register.welcome_title'),
    description: strings('register.welcome_desc'),
    button: strings('register.welcome_btn'),
  }),
  [APP_MODAL_TYPES.AUTH]: () => ({
    picture: Pictures.popAuthenticate,
    title: strings('register.auth_title'),
    description: strings('register.auth_desc'),
    button: strings('register.auth_btn'),
  }),
  [APP_MODAL_TYPES.PROFILE]: () => ({
    picture: Pictures.popMessage,
    title: strings('register.profile_title'),
    description: strings('register.profile_desc'),
    button: strings('register.profile_btn'),
  }),
  [APP_MODAL_TYPES.SUMMARY]: (content: ReactNode) => ({
    picture: Pictures.popSummary,
    title: content,
    description: '',
    button: strings('academy.detail'),
  }),
};

const openNextStep = (type: AppModalType, sId = '') => {
  if (type === APP_MODAL_TYPES.AUTH) openScene('authentication', { isModal: true });
  else if (type === APP_MODAL_TYPES.SUMMARY) openScene(UTDRouter.Summary, { sId, ts: serverTime(), isModal: true });
  else openScene('editBaseInfo', { isModal: true, required: true });
};

/** A card that invites the member to a next step. Only its own buttons close it. */
export function GuidePop({
  type,
  modalVisible = false,
  currentUser,
  content,
  sId,
  handleClose,
  ...callbacks
}: GuidePopProps) {
  const [isOpen, setOpen] = useState(modalVisible);
  const [language] = useState(getLanguage);
  const { picture, title, description, button } = contentOf[type](content);
  const isChinese = language === 'zh';

  const close = () => {
    if (type === APP_MODAL_TYPES.SUMMARY) callbacks.setUptodatePopClosed?.();
    handleClose?.();
    setOpen(false);
  };
  const dismiss = () => {
    close();
    callbacks.onPressClose?.();
  };
  const goOn = () => {
    if (type === APP_MODAL_TYPES.WELCOME || type === APP_MODAL_TYPES.PROFILE) callbacks.onPressComplete?.();
    close();
    openNextStep(type, sId);
  };

  return (
    <MaskedModal
      visible={isOpen}
      animationType="fade"
      label={typeof title === 'string' ? title : button}
      style={popUpStyles.mask}
    >
      <View style={[popUpStyles.card, styles.card]}>
        <View style={styles.top}>
          <Picture source={picture} contentFit="cover" style={styles.picture} />
          {type === APP_MODAL_TYPES.WELCOME && (
            <>
              <View style={styles.ring}>
                <UserAvatar
                  avatar={currentUser?.userId}
                  avatarVersion={currentUser?.AvatarVersion}
                  showVerifiedIcon={false}
                  avatarStyle={styles.avatar}
                />
              </View>
              <Text numberOfLines={1} style={styles.name}>
                {inEitherLanguage(currentUser?.DisplayName, language)}
              </Text>
            </>
          )}
        </View>
        <View style={styles.body}>
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          {description ? <Text style={[styles.text, isChinese && styles.centred]}>{description}</Text> : null}
        </View>
        <CommonButton
          testID="guide_pop_button"
          containerStyle={[popUpStyles.button, styles.button, !isChinese && styles.wideButton]}
          onPress={goOn}
        >
          {button}
        </CommonButton>
      </View>
      <PressableOpacity
        testID="guide_pop_close"
        accessibilityLabel={strings('common.close')}
        style={styles.close}
        onPress={dismiss}
      >
        <Picture source={Images.common.home_popup_close} tintColor="rgba(255, 255, 255, .7)" style={styles.cross} />
      </PressableOpacity>
    </MaskedModal>
  );
}

const PICTURE_HEIGHT = 147;

const styles = createStyles({
  card: {
    width: 305,
    minHeight: 360,
    alignItems: 'center',
    overflow: 'hidden',
  },
  top: { width: '100%', height: PICTURE_HEIGHT, alignItems: 'center' },
  picture: { position: 'absolute', width: '100%', height: PICTURE_HEIGHT },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 80,
    marginTop: 20,
    borderRadius: 40,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  avatar: { width: 70, height: 70, borderRadius: 35 },
  name: { marginTop: 10, paddingHorizontal: 60, fontSize: 16, fontWeight: '600', color: ThemeColors.common },
  body: { flexGrow: 1, width: '100%', alignItems: 'center', paddingHorizontal: 25, paddingBottom: 20 },
  title: {
    marginTop: 28,
    fontSize: 20,
    lineHeight: 28,
    fontFamily: FontStyles.type.bold,
    textAlign: 'center',
    color: '$fontColor2',
  },
  text: { width: '100%', marginTop: 10, lineHeight: 20, color: '$fontColor2' },
  centred: { textAlign: 'center' },
  button: { marginBottom: 25 },
  wideButton: { width: 253 },
  close: { marginTop: 14, padding: 6 },
  cross: { width: 32, height: 32 },
});
