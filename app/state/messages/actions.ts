import { chatCreators, type ChatFamilies, type SessionQuery } from '../chat/chatActions';
import type { ChatSession, NewMessage } from '../chat/chatRecords';
import { action, actionType, createRequestTypes } from '../requests';

/** The event of a new message in a chat between members. A push may come without the message itself. */
export interface NewMessageEvent extends Partial<NewMessage> {
  SessionId?: string;
}

export const UPDATE_ACTIVE_SESSION: ChatFamilies['UPDATE_ACTIVE_SESSION'] = createRequestTypes('UPDATE_ACTIVE_SESSION');
export const ADD_MESSAGE: ChatFamilies['ADD_MESSAGE'] = createRequestTypes('ADD_MESSAGE');
export const PRE_ADD_MESSAGE: ChatFamilies['PRE_ADD_MESSAGE'] = createRequestTypes('PRE_ADD_MESSAGE');
export const ADD_IMAGE: ChatFamilies['ADD_IMAGE'] = createRequestTypes('ADD_IMAGE');
/** Has a REQUEST of its own, and the results of `ADD_IMAGE`. */
export const ADD_UPLOADED_IMAGE: ChatFamilies['ADD_UPLOADED_IMAGE'] = {
  ...createRequestTypes('ADD_IMAGE'),
  REQUEST: actionType('ADD_UPLOADED_IMAGE_REQUEST'),
};
export const PRE_ADD_IMAGE: ChatFamilies['PRE_ADD_IMAGE'] = createRequestTypes('PRE_ADD_IMAGE');
export const SHOW_ROOM: ChatFamilies['SHOW_ROOM'] = createRequestTypes('SHOW_ROOM');
export const ENTER_SESSION: ChatFamilies['ENTER_SESSION'] = createRequestTypes('ENTER_SESSION');
export const CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION = createRequestTypes<{ id: string }>(
  'CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION',
);
export const GET_MESSAGES: ChatFamilies['GET_MESSAGES'] = createRequestTypes('GET_MESSAGES');
export const GET_SESSIONS: ChatFamilies['GET_SESSIONS'] = createRequestTypes('GET_SESSIONS');
export const REVOKE_SESSIONS = createRequestTypes<object, { sessionId: string }>('REVOKE_SESSIONS');
export const CLEAN_HISTORY: ChatFamilies['CLEAN_HISTORY'] = createRequestTypes('CLEAN_HISTORY');
export const MUTE_SESSION: ChatFamilies['MUTE_SESSION'] = createRequestTypes('MUTE_SESSION');
export const UN_MUTE_SESSION: ChatFamilies['UN_MUTE_SESSION'] = createRequestTypes('UN_MUTE_SESSION');
export const CLEAN_MESSAGES: ChatFamilies['CLEAN_MESSAGES'] = createRequestTypes('CLEAN_MESSAGES');
export const GET_MEMBERS_TO_ADD = createRequestTypes<{ sId: string }, { data: object[] }>('GET_MEMBERS_TO_ADD');
export const RESEND_MESSAGE: ChatFamilies['RESEND_MESSAGE'] = createRequestTypes('RESEND_MESSAGE');
export const FIND_MESSAGE: ChatFamilies['FIND_MESSAGE'] = createRequestTypes('FIND_MESSAGE');
export const GIVE_UP_MESSAGE: ChatFamilies['GIVE_UP_MESSAGE'] = createRequestTypes('GIVE_UP_MESSAGE');
export const RECEIVE_MESSAGE = createRequestTypes<{ message: NewMessageEvent }>('RECEIVE_MESSAGE');
/** A push tells of a message while a room is in sight, whose own line may have brought it already. */
export const CHECK_MESSAGE = createRequestTypes<{ message: NewMessageEvent }>('CHECK_MESSAGE');

export const chatFamilies: ChatFamilies = {
  UPDATE_ACTIVE_SESSION,
  ADD_MESSAGE,
  PRE_ADD_MESSAGE,
  ADD_IMAGE,
  ADD_UPLOADED_IMAGE,
  PRE_ADD_IMAGE,
  SHOW_ROOM,
  ENTER_SESSION,
  GET_MESSAGES,
  GET_SESSIONS,
  CLEAN_HISTORY,
  MUTE_SESSION,
  UN_MUTE_SESSION,
  CLEAN_MESSAGES,
  RESEND_MESSAGE,
  FIND_MESSAGE,
  GIVE_UP_MESSAGE,
};

export const getSessions = (data?: SessionQuery) => action(GET_SESSIONS.REQUEST, { data });
export const updateActiveSession = (message: { Session?: ChatSession }) =>
  action(UPDATE_ACTIVE_SESSION.REQUEST, { message });
export const checkMessage = (message: NewMessageEvent) => action(CHECK_MESSAGE.REQUEST, { message });

/** What a room of a chat between members does. */
export const chatActions = {
  ...chatCreators(chatFamilies),
  getSessions,
  updateActiveSession,
  /** Spelled as the rooms call it. */
  receiveMessgae: (message: NewMessageEvent) => action(RECEIVE_MESSAGE.REQUEST, { message }),
  clearNewMessageNumberInSession: (id: string) => action(CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION.REQUEST, { id }),
  revokeSessions: (sessionId: string) => action(REVOKE_SESSIONS.SUCCESS, { sessionId }),
  getMembersToAdd: (sId: string) => action(GET_MEMBERS_TO_ADD.REQUEST, { sId }),
};
