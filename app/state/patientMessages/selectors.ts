import type { RootState } from '../rootReducer';

/** The chat with a patient that is open. */
export const getPatientSession = (state: RootState) => state.patientMessages.currentSession;
