import type { RootState } from '../rootReducer';

export const getSessionsList = (state: RootState) => state.messages.sessions;
