import { useState } from 'react';
import { Keyboard } from 'react-native';
import { AUTH_LENGTH } from '../../services/constants/signIn';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { HideFloatInputIcon } from '../TextInput/HideFloatInputIcon';
import { LoginField } from './LoginField';

interface Props {
  password: string;
  onChangePassword: (password: string) => void;
  placeholder?: string;
  isValid?: boolean;
  onSubmitEditing?: () => void;
}

/** A password with an eye beside it, which shows the text. An emptied field hides its text again. */
export function PasswordInput({ password, onChangePassword, placeholder, isValid, onSubmitEditing }: Props) {
  const [hidden, setHidden] = useState(true);
  if (!password && !hidden) setHidden(true);
  const toggle = () => {
    Keyboard.dismiss();
    setHidden(!hidden);
  };
  return (
    <LoginField
      testID="login_password_input"
      value={password}
      onChangeText={onChangePassword}
      isValid={isValid}
      secureTextEntry={hidden}
      length={lengthOf(password, AUTH_LENGTH.MaxPwd)}
      autoComplete="password"
      placeholder={placeholder ?? strings('register.input_password')}
      onSubmitEditing={onSubmitEditing}
      after={
        <HideFloatInputIcon
          value={password}
          source={hidden ? Images.login.password_hide : Images.login.password_show}
          containerStyle={styles.eye}
          onPress={toggle}
        />
      }
    />
  );
}

const styles = createStyles({ eye: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' } });
