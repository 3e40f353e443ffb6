import type { RootState } from '../rootReducer';

export const getNewConsulMsgCount = (state: RootState) => state.patientCare.newConsultationMessageCount;
export const getWaitingConsultationCount = (state: RootState) => state.patientCare.waitingConsultationCount;
export const getNewFollowUpMessageCount = (state: RootState) => state.patientCare.newFollowUpMessageCount;
export const getPendingPatientNumber = (state: RootState) => state.patientCare.pendingPatientNumber;
export const getInProgressConsulMsgCount = (state: RootState) => state.patientCare.inProgressConsulMsgCount;
export const getCompleteConsulMsgCount = (state: RootState) => state.patientCare.completeConsulMsgCount;
export const getConsultations = (state: RootState) => state.patientCare.consultations;

/** What is known of a consultation before its own page has been loaded: what the lists show of it. */
export function getKnownConsultation({ patientCare }: RootState, id: string) {
  const { consultationDetail, consultations, phoneConsultations } = patientCare;
  const lists = [...Object.values(consultations), ...Object.values(phoneConsultations)];
  return consultationDetail[id]?.record ?? lists.flatMap(({ rows }) => rows).find(({ kqvId }) => kqvId === id) ?? null;
}
