import { createReducer, on } from '../requests';
import { SET_TODAY_EVENTS_CLOSED } from './actions';

interface EventsState {
  medicalEventNumber: number;
  lastEventDate: string;
  popContent: object;
  eventIsClosed: boolean;
}

/** The medical event of the day. Nothing opens its pop-up yet, so it counts as closed. */
export const events = createReducer<EventsState>(
  { medicalEventNumber: 0, lastEventDate: '', popContent: {}, eventIsClosed: true },
  [
    on(SET_TODAY_EVENTS_CLOSED.REQUEST, (state) => {
      state.eventIsClosed = true;
    }),
  ],
);
