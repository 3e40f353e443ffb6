import { call, fork, select, take } from 'typed-redux-saga';
import { setAppBadge } from '../../platform/appBadge';
import { getPhoneWaitingNumber } from '../chronicPain/selectors';
import { GET_ALL_INIT_NUMBERS } from '../notifications/actions';
import { getNotification } from '../notifications/selectors';
import {
  getNewConsulMsgCount,
  getNewFollowUpMessageCount,
  getPendingPatientNumber,
  getWaitingConsultationCount,
} from '../patientCare/selectors';
import type { Watcher } from '../requests';
import type { RootState } from '../rootReducer';

/** How many things wait for the member, as the application's icon shows it. */
export function getAppBadgeNumber(state: RootState) {
  const { messageCount = 0, friendRequestCount = 0 } = getNotification(state);
  return (
    messageCount +
    friendRequestCount +
    getNewConsulMsgCount(state) +
    getWaitingConsultationCount(state) +
    getPhoneWaitingNumber(state) +
    getNewFollowUpMessageCount(state) +
    getPendingPatientNumber(state)
  );
}

export function* reduceNoticeBadgeNumber() {
  yield* call(setAppBadge, yield* select(getAppBadgeNumber));
}

/** Keeps the icon's number in step with the store. */
export const appBadgeWatcher: Watcher = Object.assign(
  function* () {
    let shown = 0;
    while (true) {
      const { type } = yield* take('*');
      const number = yield* select(getAppBadgeNumber);
      // The icon may still have the number of the last run.
      if (number === shown && type !== GET_ALL_INIT_NUMBERS.SUCCESS) continue;
      shown = number;
      yield* fork(reduceNoticeBadgeNumber);
    }
  },
  { requestType: '' },
);
