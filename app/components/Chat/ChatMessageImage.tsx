/*
 * Works out the addresses of a message's picture and passes them to the preview. A picture still
 * being sent, or one that failed, is shown from the address it already has; others get a server
 * address built from the kind of chat and the session.
 */
import { config } from '../../services/config';
import { MessageType } from '../../state/messages/messageTypes';
import { ChatImagePreview } from './ChatImagePreview';
import type { MessageRowProps } from './rowProps';

type Props = Pick<
  MessageRowProps,
  'currentMessage' | 'isCareChat' | 'isConsultationChat' | 'setPreviewPic' | 'onBubbleLongPress'
>;

/** Where a message's picture lies, and where the uncompressed copy that was sent along with it. */
function pictureAddresses({
  currentMessage: message,
  isCareChat,
  isConsultationChat,
}: Omit<Props, 'setPreviewPic' | 'onBubbleLongPress'>) {
  const { image = '', SessionId, original, preView, failure } = message;
  // The caller derives isStored from the same two flags, so keep both conditions in step.
  if (preView || failure) return { source: image, original: image };
  const folder = isCareChat || isConsultationChat ? config.staticCareChatImageUrl : config.staticChatImageUrl;
  // Shared pictures lie directly in the folder, others in a subfolder named after the session.
  const isShared = Boolean(message.tId) || message.MessageType === MessageType.Medicine;
  const source = `${folder}${isShared ? '' : `${SessionId}/`}${image}`;
  // Puts the suffix before the last extension: s1/a.jpg becomes s1/a_original.jpg. Without a
  // separate original, the same address serves for both.
  return { source, original: original ? source.replace(/\.([^./]*)$/, '_original.$1') : source };
}

/** The picture of a message, in its bubble. */
export function ChatMessageImage({ setPreviewPic, onBubbleLongPress, ...row }: Props) {
  const { currentMessage } = row;
  if (!currentMessage.image) return null;
  return (
    <ChatImagePreview
      {...pictureAddresses(row)}
      isStored={!currentMessage.preView && !currentMessage.failure}
      onPress={setPreviewPic}
      onLongPress={() => onBubbleLongPress(currentMessage)}
    />
  );
}
