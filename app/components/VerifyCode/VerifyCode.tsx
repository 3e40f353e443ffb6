import { Fragment, type Ref, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { showAlert } from '../../platform/alert';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { TextInput, type TextInputHandle } from '../TextInput/TextInput';
import { CodeView } from './CodeView';
import { useHandle } from '../../utils/useHandle';

/** How long a typed character can be read before its dot covers it. */
const READING_TIME = 500;

interface Props {
  ref?: Ref<{ reset: () => void; focus: () => void; blur: () => void }>;
  verifyCodeLength?: number;
  autoFocus?: boolean;
  initialCodes?: string[];
  onInputCompleted?: (code: string) => void;
  onInputChangeText?: (code: string) => void;
  secureTextEntry?: boolean;
  coverColor?: string;
  warningTitle?: string;
  warningContent?: string;
  warningButtonText?: string;
  containerStyle?: StyleProp<ViewStyle>;
  codeViewStyle?: StyleProp<ViewStyle>;
  codeStyle?: StyleProp<TextStyle>;
}

/** A row of boxes for the digits of a code. One invisible field over all of them takes the typing. */
export function VerifyCode({
  ref,
  verifyCodeLength = 5,
  autoFocus = false,
  initialCodes,
  onInputCompleted,
  onInputChangeText,
  secureTextEntry,
  coverColor,
  warningTitle = 'Warining',
  warningContent = 'Only numbers to be entered',
  warningButtonText = 'OK',
  containerStyle,
  codeViewStyle,
  codeStyle,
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
    const digits = typed.replace(/\D/g, '');
    setCovered(digits.length > code.length ? digits.length - 1 : digits.length);
    setCode(digits);
    if (digits !== typed) {
      showAlert(warningTitle, warningContent, [{ text: warningButtonText }], { cancelable: false });
      return;
    }
    if (digits.length === verifyCodeLength) onInputCompleted?.(digits);
    onInputChangeText?.(digits);
  };

  return (
    <View style={[styles.row, containerStyle]}>
      {Array.from({ length: verifyCodeLength }, (_, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.gap} />}
          <CodeView
            character={code[index]}
            isNext={isFocused && index === code.length}
            isCovered={secureTextEntry && index < covered}
            coverColor={coverColor}
            codeViewStyle={codeViewStyle}
            codeStyle={codeStyle}
          />
        </Fragment>
      ))}
      <TextInput
        ref={input}
        testID="verify_code_input"
        accessibilityLabel={strings('register.input_verification_code')}
        value={code}
        maxLength={verifyCodeLength}
        autoFocus={autoFocus}
        keyboardType="numeric"
        autoComplete="one-time-code"
        returnKeyType="next"
        caretHidden
        selectionColor="transparent"
        style={styles.input}
        onChangeText={change}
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
