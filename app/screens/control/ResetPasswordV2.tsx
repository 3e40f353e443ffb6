/*
 * Takes the old password and a new one on a single form and sends them in one request. The old
 * password is state of this page, while useNewPassword holds the new one, gives NewPasswordFields
 * its fields and says when the entry is confirmed. The fields and the button share one submit
 * handler, which spreads the new passwords into the request next to the old one. Only the outcome
 * 'done' leads back to the account settings; after another outcome the form stays open.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ForgotPassword } from '../../components/Auth/ForgotPassword';
import { FormPage } from '../../components/Auth/FormPage';
import { LoginButton } from '../../components/Auth/LoginButton';
import { loginStyles } from '../../components/Auth/loginStyles';
import { MarkedPassword } from '../../components/Auth/MarkedPassword';
import { NewPasswordFields } from '../../components/Auth/NewPasswordFields';
import { useNewPassword } from '../../components/Auth/useNewPassword';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useScene } from '../../navigations/useScene';
import { AUTH_LENGTH } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { resetUserPassword } from '../../state/profile/actions';
import { isPasswordChanging } from '../../state/profile/selectors';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';

/** Changes the password in one step: the old one and the new one are sent together. */
export default function ResetPasswordV2() {
  const dispatch = useDispatch();
  const scene = useScene();
  // Sent with the request as a plain boolean: a missing or empty token gives false, a non-empty
  // one true.
  const isLogin = useSelector((state: RootState) => Boolean(state.users.token));
  const [oldPassword, setOldPassword] = useState('');
  const { isConfirmed, passwords, fields } = useNewPassword();
  // Only the length of the old password is tested here. Whether it is the right one shows in the
  // outcome of the request.
  const isComplete = oldPassword.length >= AUTH_LENGTH.MinPwd && isConfirmed;
  const isChanging = useSelector(isPasswordChanging);
  const [submit] = useSending(async () => {
    // NewPasswordFields calls this handler too, without passing the disabled button, so an
    // incomplete form has to be stopped here as well.
    if (!isComplete) return;
    const outcome = await ask(dispatch, resetUserPassword({ OldPassword: oldPassword, ...passwords, isLogin }));
    if (outcome === 'done') scene.returnTo('accountSetting');
  });
  return (
    <FormPage bar={<CommonNavBar title={strings('settings.reset_password')} />}>
      <MarkedPassword
        value={oldPassword}
        onChangePassword={setOldPassword}
        autoFocus
        testID="old_password"
        label={strings('settings.old_password')}
      />
      <Text accessibilityRole="header" style={[loginStyles.title, styles.newPassword]}>
        {strings('register.password_title')}
      </Text>
      <NewPasswordFields fields={fields} onSubmit={submit} />
      <LoginButton
        testID="reset_submit"
        disabled={!isComplete || isChanging}
        style={loginStyles.submit}
        onPress={submit}
      >
        {strings('common.submit')}
      </LoginButton>
      <ForgotPassword />
    </FormPage>
  );
}

const styles = createStyles({ newPassword: { marginTop: 24, marginBottom: 8 } });
