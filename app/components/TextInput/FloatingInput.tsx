import { type ReactNode, type Ref, useRef, useState } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { FITTING } from '../../platform/mustFit';
import { commonStyles } from '../../theme/commonStyles';
import { createStyles } from '../../theme/styleSheet';
import { FloatingLabel, type FloatingLabelLook } from './FloatingLabel';
import { type FieldProps, TextInput, type TextInputHandle } from './TextInput';
import { useHandle } from '../../utils/useHandle';

interface TextChange {
  nativeEvent: { text: string };
}

export interface FloatingInputHandle {
  focus: () => void;
  blur: () => void;
  isFocused: () => boolean;
  clear: () => void;
  inputRef: () => TextInputHandle | null;
}

export interface FloatingInputProps
  extends FloatingLabelLook, Omit<FieldProps, 'onChange' | 'onFocus' | 'onBlur' | 'style'> {
  ref?: Ref<FloatingInputHandle>;
  /** Given, the caller keeps the text and passes each change back. */
  value?: string;
  height?: number;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Marks the line as right or not; without it the line says nothing. */
  validFormat?: boolean;
  textContainer?: StyleProp<ViewStyle>;
  /** A fixed text before the field, such as a calling code. */
  showText?: string;
  textStyle?: StyleProp<TextStyle>;
  /** A view after the field, such as a button that asks for a code. */
  authCode?: ReactNode;
  showToastIcon?: boolean;
  onPressToastIcon?: () => void;
  onChange?: (event: TextChange) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Accepted without effect. */
  bottomAnimated?: unknown;
}

/** A one-line field whose label lies on the line while the field is empty and idle, and floats above it otherwise. */
export function FloatingInput({
  ref,
  label,
  placeholder,
  value,
  defaultValue = '',
  height = 40,
  style,
  inputStyle,
  labelStyle,
  labelFonts,
  labelMrLeft,
  placeholderColor,
  required,
  requiredStyle,
  animationDuration,
  easing,
  validFormat,
  textContainer,
  showText,
  textStyle,
  authCode,
  showToastIcon,
  onPressToastIcon,
  editable = true,
  onChange,
  onChangeText,
  onFocus,
  onBlur,
  ...props
}: FloatingInputProps) {
  useTheme();
  const input = useRef<TextInputHandle>(null);
  const [held, setHeld] = useState(defaultValue);
  const [focused, setFocused] = useState(false);
  const text = value ?? held;

  const focus = () => {
    if (editable) input.current?.focus();
  };
  const change = (event: TextChange) => {
    setHeld(event.nativeEvent.text);
    onChange?.(event);
  };
  useHandle(ref, () => ({
    focus,
    blur: () => input.current?.blur(),
    isFocused: () => input.current?.isFocused() ?? false,
    clear: () => {
      input.current?.clear();
      change({ nativeEvent: { text: '' } });
      onChangeText?.('');
    },
    inputRef: () => input.current,
  }));

  return (
    <View style={[styles.container, style, { height: height + 24 }]}>
      <FloatingLabel
        {...{
          label,
          labelStyle,
          labelFonts,
          labelMrLeft,
          placeholderColor,
          required,
          requiredStyle,
          animationDuration,
          easing,
        }}
        raised={focused || text !== ''}
        filled={text !== ''}
        onPress={focus}
        onPressQuestion={showToastIcon && (focused || text !== '') ? onPressToastIcon : undefined}
      />
      <View
        pointerEvents="box-none"
        style={[
          styles.row,
          { height },
          validFormat !== undefined && (validFormat ? commonStyles.textInputSuccess : commonStyles.textInputNormal),
          textContainer,
        ]}
      >
        {showText && (
          <Text maxFontSizeMultiplier={FITTING} style={[styles.fixedText, textStyle]}>
            {showText}
          </Text>
        )}
        <TextInput
          accessibilityLabel={label}
          underlineColorAndroid="transparent"
          {...props}
          ref={input}
          editable={editable}
          placeholder={focused ? placeholder : ''}
          value={text}
          style={[styles.input, inputStyle, { height }]}
          onChange={change}
          onChangeText={onChangeText}
          onFocus={() => {
            setFocused(true);
            onFocus?.();
          }}
          onBlur={() => {
            setFocused(false);
            onBlur?.();
          }}
        />
        {authCode}
      </View>
    </View>
  );
}

const styles = createStyles({
  container: { overflow: 'hidden' },
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: '$borderColor2',
  },
  fixedText: { fontSize: 16, color: '$fontColor2' },
  input: { flex: 1, minWidth: 0, fontSize: 16, color: '$fontColor2' },
});
