import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';

export interface ChatSessionSummary {
  SessionId: string;
  NewMessageCounts?: number;
}

export const GET_SESSIONS = createRequestTypes<
  { data?: Paging },
  { list: ChatSessionSummary[]; total: number; skip: number }
>('GET_SESSIONS');
/** What a push brings of a new chat message: the session as it stands now, with its last message. */
export interface NewMessageEvent {
  Session?: ChatSessionSummary & { last?: object };
}
export const UPDATE_ACTIVE_SESSION = createRequestTypes<{ message: NewMessageEvent }>('UPDATE_ACTIVE_SESSION');

export const getSessions = (data?: Paging) => action(GET_SESSIONS.REQUEST, { data });
export const updateActiveSession = (message: NewMessageEvent) => action(UPDATE_ACTIVE_SESSION.REQUEST, { message });
