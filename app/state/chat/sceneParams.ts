import type { ListedMember } from '../connection/memberSummary';
import type { ChatCreator, SharedIntoChats } from '../shares';

interface RoomParams {
  /** The name in the bar. A care chat shows the patient's own. */
  title?: string;
  isSession?: boolean;
  /** A tapped notification has built the shown room anew. */
  isNoticeOpen?: boolean;
}
export interface ChatRoomParams extends RoomParams {
  /** The session's id, alone or as a list. */
  data: string | string[];
}
export interface PatientChatRoomParams extends RoomParams {
  /** Missing when the room is opened with a consultation. */
  data?: string | string[];
  /** Opens the chat of that consultation, whatever `data` says. */
  consultationId?: string;
}

export interface ChatSearchParams {
  isPatient?: boolean;
  /** The room that a found chat opens in. */
  routeKey: 'chatRoom' | 'patientChatRoom';
}

/** The members to search, in sections. */
export interface ContactSearchParams {
  members: { data: ListedMember[] }[];
}

export interface SelectChatParams {
  /** What is shared, as the share sheet holds it. */
  data: object;
  /** The field of `data` with its id. */
  shareKey: string;
  /** The creator that shares it into chats. */
  fn: ChatCreator;
  shareType: SharedIntoChats;
}
