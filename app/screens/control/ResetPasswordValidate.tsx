/*
 * Asks for the old password and has the server check it before the scene for the new one opens.
 * The typed text stays in local state until the check succeeds; then it travels on as a parameter
 * of 'setPassword', so that the next scene can use it without asking again.
 */
import { useState } from 'react';
import { ForgotPassword } from '../../components/Auth/ForgotPassword';
import { FormPage } from '../../components/Auth/FormPage';
import { LoginButton } from '../../components/Auth/LoginButton';
import { loginStyles } from '../../components/Auth/loginStyles';
import { MarkedPassword } from '../../components/Auth/MarkedPassword';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { AUTH_LENGTH } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { useUncoveredSending } from '../../utils/useSending';

/** The first half of a password change: the server checks the old password before a new one is asked for. */
export default function ResetPasswordValidate() {
  const [oldPassword, setOldPassword] = useState('');
  const scene = useScene();
  // The flag of this hook goes to FormPage, which is thus told while the check is under way. The
  // button itself depends on the length alone.
  const [next, isSending] = useUncoveredSending(async () => {
    // A falsy answer keeps the page and its text and shows a toast, so the user can correct the
    // entry and press again.
    if (await api.verifyUserPassword({ Password: oldPassword })) scene.open('setPassword', { oldPassword });
    else showRootToast(strings('settings.invalid_pwd'), true);
  });
  return (
    <FormPage bar={<CommonNavBar title={strings('settings.reset_password')} />} isSending={isSending}>
      <MarkedPassword
        value={oldPassword}
        onChangePassword={setOldPassword}
        testID="old_password"
        label={strings('settings.old_password')}
      />
      <LoginButton
        testID="reset_next"
        disabled={oldPassword.length < AUTH_LENGTH.MinPwd}
        style={loginStyles.submit}
        onPress={next}
      >
        {strings('common.next')}
      </LoginButton>
      <ForgotPassword />
    </FormPage>
  );
}
