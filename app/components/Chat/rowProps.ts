import type { StyleProp, ViewStyle } from 'react-native';
import type { Language } from '../../services/constants/locale';
import type { BubblePosition } from '../../state/chat/chatConstants';
import type { ChatAuthor, ChatMessageRecord, ChatParticipant } from '../../state/chat/chatRecords';

/**
 * What a room tells all of its messages. Each value stays the same while nothing changes, so that a row is drawn again
 * for its own changes only.
 */
export interface RoomOfRows {
  /** The signed-in member as an author of messages. */
  user: ChatAuthor;
  participants: ChatParticipant[];
  currentSessionId: string;
  language: Language;
  isCareChat?: boolean;
  isConsultationChat?: boolean;
  /** The consultation has ended. */
  completed?: boolean;
  prescriptionEnabled?: boolean;
  pharmacyEnabled?: boolean;
  onBubbleLongPress: (message: ChatMessageRecord) => void;
  reSendMessage: (message: ChatMessageRecord) => void;
  /** Shows a picture in full. */
  setPreviewPic: (address: string) => void;
}

export interface MessageRowProps extends RoomOfRows {
  currentMessage: ChatMessageRecord;
  /** The message before this one. */
  previousMessage?: ChatMessageRecord;
  position: BubblePosition;
}

/** What a card gets and hands on to its frame, `BaseMessageAvatar`. */
export interface CardProps extends MessageRowProps {
  /** False for rows that stretch across the room, without an avatar or a place for it. */
  showUserAvatar?: boolean;
  /** Also where the message before comes from the same author. */
  showAvatarForEveryMessage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}
