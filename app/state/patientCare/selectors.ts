import type { RootState } from '../rootReducer';

export const getNewConsulMsgCount = (state: RootState) => state.patientCare.newConsultationMessageCount;
export const getWaitingConsultationCount = (state: RootState) => state.patientCare.waitingConsultationCount;
export const getNewFollowUpMessageCount = (state: RootState) => state.patientCare.newFollowUpMessageCount;
export const getPendingPatientNumber = (state: RootState) => state.patientCare.pendingPatientNumber;
export const getInProgressConsulMsgCount = (state: RootState) => state.patientCare.inProgressConsulMsgCount;
export const getCompleteConsulMsgCount = (state: RootState) => state.patientCare.completeConsulMsgCount;
export const getConsultations = (state: RootState) => state.patientCare.consultations;
export const getMyPhoneConsultations = (state: RootState) => state.patientCare.phoneConsultations;
export const getFollowUpPlanTemplates = (state: RootState) => state.patientCare.followUpPlanTemplates;

/** What the lists show of a consultation. */
export function getListedConsultation(state: RootState, id: string) {
  const lists = [getConsultations(state), getMyPhoneConsultations(state)].flatMap((byStatus) =>
    Object.values(byStatus),
  );
  return lists.flatMap(({ rows }) => rows).find(({ kqvId }) => kqvId === id);
}
/** What is known of a consultation before its own page has been loaded. */
export const getKnownConsultation = (state: RootState, id: string) =>
  state.patientCare.consultationDetail[id]?.record ?? getListedConsultation(state, id) ?? null;
