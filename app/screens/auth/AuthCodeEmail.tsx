/*
 * Takes an e-mailed code and has it verified as soon as its last character is entered. The page
 * sends no code itself and offers no way to ask for another, so the code must have been requested
 * before it opens. The token type in the store decides whether the entered code is sent on.
 */
import { Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { FormPage } from '../../components/Auth/FormPage';
import { loginStyles } from '../../components/Auth/loginStyles';
import { PlainNavBar } from '../../components/Auth/PlainNavBar';
import { VerifyCode } from '../../components/VerifyCode/VerifyCode';
import { AUTH_LENGTH } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { verifyAuthCode } from '../../state/accounts/actions';
import { TokenType } from '../../state/accounts/userEnums';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';

/** Takes the code that an e-mail brings to reset a password. */
export default function AuthCodeEmail() {
  const dispatch = useDispatch();
  const tokenType = useSelector((state: RootState) => state.users.tokenType);
  // Only the type `EmailResetPassword` leads to a request. Under any other type a completed code
  // is dropped without a message, so the type must be in the store before the code is complete.
  const [complete] = useSending(async (code: string) => {
    if (tokenType === TokenType.EmailResetPassword) await ask(dispatch, verifyAuthCode(code));
  });
  return (
    <FormPage bar={<PlainNavBar />} title={strings('register.input_confirm_code')}>
      <Text style={loginStyles.intro}>We have sent the security code to your mailbox</Text>
      <VerifyCode
        autoFocus
        verifyCodeLength={AUTH_LENGTH.Code}
        codeFontSize={30}
        codeViewHeight={56}
        codeViewStyle={styles.box}
        onInputCompleted={complete}
      />
    </FormPage>
  );
}

const styles = createStyles({ box: { borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' } });
