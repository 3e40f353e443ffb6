import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { PATIENTTYPE } from '../../services/constants/content';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { chatWorkers, present } from '../chat/chatWorkers';
import { keptUnsent } from '../chat/keptUnsent';
import { MessageType, PRESCRIPTION_TYPES } from '../messages/messageTypes';
import {
  getCountConsultationMessages,
  UPDATE_CONSULTATION_MESSAGE,
  UPDATE_FOLLOW_UP_MESSAGE,
} from '../patientCare/actions';
import { action, every, inTurn, latest, type Watcher } from '../requests';
import type { RootState } from '../rootReducer';
import * as chat from './actions';
import type { CareChatSession, CareChatSessionEntry } from './careChat';
import { moveToTop, readCareChat, refreshPatientPlan } from './openChat';
import { phraseWorkers } from './phraseWorkers';
import { sendingWorkers } from './sendingWorkers';

/** The chat has been read: the numbers beside it follow. */
function* afterEntering(session: CareChatSession, held?: CareChatSessionEntry) {
  yield* refreshPatientPlan();
  if (session.SessionType === PATIENTTYPE.CONSULATION) {
    yield* put(action(UPDATE_CONSULTATION_MESSAGE.REQUEST, { session }));
  } else if (held?.NewMessageCounts) {
    yield* put(chat.updatePatientActiveSession({ Session: { ...held, last: session.LatestMessages?.[0] } }));
    yield* put(action(UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { session: held }));
  }
  yield* put(getCountConsultationMessages());
}

/** Whether the open chat is that of these two. */
function* isOpen(pId?: string, dId?: string) {
  const { currentSessionId, participants } = yield* select(readCareChat);
  const [patient, doctor] = participants;
  return Boolean(currentSessionId && pId) && patient?.pid === pId && doctor?.uid === dId;
}

const unsentTexts = keptUnsent(chat.careChatFamilies, readCareChat as (state: unknown) => RootState['patientMessages']);

export const patientMessagesWorkers: Watcher[] = [
  ...chatWorkers(chat.careChatFamilies, readCareChat, {
    calls: {
      sendText: (message) => api.createCareChatMessage({ ...message, Type: MessageType.Default }),
      sendPicture: ({ sessionId, messageId, extension, original }) =>
        api.createCareChatMessage({
          SessionId: sessionId,
          PictureFileName: `${messageId}.${extension}`,
          Original: original,
          Type: MessageType.Image,
        }),
      enter: (params) => api.enterCareChatSessionById(params),
      getSessions: (params) =>
        api.getPatientSessions({ take: DEFAULT_TAKE, skip: 0, sType: PATIENTTYPE.FOLLOWUP, ...params }),
      getMessages: async ({ sessionId, dId, pId, skip, take }) =>
        (await api.getCareChatMessages({ sId: sessionId, dId, pId, skip, take }))?.Messages ?? [],
      clearHistory: (session) => api.clearCareChatHistory(session),
      mute: (session) => api.muteCareChatSession(session),
      unmute: (session) => api.unmuteCareChatSession(session),
    },
    after: {
      sent: ({ Message }) => moveToTop(Message),
      entered: afterEntering,
      *cleared() {
        yield* put(getCountConsultationMessages());
      },
    },
  }),

  latest(chat.ENTER_SESSION_BY_CONSULTATION_ID, function* ({ id }) {
    const data = present(yield* call(api.enterSessionByConsultationId, { ConsultationId: id }));
    yield* unsentTexts.find();
    yield* put(action(chat.ENTER_SESSION_BY_CONSULTATION_ID.SUCCESS, { data }));
    yield* unsentTexts.keep();
    yield* afterEntering(data);
  }),

  every(chat.RECEIVE_PATIENT_MESSAGE, function* ({ sessionId }) {
    const [session] = (yield* call(api.getPatientSessions, { sId: sessionId }))?.Sessions ?? [];
    if (session?.sessionType !== PATIENTTYPE.FOLLOWUP) return;
    yield* put(chat.updatePatientActiveSession({ Session: session }));
    yield* put(action(UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { session, sessionId }));
  }),

  inTurn(chat.GET_PATIENT_MESSAGE_BY_ID, function* ({ messageId = '', pId, dId }) {
    if (!(yield* isOpen(pId, dId))) return;
    const message = (yield* call(api.getPatientMessageById, { mId: messageId }))?.Message;
    // The doctor can have gone to another patient's chat meanwhile.
    if (!message || !(yield* isOpen(pId, dId))) return;
    yield* put(action(chat.GET_PATIENT_MESSAGE_BY_ID.SUCCESS, { message }));
    if (!PRESCRIPTION_TYPES.includes(message.MessageType ?? '')) yield* moveToTop(message);
  }),

  ...sendingWorkers,
  ...phraseWorkers,
];
