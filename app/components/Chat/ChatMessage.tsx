import { memo } from 'react';
import { useTheme } from '../../context/ThemeManager';
import { REVOKED } from '../../state/chat/chatConstants';
import type { ChatMessageRecord } from '../../state/chat/chatRecords';
import type { MessageType } from '../../state/messages/messageTypes';
import { createStyles } from '../../theme/styleSheet';
import { revokedText } from '../../utils/messagePreview';
import { BaseMessageAvatar } from './BaseMessageAvatar';
import { RevokeMessage } from './CentredLines';
import { ChatBubble } from './ChatBubble';
import { messageRows } from './messageRows';
import type { MessageRowProps } from './rowProps';

/** A server that is newer may send kinds that this version does not know. */
const rowOf = ({ MessageType: kind }: ChatMessageRecord) => messageRows[kind as MessageType];

/** Rows without an avatar interrupt the run of an author's messages. */
const interrupts = (previous?: ChatMessageRecord) =>
  Boolean(previous && (previous.Status === REVOKED || rowOf(previous)?.interrupts));

/** One message of a room, drawn by its kind. */
export const ChatMessage = memo(function ChatMessage(props: MessageRowProps) {
  // Its parts do not ask for the mode themselves.
  useTheme();
  const { currentMessage, previousMessage, user } = props;
  if (currentMessage.Status === REVOKED)
    return <RevokeMessage text={revokedText(currentMessage.user?.id === user.id)} />;

  const frame = { ...props, showAvatarForEveryMessage: interrupts(previousMessage) };
  const special = rowOf(currentMessage);
  if (special) return <special.Row {...frame} containerStyle={styles.card} {...special.further} />;
  return (
    <BaseMessageAvatar {...frame}>
      <ChatBubble {...props} />
    </BaseMessageAvatar>
  );
});

const styles = createStyles({ card: { marginBottom: 20 } });
