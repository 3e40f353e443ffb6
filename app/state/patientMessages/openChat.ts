import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { PARTICIPANTS_ROLE } from '../chat/chatConstants';
import type { ChatMessage } from '../chat/chatRecords';
import type { RootState } from '../rootReducer';
import { updateFollowUpPlan, updatePatientActiveSession } from './actions';

export const readCareChat = ({ patientMessages }: RootState) => patientMessages;

/** Reads the follow-up plan of the patient whose chat is open. */
export function* refreshPatientPlan() {
  const { currentSessionId, participants } = yield* select(readCareChat);
  const pId = participants.find(({ role }) => role === PARTICIPANTS_ROLE.Patient)?.pid;
  if (!pId) return;
  const plan = yield* call(api.getPlanByPatientId, { pId });
  // Another patient's chat can be open by now.
  if ((yield* select(readCareChat)).currentSessionId === currentSessionId) yield* put(updateFollowUpPlan(plan));
}

/** Moves the chat in which the doctor has just written or read to the top of the follow-ups, if it is one. */
export function* moveToTop(last: ChatMessage) {
  const { sessions } = yield* select(readCareChat);
  const entry = sessions.find(({ SessionId }) => SessionId === last.SessionId);
  if (entry) yield* put(updatePatientActiveSession({ Session: { ...entry, NewMessageCounts: 0, last } }));
}
