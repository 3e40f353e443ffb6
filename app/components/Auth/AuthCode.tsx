import { useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { strings } from '../../services/translations';
import type { AuthCodeRequest } from '../../state/accounts/actions';
import { isWithinMinute } from '../../state/accounts/resendRule';
import type { RootState } from '../../state/rootReducer';
import { getConnectState } from '../../state/settings/selectors';
import { withPlainDigits } from '../../utils/typedNumber';
import type { TextInputHandle } from '../TextInput/TextInput';
import { useCountdown } from '../VerifyCode/useCountdown';
import { CountDownButtonV2 } from './CountDownButtonV2';
import { LoginField } from './LoginField';
import { loginStyles } from './loginStyles';

interface Props {
  /** Without blanks. */
  phone: string;
  code: string;
  onChangeCode: (code: string) => void;
  canGetCode: boolean;
  requestCode: (request: AuthCodeRequest) => void;
  isValid?: boolean;
  clearInput?: boolean;
}

/** The field for a text-message code, and the button that asks for one. */
export function AuthCode({ phone, code, onChangeCode, canGetCode, requestCode, isValid, clearInput }: Props) {
  const isConnected = useSelector(getConnectState);
  const { phoneNumber: prePhoneNumber, lastTime, firstTime } = useSelector((state: RootState) => state.users);
  const isSameNumber = phone === prePhoneNumber;
  const input = useRef<TextInputHandle>(null);
  const { secondsLeft, start } = useCountdown(phone, isSameNumber ? firstTime : null);

  const getCode = () => {
    input.current?.focus();
    start();
    if (!isSameNumber || !isWithinMinute(lastTime)) requestCode({ phone, prePhoneNumber, lastTime, firstTime });
  };
  return (
    <View style={loginStyles.authCodeContainer}>
      <View style={loginStyles.flexible}>
        <LoginField
          ref={input}
          testID="login_code_input"
          value={code}
          onChangeText={(text) => onChangeCode(withPlainDigits(text).replace(/\s/g, ''))}
          isValid={isValid}
          clearInput={clearInput}
          keyboardType="numeric"
          autoComplete="one-time-code"
          placeholder={strings('register.input_verification_code')}
        />
      </View>
      <CountDownButtonV2
        value={phone}
        enable={canGetCode}
        isConnected={isConnected}
        secondsLeft={secondsLeft}
        onClick={getCode}
      />
    </View>
  );
}
