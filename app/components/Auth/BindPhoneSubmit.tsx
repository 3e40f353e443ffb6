import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { strings } from '../../services/translations';
import { LoginButton } from './LoginButton';

interface Props {
  valid: boolean;
  submit: () => void;
  submitText?: string;
  style?: StyleProp<ViewStyle>;
  btnText?: StyleProp<TextStyle>;
}

/** Binds an account to the number or address that was filled in. */
export const BindPhoneSubmit = ({ valid, submit, submitText, style, btnText }: Props) => (
  <LoginButton testID="bind_submit" disabled={!valid} style={style} buttonTextStyle={btnText} onPress={submit}>
    {submitText || strings('login.navbar_login')}
  </LoginButton>
);
