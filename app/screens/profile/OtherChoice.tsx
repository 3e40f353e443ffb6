import { Text, type TextInputProps, View } from 'react-native';
import { TextInput } from '../../components/TextInput/TextInput';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles, styleVariable } from '../../theme/styleSheet';

interface Props extends Pick<TextInputProps, 'onChangeText' | 'onFocus' | 'onBlur'> {
  text: string;
}

/** The last row of a list that may lack what the member is looking for. */
export function OtherChoice({ text, ...props }: Props) {
  useTheme();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{`${strings('common.other')}：`}</Text>
      <TextInput
        testID="other_choice"
        accessibilityLabel={strings('common.other')}
        value={text}
        placeholder={strings('userInfo.other_position_placeholder')}
        placeholderTextColor={styleVariable('$grayDarkFont3')}
        returnKeyType="done"
        style={styles.input}
        {...props}
      />
    </View>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: 16,
    backgroundColor: '$backgroundThirdColor',
  },
  label: { fontSize: 16, color: '$fontColor2' },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0, fontSize: 16, color: '$fontColor2' },
});
