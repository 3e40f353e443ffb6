import { useRef } from 'react';
import { Text, View } from 'react-native';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { showError, showRootToast } from '../../utils/rootToast';
import { ActionSheet } from '../ActionSheet/ActionSheet';
import { Picture } from '../Picture/Picture';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { TextLink } from '../Pressable/TextLink';

const RESEND_DELAY = 500;

async function resend() {
  try {
    await api.resendRegisterConfirmEmail({ UserName: session.user.userName ?? '' });
    showRootToast(strings('register.resend_success'));
  } catch (error) {
    showError(error);
  }
}

/** Reminds a new member to confirm the e-mail address. It stands in an action sheet, which only its cross closes. */
export function CheckEmail({ handleClose }: { handleClose?: () => void }) {
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** Debounced: of several quick taps only the last one counts. */
  const onPressResend = () => {
    clearTimeout(waiting.current);
    waiting.current = setTimeout(resend, RESEND_DELAY);
  };
  const close = () => {
    handleClose?.();
    ActionSheet.hide();
  };

  return (
    <View style={styles.panel}>
      <PressableOpacity
        testID="check_email_close"
        accessibilityLabel={strings('common.close')}
        hitSlop={10}
        style={styles.close}
        onPress={close}
      >
        <Picture source={Images.nav.close} tintColor={styleVariable('$iconColor')} style={styles.cross} />
      </PressableOpacity>
      <Text accessibilityRole="header" style={styles.title}>
        {strings('register.email_title')}
      </Text>
      <Text numberOfLines={2} style={styles.text}>
        {strings('register.email_desc')}
      </Text>
      <Text style={styles.small}>
        {strings('register.email_resend')}
        <TextLink testID="check_email_resend" style={styles.link} onPress={onPressResend}>
          {`"${strings('register.email_resend_btn')}"`}
        </TextLink>
      </Text>
    </View>
  );
}

const styles = createStyles({
  panel: {
    alignItems: 'center',
    paddingHorizontal: 24,
    paddingTop: 36,
    paddingBottom: 24,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '$actionSheetBack',
  },
  close: { position: 'absolute', top: 12, right: 12 },
  cross: { width: 24, height: 24 },
  title: { fontSize: 20, lineHeight: 28, textAlign: 'center', color: '$fontColor' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$commonDarkFont2' },
  small: { marginTop: 12, fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
  link: { color: '$btnTheme' },
});
