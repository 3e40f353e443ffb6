import { Platform, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { loginStyles } from '../../../components/Auth/loginStyles';
import { Picture } from '../../../components/Picture/Picture';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { appleSignIn } from '../../../platform/appleSignIn';
import { getUniqueId } from '../../../platform/deviceIds';
import { weChat } from '../../../platform/weChat';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { appleLogin, wechatLogin } from '../../../state/accounts/actions';
import { Images } from '../../../theme/images';
import { showRootToast } from '../../../utils/rootToast';

interface Props {
  /** The agreement is not ticked. */
  disabled: boolean;
}

/** Signs in with the account of an outside service: WeChat, and Apple on its own phones. */
export default function ThirdPartyLogin({ disabled }: Props) {
  const dispatch = useDispatch();
  const dark = checkIsDark(useTheme());

  const withWeChat = async () => {
    const isInstalled = await weChat.isInstalled();
    analytics.onEvent('num_tap_wechat_login');
    if (isInstalled) dispatch(wechatLogin(await weChat.authorise()));
    else showRootToast(strings('common.not_installed_wechat'), true);
  };
  const withApple = async () => {
    const credential = await appleSignIn();
    if (!credential) return;
    const { identityToken, authorizationCode, user, email, fullName } = credential;
    if (!identityToken) throw new Error('Apple sent no identity token');
    const { familyName, givenName } = fullName ?? {};
    const deviceId = await getUniqueId();
    dispatch(appleLogin({ deviceId, identityToken, authorizationCode, user, email, familyName, givenName }));
  };
  const ifAgreed = (signIn: () => Promise<void>) => () => {
    if (disabled) showRootToast(strings('login.policy_toast_tips'));
    else signIn().catch(() => showRootToast(strings('login.login_failed'), true));
  };

  return (
    <View style={loginStyles.thirdLogin}>
      <PressableOpacity
        testID="wechat_login"
        accessibilityLabel={strings('common.share_wechat')}
        style={loginStyles.wechatArea}
        onPress={ifAgreed(withWeChat)}
      >
        <Picture source={Images.login.wechat_login} style={loginStyles.wechatIcon} />
      </PressableOpacity>
      {Platform.OS === 'ios' && (
        <PressableOpacity
          testID="apple_login"
          accessibilityLabel="Apple"
          style={loginStyles.wechatArea}
          onPress={ifAgreed(withApple)}
        >
          <Picture
            source={dark ? Images.login.apple_signin_logo_dark : Images.login.apple_signin_logo_light}
            style={loginStyles.wechatIcon}
          />
        </PressableOpacity>
      )}
    </View>
  );
}
