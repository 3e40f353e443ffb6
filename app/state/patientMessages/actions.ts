import type { NameByLanguage } from '../../services/translations/byLanguage';
import { chatCreators, type ChatFamilies, type SessionQuery, type VoiceToSend, written } from '../chat/chatActions';
import type { SessionMessage } from '../chat/chatRecords';
import { MessageType } from '../messages/messageTypes';
import type { PatientFollowUpPlan } from '../patientCare/patientRecords';
import { action, actionType, createRequestTypes, quietly } from '../requests';
import { REMOVE_CHAT_ROOM_SCENE, removeChatRoomScene } from '../shell/navSlice';
import type { CareChatMessage, CareChatSession, CareChatSessionEntry, PhrasePage, QuickPhrase } from './careChat';

export { REMOVE_CHAT_ROOM_SCENE };

type Families = ChatFamilies<CareChatSessionEntry, CareChatSession>;

export const GET_PATIENT_SESSIONS: Families['GET_SESSIONS'] = createRequestTypes('GET_PATIENT_SESSIONS');
export const UPDATE_ACTIVE_PATIENT_SESSION: Families['UPDATE_ACTIVE_SESSION'] = createRequestTypes(
  'UPDATE_ACTIVE_PATIENT_SESSION',
);
export const ADD_PATIENT_MESSAGE: Families['ADD_MESSAGE'] = createRequestTypes('ADD_PATIENT_MESSAGE');
export const PRE_ADD_PATIENT_MESSAGE: Families['PRE_ADD_MESSAGE'] = createRequestTypes('PRE_ADD_PATIENT_MESSAGE');
export const ADD_PATIENT_IMAGE: Families['ADD_IMAGE'] = createRequestTypes('ADD_PATIENT_IMAGE');
export const ADD_UPLOADED_PATIENT_IMAGE: Families['ADD_UPLOADED_IMAGE'] =
  createRequestTypes('ADD_UPLOADED_PATIENT_IMAGE');
export const PRE_ADD_PATIENT_IMAGE: Families['PRE_ADD_IMAGE'] = createRequestTypes('PRE_ADD_PATIENT_IMAGE');
export const SHOW_PATIENT_ROOM: Families['SHOW_ROOM'] = createRequestTypes('SHOW_PATIENT_ROOM');
export const ENTER_PATIENT_SESSION: Families['ENTER_SESSION'] = createRequestTypes('ENTER_PATIENT_SESSION');
export const GET_PATIENT_MESSAGES: Families['GET_MESSAGES'] = createRequestTypes('GET_PATIENT_MESSAGES');
export const CLEAN_PATIENT_HISTORY: Families['CLEAN_HISTORY'] = createRequestTypes('CLEAN_PATIENT_HISTORY');
export const MUTE_PATIENT_SESSION: Families['MUTE_SESSION'] = createRequestTypes('MUTE_PATIENT_SESSION');
export const UN_MUTE_PATIENT_SESSION: Families['UN_MUTE_SESSION'] = createRequestTypes('UN_MUTE_PATIENT_SESSION');
export const CLEAN_PATIENT_MESSAGES: Families['CLEAN_MESSAGES'] = createRequestTypes('CLEAN_PATIENT_MESSAGES');
export const RESEND_PATIENT_MESSAGE: Families['RESEND_MESSAGE'] = createRequestTypes('RESEND_PATIENT_MESSAGE');
export const FIND_PATIENT_MESSAGE: Families['FIND_MESSAGE'] = createRequestTypes('FIND_PATIENT_MESSAGE');
export const GIVE_UP_PATIENT_MESSAGE: Families['GIVE_UP_MESSAGE'] = createRequestTypes('GIVE_UP_PATIENT_MESSAGE');
export const ADD_AUDIO_MESSAGE = {
  ...ADD_PATIENT_MESSAGE,
  REQUEST: actionType('ADD_AUDIO_MESSAGE_REQUEST'),
} as NonNullable<Families['ADD_AUDIO_MESSAGE']>;

export const careChatFamilies: Families = {
  GET_SESSIONS: GET_PATIENT_SESSIONS,
  UPDATE_ACTIVE_SESSION: UPDATE_ACTIVE_PATIENT_SESSION,
  ADD_MESSAGE: ADD_PATIENT_MESSAGE,
  PRE_ADD_MESSAGE: PRE_ADD_PATIENT_MESSAGE,
  ADD_IMAGE: ADD_PATIENT_IMAGE,
  ADD_UPLOADED_IMAGE: ADD_UPLOADED_PATIENT_IMAGE,
  PRE_ADD_IMAGE: PRE_ADD_PATIENT_IMAGE,
  SHOW_ROOM: SHOW_PATIENT_ROOM,
  ENTER_SESSION: ENTER_PATIENT_SESSION,
  GET_MESSAGES: GET_PATIENT_MESSAGES,
  CLEAN_HISTORY: CLEAN_PATIENT_HISTORY,
  MUTE_SESSION: MUTE_PATIENT_SESSION,
  UN_MUTE_SESSION: UN_MUTE_PATIENT_SESSION,
  CLEAN_MESSAGES: CLEAN_PATIENT_MESSAGES,
  RESEND_MESSAGE: RESEND_PATIENT_MESSAGE,
  FIND_MESSAGE: FIND_PATIENT_MESSAGE,
  GIVE_UP_MESSAGE: GIVE_UP_PATIENT_MESSAGE,
  ADD_AUDIO_MESSAGE,
};

export const ENTER_SESSION_BY_CONSULTATION_ID = createRequestTypes<
  { id: string },
  { data: CareChatSession; before?: CareChatMessage[] }
>('ENTER_SESSION_BY_CONSULTATION_ID');
/** What tells of a message in a chat with a patient. */
export interface CareMessageEvent {
  SessionId?: string;
  SessionType?: string;
  /** The consultation's id. */
  EntityId?: string;
  MessageType?: string;
}
export const RECEIVE_PATIENT_MESSAGE = createRequestTypes<CareMessageEvent>('RECEIVE_PATIENT_MESSAGE');
export const REFRESH_PATIENT_CHAT = createRequestTypes<{ SessionId?: string }>('REFRESH_PATIENT_CHAT');
/** The ids of a message, and of the patient and the doctor whose chat it is from. */
export const GET_PATIENT_MESSAGE_BY_ID = createRequestTypes<
  { messageId: string; pId: string; dId: string },
  { message: CareChatMessage }
>('GET_PATIENT_MESSAGE_BY_ID');
export const REVOKE_PATIENT_SESSIONS = createRequestTypes<object, { mid: string }>('REVOKE_PATIENT_SESSIONS');

/** What is sent from the screens that open above a chat goes to the chat in which they were opened: `SessionId`. */
export interface SurveyToSend {
  SessionId: string;
  /** The template's id. */
  EntityId: string;
  Type: typeof MessageType.SurveyRequest;
  /** Holds the survey's title and description. */
  falureMsg: SessionMessage;
  preViewId: string;
  /** The doctor had the survey itself open. */
  isDetail?: boolean;
}
export interface PlanToSend {
  SessionId: string;
  /** The chosen template. */
  followUpPlan: { kqvId: string };
}
export interface PackageToSend {
  SessionId: string;
  /** The template's id. */
  EntityId: string;
  Type: typeof MessageType.PainManagement;
}
export interface CouponToSend {
  SessionId: string;
  /** The price that the coupon leaves, in digits. */
  Value: string;
}
export const ADD_SURVEY = createRequestTypes<{ message: SurveyToSend; isReceived?: boolean }>('ADD_SURVEY');
export const ADD_FOLLOW_UP_PLAN_MESSAGE = createRequestTypes<{ payload: PlanToSend }>('ADD_FOLLOW_UP_PLAN_MESSAGE');
export const ADD_MANAGEMENT_PLAN = createRequestTypes<{ payload: PackageToSend }, { data: CareChatMessage }>(
  'ADD_MANAGEMENT_PLAN',
);
export const ADD_COUPON_MESSAGE = createRequestTypes<{ params: CouponToSend }, { data: CareChatMessage }>(
  'ADD_COUPON_MESSAGE',
);
/** These two are stored already, and only shown in their chat. */
export const ADD_PRESCRIPTION_MESSAGE = createRequestTypes<{ message: SessionMessage }>('ADD_PRESCRIPTION_MESSAGE');
export const ADD_PATIENT_EDU_RESOURCE_MESSAGE = createRequestTypes<{ message: SessionMessage }>(
  'ADD_PATIENT_EDU_RESOURCE_MESSAGE',
);
/** The patient's follow-up plan has changed: null without one, undefined as long as nobody knows. */
export const UPDATE_FOLLOW_UP_PLAN = createRequestTypes<{ data?: PatientFollowUpPlan | null }>('UPDATE_FOLLOW_UP_PLAN');

interface VoiceText {
  MessageId: string;
  Text: string;
}
export const UPDATE_AUDIO_MSG_TEXT = createRequestTypes<{ params: VoiceText }, { data: VoiceText }>(
  'UPDATE_AUDIO_MSG_TEXT',
);
export const SET_AUDIO_PLAYED = createRequestTypes<{ id: string }, { id: string }>('SET_AUDIO_PLAYED');
export const SET_CURRENT_PLAYING_AUDIO_ID = createRequestTypes<{ id: string }>('SET_CURRENT_PLAYING_AUDIO_ID');
export const SET_IS_RECORDING = createRequestTypes<{ isRecording: boolean }>('SET_IS_RECORDING');

export const GET_PHRASES = createRequestTypes<{ initial?: boolean }, { data: PhrasePage; initial?: boolean }>(
  'GET_PHRASES',
);
export const ADD_PHRASE = createRequestTypes<{ text: NameByLanguage }, { data: QuickPhrase }>('ADD_PHRASE');
export const REMOVE_PHRASE = createRequestTypes<{ id: string }, { id: string }>('REMOVE_PHRASE');

export const getPatientSessions = (data?: SessionQuery) => action(GET_PATIENT_SESSIONS.REQUEST, { data });
export const updatePatientActiveSession = (message: { Session?: CareChatSessionEntry }) =>
  action(UPDATE_ACTIVE_PATIENT_SESSION.REQUEST, { message });
/** Spelled as the other areas call it. */
export const receivePatientMessgae = (event: CareMessageEvent) => action(RECEIVE_PATIENT_MESSAGE.REQUEST, event);
/** The server may have more of a chat than its room shows. */
export const refreshPatientChat = (SessionId?: string) => quietly(action(REFRESH_PATIENT_CHAT.REQUEST, { SessionId }));

export const addSurvey = (message: SurveyToSend, isReceived?: boolean) =>
  action(ADD_SURVEY.REQUEST, { message, isReceived });
export const addFollowUpPlanMessage = (payload: PlanToSend) => action(ADD_FOLLOW_UP_PLAN_MESSAGE.REQUEST, { payload });
export const addManagementPlan = (payload: PackageToSend) => action(ADD_MANAGEMENT_PLAN.REQUEST, { payload });
export const addCouponMessage = (params: CouponToSend) => action(ADD_COUPON_MESSAGE.REQUEST, { params });
export const addPrescription = (message: SessionMessage) =>
  action(ADD_PRESCRIPTION_MESSAGE.REQUEST, { message: written(message) });
export const addPatientEduResourceMessage = (message: SessionMessage) =>
  action(ADD_PATIENT_EDU_RESOURCE_MESSAGE.REQUEST, { message });
export const updateFollowUpPlan = (data: PatientFollowUpPlan | null | undefined) =>
  action(UPDATE_FOLLOW_UP_PLAN.REQUEST, { data });

/** What a room of a care chat does. */
export const patientChatActions = {
  ...chatCreators(careChatFamilies),
  getPatientSessions,
  updatePatientActiveSession,
  receivePatientMessgae,
  refreshPatientChat,
  getPatientChatMessageById: (messageId: string, pId: string, dId: string) =>
    action(GET_PATIENT_MESSAGE_BY_ID.REQUEST, { messageId, pId, dId }),
  enterSessionByConsultationId: (id: string) => action(ENTER_SESSION_BY_CONSULTATION_ID.REQUEST, { id }),
  revokePatientSessions: (mid: string) => action(REVOKE_PATIENT_SESSIONS.SUCCESS, { mid }),
  removeChatRoomScene,
  addSurvey,
  addFollowUpPlanMessage,
  addManagementPlan,
  addCouponMessage,
  addPrescription,
  addPatientEduResourceMessage,
  updateFollowUpPlan,
  addAudioMessage: (message: VoiceToSend, isReceived?: boolean) =>
    action(ADD_AUDIO_MESSAGE.REQUEST, { message, isReceived }),
  updateAudioText: (params: VoiceText) => action(UPDATE_AUDIO_MSG_TEXT.REQUEST, { params }),
  setAudioPlayed: (id: string) => action(SET_AUDIO_PLAYED.REQUEST, { id }),
  setCurrentPlayingAudioId: (id: string) => action(SET_CURRENT_PLAYING_AUDIO_ID.REQUEST, { id }),
  setIsRecording: (isRecording: boolean) => action(SET_IS_RECORDING.REQUEST, { isRecording }),
  getPhrases: (initial?: boolean) => action(GET_PHRASES.REQUEST, { initial }),
  addPhrase: (text: NameByLanguage) => action(ADD_PHRASE.REQUEST, { text }),
  removePhrase: (id: string) => action(REMOVE_PHRASE.REQUEST, { id }),
};
