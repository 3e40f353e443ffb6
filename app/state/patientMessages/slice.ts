/*
 * Holds the state of the chats between a doctor and patients, built from the handlers shared by
 * chats, the phrase handlers and those special to patient care. Both ways of entering a chat, by
 * session and by consultation, end in one function that replaces the session and merges its
 * messages. Replies for a chat that has been left are dropped, so a late one can't overwrite the
 * chat now open. The follow-up plan is tied to the open chat and falls back to undefined when it
 * has to be read again.
 */
import type { Draft } from 'immer';
import { askToEnter, chatHandlers, type ChatState, enter, initialChat, isSessionInSight } from '../chat/chatHandlers';
import { REVOKED } from '../chat/chatConstants';
import { receive, rowsOf } from '../chat/unsent';
import { MessageType } from '../messages/messageTypes';
import { createReducer, on } from '../requests';
import { PATIENTTYPE } from '../../services/constants/content';
import { SAVE_DOCTOR_ADVICE } from '../patientCare/actions';
import type { PatientFollowUpPlan } from '../patientCare/patientRecords';
import * as chat from './actions';
import { addCard, withNews } from './cards';
import type { CareChatMessage, CareChatSession, CareChatSessionEntry } from './careChat';
import { concludeChat } from './conclusion';
import { phraseHandlers, type PhraseState } from './phraseHandlers';

interface PatientMessagesState extends ChatState<CareChatSessionEntry>, PhraseState {
  currentSession: CareChatSession | null;
  /** The same, but empty as soon as the chat of another consultation is asked for. */
  consultationSessionData: Partial<CareChatSession>;
  /** Of the voice message that is being played; empty when none is. */
  currentPlayingAudioId: string;
  isRecording: boolean;
  /** The follow-up plan of the patient whose chat is open: null without one, undefined as long as nobody knows. */
  patientPlan: PatientFollowUpPlan | null | undefined;
}

/**
 * Adding is allowed until the first page of phrases tells otherwise, and the plan starts as
 * unknown, not as missing.
 */
const initialState: PatientMessagesState = {
  ...initialChat,
  currentSession: null,
  consultationSessionData: {},
  phraseList: [],
  canAddPhrase: true,
  currentPlayingAudioId: '',
  isRecording: false,
  patientPlan: undefined,
};

type Chat = Draft<PatientMessagesState>;

/**
 * Puts a chat that has been read into the state. The ids in `before` tell which plan messages are
 * new: if it holds a and b, and a plan c arrives, the stored plan is outdated. Without `before`, a
 * plan among the latest messages counts as new, so the plan is read once too often rather than too
 * seldom.
 */
function show(state: Chat, session: CareChatSession, before: readonly CareChatMessage[] = []) {
  const { SessionId, LatestMessages: latest = [] } = session;
  const known = new Set(before.map(({ _id }) => _id));
  const hasNewPlan = latest.some(({ _id, MessageType: kind }) => kind === MessageType.FollowUpPlan && !known.has(_id));
  // Has to run before the session is replaced, since it compares with the one shown until now. The
  // undefined makes the worker that refreshes the chat read the plan again.
  if (hasNewPlan || state.currentSession?.SessionId !== SessionId) state.patientPlan = undefined;
  state.currentSession = session;
  state.consultationSessionData = session;
  state.messages = withNews(rowsOf(state.messages), latest);
}

/**
 * A chat without a last message counts as written at 0, so it is the earlier one beside any chat
 * with a date.
 */
const writtenAt = ({ last }: CareChatSessionEntry) => last?.createdAt ?? 0;

/**
 * A patient has one row of follow-ups with a doctor, also when their chat goes on in another session. Unread messages
 * keep the row of their own session until they are read.
 */
function takesRow(session: CareChatSessionEntry, other: CareChatSessionEntry) {
  // Two sessions without a patient would match here, undefined with undefined, so the result also
  // asks for a pid.
  const isSamePair = session.patient?.pid === other.patient?.pid && session.doctor?.uid === other.doctor?.uid;
  // With messages written at 100 and 200, the row of 100 is the earlier: if it has 2 unread
  // messages, both rows stay, and with 0 they become one. At equal times `other` is taken as the
  // earlier.
  const earlier = writtenAt(session) < writtenAt(other) ? session : other;
  return Boolean(session.patient?.pid) && isSamePair && !earlier.NewMessageCounts;
}

/** The chats between the doctor and the patients. */
export const patientMessages = createReducer<PatientMessagesState>(initialState, [
  ...chatHandlers<PatientMessagesState, CareChatSessionEntry, CareChatSession>(chat.careChatFamilies, {
    // The server tells the whole count.
    unread: (told, held, isLate) => (isLate ? held : told),
    isListed: ({ sessionType }) => sessionType === PATIENTTYPE.FOLLOWUP,
    takesRow,
  }),

  on(chat.ENTER_PATIENT_SESSION.SUCCESS, (state, { session, before }) => {
    if (isSessionInSight(state, session.SessionId)) show(state, session, before);
  }),
  on(chat.ENTER_SESSION_BY_CONSULTATION_ID.REQUEST, (state, { id }) => {
    // The session id is not known before the reply, so the consultation's id stands for the chat
    // that is asked for.
    askToEnter(state, [id]);
    // The chat that is entered again stays in sight meanwhile.
    if (state.consultationSessionData.Consultation?.ConsultationId !== id) state.consultationSessionData = {};
  }),
  on(chat.ENTER_SESSION_BY_CONSULTATION_ID.SUCCESS, (state, { data, before }) => {
    if (data && enter(state, data, before, data.Consultation?.ConsultationId)) show(state, data, before);
  }),
  on(chat.CLEAN_PATIENT_MESSAGES.REQUEST, (state) => {
    // As long as a session is current, cleaning would empty the chat that is in use.
    if (state.currentSessionId) return;
    Object.assign(state, { currentSession: null, consultationSessionData: {}, participants: [] });
  }),

  on(chat.ADD_PRESCRIPTION_MESSAGE.REQUEST, (state, { message }) => addCard(state, message)),
  on(chat.ADD_PATIENT_EDU_RESOURCE_MESSAGE.REQUEST, (state, { message }) => receive(state, message)),
  on([chat.ADD_COUPON_MESSAGE.SUCCESS, chat.ADD_MANAGEMENT_PLAN.SUCCESS], (state, { data }) => receive(state, data)),
  on([chat.RECEIVE_PATIENT_MESSAGE.REQUEST, chat.REFRESH_PATIENT_CHAT.REQUEST], (state, { SessionId }) => {
    // A session in sight is read by the worker at once. This mark is for the current one when it
    // is out of sight.
    if (SessionId === state.currentSessionId && !isSessionInSight(state, SessionId)) state.news = 'unseen';
  }),
  on(chat.GET_PATIENT_MESSAGE_BY_ID.SUCCESS, (state, { message }) => {
    if (message.SessionId !== state.currentSessionId) return;
    state.messages = withNews(rowsOf(state.messages), [message]);
    receive(state, message);
  }),
  on(chat.REVOKE_PATIENT_SESSIONS.SUCCESS, (state, { mid }) => {
    // The message can be held twice, as a row of the open chat and as the last message in the
    // list, and both have to show it as revoked.
    const revoked = { Status: REVOKED };
    state.messages = rowsOf(state.messages).map((held) => (held._id === mid ? { ...held, ...revoked } : held));
    for (const { last } of state.sessions) if (last?._id === mid) Object.assign(last, revoked);
  }),
  on(SAVE_DOCTOR_ADVICE.SUCCESS, (state, { id, data, userId }) => {
    if (data) concludeChat(state, id, data, userId);
  }),
  on(chat.UPDATE_FOLLOW_UP_PLAN.REQUEST, (state, { data }) => {
    // After a failed reading this is undefined, not null, so the next refresh of the chat tries
    // again.
    state.patientPlan = data;
  }),

  on(chat.UPDATE_AUDIO_MSG_TEXT.SUCCESS, ({ messages }, { data }) => {
    // The reply can come when another chat is open, and then the voice message is not found and
    // nothing changes.
    const voice = messages.find(({ _id }) => _id === data.MessageId);
    if (voice) Object.assign(voice, { audioText: data.Text, doctorPlayedAudio: true });
  }),
  on(chat.SET_AUDIO_PLAYED.SUCCESS, ({ messages }, { id }) => {
    const voice = messages.find(({ _id }) => _id === id);
    if (voice) voice.doctorPlayedAudio = true;
  }),
  on(chat.SET_CURRENT_PLAYING_AUDIO_ID.REQUEST, (state, { id }) => {
    state.currentPlayingAudioId = id;
  }),
  on(chat.SET_IS_RECORDING.REQUEST, (state, { isRecording }) => {
    state.isRecording = isRecording;
  }),
  ...phraseHandlers<PatientMessagesState>(),
]);
