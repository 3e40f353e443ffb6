import { createReducer, type Handler, on } from '../requests';
import * as care from './actions';
import { consultationHandlers, type ConsultationsState, noConsultations } from './consultationHandlers';
import { keepError, loadingFlag } from '../sliceHandlers';
import { noPatients, patientHandlers, type PatientsState } from './patientHandlers';

interface PatientCareState extends ConsultationsState, PatientsState {
  /** Registrations that wait for the doctor. */
  pendingPatientNumber: number;
  /** Missing until the server has told it. */
  todayNewPatientNumber?: number;
  loadingTodayNewPatientNumber: boolean;
  /** Text consultations that wait for the doctor. */
  waitingConsultationCount: number;
  /** What the doctor has not read in text consultations: in those in progress, in completed ones, in both. */
  inProgressConsulMsgCount: number;
  completeConsulMsgCount: number;
  newConsultationMessageCount: number;
  newFollowUpMessageCount: number;
  error?: unknown;
}

const initialState: PatientCareState = {
  ...noConsultations,
  ...noPatients,
  pendingPatientNumber: 0,
  loadingTodayNewPatientNumber: false,
  waitingConsultationCount: 0,
  inProgressConsulMsgCount: 0,
  completeConsulMsgCount: 0,
  newConsultationMessageCount: 0,
  newFollowUpMessageCount: 0,
  error: null,
};

const countUnread = (state: PatientCareState, inProgress = 0, complete = 0) => {
  state.inProgressConsulMsgCount = inProgress;
  state.completeConsulMsgCount = complete;
  state.newConsultationMessageCount = inProgress + complete;
};

export const patientCare = createReducer<PatientCareState>(initialState, [
  ...(consultationHandlers as Handler<PatientCareState>[]),
  ...(patientHandlers as Handler<PatientCareState>[]),

  on(care.GET_PENDING_PATIENT_NUMBER.SUCCESS, (state, { pendingPatientNumber }) => {
    state.pendingPatientNumber = pendingPatientNumber;
  }),
  ...loadingFlag<PatientCareState>(care.COUNT_TODAY_NEW_PATIENTS, 'loadingTodayNewPatientNumber'),
  on(care.COUNT_TODAY_NEW_PATIENTS.SUCCESS, (state, { todayNewPatientNumber }) => {
    state.todayNewPatientNumber = todayNewPatientNumber;
  }),
  on(care.GET_COUNT_CONSULTATION_MESSAGES.SUCCESS, (state, counts) => {
    state.waitingConsultationCount = counts.WaitingConsultationCount ?? 0;
    state.newFollowUpMessageCount = counts.NewFollowUpMessageCount ?? 0;
    countUnread(state, counts.InProgressNewMessageCount, counts.CompleteNewMessageCount);
  }),
  on(care.UPDATE_CONSULTATION_MESSAGE_COUNT.SUCCESS, (state, { inProgressConsulMsgCount, completeConsulMsgCount }) =>
    countUnread(state, inProgressConsulMsgCount, completeConsulMsgCount),
  ),
  on(care.UPDATE_FOLLOW_UP_MESSAGE_COUNT.SUCCESS, (state, { count = 0 }) => {
    state.newFollowUpMessageCount = count;
  }),

  keepError([
    care.GET_MY_PATIENTS,
    care.GET_TODAY_NEW_PATIENTS,
    care.COUNT_MY_PATIENTS_BY_TYPES,
    care.COUNT_MY_PATIENTS_BY_TAGS,
    care.GET_PENDING_PATIENT_NUMBER,
    care.GET_MY_CONSULTATIONS,
    care.GET_PHONE_CONSULTATIONS,
    care.GET_CONSULTATION_DETAIL,
    care.GET_TEMPLATES,
    care.GET_TEMPLATE_BY_ID,
  ]),
]);
