import { call, select } from 'typed-redux-saga';
import { setAppBadge } from '../../platform/appBadge';
import * as read from '../selectors';

/**
 * Puts the number of things that wait for the member on the application's icon. A worker runs it after it has changed
 * one of the counts: `yield* reduceNoticeBadgeNumber()`.
 */
export function* reduceNoticeBadgeNumber() {
  const { messageCount = 0, friendRequestCount = 0 } = yield* select(read.getNotification);
  const waiting = [
    messageCount,
    friendRequestCount,
    yield* select(read.getNewConsulMsgCount),
    yield* select(read.getWaitingConsultationCount),
    yield* select(read.getPhoneWaitingNumber),
    yield* select(read.getNewFollowUpMessageCount),
    yield* select(read.getPendingPatientNumber),
  ];
  yield* call(
    setAppBadge,
    waiting.reduce((sum, count) => sum + count, 0),
  );
}
