import { Text } from 'react-native';
import { useTheme } from '../../context/ThemeManager';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import { loginStyles } from './loginStyles';

interface Props {
  /** The number that the code goes to. */
  value: string;
  /** The number is valid, and so is everything else that the form needs before it asks for a code. */
  enable: boolean;
  isConnected: boolean;
  secondsLeft?: number;
  onClick: () => void;
}

/** Asks for a code, and counts down until it may be asked for again. */
export function CountDownButtonV2({ value, enable, isConnected, secondsLeft, onClick }: Props) {
  useTheme();
  const isCounting = secondsLeft !== undefined;
  const isReady = enable && !isCounting;
  const press = () => {
    if (!value || isCounting) return;
    if (!isConnected) showRootToast(strings('common.notnetwork_text'), true);
    else if (enable) onClick();
    else showRootToast(strings('register.phone_format_error'), true);
  };
  return (
    <PressableOpacity
      testID="login_get_code_btn"
      opacity={isCounting ? 1 : 0.8}
      style={[loginStyles.countDown, !isReady && loginStyles.countDownDisabled]}
      onPress={press}
    >
      <Text numberOfLines={1} style={[loginStyles.countDownText, !isReady && loginStyles.countDownTextDisabled]}>
        {isCounting ? `${secondsLeft}s ${strings('common.retransmit')}` : strings('register.get_auth_code')}
      </Text>
    </PressableOpacity>
  );
}
