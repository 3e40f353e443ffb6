import { chatHandlers, type ChatState, initialChat, isSessionInSight } from '../chat/chatHandlers';
import type { ChatSession } from '../chat/chatRecords';
import { receive } from '../chat/unsent';
import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import * as chat from './actions';

interface MessagesState extends ChatState {
  /** Who could be added to a session. */
  members: object[];
}

/** The chats between members. */
export const messages = createReducer<MessagesState>({ ...initialChat, members: [] }, [
  ...chatHandlers<MessagesState, ChatSession>(chat.chatFamilies, {
    // An event tells how many messages are new, not how many are unread in all.
    unread: (told, held) => told + held,
  }),

  on(chat.RECEIVE_MESSAGE.REQUEST, (state, { message: event }) => {
    if (!event.Message || event.SessionId !== state.currentSessionId) return;
    receive(state, event.Message);
    state.newMessage = event;
    if (event.Session?.NewMessageCounts) state.news = isSessionInSight(state, event.SessionId) ? 'seen' : 'unseen';
  }),
  on(chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION.REQUEST, (state, { id }) => {
    if (id === state.currentSessionId) state.news = undefined;
  }),
  on(chat.REVOKE_SESSIONS.SUCCESS, (state, { sessionId }) => {
    state.messages = state.messages.filter(({ SessionId }) => SessionId !== sessionId);
  }),
  on(chat.GET_MEMBERS_TO_ADD.SUCCESS, (state, { data }) => {
    state.members = data;
  }),
  keepError([chat.CLEAR_NEW_MESSAGE_NUMBER_IN_SESSION, chat.GET_MEMBERS_TO_ADD]),
]);
