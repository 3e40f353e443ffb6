import type { PatientCountQuery, PatientPage, PatientQuery } from '../../services/api/endpoints/patients';
import type { Page } from '../pagedList';
import type { Paging } from '../paging';
import type { CareChatSession, CareChatSessionEntry } from '../patientMessages/careChat';
import { action, actionType, createRequestTypes, quietly } from '../requests';
import type { ConsultationStatus, ConsultationType } from './careEnums';
import type { Conclusion, ConsultationMessageCounts, ConsultationRecord } from './consultationRecord';
import type { FollowUpPlanTemplate } from './followUpPlan';
import type {
  CountByTags,
  CountByTypes,
  DiseaseTag,
  PatientDetailRecord,
  PatientRecord,
  TagCount,
  TypeCount,
} from './patientRecords';

// Consultations

export interface ConsultationListQuery extends Paging {
  /** All consultations without one. */
  status?: ConsultationStatus | '';
}
interface ConsultationDecision {
  id: string;
  /** In progress: the doctor accepts. Cancelled: the doctor declines. */
  status: 'InProgress' | 'Cancelled';
  isPhoneConsultation?: boolean;
  /** Runs once the server has agreed. */
  callback?: () => void;
}
interface AdviceToSave extends Conclusion {
  ConsultationId: string;
  /** The consultation's status when the advice was written. */
  status?: ConsultationStatus;
  /** Only for a reply that does not tell it. */
  type?: ConsultationType;
}
type ConsultationPages = { params: ConsultationListQuery } & Page<ConsultationRecord>;
type SavedAdvice = { id: string; data: ConsultationRecord | null };

export const GET_MY_CONSULTATIONS = createRequestTypes<{ params: ConsultationListQuery }, ConsultationPages>(
  'GET_MY_CONSULTATIONS',
);
export const GET_PHONE_CONSULTATIONS = createRequestTypes<{ params: ConsultationListQuery }, ConsultationPages>(
  'GET_PHONE_CONSULTATIONS',
);
export const GET_CONSULTATION_DETAIL = createRequestTypes<
  { id: string },
  { id: string; data: ConsultationRecord | null }
>('GET_CONSULTATION_DETAIL');
export const SET_CONSULTATION_STATUS = createRequestTypes<
  { params: ConsultationDecision },
  Omit<ConsultationDecision, 'callback'> & { detail: ConsultationRecord | null }
>('SET_CONSULTATION_STATUS');
export const SAVE_DOCTOR_ADVICE = createRequestTypes<{ params: AdviceToSave }, SavedAdvice & { userId: string }>(
  'SAVE_DOCTOR_ADVICE',
);
/** Put when the advice that `SAVE_DOCTOR_ADVICE` has saved belongs to a phone consultation. Nobody requests it. */
export const SAVE_PHONE_DOCTOR_ADVICE = createRequestTypes<object, SavedAdvice>('SAVE_PHONE_DOCTOR_ADVICE');

export const getMyConsultations = (params: ConsultationListQuery) => action(GET_MY_CONSULTATIONS.REQUEST, { params });
export const getPhoneConsultations = (params: ConsultationListQuery) =>
  action(GET_PHONE_CONSULTATIONS.REQUEST, { params });
export const getConsultationDetail = (id: string) => action(GET_CONSULTATION_DETAIL.REQUEST, { id });
export const setConsultationStatus = (params: ConsultationDecision) =>
  action(SET_CONSULTATION_STATUS.REQUEST, { params });
export const saveDoctorAdvice = (params: AdviceToSave) => action(SAVE_DOCTOR_ADVICE.REQUEST, { params });

// Counters

export const GET_PENDING_PATIENT_NUMBER = createRequestTypes<object, { pendingPatientNumber: number }>(
  'GET_PENDING_PATIENT_NUMBER',
);
export const COUNT_TODAY_NEW_PATIENTS = createRequestTypes<object, { todayNewPatientNumber: number }>(
  'COUNT_TODAY_NEW_PATIENTS',
);
export const GET_COUNT_CONSULTATION_MESSAGES = createRequestTypes<object, ConsultationMessageCounts>(
  'GET_COUNT_CONSULTATION_MESSAGES',
);
/** A message has arrived in the consultation `cId`, or the doctor has entered the chat `session` of one. */
export const UPDATE_CONSULTATION_MESSAGE = createRequestTypes<
  { cId?: string; session?: CareChatSession },
  { readId: string } | { arrived: ConsultationRecord }
>('UPDATE_CONSULTATION_MESSAGE');
export const UPDATE_CONSULTATION_MESSAGE_COUNT = createRequestTypes<
  object,
  { inProgressConsulMsgCount: number; completeConsulMsgCount: number }
>('UPDATE_CONSULTATION_MESSAGE_COUNT');
/** With `sessionId` a message has arrived in that follow-up chat; without it the doctor has entered `session`. */
export const UPDATE_FOLLOW_UP_MESSAGE = createRequestTypes<{ sessionId?: string; session?: CareChatSessionEntry }>(
  'UPDATE_FOLLOW_UP_MESSAGE',
);
export const UPDATE_FOLLOW_UP_MESSAGE_COUNT = createRequestTypes<object, { count?: number }>(
  'UPDATE_FOLLOW_UP_MESSAGE_COUNT',
);

export const getPendingPatientNumber = () => quietly(action(GET_PENDING_PATIENT_NUMBER.REQUEST));
export const countTodayNewPatients = () => quietly(action(COUNT_TODAY_NEW_PATIENTS.REQUEST));
export const getCountConsultationMessages = () => quietly(action(GET_COUNT_CONSULTATION_MESSAGES.REQUEST));
export const updateConsultationMessage = (cId?: string) => action(UPDATE_CONSULTATION_MESSAGE.REQUEST, { cId });
export const updateFollowUpMessage = (sessionId: string) => action(UPDATE_FOLLOW_UP_MESSAGE.REQUEST, { sessionId });

// Patients

/** The operation that lists patients in place of `getMyPatients`. */
export type PatientRequest = (query: PatientQuery) => Promise<PatientPage | null>;
interface PatientListRequest {
  params: PatientQuery;
  requestApi?: PatientRequest;
}
type PatientChange = Partial<PatientDetailRecord> & { PatientId: string };
type DiseaseGroupChange = { pId: string } & ({ added: DiseaseTag } | { removed: DiseaseTag });

export const GET_MY_PATIENTS = createRequestTypes<PatientListRequest, PatientListRequest & Page<PatientRecord>>(
  'GET_MY_PATIENTS',
);
export const GET_TODAY_NEW_PATIENTS = createRequestTypes<{ params: Paging }, { params: Paging } & Page<PatientRecord>>(
  'GET_TODAY_NEW_PATIENTS',
);
export const COUNT_MY_PATIENTS_BY_TYPES = createRequestTypes<
  { params?: PatientCountQuery },
  { result: CountByTypes; countByTypesList: TypeCount[] }
>('COUNT_MY_PATIENTS_BY_TYPES');
export const COUNT_MY_PATIENTS_BY_TAGS = createRequestTypes<
  { params?: PatientCountQuery },
  { result: CountByTags; countByTagsList: TagCount[] }
>('COUNT_MY_PATIENTS_BY_TAGS');
export const SYNC_PATIENT_DETAIL = createRequestTypes<{ params: PatientChange; isWhole?: boolean }>(
  'SYNC_PATIENT_DETAIL',
);
export const CHANGE_DISEASE_GROUPS = createRequestTypes<DiseaseGroupChange>('CHANGE_DISEASE_GROUPS');
export const SELECT_PATIENT = createRequestTypes<{ picker: string; pId?: string }>('SELECT_PATIENT');

export const getMyPatients = (params: PatientQuery, requestApi?: PatientRequest) =>
  action(GET_MY_PATIENTS.REQUEST, { params, requestApi });
export const getTodayNewPatients = (params: Paging) => action(GET_TODAY_NEW_PATIENTS.REQUEST, { params });
export const countMyPatientsByTypes = (params?: PatientCountQuery) =>
  action(COUNT_MY_PATIENTS_BY_TYPES.REQUEST, { params });
export const countMyPatientsByTags = (params?: PatientCountQuery) =>
  action(COUNT_MY_PATIENTS_BY_TAGS.REQUEST, { params });
/** Something of a patient has been changed and saved. `isWhole`: the record has been read, and lacks what is not known. */
export const syncPatientDetail = (params: PatientChange, isWhole = false) =>
  action(SYNC_PATIENT_DETAIL.REQUEST, { params, isWhole });
/** Takes a patient into a disease group of the doctor, or out of it. */
export const changeDiseaseGroups = (change: DiseaseGroupChange) => action(CHANGE_DISEASE_GROUPS.REQUEST, change);
/** Ticks a patient in a picker, or takes the tick away; without a patient it takes away all. */
export const selectPatient = (picker: string, pId?: string) => action(SELECT_PATIENT.REQUEST, { picker, pId });

// Follow-up plans

export interface TemplateQuery extends Paging {
  /** The templates that are offered for one patient, for a chat. */
  pId?: string;
  isFromCareChat?: boolean;
}
/** A template, or the plan of one patient. */
export type TemplateId = { tId?: string; planId?: string };

export const GET_TEMPLATES = createRequestTypes<
  { params: TemplateQuery },
  { params: TemplateQuery } & Page<FollowUpPlanTemplate>
>('GET_TEMPLATES');
export const GET_TEMPLATE_BY_ID = createRequestTypes<
  { payload: TemplateId },
  { payload: TemplateId; data?: FollowUpPlanTemplate | null }
>('GET_TEMPLATE_BY_ID');
/** More patients are on a template. */
export const SYNC_FUP_TEMPLATE_USER_COUNT = actionType<{ payload: { tId: string; count: number } }>(
  'SYNC_FUP_TEMPLATE_USER_COUNT',
);

export const getTemplates = (params: TemplateQuery) => action(GET_TEMPLATES.REQUEST, { params });
export const getTemplateById = (payload: TemplateId) => action(GET_TEMPLATE_BY_ID.REQUEST, { payload });
export const syncFupTemplateUserCount = (payload: { tId: string; count: number }) =>
  action(SYNC_FUP_TEMPLATE_USER_COUNT, { payload });
