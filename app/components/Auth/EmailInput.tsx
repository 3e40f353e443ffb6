import { AUTH_LENGTH } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { lengthOf } from '../../utils/texts';
import { isAccountEmail } from '../../utils/validation';
import { LoginField } from './LoginField';

interface Props {
  email: string;
  onChangeEmail: (email: string) => void;
  isValid?: boolean;
}

export const EmailInput = ({ email, onChangeEmail, isValid }: Props) => (
  <LoginField
    testID="login_email_input"
    value={email}
    onChangeText={onChangeEmail}
    isValid={isValid}
    length={lengthOf(email.trim(), AUTH_LENGTH.Email)}
    refusal={!isAccountEmail(email.trim()) && strings('login.illegalEmail')}
    keyboardType="email-address"
    autoComplete="email"
    placeholder={strings('register.input_email')}
  />
);
