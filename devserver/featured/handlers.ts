import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { eventsAt } from './spots';

const SPOT_TAKE = 20;

export const featuredHandlers: Handlers = {
  getEventsBySpotCode: ({ code, ...paging }) => pageOf(eventsAt(code), paging, SPOT_TAKE),
  getMainFeedEvents: ({ hgTake }) => ({ HomeGrid: pageOf(eventsAt('HomeGrid'), { take: hgTake }) }),
  /** No medical event of the day is known here: the application then opens the calendar. */
  getMedicineDetailByDate: () => ({}),
  getPopupEventByMemberId: () => ({}),
};
