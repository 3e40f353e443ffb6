import { action, createRequestTypes } from '../requests';

export const GET_PATIENT_SESSIONS = createRequestTypes<{ data?: object }>('GET_PATIENT_SESSIONS');
export const GET_PATIENT_MESSAGE_BY_ID = createRequestTypes<{ messageId?: string; pId?: string; dId?: string }>(
  'GET_PATIENT_MESSAGE_BY_ID',
);
export const RECEIVE_PATIENT_MESSAGE = createRequestTypes<{ sessionId?: string }>('RECEIVE_PATIENT_MESSAGE');
export const ADD_PATIENT_EDU_RESOURCE_MESSAGE = createRequestTypes<{ message: object }>(
  'ADD_PATIENT_EDU_RESOURCE_MESSAGE',
);

export const getPatientSessions = (data?: object) => action(GET_PATIENT_SESSIONS.REQUEST, { data });
export const getPatientChatMessageById = (messageId?: string, pId?: string, dId?: string) =>
  action(GET_PATIENT_MESSAGE_BY_ID.REQUEST, { messageId, pId, dId });
/** Spelled as the other areas call it. */
export const receivePatientMessgae = (sessionId?: string) => action(RECEIVE_PATIENT_MESSAGE.REQUEST, { sessionId });
/** Something was sent into the open chat from outside it. */
export const addPatientEduResourceMessage = (message: object) =>
  action(ADD_PATIENT_EDU_RESOURCE_MESSAGE.REQUEST, { message });
