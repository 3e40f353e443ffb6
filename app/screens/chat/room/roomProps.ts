import type { EntryFailure } from '../../../state/chat/chatHandlers';
import type { ChatMessageRecord, ChatParticipant } from '../../../state/chat/chatRecords';
import type { PracticeInfo } from '../../../state/chronicPain/practiceInfo';
import type { chatActions } from '../../../state/messages/actions';
import type { CareChatSession, QuickPhrase } from '../../../state/patientMessages/careChat';

/** What a room does, under the same names in both chats. */
type RoomActions = Pick<
  typeof chatActions,
  | 'addMessage'
  | 'preAddMessage'
  | 'resendMessage'
  | 'findMessage'
  | 'giveUpMessage'
  | 'preAddImage'
  | 'addUploadedImage'
  | 'failImage'
  | 'getMessages'
>;

/** What a room with a patient has beside that. */
export interface CareRoom {
  isConsultationChat: boolean;
  consultationSessionData: Partial<CareChatSession>;
  phraseList: QuickPhrase[];
  canAddPhrase: boolean;
  patientCareEnabled?: boolean;
  practiceInfo: PracticeInfo | null;
}

export interface RoomProps {
  title?: string;
  /** The store holds the session that this room was opened for, and no other. */
  isOpen: boolean;
  /** The room tries again by itself, unless the server has refused. */
  entryFailure?: EntryFailure;
  enterAgain: () => void;
  userId: string;
  currentSessionId: string;
  messages: ChatMessageRecord[];
  participants: ChatParticipant[];
  /** Only in chats between members: the member gets no notifications from this chat. */
  muted?: boolean;
  loadEarlierMsg: boolean;
  loadingMessages: boolean;
  actions: RoomActions;
  care?: CareRoom;
}
