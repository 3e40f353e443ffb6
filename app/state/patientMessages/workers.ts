/*
 * Runs the requests of the patient chats: entering and refreshing them, following arriving
 * messages, and keeping the list of follow-ups and the unread numbers in step. Shared chat workers
 * do the common work with the server calls given here, and one `entry` object serves each way of
 * entering. A message that arrives first refreshes its chat if that is entered, then the rows and
 * numbers beside it. The workers for phrases and for sending cards are joined at the end.
 */
import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { PATIENTTYPE } from '../../services/constants/content';
import { sharedChatWorkers } from '../chat/chatWorkers';
import { DefaultTake } from '../chat/chatConstants';
import { isEntered, present, sessionEntry } from '../chat/entering';
import { type AskedSession, readConsultations, withUnseen } from '../chat/unseen';
import { MessageType, PRESCRIPTION_TYPES } from '../messages/messageTypes';
import {
  getCountConsultationMessages,
  SAVE_DOCTOR_ADVICE,
  UPDATE_CONSULTATION_MESSAGE,
  UPDATE_FOLLOW_UP_MESSAGE,
  updateConsultationMessage,
} from '../patientCare/actions';
import { CONSULTATION_STATUS } from '../patientCare/careEnums';
import { getKnownConsultation, getListedConsultation } from '../patientCare/selectors';
import { action, every, type Watcher } from '../requests';
import type { RootState } from '../rootReducer';
import * as chat from './actions';
import type { CareChatSessionEntry } from './careChat';
import { moveToTop, readCareChat, refreshPatientPlan } from './openChat';
import { phraseWorkers } from './phraseWorkers';
import { getPatientSession, getPatientSessionId, getPatientSessionInSight, getPatientSessionsList } from './selectors';
import { sendingWorkers } from './sendingWorkers';

/** Reads the entry of a session in the list of follow-ups, unless it belongs to a consultation. */
function* refreshEntry(sId: string | undefined) {
  const page = yield* call(api.getPatientSessions, { sId });
  const [Session] = yield* call(withUnseen<CareChatSessionEntry>, page.Sessions);
  // Gives undefined for a consultation as well as for a session that the server doesn't return,
  // and the caller then leaves the follow-ups alone.
  if (Session?.sessionType !== PATIENTTYPE.FOLLOWUP) return undefined;
  const held = (yield* select(getPatientSessionsList)).find(({ SessionId }) => SessionId === sId);
  // A chat without news keeps its place in the list.
  if (!held || held.last?._id !== Session.last?._id || held.NewMessageCounts !== Session.NewMessageCounts)
    yield* put(chat.updatePatientActiveSession({ Session }));
  // Returned even if the row was left as it is, since the caller passes the session on in either
  // case.
  return Session;
}

/** Reads how much of a session out of sight is unread: its row in the lists, and the numbers. */
function* countUnread({ SessionId, Consultation }: AskedSession) {
  // The numbers are asked for in both cases, before the row, which differs by kind of chat.
  yield* put(getCountConsultationMessages());
  if (!Consultation) return void (yield* refreshEntry(SessionId));
  // `InProgress` is declared further down, which works because this body runs only after the
  // module has been loaded.
  const query = { status: InProgress, lm: true, cId: Consultation.ConsultationId };
  const [arrived] = (yield* call(readConsultations, query)).Consultations ?? [];
  if (arrived) yield* put(action(UPDATE_CONSULTATION_MESSAGE.SUCCESS, { arrived }));
}

/**
 * The one way into a patient chat, by session id, by consultation or as a refresh. Its hooks tell
 * what follows once a chat has been read, or when its messages came while it was out of sight.
 */
const entry = sessionEntry(chat.careChatFamilies, readCareChat as (state: unknown) => RootState['patientMessages'], {
  kind: PATIENTTYPE.FOLLOWUP,
  ask: (params) => api.enterCareChatSessionById(params),
  /** The chat has been read: the numbers beside it follow. */
  *entered(session, held) {
    if (session.SessionType === PATIENTTYPE.CONSULATION) {
      yield* put(action(UPDATE_CONSULTATION_MESSAGE.REQUEST, { session }));
    } else if (held?.NewMessageCounts) {
      // The first of the latest messages becomes the last one of the row, which is then sorted and
      // compared by it.
      const Session = { ...held, NewMessageCounts: 0, last: session.LatestMessages?.[0] };
      yield* put(chat.updatePatientActiveSession({ Session }));
      // Passes `held` with its old count, not the copy set to 0: with 3 unread messages, the row
      // shows 0 while this request still carries the 3.
      yield* put(action(UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { session: held }));
    }
    yield* put(getCountConsultationMessages());
    yield* refreshPatientPlan();
  },
  unseen: countUnread,
});

/** Reads the new messages of a session in sight. If its room is out of sight, the room reads them later. */
function* refreshChat(...ids: (string | undefined)[]) {
  // The ids can be of a session or of a consultation, and either may be undefined.
  if (!(yield* isEntered(readCareChat, ids))) return;
  // Nothing was counted as unread here. But the doctor may have sent a plan on another device.
  yield* entry.enter([yield* select(getPatientSessionId)], function* () {
    // Undefined means that the chat has changed or a new plan message has come. Null is a known
    // answer, no plan, and is not asked for again.
    if ((yield* select(readCareChat)).patientPlan === undefined) yield* refreshPatientPlan();
  });
}

const { InProgress } = CONSULTATION_STATUS;

export const patientChatWorkers: Watcher[] = [
  ...sharedChatWorkers(chat.careChatFamilies, readCareChat, entry, {
    calls: {
      // The type comes after the spread, so a text goes out as the default type whatever the
      // message holds.
      sendText: (message) => api.writeCareChatMessage({ ...message, Type: MessageType.Default }),
      // The name is made from the message id: id `m1` with extension `jpg` gives `m1.jpg`.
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
      // The given params come last and override the defaults, so a later page can bring its own
      // `skip`.
      getSessions: (params) =>
        api.getPatientSessions({ take: DefaultTake, skip: 0, sType: PATIENTTYPE.FOLLOWUP, ...params }),
      // A missing reply becomes an empty page, so the shared worker gets a list in either case.
      getMessages: async ({ sessionId, dId, pId, skip, take }) =>
        (await api.getCareChatMessages({ sId: sessionId, dId, pId, skip, take }))?.Messages ?? [],
      clearHistory: (session) => api.clearCareChatHistory(session),
      mute: (session) => api.muteCareChatSession(session),
      unmute: (session) => api.unmuteCareChatSession(session),
    },
    after: {
      sent: ({ Message }) => moveToTop(Message),
      *cleared() {
        yield* put(getCountConsultationMessages());
      },
    },
  }),

  every(chat.ENTER_SESSION_BY_CONSULTATION_ID, function* ({ id: ConsultationId }) {
    const open = yield* select(getPatientSession);
    const listed = yield* select(getListedConsultation, ConsultationId);
    // The listed consultation is preferred, and the otherwise known one is asked only if the list
    // lacks it. The status can stay undefined.
    const ConsultationStatus = (listed ?? (yield* select(getKnownConsultation, ConsultationId)))?.Status;
    const isOpen = open?.Consultation?.ConsultationId === ConsultationId;
    // An open chat is passed whole, with its session id. For another one only the consultation is
    // known until the reply comes.
    yield* entry.enterBy(
      isOpen ? open : { Consultation: { ConsultationId, ConsultationStatus } },
      // The page of a consultation knows nothing of its messages.
      listed,
      () => api.enterSessionByConsultationId({ ConsultationId }),
      (data, before) => action(chat.ENTER_SESSION_BY_CONSULTATION_ID.SUCCESS, { data, before }),
    );
  }),

  every(chat.RECEIVE_PATIENT_MESSAGE, function* ({ SessionId, SessionType, EntityId, MessageType = '' }) {
    // The chat goes first: the server takes messages for read once they are asked for, so a row
    // read afterwards doesn't count those just shown.
    yield* refreshChat(SessionId, EntityId);
    // Prescription messages refresh the open chat but touch neither the follow-ups nor the
    // consultations.
    if (PRESCRIPTION_TYPES.includes(MessageType)) return;
    // For a consultation, `EntityId` is what identifies it, and the list of follow-ups is not
    // involved.
    if (SessionType === PATIENTTYPE.CONSULATION) return void (yield* put(updateConsultationMessage(EntityId)));
    const session = yield* refreshEntry(SessionId);
    if (session) yield* put(action(UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { session, sessionId: SessionId }));
  }),
  // The server takes the message for read, so this asks for those of the chat in sight alone.
  every(chat.GET_PATIENT_MESSAGE_BY_ID, function* ({ messageId: mId, pId, dId }) {
    // Relies on the order of the participants, patient first and doctor second. With no chat in
    // sight the list is empty and the worker stops below, without asking the server.
    const [patient, doctor] = (yield* select(getPatientSessionInSight))?.Participants ?? [];
    if (!patient || patient.pid !== pId || doctor.uid !== dId) return;
    const { Message: message } = present(yield* call(api.getPatientMessageById, { mId }));
    yield* put(action(chat.GET_PATIENT_MESSAGE_BY_ID.SUCCESS, { message }));
    if (!PRESCRIPTION_TYPES.includes(message.MessageType ?? '')) yield* moveToTop(message);
  }),
  every(chat.REFRESH_PATIENT_CHAT, ({ SessionId }) => refreshChat(SessionId)),

  // The cards that the phone itself has put into a chat are replaced by the server's messages.
  every(chat.ADD_PRESCRIPTION_MESSAGE, function* ({ message }) {
    // The reducer has already added the card on the same action, so the chat moves up at once and
    // the refresh then brings the server's message.
    yield* moveToTop(message);
    yield* put(chat.refreshPatientChat(message.SessionId));
  }),
  every({ ...SAVE_DOCTOR_ADVICE, REQUEST: SAVE_DOCTOR_ADVICE.SUCCESS }, function* ({ id }) {
    // Listens for the success of saving in place of a request, so it runs when the advice has been
    // stored.
    const currentSession = yield* select(getPatientSession);
    if (currentSession?.Consultation?.ConsultationId === id)
      yield* put(chat.refreshPatientChat(currentSession.SessionId));
  }),

  ...sendingWorkers,
  ...phraseWorkers,
];
