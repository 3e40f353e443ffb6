import { isSessionInSight } from '../chat/chatHandlers';
import type { RootState } from '../rootReducer';

/** The chat with a patient that the doctor has before the eyes. */
export const getPatientSessionInSight = ({ patientMessages: chat }: RootState) =>
  isSessionInSight(chat, chat.currentSession?.SessionId) ? chat.currentSession : null;
