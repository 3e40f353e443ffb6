import { Fragment, type Ref, useEffect, useRef, useState } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { showAlert } from '../../platform/alert';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { TextInput, type TextInputHandle } from '../TextInput/TextInput';
import { withPlainDigits } from '../../utils/typedNumber';
import { useHandle } from '../../utils/useHandle';
import { type CodeLook, CodeView } from './CodeView';
import { Colors, Constants, getCodeArray } from './verifyCodeTable';

/** How long a typed character can be read before its dot covers it. */
const READING_TIME = 500;

interface Props extends CodeLook {
  ref?: Ref<{ reset: () => void; focus: () => void; blur: () => void }>;
  verifyCodeLength?: number;
  autoFocus?: boolean;
  initialCodes?: string[];
  onInputCompleted?: (code: string) => void;
  onInputChangeText?: (code: string) => void;
  secureTextEntry?: boolean;
  coverColor?: ColorValue;
  warningTitle?: string;
  warningContent?: string;
  warningButtonText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  containerPaddingVertical?: number;
  containerPaddingTop?: number;
  containerPaddingBottom?: number;
  containerPaddingHorizontal?: number;
  containerPaddingLeft?: number;
  containerPaddingRight?: number;
  containerBackgroundColor?: ColorValue;
}

/** A row of boxes for the digits of a code. One invisible field over all of them takes the typing. */
export function VerifyCode({
  ref,
  verifyCodeLength = Constants.verifyCodeLength,
  autoFocus = Constants.autoFocus,
  initialCodes,
  onInputCompleted,
  onInputChangeText,
  secureTextEntry,
  coverColor = Colors.coverColor,
  warningTitle = Constants.warningTitle,
  warningContent = Constants.warningContent,
  warningButtonText = Constants.warningButtonText,
  containerStyle,
  containerPaddingVertical: paddingVertical,
  containerPaddingTop: paddingTop,
  containerPaddingBottom: paddingBottom,
  containerPaddingHorizontal: paddingHorizontal,
  containerPaddingLeft: paddingLeft,
  containerPaddingRight: paddingRight,
  containerBackgroundColor: backgroundColor,
  ...look
}: Props) {
  useTheme();
  const input = useRef<TextInputHandle>(null);
  const [code, setCode] = useState(() => initialCodes?.filter((character) => character.trim()).join('') ?? '');
  const [isFocused, setFocused] = useState(autoFocus);
  const [covered, setCovered] = useState(code.length);

  useEffect(() => {
    const timer = setTimeout(() => setCovered(code.length), READING_TIME);
    return () => clearTimeout(timer);
  }, [code]);
  useHandle(ref, () => ({
    reset: () => setCode(''),
    focus: () => input.current?.focus(),
    blur: () => input.current?.blur(),
  }));

  const change = (typed: string) => {
    const text = withPlainDigits(typed).replace(/\s/g, '');
    const digits = text.replace(/\D/g, '').slice(0, verifyCodeLength);
    setCovered(digits.length > code.length ? digits.length - 1 : digits.length);
    setCode(digits);
    if (/\D/.test(text)) {
      showAlert(warningTitle, warningContent, [{ text: warningButtonText }], { cancelable: false });
      return;
    }
    if (digits === code) return;
    if (digits.length === verifyCodeLength) onInputCompleted?.(digits);
    onInputChangeText?.(digits);
  };

  return (
    <View
      style={[
        styles.row,
        { paddingVertical, paddingTop, paddingBottom, paddingHorizontal, paddingLeft, paddingRight, backgroundColor },
        containerStyle,
      ]}
    >
      {getCodeArray([...code], verifyCodeLength).map((character, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.gap} />}
          <CodeView
            {...look}
            character={character}
            isNext={isFocused && index === code.length}
            isCovered={secureTextEntry && index < covered}
            coverColor={coverColor}
          />
        </Fragment>
      ))}
      <TextInput
        ref={input}
        testID="verify_code_input"
        accessibilityLabel={strings('register.input_verification_code')}
        value={code}
        autoFocus={autoFocus}
        keyboardType="numeric"
        autoComplete="one-time-code"
        returnKeyType="next"
        caretHidden
        selectionColor="transparent"
        style={styles.input}
        onChangeText={change}
        onSubmitEditing={() => code.length === verifyCodeLength && onInputCompleted?.(code)}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row' },
  gap: { flex: 1 },
  input: {
    ...StyleSheet.absoluteFill,
    color: 'transparent',
    backgroundColor: 'transparent',
  },
});
