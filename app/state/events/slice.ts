import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { SET_TODAY_EVENTS_CLOSED, SHARE_IMAGE_TO_CHAT_SESSIONS, SHARE_IMAGE_WITH_FRIENDS } from './actions';

interface EventsState {
  medicalEventNumber: number;
  lastEventDate: string;
  popContent: object;
  eventIsClosed: boolean;
  error?: unknown;
}

/** The medical event of the day. Nothing opens its pop-up yet, so it counts as closed. */
export const events = createReducer<EventsState>(
  { medicalEventNumber: 0, lastEventDate: '', popContent: {}, eventIsClosed: true },
  [
    keepError([SHARE_IMAGE_TO_CHAT_SESSIONS, SHARE_IMAGE_WITH_FRIENDS]),
    on(SET_TODAY_EVENTS_CLOSED.REQUEST, (state) => {
      state.eventIsClosed = true;
    }),
  ],
);
