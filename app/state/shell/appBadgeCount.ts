import { call, select } from 'typed-redux-saga';
import { setAppBadge } from '../../platform/appBadge';
import { getPhoneWaitingNumber } from '../chronicPain/selectors';
import { getNotification } from '../notifications/selectors';
import {
  getNewConsulMsgCount,
  getNewFollowUpMessageCount,
  getPendingPatientNumber,
  getWaitingConsultationCount,
} from '../patientCare/selectors';

/**
 * Puts the number of things that wait for the member on the application's icon. A worker runs it after it has changed
 * one of the counts: `yield* reduceNoticeBadgeNumber()`.
 */
export function* reduceNoticeBadgeNumber() {
  const { messageCount = 0, friendRequestCount = 0 } = yield* select(getNotification);
  const waiting = [
    messageCount,
    friendRequestCount,
    yield* select(getNewConsulMsgCount),
    yield* select(getWaitingConsultationCount),
    yield* select(getPhoneWaitingNumber),
    yield* select(getNewFollowUpMessageCount),
    yield* select(getPendingPatientNumber),
  ];
  yield* call(
    setAppBadge,
    waiting.reduce((sum, count) => sum + count, 0),
  );
}
