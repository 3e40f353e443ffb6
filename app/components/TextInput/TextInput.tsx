import { memo, type Ref } from 'react';
import {
  Platform,
  type StyleProp,
  Text,
  TextInput as PlatformInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';
import { checkIsDark, useTheme } from '../../context/ThemeManager';
import { FITTING, MustFit } from '../../platform/mustFit';
import { createStyles } from '../../theme/styleSheet';
import type { TextLength } from '../../utils/texts';

/** What a reference to an input reaches: `focus`, `blur`, `clear` and the rest of the platform's. */
export type TextInputHandle = PlatformInput;

interface CounterProps {
  length: TextLength;
  /** When set, the counter always shows, with this text between its two numbers. */
  counter?: string;
  counterStyle?: StyleProp<TextStyle>;
}

export interface FieldProps extends TextInputProps, Partial<CounterProps> {}

// Removes the frame that browsers draw around the focus, and the padding that Android adds. In a style sheet, the
// page's own rule would win over this.
const PLAIN = (Platform.OS === 'web' ? { outlineStyle: 'none' } : { padding: 0 }) as TextStyle;

/** Pale, but still readable. */
const PLACEHOLDER = { light: '#757575', dark: 'rgba(255,255,255,0.5)' };

const isNearEnd = ({ characters, most }: TextLength) => most - characters <= Math.min(30, most / 10);

/** How long a text is, once little is left or too much is written. */
export const TextCounter = ({ length, counter, counterStyle }: CounterProps) =>
  (counter || isNearEnd(length)) && (
    <MustFit value>
      <Text testID="text_length" style={[styles.counter, counterStyle, length.isTooLong && styles.tooLong]}>
        {`${length.characters}${counter ?? '/'}${length.most}`}
      </Text>
    </MustFit>
  );

/**
 * The platform's text input without its frame or padding: the caret shows which field has the focus. Its counter
 * stands below the text, or beside it in a row.
 */
export const TextInput = memo(function TextInput({
  style,
  length,
  counter,
  counterStyle,
  ...props
}: FieldProps & { ref?: Ref<TextInputHandle> }) {
  const placeholderColor = PLACEHOLDER[checkIsDark(useTheme()) ? 'dark' : 'light'];
  return (
    <>
      <PlatformInput
        // One-line fields have a fixed height, which limits how far their text can grow.
        maxFontSizeMultiplier={props.multiline ? undefined : FITTING}
        placeholderTextColor={placeholderColor}
        {...props}
        style={[PLAIN, style]}
      />
      {length && <TextCounter {...{ length, counter, counterStyle }} />}
    </>
  );
});

const styles = createStyles({
  // Equal margins above and below keep the counter in the middle of a row, too.
  counter: {
    marginVertical: 6,
    marginLeft: 8,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'right',
    color: '$grayDarkFont3',
  },
  tooLong: { color: '$txtMainRedFont' },
});
