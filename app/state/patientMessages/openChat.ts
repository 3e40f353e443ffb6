import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { PARTICIPANTS_ROLE } from '../chat/chatConstants';
import type { RootState } from '../rootReducer';
import type { PatientFollowUpPlan } from '../patientCare/patientRecords';
import { updateFollowUpPlan, updatePatientActiveSession } from './actions';
import { getParticipants, getPatientSessionId, getPatientSessionsList } from './selectors';
import type { CareChatMessage } from './careChat';

export const readCareChat = ({ patientMessages }: RootState) => patientMessages;

/** Reads the follow-up plan of the patient whose chat is open. */
export function* refreshPatientPlan() {
  const currentSessionId = yield* select(getPatientSessionId);
  const pId = (yield* select(getParticipants)).find(({ role }) => role === PARTICIPANTS_ROLE.Patient)?.pid;
  if (!pId) return;
  let plan: PatientFollowUpPlan | null | undefined;
  try {
    plan = (yield* call(api.getPlanByPatientId, { pId })) ?? null;
  } catch {
    // What it stands beside has been read, or sent, all the same.
  }
  // Another patient's chat can be open by now.
  if ((yield* select(getPatientSessionId)) === currentSessionId) yield* put(updateFollowUpPlan(plan));
}

/** Moves the chat in which something was written to the top of the follow-ups, if it is one. */
export function* moveToTop(last: CareChatMessage) {
  const entry = (yield* select(getPatientSessionsList)).find(({ SessionId }) => SessionId === last.SessionId);
  if (entry) yield* put(updatePatientActiveSession({ Session: { ...entry, last } }));
}
