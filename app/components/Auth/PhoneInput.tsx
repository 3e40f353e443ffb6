import { Text } from 'react-native';
import { AUTH_LENGTH } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { formatPhoneNumber } from '../../utils/dataFetch';
import { LoginField } from './LoginField';
import { loginStyles } from './loginStyles';

interface Props {
  /** Without blanks; the field shows it in groups. */
  phone: string;
  onChangePhone: (phone: string) => void;
  isValid?: boolean;
}

/** A mainland mobile number behind its calling code. */
export const PhoneInput = ({ phone, onChangePhone, isValid }: Props) => (
  <LoginField
    testID="login_phone_input"
    value={formatPhoneNumber(phone)}
    onChangeText={(text) => onChangePhone(text.replace(/\s/g, ''))}
    isValid={isValid}
    maxLength={AUTH_LENGTH.Phone}
    keyboardType="numeric"
    autoComplete="tel-national"
    placeholder={strings('register.input_phone_number')}
    before={<Text style={loginStyles.callingCode}>+86</Text>}
  />
);
