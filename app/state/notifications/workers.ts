/*
 * Turns notification requests into api calls and their answers into SUCCESS actions. Single counts
 * are simply read and returned; the two reads that include chat numbers go through readNumbers,
 * which drops an answer overtaken by a step, and then compare the chat count with the sessions
 * held. Alert lists are read page by page from the number of rows already in the state. Deletions
 * run side by side, so that a quick second one does not cancel the first.
 */
import { all, call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { asFirstTold } from '../../services/api/endpoints/notifications';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { countUnseen } from '../chat/unseen';
import { getSessions } from '../messages/actions';
import { readPages } from '../pagedList';
import { action, every, latest, quietly } from '../requests';
import { getSessionsList } from '../messages/selectors';
import type { RootState } from '../rootReducer';
import * as count from './actions';
import { readNumbers } from './numbers';
import { getNotificationList } from './selectors';

/** Reads the first chat sessions again when their unread messages do not add up to the server's count. */
function* checkChatCount(newChatNumber: number) {
  const sessions = yield* select(getSessionsList);
  // A session without a count adds 0. With 2 and 1 unread held and 5 told by the server, 3 differs
  // from 5 and the first page is read again.
  const held = sessions.reduce((sum, session) => sum + (session.NewMessageCounts ?? 0), 0);
  if (held !== newChatNumber) yield* put(quietly(getSessions({ skip: 0, take: DEFAULT_TAKE })));
}

export const notificationCountWorkers = [
  readNumbers(count.GET_ALL_INIT_NUMBERS, function* () {
    const told = yield* call(api.getAllInitNumbers);
    // Without an answer no SUCCESS follows, so the counts held stay as they are.
    if (!told) return;
    const data = {
      ...told,
      FriendAndChatNumber: yield* call(countUnseen<count.FriendAndChatNumber>, told.FriendAndChatNumber),
    };
    // Put here instead of returned, because the check of the sessions still has to follow it.
    yield* put(action(count.GET_ALL_INIT_NUMBERS.SUCCESS, { data }));
    yield* checkChatCount(data.FriendAndChatNumber.NewChatNumber);
  }),

  readNumbers(count.GET_FRIEND_AND_CHAT_NUMBER, function* () {
    const told = yield* call(api.getFriendAndChatNumber);
    if (!told) return;
    const numbers = yield* call(countUnseen<count.FriendAndChatNumber>, told);
    yield* put(action(count.GET_FRIEND_AND_CHAT_NUMBER.SUCCESS, numbers));
    yield* checkChatCount(numbers.NewChatNumber);
  }),

  latest(count.GET_NEW_BELLALERTS_NUM, function* () {
    return { newAlertNum: yield* call(api.getNewBellAlertsNumber) };
  }),
  latest(count.GET_NEW_OPPORTUNITY_NUM, function* () {
    return { newNum: yield* call(api.getNewOpportunityNumber) };
  }),
  latest(count.GET_NEW_FEED_ITEM_NUMBER, function* () {
    return { NewFeedItemNumber: yield* call(api.getMainNewFeedItemNumber) };
  }),
  latest(count.GET_NEW_FOLLOW_FEED_ITEM_NUMBER, function* () {
    return { NewFollowFeedItemNumber: yield* call(api.getFollowedNewFeedItemNumber) };
  }),
  latest(count.GET_GROUP_BELLALERTS_NUM, function* ({ rgId }) {
    return { data: yield* call(api.getInstitutionNewBellAlertsNumber, { rgId }) };
  }),

  readPages(count.GET_BELL_ALERTS, {
    // The number of rows held gives the next skip, so a wrong skip from a caller leaves no gap in
    // the list.
    held: (state) => getNotificationList(state).length,
    read: (window) => api.getTiledBellAlerts(window),
    *around(readPage, { data }) {
      // The groups and the merging of news concern only the top of the list.
      if (data?.skip !== 0) return yield* readPage();
      // Both are read at the same time, and if either fails, the whole request fails.
      const { page, folded } = yield* all({ page: readPage(), folded: call(api.getFoldedBellAlerts) });
      // Selected only after the answers are in, so that alerts deleted or opened meanwhile are
      // taken as they are now.
      const { notificationList } = yield* select(({ notification }: RootState) => notification);
      const rows = data.isNews ? asFirstTold(notificationList, page.rows) : page.rows;
      // No answer for the groups becomes an empty list, which clears those held. The mark tells a
      // group from a single alert.
      return { ...page, rows, foldedData: (folded ?? []).map((group) => ({ ...group, folded: true })) };
    },
  }),

  readPages(count.GET_GROUP_BELL_ALERTS, {
    held: ({ notification }) => notification.groupAlertList.length,
    // The window comes last so that its skip and take win over those in the request.
    read: (window, { data }) => api.getInstitutionBellAlerts({ ...data, ...window }),
  }),

  every(count.ARCHIVE_ALERT, function* ({ data }) {
    // If this throws, no SUCCESS is sent and the alert stays in its list.
    yield* call(api.archiveBellAlert, { AlertId: data.alertId });
    return { data };
  }),

  every(count.ARCHIVE_BELL_ALERT_BY_TYPE, function* ({ payload }) {
    try {
      yield* call(api.archiveBellAlertByType, payload);
      return { EntityType: payload.EntityType };
    } catch {
      // The groups stay in the list. Without an error in the action, the member is not told.
      yield* put(action(count.ARCHIVE_BELL_ALERT_BY_TYPE.FAILURE));
    }
  }),
];
