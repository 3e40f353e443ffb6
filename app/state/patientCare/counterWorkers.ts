/*
 * Keeps the doctor's counters in step with the server and with the chats: new patients, and unread
 * consultation and follow-up messages. The plain counts are read from the API and returned as
 * results. The two message workers start from the totals already in the state and put a corrected
 * total, so an arriving message adds one and an entered chat takes off what it had unread.
 */
import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { readNumbers } from '../notifications/numbers';
import type { CareChatSession } from '../patientMessages/careChat';
import { action, inTurn, latest } from '../requests';
import {
  getCompleteConsulMsgCount,
  getConsultations,
  getInProgressConsulMsgCount,
  getNewFollowUpMessageCount,
} from './selectors';
import { getPatientSessionInSight } from '../patientMessages/selectors';
import { countUnseen, readConsultations } from '../chat/unseen';
import * as care from './actions';
import { CONSULTATION_STATUS } from './careEnums';

const { InProgress } = CONSULTATION_STATUS;

/** Moves what is unread in the text consultations in progress, or else in the completed ones. */
function* moveUnread(isInProgress: boolean, by: number) {
  // Both totals go into the action, the untouched one as it stood. The floor at 0 covers a total
  // that lags behind the rows: 2 with a change of -3 gives 0.
  const inProgress = yield* select(getInProgressConsulMsgCount);
  const complete = yield* select(getCompleteConsulMsgCount);
  yield* put(
    action(care.UPDATE_CONSULTATION_MESSAGE_COUNT.SUCCESS, {
      inProgressConsulMsgCount: isInProgress ? Math.max(0, inProgress + by) : inProgress,
      completeConsulMsgCount: isInProgress ? complete : Math.max(0, complete + by),
    }),
  );
}

/** The doctor has entered the chat of a consultation: its messages are read. */
function* enterConsultation({ ConsultationId, ConsultationStatus }: NonNullable<CareChatSession['Consultation']>) {
  const isInProgress = ConsultationStatus === InProgress;
  const { rows } = (yield* select(getConsultations))[isInProgress ? 'InProgress' : 'Complete'];
  // A consultation that is not among the loaded rows counts as 0 unread, so the totals stay as
  // they are.
  const unread = rows.find(({ kqvId }) => kqvId === ConsultationId)?.UnReadMessagCount ?? 0;
  if (unread > 0) yield* moveUnread(isInProgress, -unread);
  return { readId: ConsultationId };
}

export const counterWorkers = [
  latest(care.GET_PENDING_PATIENT_NUMBER, function* () {
    return { pendingPatientNumber: (yield* call(api.getPendingPatientNumber)).Number ?? 0 };
  }),
  latest(care.COUNT_TODAY_NEW_PATIENTS, function* () {
    return { todayNewPatientNumber: (yield* call(api.countTodayNewPatientsByDoctorId)).Number ?? 0 };
  }),
  readNumbers(care.GET_COUNT_CONSULTATION_MESSAGES, function* () {
    return yield* call(countUnseen, yield* call(api.getCountConsultationMessages));
  }),

  inTurn(care.UPDATE_CONSULTATION_MESSAGE, function* ({ cId, session }) {
    if (session?.Consultation) return yield* enterConsultation(session.Consultation);
    if (!cId) return;

    const [consultation] = (yield* call(readConsultations, { status: InProgress, lm: true, cId })).Consultations ?? [];
    if (!consultation) return;
    const isRead = (yield* select(getPatientSessionInSight))?.Consultation?.ConsultationId === cId;
    // The row's own number only decides whether to count; the total rises by 1 even when the row
    // says 2. A row with 0 has been read already and adds nothing.
    if (!isRead && consultation.UnReadMessagCount) yield* moveUnread(consultation.Status === InProgress, 1);
    return { arrived: isRead ? { ...consultation, UnReadMessagCount: 0 } : consultation };
  }),

  inTurn(care.UPDATE_FOLLOW_UP_MESSAGE, function* ({ sessionId, session }) {
    if (!sessionId && !session) return;
    const unread = yield* select(getNewFollowUpMessageCount);
    const isOpen = (yield* select(getPatientSessionInSight))?.SessionId === sessionId;
    // The messages of an entered chat are read; one that arrives is so at once in the open chat, or has been read since.
    const count = session?.NewMessageCounts;
    // With 4 unread, a message for a chat that is not open gives 5, also when its count is
    // missing; entering a chat with 2 unread gives -2.
    const change = sessionId ? Number(!isOpen && count !== 0) : -(count ?? 0);
    if (change) {
      yield* put(action(care.UPDATE_FOLLOW_UP_MESSAGE_COUNT.SUCCESS, { count: Math.max(0, unread + change) }));
    }
  }),
];
