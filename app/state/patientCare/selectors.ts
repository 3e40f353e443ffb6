import type { RootState } from '../rootReducer';

export const getNewConsulMsgCount = (state: RootState) => state.patientCare.newConsultationMessageCount;
export const getWaitingConsultationCount = (state: RootState) => state.patientCare.waitingConsultationCount;
export const getNewFollowUpMessageCount = (state: RootState) => state.patientCare.newFollowUpMessageCount;
export const getPendingPatientNumber = (state: RootState) => state.patientCare.pendingPatientNumber;
export const getInProgressConsulMsgCount = (state: RootState) => state.patientCare.inProgressConsulMsgCount;
export const getCompleteConsulMsgCount = (state: RootState) => state.patientCare.completeConsulMsgCount;
export const getConsultations = (state: RootState) => state.patientCare.consultations;
