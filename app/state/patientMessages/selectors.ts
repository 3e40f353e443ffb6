/*
 * Reads parts of the patient chat state for components and workers. Most selectors hand out a
 * stored value as it is, while the last one also asks whether the chat is in sight, so it gives
 * null for a chat that is merely still held.
 */
import { isSessionInSight } from '../chat/chatHandlers';
import type { RootState } from '../rootReducer';

export const getPatientSessionsList = (state: RootState) => state.patientMessages.sessions;
export const getPatientMessages = (state: RootState) => state.patientMessages.messages;
export const getPhraseList = (state: RootState) => state.patientMessages.phraseList;
export const getPatientSessionId = (state: RootState) => state.patientMessages.currentSessionId;
export const getPatientSession = (state: RootState) => state.patientMessages.currentSession;
export const getParticipants = (state: RootState) => state.patientMessages.participants;

/** The chat with a patient that the doctor has before the eyes. */
export const getPatientSessionInSight = ({ patientMessages: chat }: RootState) =>
  isSessionInSight(chat, chat.currentSession?.SessionId) ? chat.currentSession : null;
