import { useState } from 'react';
import { type StyleProp, Text, type TextInputProps, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { isWindowInFront } from '../../platform/isWindowInFront';
import { createStyles } from '../../theme/styleSheet';
import { useLater } from '../../utils/useLater';
import { TextInput } from './TextInput';

export interface NumberInputProps extends Omit<TextInputProps, 'maxLength' | 'keyboardType' | 'style'> {
  value: string;
  onChangeText?: (text: string) => void;
  /** Why the number cannot be taken, as `numberProblem` or the form's own rule has it. */
  problem?: string;
  unit?: string;
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  unitStyle?: StyleProp<TextStyle>;
  problemStyle?: StyleProp<TextStyle>;
}

/** A problem is shown after this pause in typing (in ms), since some buttons are pressed without leaving the field. */
const PAUSE = 1000;

/**
 * A field for a number. It never changes what is typed, since half of a correction would become another number.
 * `readTyped` tells what the text means. A problem is shown once the member leaves the field or stops typing.
 */
export function NumberInput(props: NumberInputProps) {
  const { problem, unit, style, inputStyle, unitStyle, problemStyle, onChangeText, onBlur, ...input } = props;
  useTheme();
  const [isTyping, setTyping] = useState(false);
  /** The member has only switched to another window, and may go on typing the same number. */
  const [isPaused, setPaused] = useState(false);
  const later = useLater(PAUSE);
  const said = isTyping ? undefined : problem;
  return (
    <View style={style}>
      <View style={styles.row}>
        <TextInput
          selectTextOnFocus={!isPaused}
          inputMode="numeric"
          {...input}
          style={[inputStyle, said && styles.wrong]}
          onChangeText={(text) => {
            setTyping(true);
            later(() => setTyping(false));
            onChangeText?.(text);
          }}
          onBlur={(event) => {
            setTyping(false);
            setPaused(!isWindowInFront());
            onBlur?.(event);
          }}
        />
        {Boolean(unit) && <Text style={unitStyle}>{unit}</Text>}
      </View>
      {said && (
        <Text role="alert" style={[styles.problem, problemStyle]}>
          {said}
        </Text>
      )}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  wrong: { color: '$dangerFont' },
  problem: { paddingVertical: 4, fontSize: 12, lineHeight: 17, color: '$dangerFont' },
});
