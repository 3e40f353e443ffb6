import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { getLocalUser } from '../../utils/members';
import { timeUUID } from '../../utils/uuid';
import { PARTICIPANTS_ROLE } from '../chat/chatConstants';
import type { ChatMessage, SessionMessage } from '../chat/chatRecords';
import { MessageType } from '../messages/messageTypes';
import type { RootState } from '../rootReducer';
import { getCurrentUserId } from '../selectors';
import { patientChatActions, updateFollowUpPlan, updatePatientActiveSession } from './actions';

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

/** The doctor as the author of what is sent. */
export function* readAuthor() {
  const { participants } = yield* select(readCareChat);
  return getLocalUser({ participants, user: { userId: (yield* select(getCurrentUserId)) ?? '' } });
}

/** Sends a text as if the doctor had written it. */
export function* sendCareChatText(SessionId: string, text: string) {
  const id = timeUUID();
  const user = yield* readAuthor();
  const preview: SessionMessage = { _id: id, SessionId, text, user, preView: true, preViewId: id };
  yield* put(patientChatActions.preAddMessage(preview));
  yield* put(
    patientChatActions.addMessage({
      SessionId,
      Type: MessageType.Default,
      Content: text,
      falureMsg: preview,
      resend: false,
      preViewId: id,
    }),
  );
}
