import { useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { strings } from '../../services/translations';
import type { AuthCodeRequest } from '../../state/accounts/actions';
import type { Action } from '../../state/requests';
import { getConnectState } from '../../state/settings/selectors';
import { withPlainDigits } from '../../utils/typedNumber';
import type { TextInputHandle } from '../TextInput/TextInput';
import { useCodeRequest } from '../VerifyCode/useCodeRequest';
import { CountDownButtonV2 } from './CountDownButtonV2';
import { LoginField } from './LoginField';
import { loginStyles } from './loginStyles';

interface Props {
  /** Without blanks. */
  phone: string;
  code: string;
  onChangeCode: (code: string) => void;
  canGetCode: boolean;
  requestCode: (given: AuthCodeRequest) => Action;
  isValid?: boolean;
  clearInput?: boolean;
}

/** The field for a text-message code, and the button that asks for one. */
export function AuthCode({ phone, code, onChangeCode, canGetCode, requestCode, isValid, clearInput }: Props) {
  const isConnected = useSelector(getConnectState);
  const input = useRef<TextInputHandle>(null);
  const { secondsLeft, getCode } = useCodeRequest(phone, requestCode);
  const press = () => {
    input.current?.focus();
    void getCode();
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
        onClick={press}
      />
    </View>
  );
}
