import { serverTime } from '../../services/api/http';
import { strings } from '../../services/translations';
import type { Paging } from '../paging';
import { action, type RequestTypes } from '../requests';
import type {
  ChatMessageRecord,
  ChatSession,
  EnteredSession,
  NewMessage,
  SessionMessage,
  StoredFile,
} from './chatRecords';

/**
 * Every message that is sent carries these fields, so that the result finds its preview. The server set the spelling.
 */
export interface Preview {
  falureMsg: SessionMessage;
  preViewId: string;
  /** It has failed before. */
  resend?: boolean;
}
export interface TextToSend extends Preview {
  SessionId: string;
  Content: string;
  Type?: string;
}
/** A picture that is stored already. */
export interface PictureToSend extends Preview, StoredFile {
  sessionId: string;
}
/** A picture that the server stores together with its message. */
export interface PictureForm extends Preview {
  form: FormData;
}
/** A voice message that is stored already. */
export interface VoiceToSend extends Preview {
  sessionId: string;
  /** The file's name. */
  audioName: string;
  /** In seconds. */
  duration: number;
}

export interface Sending<Message> {
  message: Message;
  isReceived?: boolean;
}
export interface Sent<Session extends ChatSession = ChatSession> {
  newMsg: NewMessage<Session>;
  preViewId: string;
  isReceived?: boolean;
}
/** `isReceived`: the server has it already, so it is only shown. */
type AddedImage<Session extends ChatSession> =
  | { message: PictureForm; isReceived?: false }
  | { message: NewMessage<Session> & Pick<Preview, 'preViewId'>; isReceived: true };
export interface SessionQuery extends Paging {
  st?: string;
  sType?: string;
}
export interface MessageQuery {
  sessionId: string;
  /** Doctor and patient of a care chat. */
  dId?: string;
  pId?: string;
}
interface OfSession {
  sessionId: string;
}
export interface MutedSession extends OfSession {
  /** The member who has muted the session, or unmuted it. */
  userId: string;
}

/** The request types that both chats have. Each chat has its own type texts for them. */
export interface ChatFamilies<
  Session extends ChatSession = ChatSession,
  Entered extends EnteredSession = EnteredSession,
> {
  ADD_MESSAGE: RequestTypes<Sending<TextToSend>, Sent<Session>>;
  ADD_UPLOADED_IMAGE: RequestTypes<Sending<PictureToSend>, Sent<Session>>;
  ADD_IMAGE: RequestTypes<AddedImage<Session>, Sent<Session>>;
  /**
   * Only for chats with patients: members send each other no voice messages. Its results are those of `ADD_MESSAGE`.
   */
  ADD_AUDIO_MESSAGE?: RequestTypes<Sending<VoiceToSend>, Sent<Session>>;
  // These ask nothing of the server. They show a message at once, before it is sent.
  PRE_ADD_MESSAGE: RequestTypes<object, { message: SessionMessage }>;
  PRE_ADD_IMAGE: RequestTypes<object, { message: SessionMessage }>;
  RESEND_MESSAGE: RequestTypes<object, { message: SessionMessage }>;
  /** Looks whether a message that seems to have failed has arrived. If so, it then shows as sent. */
  FIND_MESSAGE: RequestTypes<{ id: string }>;
  GIVE_UP_MESSAGE: RequestTypes<{ id: string }>;
  /** A room has come into sight, or is no longer: other scenes cover it, or the application is in the background. */
  SHOW_ROOM: RequestTypes<{ ids: string[]; isInSight: boolean; room?: string }>;
  /** `before`: what the room held when the session was asked for. `isShown`: the room that lacks it is in sight. */
  ENTER_SESSION: RequestTypes<
    { ids: string[]; isSession?: boolean },
    { session: Entered; before?: ChatMessageRecord[] },
    { isShown?: boolean }
  >;
  GET_MESSAGES: RequestTypes<MessageQuery, OfSession & { list: ChatMessageRecord[] }>;
  GET_SESSIONS: RequestTypes<{ data?: SessionQuery }, { list: Session[]; total: number; skip: number }>;
  UPDATE_ACTIVE_SESSION: RequestTypes<{ message: { Session?: Session } }>;
  CLEAN_HISTORY: RequestTypes<OfSession & { newMsgNum?: number }, { SessionId: string }>;
  MUTE_SESSION: RequestTypes<OfSession, MutedSession>;
  UN_MUTE_SESSION: RequestTypes<OfSession, MutedSession>;
  CLEAN_MESSAGES: RequestTypes<{ ids?: string[]; room?: string }>;
}

/** Gives a new message the time by which it is sorted. */
export const written = <Message extends ChatMessageRecord>(message: Message) => ({
  ...message,
  createdAt: message.createdAt ?? serverTime(),
});

/** What a chat room does, under the same names in both chats. */
export const chatCreators = <Session extends ChatSession, Entered extends EnteredSession>(
  families: ChatFamilies<Session, Entered>,
) => ({
  addMessage: (message: TextToSend, isReceived?: boolean) =>
    action(families.ADD_MESSAGE.REQUEST, { message, isReceived }),
  preAddMessage: (message: SessionMessage) => action(families.PRE_ADD_MESSAGE.SUCCESS, { message: written(message) }),
  resendMessage: (message: SessionMessage) => action(families.RESEND_MESSAGE.SUCCESS, { message: written(message) }),
  findMessage: (id: string) => action(families.FIND_MESSAGE.REQUEST, { id }),
  /** The member gives up a message that could not be sent. */
  giveUpMessage: (id: string) => action(families.GIVE_UP_MESSAGE.REQUEST, { id }),
  addImage: (message: AddedImage<Session>['message'], isReceived?: boolean) =>
    action(families.ADD_IMAGE.REQUEST, { message, isReceived } as AddedImage<Session>),
  addUploadedImage: (message: PictureToSend, isReceived?: boolean) =>
    action(families.ADD_UPLOADED_IMAGE.REQUEST, { message, isReceived }),
  preAddImage: (message: SessionMessage) => action(families.PRE_ADD_IMAGE.SUCCESS, { message: written(message) }),
  /** A file could not be stored: the member is told, and can send it again. */
  failImage: (falureMsg: SessionMessage, error = strings('common.image_picker_alert_error')) =>
    action(families.ADD_UPLOADED_IMAGE.FAILURE, { message: { falureMsg } as PictureToSend, error }),
  /** `room` tells rooms apart that have the same ids. */
  showRoom: (ids: string[], isInSight: boolean, room?: string) =>
    action(families.SHOW_ROOM.REQUEST, { ids, isInSight, room }),
  enterSession: (ids: string[], isSession?: boolean) => action(families.ENTER_SESSION.REQUEST, { ids, isSession }),
  getMessages: (sessionId: string, dId?: string, pId?: string) =>
    action(families.GET_MESSAGES.REQUEST, { sessionId, dId, pId }),
  clearHistory: (sessionId: string, newMsgNum?: number) =>
    action(families.CLEAN_HISTORY.REQUEST, { sessionId, newMsgNum }),
  muteSession: (sessionId: string) => action(families.MUTE_SESSION.REQUEST, { sessionId }),
  unmuteSession: (sessionId: string) => action(families.UN_MUTE_SESSION.REQUEST, { sessionId }),
  /**
   * A room closes. `ids` are those that it was opened with. If another room has already asked for its own chat, that
   * one is kept.
   */
  cleanMessage: (ids?: string[], room?: string) => action(families.CLEAN_MESSAGES.REQUEST, { ids, room }),
});
