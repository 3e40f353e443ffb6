import { type ReactNode, type Ref, useState } from 'react';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { styleVariable } from '../../theme/styleSheet';
import { ClearTextInput } from '../TextInput/ClearTextInput';
import type { FieldProps, TextInputHandle } from '../TextInput/TextInput';
import { fieldLook, loginStyles } from './loginStyles';

interface LoginFieldProps extends Omit<
  FieldProps,
  'clearButtonMode' | 'counterStyle' | 'onChangeText' | 'onFocus' | 'onBlur'
> {
  ref?: Ref<TextInputHandle>;
  value: string;
  onChangeText: (text: string) => void;
  /** When set, the field stands on a line that shows whether its text is valid. */
  isValid?: boolean;
  clearInput?: boolean;
  /** Why the text is not accepted. Shown once the member has left the field. */
  refusal?: string | false;
  before?: ReactNode;
  after?: ReactNode;
}

/** A field of the sign-in and binding forms, with a cross that empties it. Its owner keeps the text. */
export function LoginField({ isValid, refusal, before, after, style, ...props }: LoginFieldProps) {
  useTheme();
  const [isFocused, setFocused] = useState(false);
  return (
    <View>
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
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          container={loginStyles.field}
          style={[loginStyles.input, Boolean(props.value) && loginStyles.validInputStyle, style]}
        />
        {after}
      </View>
      {refusal && !isFocused && Boolean(props.value) && (
        <Text role="alert" style={loginStyles.refusal}>
          {refusal}
        </Text>
      )}
    </View>
  );
}
