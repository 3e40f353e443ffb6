import { createReducer } from '../requests';
import type { ChatSessionSummary } from './actions';

export interface MessagesState {
  sessions: ChatSessionSummary[];
}

const initialState: MessagesState = {
  sessions: [],
};

export const messages = createReducer<MessagesState>(initialState, []);
