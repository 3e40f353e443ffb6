import { Text } from 'react-native';
import { useSelector } from 'react-redux';
import { openScene } from '../../navigations/navigation';
import { EMAIL_REG } from '../../services/constants/patterns';
import { strings } from '../../services/translations';
import { TokenType } from '../../state/accounts/userEnums';
import type { RootState } from '../../state/rootReducer';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { loginStyles } from './loginStyles';

/** Leads a member who has forgotten the old password to a new one, by e-mail or text message. */
export function ForgotPassword() {
  const userName = useSelector((state: RootState) => state.users.username) ?? '';
  const open = () => {
    if (EMAIL_REG.test(userName)) openScene('resetPassword', { userName });
    else openScene('authCode', { phone: userName, actionType: TokenType.PhoneResetPassword });
  };
  return (
    <PressableOpacity testID="forgot_password" style={loginStyles.link} onPress={open}>
      <Text style={loginStyles.linkText}>{strings('login.forget_password')}</Text>
    </PressableOpacity>
  );
}
