import { createReducer } from '../requests';

export interface PatientCareState {
  waitingConsultationCount: number;
  newConsultationMessageCount: number;
  newFollowUpMessageCount: number;
  pendingPatientNumber: number;
}

const initialState: PatientCareState = {
  waitingConsultationCount: 0,
  newConsultationMessageCount: 0,
  newFollowUpMessageCount: 0,
  pendingPatientNumber: 0,
};

export const patientCare = createReducer<PatientCareState>(initialState, []);
