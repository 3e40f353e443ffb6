/*
 * Asks for the e-mail address of an account and requests a code for it. The trimmed address is the
 * one that is checked, measured and sent, while the field keeps the text just as it was typed. The
 * button and the keyboard's next key share one handler.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { FormPage } from '../../components/Auth/FormPage';
import { LoginButton } from '../../components/Auth/LoginButton';
import { loginStyles } from '../../components/Auth/loginStyles';
import { PlainNavBar } from '../../components/Auth/PlainNavBar';
import { FloatingInput } from '../../components/TextInput/FloatingInput';
import { AUTH_LENGTH } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { requestAuthCodeByEmail } from '../../state/accounts/actions';
import { ask } from '../../state/requests';
import { lengthOf } from '../../utils/texts';
import { useUncoveredSending } from '../../utils/useSending';
import { isAccountEmail } from '../../utils/validation';

/** Sends a code to an e-mail address, to set a new password with. */
export default function ResetPassword({ userName = '' }: { userName?: string }) {
  const dispatch = useDispatch();
  // `userName` only fills the field at first; a later change of it does not replace what was
  // typed.
  const [email, setEmail] = useState(userName);
  // A space left by autocompletion therefore does not make the address invalid.
  const address = email.trim();
  const isValid = isAccountEmail(address);
  // The check is repeated here because the keyboard's next key calls `next` even while the button
  // is disabled.
  const [next, isSending] = useUncoveredSending(async () => {
    if (isValid) await ask(dispatch, requestAuthCodeByEmail(address));
  });
  return (
    <FormPage bar={<PlainNavBar />} title={strings('common.email')} isSending={isSending}>
      <FloatingInput
        autoFocus
        testID="reset_email"
        label={strings('register.input_email')}
        value={email}
        validFormat={isValid}
        length={lengthOf(address, AUTH_LENGTH.Email)}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        onChangeText={setEmail}
        onSubmitEditing={next}
      />
      <LoginButton testID="reset_next" disabled={!isValid} style={loginStyles.submit} onPress={next}>
        {strings('common.next')}
      </LoginButton>
    </FormPage>
  );
}
