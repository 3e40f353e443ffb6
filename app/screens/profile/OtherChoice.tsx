/*
 * Draws a label and a text field side by side for an answer in the member's own words. The text,
 * its length and the focus handlers belong to the owner of the list, so the row keeps no state.
 */
import { Text, View } from 'react-native';
import { type FieldProps, TextInput } from '../../components/TextInput/TextInput';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { createStyles, styleVariable } from '../../theme/styleSheet';

/**
 * These props are spread last onto the field, so they would win over the ones set here. The focus
 * events are passed through because the owner needs to know when the member is writing.
 */
type Props = Pick<FieldProps, 'value' | 'length' | 'onChangeText' | 'onFocus' | 'onBlur'>;

/** The last row of a list that may lack what the member is looking for. */
export function OtherChoice(props: Props) {
  useTheme();
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{`${strings('common.other')}：`}</Text>
      <TextInput
        testID="other_choice"
        accessibilityLabel={strings('common.other')}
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
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: 16, color: '$fontColor2' },
});
