import { Text } from 'react-native';
import { strings } from '../../services/translations';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';

interface Props {
  secondsLeft?: number;
  onClick: () => void;
}

/** Asks for another code, beside the number that it goes to. */
export function CountDownButton({ secondsLeft, onClick }: Props) {
  const isCounting = secondsLeft !== undefined;
  return (
    <PressableOpacity
      testID="resend_code"
      disabled={isCounting}
      opacity={0.8}
      hitSlop={10}
      style={styles.button}
      onPress={onClick}
    >
      <Text style={[styles.title, isCounting && styles.counting]}>
        {isCounting ? `${secondsLeft}s` : strings('register.get_auth_code')}
      </Text>
      {isCounting && <Text style={styles.resend}>{strings('common.retransmit')}</Text>}
    </PressableOpacity>
  );
}

const styles = createStyles({
  button: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 18, color: '$btnTheme' },
  counting: { color: '$grayDarkFont3' },
  resend: { marginLeft: 10, fontSize: 16, color: '$grayDarkFont3' },
});
