import { action, createRequestTypes } from '../requests';

export const UPDATE_NEW_STATUS = createRequestTypes<{ FeedItemId: string }, { FeedItemId: string }>(
  'UPDATE_NEW_STATUS',
);

/** The member has read an item that an academy marks as new. */
export const updateNewStatus = (FeedItemId: string) => action(UPDATE_NEW_STATUS.REQUEST, { FeedItemId });
