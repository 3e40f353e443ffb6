import { call, debounce, put, race, type SagaGenerator, select, take } from 'typed-redux-saga';
import { getToDoListAllNumber, SYNC_RECEIVE_PATIENT_NUMS } from '../chronicPain/actions';
import * as care from '../patientCare/actions';
import { type Action, latest, type RequestTypes, type Watcher } from '../requests';
import type { RootState } from '../rootReducer';
import * as count from './actions';

/** Asks the server for all that waits for the member. The studio's checklist follows once it has been seen. */
export function countAll({ auth, chronicPain, users }: RootState): Action[] {
  if (!auth.token || auth.isVisitor) return [];
  const requests: Action[] = [count.GetAllInitNumbers()];
  if (users.patientCareEnabled) {
    requests.push(care.getPendingPatientNumber(), care.getCountConsultationMessages());
    if (chronicPain.hasToDoNumbers) requests.push(getToDoListAllNumber(), care.countTodayNewPatients());
  }
  return requests;
}

/** What the phone adds and subtracts by itself goes wrong when a push comes late, twice, or not at all. */
const STEPS = [
  count.ADD_MESSAGE_NUM.REQUEST,
  count.DEL_MESSAGE_NUM.SUCCESS,
  count.ADD_FRIEND_NUM.REQUEST,
  count.DEL_FRIEND_NUM.SUCCESS,
  count.ADD_BELLALERT_NEW_NUM.REQUEST,
  count.ADD_NEW_FOLLOW_FEEDITEM_NUM.REQUEST,
  count.ADD_NEW_MAIN_FEEDITEM_NUM.REQUEST,
  care.UPDATE_CONSULTATION_MESSAGE_COUNT.SUCCESS,
  care.UPDATE_FOLLOW_UP_MESSAGE_COUNT.SUCCESS,
  SYNC_RECEIVE_PATIENT_NUMS,
];
/** The server counts fewer alerts after these: it takes all that it hands out for seen. */
const FEWER_ALERTS = [
  count.GET_BELL_ALERTS.SUCCESS,
  count.DEL_BELLALERTS_NUM.REQUEST,
  count.ARCHIVE_ALERT.SUCCESS,
  count.ARCHIVE_BELL_ALERT_BY_TYPE.SUCCESS,
];
const AFTER_STEPS = 4000;

/**
 * Reads numbers that the phone also changes by itself. An answer may be older than a step that was taken meanwhile. Then
 * it is dropped, and the correction brings a newer one.
 */
export const readNumbers = <Success>(
  family: RequestTypes<object, Success>,
  read: () => SagaGenerator<Success | void>,
) =>
  latest(family, function* () {
    return (yield* race({ told: call(read), step: take(STEPS) })).told;
  });

/** Lets the server correct the numbers once no further step has followed for a while. */
export const correctionWatcher: Watcher = Object.assign(
  function* () {
    yield* debounce(AFTER_STEPS, [count.CORRECT_NUMBERS, ...FEWER_ALERTS, ...STEPS], function* () {
      for (const request of countAll(yield* select())) yield* put(request);
    });
  },
  { requestType: '' },
);
