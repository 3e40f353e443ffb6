import { chatHandlers, type ChatState, initialChat } from '../chat/chatHandlers';
import { DefaultTakeMsg } from '../chat/chatConstants';
import type { ChatSession } from '../chat/chatRecords';
import { receive, rowsOf } from '../chat/unsent';
import { createReducer, on } from '../requests';
import * as chat from './actions';

interface MessagesState extends ChatState {
  /** Where the next page of earlier messages begins. */
  msgSkip: number;
  /** Who could be added to a session. */
  members: object[];
}

/** The chats between members. */
export const messages = createReducer<MessagesState>({ ...initialChat, msgSkip: 0, members: [] }, [
  ...chatHandlers<MessagesState, ChatSession>(chat.chatFamilies, {
    // An event brings the increase.
    unread: (told, held) => told + held,
  }),

  on(chat.ENTER_SESSION.SUCCESS, (state, { session }) => {
    if (session.SessionId !== state.currentSessionId) return;
    // One that is entered again can hold several pages.
    state.msgSkip = Math.max(1, Math.floor(state.messages.length / DefaultTakeMsg)) * DefaultTakeMsg;
  }),
  on(chat.GET_MESSAGES.SUCCESS, (state, { sessionId }) => {
    if (sessionId === state.currentSessionId) state.msgSkip += DefaultTakeMsg;
  }),
  on(chat.RECEIVE_MESSAGE.REQUEST, (state, { message: event }) => {
    if (!event.Message || event.SessionId !== state.currentSessionId) return;
    state.messages = receive(rowsOf(state.messages), event.Message);
  }),
  on(chat.REVOKE_SESSIONS.SUCCESS, (state, { sessionId }) => {
    state.messages = state.messages.filter(({ SessionId }) => SessionId !== sessionId);
  }),
  on(chat.GET_MEMBERS_TO_ADD.SUCCESS, (state, { data }) => {
    state.members = data;
  }),
]);
