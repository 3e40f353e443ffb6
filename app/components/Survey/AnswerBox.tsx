import type { TextInputProps } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { TextInput } from '../TextInput/TextInput';

/** A box for an answer in words. It grows with them, so that a long answer can be read whole. */
export function AnswerBox({ style, ...props }: TextInputProps) {
  useTheme();
  return <TextInput {...props} multiline scrollEnabled={false} style={[styles.box, style]} />;
}

const styles = createStyles({
  box: {
    minHeight: 120,
    marginVertical: 8,
    padding: 12,
    borderRadius: 4,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
    color: '$fontColor',
    backgroundColor: '$inputNum',
    // Browsers leave a text area its size otherwise.
    fieldSizing: 'content',
  } as object,
});
