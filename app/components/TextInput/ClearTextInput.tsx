import { memo, type Ref, useEffect, useRef } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { Picture, type PictureProps } from '../Picture/Picture';
import { type FieldProps, TextInput, type TextInputHandle } from './TextInput';
import { useHandle } from '../../utils/useHandle';

interface Props extends Omit<FieldProps, 'clearButtonMode' | 'counterStyle'> {
  ref?: Ref<TextInputHandle>;
  value?: string;
  onChangeText: (text: string) => void;
  /** While set, the field empties itself whenever it holds text. */
  clearInput?: boolean;
  container?: StyleProp<ViewStyle>;
  clearIcon?: PictureProps['style'];
  clearAreaStyle?: StyleProp<ViewStyle>;
}

/** A rounded one-line field with a cross that empties it. */
export const ClearTextInput = memo(function ClearTextInput({
  ref,
  value,
  onChangeText,
  clearInput,
  container,
  clearIcon,
  clearAreaStyle,
  style,
  ...props
}: Props) {
  useTheme();
  const input = useRef<TextInputHandle>(null);
  useHandle(ref, () => input.current!);

  const clear = () => {
    input.current?.clear();
    onChangeText('');
    input.current?.focus();
  };
  useEffect(() => {
    if (clearInput && value) clear();
  });

  return (
    <View style={[styles.row, container]}>
      <TextInput
        {...props}
        ref={input}
        value={value}
        clearButtonMode="never"
        counterStyle={styles.counter}
        style={[styles.input, style]}
        onChangeText={onChangeText}
      />
      {Boolean(value) && (
        <Pressable
          testID="text_input_clear_button"
          accessibilityRole="button"
          accessibilityLabel={strings('common.clear')}
          style={[styles.clearArea, clearAreaStyle]}
          onPress={clear}
        >
          <Picture source={Images.common.delete_input} style={[styles.clearIcon, clearIcon]} />
        </Pressable>
      )}
    </View>
  );
});

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 50,
    borderRadius: 25,
    backgroundColor: '$quizBackgroundColor',
  },
  input: { flex: 1, height: '100%', paddingHorizontal: 44, fontSize: 16, color: '$fontColor2' },
  // Below the cross.
  counter: { position: 'absolute', right: 14, bottom: 2, marginVertical: 0, fontSize: 10, lineHeight: 12 },
  clearArea: { position: 'absolute', top: 0, right: 0, width: 50, height: 50, justifyContent: 'center' },
  clearIcon: { width: 16, height: 16, margin: 12 },
});
