import { View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { BaseColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { TextInput } from '../TextInput/TextInput';

interface Props {
  MAX_TEXT_LENGTH: number;
  postText?: string;
  isEditAble?: boolean;
  /** Takes the focus at once. */
  isShowInput?: boolean;
  placeholder?: string;
  placeholderTextColor?: string;
  onChangeText: (text: string) => void;
}

/** A box for a longer text, with a counter below it. */
export function StaticTextInput({
  MAX_TEXT_LENGTH,
  postText = '',
  isEditAble,
  isShowInput,
  placeholder,
  placeholderTextColor = BaseColors.textareaPlaceholder,
  onChangeText,
}: Props) {
  useTheme();
  return (
    <View style={styles.box}>
      <TextInput
        multiline
        testID="static_text_input"
        accessibilityLabel={placeholder}
        autoFocus={isShowInput}
        editable={isEditAble}
        value={postText}
        length={lengthOf(postText, MAX_TEXT_LENGTH)}
        counter=" / "
        placeholder={placeholder}
        placeholderTextColor={placeholderTextColor}
        underlineColorAndroid="transparent"
        style={styles.input}
        onChangeText={onChangeText}
      />
    </View>
  );
}

const styles = createStyles({
  box: { padding: 16, backgroundColor: '$backgroundThirdColor' },
  input: { height: 200, fontSize: 14, lineHeight: 20, textAlignVertical: 'top', color: '$fontColor2' },
});
