import { createReducer } from '../requests';
import { keepError } from '../sliceHandlers';
import { SHARE_MEETUP_SOCIAL, SHARE_MEETUP_TO_CHAT_SESSION, SHARE_MEETUP_WITH_FRIENDS } from './actions';

interface MeetupState {
  /** What the last share failed with. */
  error: unknown;
}

export const meetup = createReducer<MeetupState>({ error: null }, [
  keepError([SHARE_MEETUP_TO_CHAT_SESSION, SHARE_MEETUP_WITH_FRIENDS, SHARE_MEETUP_SOCIAL]),
]);
