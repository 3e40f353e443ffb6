import type { ReactNode, Ref } from 'react';
import { type TextInputProps, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { styleVariable } from '../../theme/styleSheet';
import { ClearTextInput } from '../TextInput/ClearTextInput';
import type { TextInputHandle } from '../TextInput/TextInput';
import { fieldLook, loginStyles } from './loginStyles';

interface LoginFieldProps extends Omit<TextInputProps, 'clearButtonMode' | 'onChangeText'> {
  ref?: Ref<TextInputHandle>;
  value: string;
  onChangeText: (text: string) => void;
  /** Given, the field stands on a line that shows whether its text is right. */
  isValid?: boolean;
  clearInput?: boolean;
  before?: ReactNode;
  after?: ReactNode;
}

/** A field of the sign-in and binding forms, with a cross that empties it. Its owner keeps the text. */
export function LoginField({ isValid, before, after, style, ...props }: LoginFieldProps) {
  useTheme();
  return (
    <View style={fieldLook(isValid)}>
      {before}
      <ClearTextInput
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
        accessibilityLabel={props.placeholder}
        placeholderTextColor={styleVariable('$grayDarkFont3')}
        selectionColor={styleVariable('$themeColor')}
        {...props}
        container={loginStyles.field}
        style={[loginStyles.input, Boolean(props.value) && loginStyles.validInputStyle, style]}
      />
      {after}
    </View>
  );
}
