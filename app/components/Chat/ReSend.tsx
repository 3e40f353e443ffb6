/*
 * Draws a mark to the left of one's own bubble: a button that sends a failed message again, or a
 * spinner while the message is on its way.
 */
import { ActivityIndicator } from 'react-native';
import { strings } from '../../services/translations';
import { BubblePosition } from '../../state/chat/chatConstants';
import { ThemeColors } from '../../theme/palette';
import { createStyles } from '../../theme/styleSheet';
import { PressableOpacity } from '../Pressable/PressableOpacity';
import type { MessageRowProps } from './rowProps';
import { UnsentMark } from './UnsentMark';

type Props = Pick<MessageRowProps, 'position' | 'currentMessage' | 'reSendMessage'>;

/** Beside one's own bubble: whether its message is still being sent, or could not be. */
export function ReSend({ position, currentMessage, reSendMessage }: Props) {
  // Bubbles on the left get no mark, whatever state their message is in.
  if (position === BubblePosition.left) return null;
  // Failure is checked before `preView`, so a message that has both shows the button and not the
  // spinner.
  if (currentMessage.failure)
    return (
      <PressableOpacity
        accessibilityLabel={strings('message.resend')}
        hitSlop={10}
        style={[styles.mark, styles.failed]}
        onPress={() => reSendMessage(currentMessage)}
      >
        <UnsentMark />
      </PressableOpacity>
    );
  return currentMessage.preView ? (
    <ActivityIndicator size={20} color={ThemeColors.theme} style={[styles.mark, styles.sending]} />
  ) : null;
}

/**
 * A negative `left` puts the mark outside the bubble without moving it, and `top` and `bottom` of
 * 0 stretch it to the bubble's height.
 */
const styles = createStyles({
  mark: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  failed: { left: -35 },
  sending: { left: -25 },
});
