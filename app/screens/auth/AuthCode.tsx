/*
 * Sends a code to a phone number when the page opens, and acts on the code once it is entered in
 * full. The purpose decides both ends: which request sends the code, and whether the entered code
 * signs the member in or is only verified. The purpose is read from `actionType` and from the
 * token type in the store. The countdown button asks for a new code through the same `getCode`.
 */
import { useEffect } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { FormPage } from '../../components/Auth/FormPage';
import { loginStyles } from '../../components/Auth/loginStyles';
import { PlainNavBar } from '../../components/Auth/PlainNavBar';
import { CountDownButton } from '../../components/VerifyCode/CountDownButton';
import { useCodeRequest } from '../../components/VerifyCode/useCodeRequest';
import { VerifyCode } from '../../components/VerifyCode/VerifyCode';
import { AUTH_LENGTH } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import {
  loginByAuthCode,
  requestAuthCode,
  requestResetPasswordAuthCode,
  verifyAuthCode,
} from '../../state/accounts/actions';
import { TokenType } from '../../state/accounts/userEnums';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useSending } from '../../utils/useSending';

interface Props {
  phone: string;
  /** What the code is for, a `TokenType`. */
  actionType?: string;
}

/** Takes the code that a text message brings: to reset a password, to register, or to sign in. */
export default function AuthCode({ phone, actionType }: Props) {
  const dispatch = useDispatch();
  const tokenType = useSelector((state: RootState) => state.users.tokenType);
  // Either source is enough: the page counts as a reset when the parameter or the stored token
  // type says so.
  const isReset = [actionType, tokenType].includes(TokenType.PhoneResetPassword);
  // The server knows the number of the member whose password is reset.
  const { secondsLeft, isSent, getCode } = useCodeRequest(phone, (given) =>
    isReset ? requestResetPasswordAuthCode() : requestAuthCode(given),
  );
  // oxlint-disable-next-line react/exhaustive-deps -- one code is sent when the page opens
  useEffect(() => void getCode(), []);

  const [complete] = useSending((code: string) => {
    // Only a plain sign-in uses `loginByAuthCode`. With the stored type `TentativeUserRegister`,
    // or for a reset, the code goes to `verifyAuthCode`. Testing the token type alone would sign
    // in a member whose reset is known only from `actionType`.
    const signsIn = !isReset && tokenType !== TokenType.TentativeUserRegister;
    return ask(dispatch, signsIn ? loginByAuthCode(code) : verifyAuthCode(code));
  });

  // Until the code is sent the intro holds a single space, which keeps the line's height so that
  // the fields below do not jump.
  return (
    <FormPage bar={<PlainNavBar />} title={strings('register.input_verification_code')}>
      <Text style={loginStyles.intro}>{isSent ? strings('register.has_send_code') : ' '}</Text>
      <View style={styles.row}>
        <Text style={styles.number}>{`+86 ${phone}`}</Text>
        <CountDownButton secondsLeft={secondsLeft} onClick={() => void getCode()} />
      </View>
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

const styles = createStyles({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8, marginBottom: 40 },
  number: { fontSize: 18, color: '$fontColor' },
  box: { borderBottomWidth: 1, borderBottomColor: '$borderColor2' },
});
