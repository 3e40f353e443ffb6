import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EmailInput } from '../../components/Auth/EmailInput';
import { FormPage } from '../../components/Auth/FormPage';
import { LoginButton } from '../../components/Auth/LoginButton';
import { LoginNavBar } from '../../components/Auth/LoginNavBar';
import { loginStyles } from '../../components/Auth/loginStyles';
import { PasswordInput } from '../../components/Auth/PasswordInput';
import { SignInProgress } from '../../components/Auth/SignInProgress';
import { openScene } from '../../navigations/navigation';
import { LOGIN_BACK_TYPE } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { loginOrRegisterByEmail } from '../../state/accounts/actions';
import { isAccountEmail, isAccountPassword } from '../../utils/validation';

/** Signs in with an e-mail address and a password, which also makes new accounts. */
export default function EmailLogin({ userName }: { userName: string }) {
  const dispatch = useDispatch();
  const [email, setEmail] = useState(userName);
  const [password, setPassword] = useState('');
  const address = email.trim();
  const isAddress = isAccountEmail(address);
  const canSubmit = isAddress && isAccountPassword(password);
  const submit = () => {
    if (canSubmit) dispatch(loginOrRegisterByEmail(address, password));
  };

  return (
    <>
      <FormPage
        bar={
          <LoginNavBar
            backType={LOGIN_BACK_TYPE.Back}
            rightText={strings('login.forget_password')}
            onPress={() => openScene('resetPassword', isAddress ? { userName: address } : undefined)}
          />
        }
        title={strings('login.email_login')}
      >
        <View style={loginStyles.fields}>
          <EmailInput email={email} onChangeEmail={setEmail} />
          <PasswordInput password={password} onChangePassword={setPassword} onSubmitEditing={submit} />
        </View>
        <LoginButton testID="login_email_submit" disabled={!canSubmit} onPress={submit}>
          {strings('login.login_btn_text')}
        </LoginButton>
      </FormPage>
      <SignInProgress />
    </>
  );
}
