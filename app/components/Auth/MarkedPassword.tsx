import { Text } from 'react-native';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import type { FloatingInputProps } from '../TextInput/FloatingInput';
import { PasswordFloatingInput } from '../TextInput/PasswordFloatingInput';

/** How long a password may be. The translated texts name both limits, too. */
export const PASSWORD_LENGTH = { min: 6, max: 16 };

interface Props extends Omit<FloatingInputProps, 'onChange' | 'validFormat'> {
  value: string;
  onChangePassword: (password: string) => void;
  /** Whether the text may be a password; undefined while it is too early to say. */
  mark?: boolean;
  /** Shows below the field what a password is made of. */
  showRule?: boolean;
}

export const MarkedPassword = ({ mark, showRule, onChangePassword, ...props }: Props) => (
  <>
    <PasswordFloatingInput
      autoCapitalize="none"
      autoCorrect={false}
      {...props}
      validFormat={mark}
      onChange={({ nativeEvent }) => onChangePassword(nativeEvent.text)}
    />
    {showRule && (
      <Text style={[styles.rule, mark === true && styles.valid, mark === false && styles.invalid]}>
        {strings('settings.password_requirement', PASSWORD_LENGTH)}
      </Text>
    )}
  </>
);

const styles = createStyles({
  rule: { marginTop: 8, marginBottom: 16, fontSize: 12, lineHeight: 18, color: '$grayDarkFont2' },
  valid: { color: '$btnTheme' },
  invalid: { color: '$txtMainRedFont' },
});
