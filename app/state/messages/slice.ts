import { chatHandlers, type ChatState, initialChat, isSessionInSight } from '../chat/chatHandlers';
import type { ChatMessageRecord, ChatSession } from '../chat/chatRecords';
import { receive } from '../chat/unsent';
import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import * as chat from './actions';

interface MessagesState extends ChatState {
  /** The ids of the last messages that have been counted or shown, the newest first. */
  heardOf: string[];
  /** Who could be added to a session. */
  members: object[];
}

/** Pushes are hardly later than so many messages. */
const REMEMBERED = 200;

function hearOf(state: MessagesState, told: (Partial<ChatMessageRecord> | undefined)[]) {
  const ids = told.flatMap((message) => message?._id ?? []);
  state.heardOf = [...new Set([...ids, ...state.heardOf])].slice(0, REMEMBERED);
}

/** The chats between members. */
export const messages = createReducer<MessagesState>({ ...initialChat, heardOf: [], members: [] }, [
  ...chatHandlers<MessagesState, ChatSession>(chat.chatFamilies, {
    // An event tells how many messages are new, not how many are unread in all.
    unread: (told, held) => told + held,
  }),

  on(chat.UPDATE_ACTIVE_SESSION.REQUEST, (state, { message }) => hearOf(state, [message.Session?.last])),
  on(chat.ENTER_SESSION.SUCCESS, (state, { session }) => hearOf(state, session.LatestMessages ?? [])),
  on(chat.GET_SESSIONS.SUCCESS, (state, { list }) =>
    hearOf(
      state,
      list.map(({ last }) => last),
    ),
  ),

  on(chat.RECEIVE_MESSAGE.REQUEST, (state, { message: event }) => {
    if (!event.Message || event.SessionId !== state.currentSessionId) return;
    receive(state, event.Message);
    state.newMessage = event;
    if (event.Session?.NewMessageCounts) state.news = isSessionInSight(state, event.SessionId) ? 'seen' : 'unseen';
  }),
  on(chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION.REQUEST, (state, { id }) => {
    if (id === state.currentSessionId) state.news = undefined;
  }),
  on(chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION.FAILURE, (state, { id }) => {
    if (id === state.currentSessionId) state.news ??= 'seen';
  }),
  on(chat.REVOKE_SESSIONS.SUCCESS, (state, { sessionId }) => {
    state.messages = state.messages.filter(({ SessionId }) => SessionId !== sessionId);
  }),
  on(chat.GET_MEMBERS_TO_ADD.SUCCESS, (state, { data }) => {
    state.members = data;
  }),
  keepError([chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION, chat.GET_MEMBERS_TO_ADD]),
]);
