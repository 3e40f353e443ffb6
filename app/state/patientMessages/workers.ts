import { call, delay, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { PATIENTTYPE } from '../../services/constants/content';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { chatWorkers } from '../chat/chatWorkers';
import type { ChatMessage } from '../chat/chatRecords';
import { isEntered, sessionEntry } from '../chat/entering';
import { MessageType, PRESCRIPTION_TYPES } from '../messages/messageTypes';
import {
  getCountConsultationMessages,
  SAVE_DOCTOR_ADVICE,
  UPDATE_CONSULTATION_MESSAGE,
  UPDATE_FOLLOW_UP_MESSAGE,
} from '../patientCare/actions';
import { CONSULTATION_STATUS } from '../patientCare/careEnums';
import { action, every, inTurn, type Watcher } from '../requests';
import type { RootState } from '../rootReducer';
import * as chat from './actions';
import type { CareChatSession, CareChatSessionEntry } from './careChat';
import { enterAgain, moveToTop, readCareChat, refreshPatientPlan } from './openChat';
import { phraseWorkers } from './phraseWorkers';
import { sendingWorkers } from './sendingWorkers';
import { noteSeen, noteUnseen, readConsultations, readSessions } from './unseen';

/** What comes after its chat was left is unread: its row and the numbers tell so. */
function* leaveUnseen(session: CareChatSession, count = 0) {
  if (!count) return;
  yield* call(noteUnseen, session, count);
  yield* put(getCountConsultationMessages());
  const { SessionId, Consultation } = session;
  if (Consultation) {
    const query = { status: InProgress, lm: true, cId: Consultation.ConsultationId };
    const [arrived] = (yield* call(readConsultations, query)).Consultations ?? [];
    if (arrived) yield* put(action(UPDATE_CONSULTATION_MESSAGE.SUCCESS, { arrived }));
  } else {
    const [Session] = (yield* call(readSessions, { sId: SessionId })).Sessions ?? [];
    if (Session) yield* put(chat.updatePatientActiveSession({ Session }));
  }
}

/** The chat has been read: the numbers beside it follow. */
function* afterEntering(session: CareChatSession, held?: CareChatSessionEntry) {
  if ((yield* select(readCareChat)).currentSessionId !== session.SessionId)
    return yield* leaveUnseen(session, session.NewMessageNumberInSession);
  yield* call(noteSeen, session);
  yield* refreshPatientPlan();
  if (session.SessionType === PATIENTTYPE.CONSULATION) {
    yield* put(action(UPDATE_CONSULTATION_MESSAGE.REQUEST, { session }));
  } else if (held?.NewMessageCounts) {
    yield* put(
      chat.updatePatientActiveSession({ Session: { ...held, NewMessageCounts: 0, last: session.LatestMessages?.[0] } }),
    );
    yield* put(action(UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { session: held }));
  }
  yield* put(getCountConsultationMessages());
}

const enterConsultation = sessionEntry(
  chat.careChatFamilies,
  readCareChat as (state: unknown) => RootState['patientMessages'],
);

const BEFORE_ENTRY = 1000;
const { InProgress } = CONSULTATION_STATUS;

export const patientMessagesWorkers: Watcher[] = [
  ...chatWorkers(chat.careChatFamilies, readCareChat, {
    calls: {
      sendText: (message) => api.writeCareChatMessage({ ...message, Type: MessageType.Default }),
      sendPicture: ({ sessionId, messageId, extension, original }) =>
        api.writeCareChatMessage({
          SessionId: sessionId,
          PictureFileName: `${messageId}.${extension}`,
          Original: original,
          Type: MessageType.Image,
        }),
      sendVoice: ({ sessionId, audioName, duration }) =>
        api.writeCareChatMessage({
          SessionId: sessionId,
          AudioFileName: audioName,
          Type: MessageType.Audio,
          Duration: duration,
        }),
      enter: (params) => api.enterCareChatSessionById(params),
      getSessions: (params) => readSessions({ take: DEFAULT_TAKE, skip: 0, sType: PATIENTTYPE.FOLLOWUP, ...params }),
      getMessages: async ({ sessionId, dId, pId, skip, take }) =>
        (await api.getCareChatMessages({ sId: sessionId, dId, pId, skip, take }))?.Messages ?? [],
      clearHistory: (session) => api.clearCareChatHistory(session),
      mute: (session) => api.muteCareChatSession(session),
      unmute: (session) => api.unmuteCareChatSession(session),
    },
    after: {
      sent: ({ Message }) => moveToTop(Message),
      entered: afterEntering,
      *cleared({ sessionId: SessionId }) {
        yield* call(noteSeen, { SessionId });
        yield* put(getCountConsultationMessages());
      },
    },
  }),

  every(chat.ENTER_SESSION_BY_CONSULTATION_ID, function* ({ id }) {
    yield* enterConsultation(
      () => api.enterSessionByConsultationId({ ConsultationId: id }),
      (data, before) => action(chat.ENTER_SESSION_BY_CONSULTATION_ID.SUCCESS, { data, before }),
      afterEntering,
    );
  }),

  every(chat.RECEIVE_PATIENT_MESSAGE, function* ({ sessionId }) {
    const [session] = (yield* call(readSessions, { sId: sessionId })).Sessions ?? [];
    if (session?.sessionType !== PATIENTTYPE.FOLLOWUP) return;
    yield* put(chat.updatePatientActiveSession({ Session: session }));
    yield* put(action(UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { session, sessionId }));
  }),

  inTurn(chat.GET_PATIENT_MESSAGE_BY_ID, function* ({ messageId, sessionId, consultationId }) {
    if (!(yield* isEntered(readCareChat, [sessionId, consultationId]))) return;
    const { currentSession } = yield* select(readCareChat);
    let message: ChatMessage | undefined;
    try {
      message = messageId ? (yield* call(api.getPatientMessageById, { mId: messageId }))?.Message : undefined;
    } catch {
      yield* delay(BEFORE_ENTRY);
    }
    // The doctor can have gone to another chat meanwhile.
    if ((yield* select(readCareChat)).currentSessionId !== sessionId)
      return yield* leaveUnseen(currentSession!, message && 1);
    if (!message) return yield* enterAgain();
    yield* put(action(chat.GET_PATIENT_MESSAGE_BY_ID.SUCCESS, { message }));
    if (!PRESCRIPTION_TYPES.includes(message.MessageType ?? '')) yield* moveToTop(message);
  }),

  // What the phone has put into a chat by itself gives way to the messages that the server has made of it.
  every(chat.ADD_PRESCRIPTION_MESSAGE, function* ({ message: { SessionId } }) {
    if ((yield* select(readCareChat)).currentSessionId === SessionId) yield* enterAgain();
  }),
  every({ ...SAVE_DOCTOR_ADVICE, REQUEST: SAVE_DOCTOR_ADVICE.SUCCESS }, function* ({ id }) {
    const { consultationSessionData } = yield* select(readCareChat);
    if (consultationSessionData.Consultation?.ConsultationId === id) yield* enterAgain();
  }),

  ...sendingWorkers,
  ...phraseWorkers,
];
