import { memo, type Ref } from 'react';
import { Platform, TextInput as PlatformInput, type TextInputProps } from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';

/** What a reference to an input reaches: `focus`, `blur`, `clear` and the rest of the platform's. */
export type TextInputHandle = PlatformInput;

// Not in a style sheet: the page's own rule for what has the focus would win over that.
const NO_FRAME = Platform.OS === 'web' && ({ outlineStyle: 'none' } as object);

/** Pale, yet to be read. */
const PLACEHOLDER = { light: '#757575', dark: 'rgba(255,255,255,0.5)' };

/** The platform's text input without the browser's frame around it: the caret shows which field has the focus. */
export const TextInput = memo(function TextInput({ style, ...props }: TextInputProps & { ref?: Ref<TextInputHandle> }) {
  return (
    <PlatformInput
      // Inputs have a fixed height, and would cut a text that grows with the phone's font size.
      allowFontScaling={false}
      placeholderTextColor={PLACEHOLDER[checkIsDark(useTheme()) ? 'dark' : 'light']}
      {...props}
      style={[NO_FRAME, style]}
    />
  );
});
