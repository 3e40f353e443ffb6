import type { StyleProp, TextInputProps, TextStyle, ViewStyle } from 'react-native';
import { Text, View } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { createStyles } from '../../theme/styleSheet';
import { TextInput } from '../TextInput/TextInput';

interface Props extends Omit<TextInputProps, 'style'> {
  unit?: string;
  inputStyle?: StyleProp<TextStyle>;
  unitStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * A number in large digits above a line, with its unit. What is typed stays as it is, for the check before it is saved:
 * without its point 9.9 would become 99.
 */
export function InputAndUnit({ unit, editable = true, inputStyle, unitStyle, containerStyle, ...props }: Props) {
  useTheme();
  const muted = !editable && styles.muted;
  return (
    <View style={[styles.row, containerStyle]}>
      <TextInput
        accessibilityLabel={unit}
        {...props}
        editable={editable}
        keyboardType="number-pad"
        style={[styles.input, muted, inputStyle]}
      />
      {Boolean(unit) && <Text style={[styles.unit, muted, unitStyle]}>{unit}</Text>}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  input: {
    width: 64,
    height: 36,
    padding: 0,
    paddingBottom: 2,
    borderBottomWidth: 1,
    borderColor: '$borderColor2',
    fontSize: 24,
    fontWeight: '500',
    textAlign: 'center',
    textAlignVertical: 'bottom',
    color: '$fontColor',
  },
  unit: { marginLeft: 6, fontSize: 14, lineHeight: 20, color: '$fontColor2' },
  muted: { color: '$grayDarkFont3' },
});
