import { useRef } from 'react';
import { Text, View } from 'react-native';
import { keepCaret } from '../../platform/keepCaret';
import { PHONE_REG } from '../../services/constants/patterns';
import { strings } from '../../services/translations';
import { formatPhoneNumber, nationalNumber } from '../../utils/phoneNumbers';
import type { TextInputHandle } from '../TextInput/TextInput';
import { LoginField } from './LoginField';
import { loginStyles } from './loginStyles';

interface Props {
  /** Without blanks; the field shows it in groups. */
  phone: string;
  onChangePhone: (phone: string) => void;
  isValid?: boolean;
}

/** A mainland mobile number behind its calling code. */
export function PhoneInput({ phone, onChangePhone, isValid }: Props) {
  const input = useRef<TextInputHandle>(null);
  const change = (text: string) => {
    // The blanks move with each digit.
    keepCaret(input.current);
    onChangePhone(nationalNumber(text));
  };
  return (
    <View style={loginStyles.phoneContainer}>
      <LoginField
        ref={input}
        testID="login_phone_input"
        value={formatPhoneNumber(phone)}
        refusal={!PHONE_REG.test(phone) && strings('login.mainland_only')}
        onChangeText={change}
        isValid={isValid}
        keyboardType="numeric"
        autoComplete="tel-national"
        placeholder={strings('register.input_phone_number')}
        before={<Text style={loginStyles.callingCode}>+86</Text>}
      />
    </View>
  );
}
