/*
 * Holds the address and password of the e-mail sign-in and divides the work between two children.
 * The password field ends its input by calling `onSubmit` on the ref of the button component, so
 * keyboard and button share one way of dispatching. Address and password must both pass their
 * checks before the button is enabled.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { EmailInput } from '../../components/Auth/EmailInput';
import { FormPage } from '../../components/Auth/FormPage';
import { LoginNavBar } from '../../components/Auth/LoginNavBar';
import { loginStyles } from '../../components/Auth/loginStyles';
import { SignInProgress } from '../../components/Auth/SignInProgress';
import { openScene } from '../../navigations/navigation';
import { LOGIN_BACK_TYPE } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { isAccountEmail, isAccountPassword } from '../../utils/validation';
import { EmailSubmitWithData } from './EmailSubmitWithData';
import { PasswordWithData } from './PasswordWithData';

/** Signs in with an e-mail address and a password, which also makes new accounts. */
export default function EmailLogin({ userName }: { userName: string }) {
  // `userName` is only the starting value; a later change of the prop does not overwrite the
  // typing.
  const [email, setEmail] = useState(userName);
  const [password, setPassword] = useState('');
  const address = email.trim();
  const isAddress = isAccountEmail(address);
  // Built on the trimmed address, which is also the one submitted and passed on to the password
  // reset.
  const canSubmit = isAddress && isAccountPassword(password);
  // Null until the button component has mounted, hence the `?.` where it is called.
  const submitButton = useRef<{ onSubmit: () => void }>(null);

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
          <PasswordWithData
            password={password}
            setPassword={setPassword}
            canSubmit={canSubmit}
            onSubmitAction={() => submitButton.current?.onSubmit()}
          />
        </View>
        <EmailSubmitWithData ref={submitButton} email={address} password={password} disabled={!canSubmit} />
      </FormPage>
      <SignInProgress />
    </>
  );
}
