import { ActivityIndicator, Text } from 'react-native';
import { strings } from '../../services/translations';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import type { MessageRowProps } from './rowProps';

type Props = Pick<MessageRowProps, 'position' | 'currentMessage' | 'reSendMessage'>;

/** Beside one's own bubble: whether its message is still being sent, or could not be. */
export function ReSend({ position, currentMessage, reSendMessage }: Props) {
  if (position === 'left') return null;
  if (currentMessage.failure)
    return (
      <PressableOpacity
        accessibilityLabel={strings('message.resend')}
        hitSlop={10}
        style={[styles.mark, styles.failed]}
        onPress={() => reSendMessage(currentMessage)}
      >
        <Text style={styles.icon}>!</Text>
      </PressableOpacity>
    );
  return currentMessage.preView ? (
    <ActivityIndicator size={20} color={ThemeColors.theme} style={[styles.mark, styles.sending]} />
  ) : null;
}

const styles = createStyles({
  mark: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  failed: { left: -35 },
  sending: { left: -25 },
  // No picture: without a connection, when it is needed most, a browser could not fetch one.
  icon: {
    width: 20,
    height: 20,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: 15,
    lineHeight: 20,
    fontWeight: 'bold',
    textAlign: 'center',
    color: ThemeColors.white,
    backgroundColor: '$dangerFont',
  },
});
