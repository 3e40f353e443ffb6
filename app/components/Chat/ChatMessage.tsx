import { memo } from 'react';
import type { ChatMessage as Message } from '../../state/chat/chatRecords';
import { MessageType } from '../../state/messages/messageTypes';
import { createStyles } from '../../theme/styleSheet';
import { BaseMessageAvatar } from './BaseMessageAvatar';
import { RevokeMessage } from './CentredLines';
import { ChatBubble } from './ChatBubble';
import { messageRows } from './messageRows';
import type { MessageRowProps } from './rowProps';

const REVOKED = 'Revoked';
const WITHOUT_AVATAR: unknown[] = [MessageType.PainManagement, MessageType.FollowUpPlan, MessageType.ConsultationStart];

/** Rows without an avatar interrupt the run of an author's messages. */
const interrupts = (previous?: Message) =>
  previous?.Status === REVOKED || WITHOUT_AVATAR.includes(previous?.MessageType);

/** One message of a room, drawn by its kind. */
export const ChatMessage = memo(function ChatMessage(props: MessageRowProps) {
  const { currentMessage, previousMessage, user } = props;
  // Both texts are the same in either language.
  if (currentMessage.Status === REVOKED)
    return <RevokeMessage text={currentMessage.user?.id === user.id ? '你撤回了一条消息' : '对方撤回了一条消息'} />;

  const frame = { ...props, showAvatarForEveryMessage: interrupts(previousMessage) };
  const special = messageRows[currentMessage.MessageType ?? ''];
  if (special) return <special.Row {...frame} containerStyle={styles.card} {...special.further} />;
  return (
    <BaseMessageAvatar {...frame}>
      <ChatBubble {...props} />
    </BaseMessageAvatar>
  );
});

const styles = createStyles({ card: { marginBottom: 20 } });
