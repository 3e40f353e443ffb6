import { useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { commonStyles } from '../../theme/commonStyles';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { loginStyles } from '../Auth/loginStyles';
import { HideFloatInputIcon } from './HideFloatInputIcon';
import { ClearFloatInputIcon } from './ClearFloatInputIcon';
import { FloatingInput, type FloatingInputHandle, type FloatingInputProps } from './FloatingInput';
import { useHandle } from '../../utils/useHandle';

/** A password field whose text can be shown. The caller keeps the text. */
export function PasswordFloatingInput(props: FloatingInputProps) {
  useTheme();
  const input = useRef<FloatingInputHandle>(null);
  useHandle(props.ref, () => input.current!);
  const [hidden, setHidden] = useState(true);
  const toggle = () => {
    Keyboard.dismiss();
    setHidden(!hidden);
  };
  const clear = () => {
    props.onChange?.({ nativeEvent: { text: '' } });
    input.current?.focus();
  };
  return (
    <View style={styles.row}>
      <FloatingInput
        {...props}
        ref={input}
        style={[styles.input, props.style]}
        textContainer={commonStyles.noBorderBottom}
        secureTextEntry={hidden}
      />
      <ClearFloatInputIcon value={props.value} iconStyle={loginStyles.androidClearIcon} clearText={clear} />
      <HideFloatInputIcon
        value={props.value}
        source={hidden ? Images.login.password_hide : Images.login.password_show}
        containerStyle={loginStyles.passwordHide}
        onPress={toggle}
      />
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 0.5, borderBottomColor: '$borderColor2' },
  input: { flex: 1 },
});
