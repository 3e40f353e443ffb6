import { createReducer } from '../requests';
import { keepError } from '../sliceHandlers';
import { SHARE_TAG_SOCIAL, SHARE_TAG_TO_CHAT_SESSIONS, SHARE_TAG_WITH_FRIENDS } from './actions';

export const tag = createReducer<{ error: unknown }>({ error: null }, [
  keepError([SHARE_TAG_SOCIAL, SHARE_TAG_TO_CHAT_SESSIONS, SHARE_TAG_WITH_FRIENDS]),
]);
