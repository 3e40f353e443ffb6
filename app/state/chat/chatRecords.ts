import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MessageType } from '../messages/messageTypes';
import type { ParticipantRole } from './chatConstants';
import type { MessageContent } from './messageContent';

/** What is asked of the server about one session. */
export interface OfSession {
  SessionId: string;
}

/** Somebody in an entered session. In a care chat the patient comes first, then the doctor. */
export interface ChatParticipant {
  /** The user id, by which a chat knows its people. */
  uid: string;
  id?: string;
  displayName?: NameByLanguage;
  avatar?: string;
  AvatarVersion?: string;
  UserStatus?: string;
  UserType?: string;
  UserId?: string;
  MemberId?: string;
  /** The same as authors of messages carry it. */
  memberId?: string;
  /** Names the folder of the pictures in shared posts. */
  CurrentGroupId?: string;
  /** Of the file with the participant's picture. */
  extension?: string;

  // In care chats
  role?: ParticipantRole;
  /** The patient's id, under both names. */
  pid?: string;
  PatientId?: string;
  /** The doctor's user id. */
  DoctorId?: string;
  gender?: string;
  /** In milliseconds since the epoch. */
  birthdate?: number;
  pastHistory?: string;
  allergies?: string;
}

/** The author of a message: a participant under the id by which the message list knows authors. */
export interface ChatAuthor extends Partial<ChatParticipant> {
  _id: string;
}

/** A file as it lies at the server. */
export interface StoredFile {
  /** The file's name without its extension. */
  messageId: string;
  extension: string;
  /** An uncompressed copy is stored, too. */
  original?: boolean;
}

/** A message of either chat. Lists hold the newest first. */
export interface ChatMessageRecord extends MessageContent {
  /** The server's id, or one made on the phone for a message that is still being sent. */
  _id: string;
  SessionId?: string;
  /** In milliseconds since the epoch. Until the server has the message, when it was written. */
  createdAt?: number;
  /** Missing for plain texts and pictures. */
  MessageType?: MessageType;
  user?: ChatAuthor;
  /** `REVOKED` once its author has taken it back. */
  Status?: string;

  /** Shown here, but not confirmed by the server. */
  preView?: boolean;
  /** The id that the confirmation brings back; the same as `_id`. */
  preViewId?: string;
  /** The id of the newest message that the chat held when this one was written. Empty when there was none. */
  after?: string;
  /** The ids of messages with the same content that belong to other previews. */
  others?: string[];
  /** It could not be sent, and can be sent again. */
  failure?: boolean;
  /** Names a template. Its picture lies in the folder of all sessions, not in that of this one. */
  tId?: string;
  /** The file of a picture that is being sent. */
  imagePath?: string;
  /** The file is stored already: when the message is sent again, it needs no other upload. */
  stored?: StoredFile;
}

/** A message that is shown before it is sent always names its session: another one may be open by then. */
export type SessionMessage = ChatMessageRecord & { SessionId: string };

/** Somebody in an entry of the session list. */
export interface SessionUser {
  uid: string;
  /** The member id. */
  mid?: string;
  photo?: string;
  displayName?: NameByLanguage;
  AvatarVersion?: string;
  UserStatus?: string;
  UserType?: string;
  Identities?: { Type: string; IconFileName?: string }[];
}

/** A session as the session list shows it. */
export interface ChatSession {
  SessionId: string;
  /** A chat between two people, not a group's. */
  direct?: boolean;
  users?: SessionUser[];
  last?: Partial<ChatMessageRecord>;
  /** The member's unread messages. */
  NewMessageCounts?: number;
  /** By user id. */
  MutedUsersById?: Record<string, boolean>;
}

/** A session as it is entered. */
export interface EnteredSession {
  SessionId: string;
  LatestMessages?: ChatMessageRecord[];
  NewMessageNumberInSession?: number;
  Muted?: boolean;
  Participants?: ChatParticipant[];
}

/**
 * A new message, with its session as it stands now. It is the response to sending one, and the event of one that
 * arrives.
 */
export interface NewMessage<Session extends ChatSession = ChatSession> {
  Message: ChatMessageRecord;
  Session?: Session;
}
