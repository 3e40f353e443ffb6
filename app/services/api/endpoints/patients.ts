/*
 * Binds the server's paths for patients, pain logs, follow-up plans, surveys and care reports to
 * typed functions, which send nothing until a caller calls them with parameters. A reply of null
 * makes `get` reject, while `getIfAny` returns it, so the choice between them decides whether
 * "none" is an answer or an error. Nulls inside a reply are cleared on arrival, which is why the
 * reply types here use optional fields.
 */
import type { CareComparison, CareDaySummary, PatientStats } from '../../../state/chronicPain/careReport';
import type { CareSurvey, SurveyAnswerItem, SurveyTemplate } from '../../../state/chronicPain/surveyRecords';
import type { Paging } from '../../../state/paging';
import type { FollowUpPlanPatient, FollowUpPlanTemplate } from '../../../state/patientCare/followUpPlan';
import type { PainLogFactors, PainLogMonthCount, PainLogRecord } from '../../../state/patientCare/painLog';
import type * as care from '../../../state/patientCare/patientRecords';
import { get, getIfAny, set } from '../operations';
import { once, seen } from '../once';

/**
 * Loads the module only when called, and a repeated `import()` yields the same instance. The names
 * given to `seen` beside it, such as 'received', have to stay in step with that module.
 */
const looks = () => import('../arrived/patients');

/** Of a patient. */
type ById = { pId: string };

/** Narrows the doctor's patients. */
export interface PatientFilter {
  patientType?: string;
  /** A disease group, or the patients in none. */
  tId?: string;
  /**
   * Leave it undefined to omit it: `false` has a value for `toQuery` and goes out as
   * `unTagged=false`. The type does not stop a caller from setting `tId` as well.
   */
  unTagged?: boolean;
}
export interface PatientQuery extends Paging, PatientFilter {
  /** A `REGISTRATION_STATUS`. */
  status?: string;
  /**
   * An empty text still goes out, as `st=`; only undefined or null keeps the field out of the
   * query.
   */
  st?: string;
  /** Leaves out who is on this follow-up plan already. */
  templateId?: string;
}
export interface PatientCountQuery extends PatientFilter {
  /** Leaves out who is on the follow-up plan `fptId`. */
  filterInPlanPts?: boolean;
  /**
   * Belongs with `filterInPlanPts`. The type does not tie the two together, so the caller has to
   * set both.
   */
  fptId?: string;
}
export interface PatientPage {
  /**
   * Can hold fewer records than the server listed, since null entries are removed on arrival. A
   * null list arrives as undefined, so callers need a default.
   */
  Patients?: care.PatientRecord[];
  Total?: number;
}

/** All patients, those of a type, of a disease group, or in none. */
export interface AllPatients {
  /**
   * The same choice as `patientType` in `PatientFilter`, under the name used in a request body.
   * Fields are sent under exactly the names they have here, so `tId` must be turned into `TagId`
   * and the boolean `unTagged` into the text `DiseaseUnTaged`.
   */
  PatientType?: string;
  TagId?: string;
  /** Spelled as the server reads it. */
  DiseaseUnTaged?: string;
}
export interface ChosenPatients {
  /**
   * An empty list is not dropped like a null: `toBody` sends it as `[]`.
   */
  PatientIds: string[];
}

/**
 * A count of 0 stays 0, while a null count arrives as undefined; compare with undefined to tell
 * them apart.
 */
type Amount = { Number?: number };
/**
 * Carries no total, unlike `PatientPage`, so the reply does not tell how many templates there are.
 */
type TemplatePage = { Templates?: FollowUpPlanTemplate[] };
/**
 * The patient is added by each call under its own name: `patientId` for `getPainLogs`, `pId` for
 * the month count and the factors.
 */
type PainLogQuery = { monthBucket: string; position?: string };
/**
 * Travels in the query, as `EditJoinGroupNo` names 'GET', and fields left undefined are not sent.
 * For example, `pId` '7' with `joinGroupNo` 'A 1' becomes `?pId=7&joinGroupNo=A%201`.
 */
type JoinGroupChange = ById & { clinicHours?: string; joinGroupNo?: string; study?: string };

/**
 * The same parameter name can mean different things: `tId` is a disease group in `PatientFilter`
 * but a template in `getTemplateById`. Keys also differ in case, as `EditJoinGroupNo` and
 * `GetPainLogFactorSummaryByPId` begin with a capital, and the spelling `getSuveysByPatientId`
 * matches its path.
 */
export const patients = {
  // Patient
  getMyPatients: get<PatientQuery, PatientPage>('/Patient/GetMyPatients'),
  getPendingPatientNumber: get<object, Amount>('/Patient/GetPendingPatientNumber'),
  getPatientDetails: get<ById, care.PatientDetailRecord>('/Patient/GetPatientDetails'),
  getMyApplyingPatients: get('/Patient/GetMyApplyingPatients'),
  countMyPatientsByTypes: get<PatientCountQuery, care.CountByTypes>('/Patient/CountMyPatientsByTypes'),
  countMyPatientsByTags: get<PatientCountQuery, care.CountByTags>('/Patient/CountMyPatientsByTags'),
  getRegisteringPatientNumber: get('/Patient/GetRegisteringPatientNumber'),
  countTodayNewPatientsByDoctorId: get<object, Amount>('/Patient/CountTodayNewPatientsByDoctorId'),
  getTodayNewPatientsByDoctorId: get<Paging, PatientPage>('/Patient/GetTodayNewPatientsByDoctorId'),
  getPatientMedRecords: get<ById & Paging, { Records?: care.PatientMedRecord[]; Total?: number }>(
    '/Patient/GetPatientMedRecords',
  ),
  /** Saves a number in a study, or the day of the informed consent. */
  EditJoinGroupNo: set<JoinGroupChange, { data?: string } | null>('/Patient/EditJoinGroupNo', 'GET'),
  getCdssJoinGroupNos: getIfAny<ById, care.JoinGroupNumber[] | care.JoinGroupNumber | null>(
    '/Patient/GetCdssJoinGroupNos',
  ),
  acceptPatient: set('/Patient/AcceptPatient'),
  rejectPatient: set('/Patient/RejectPatient'),
  setMyPatientType: set<{ PatientId: string; PatientType: string }, void>('/Patient/SetMyPatientType'),
  setMyPatientDiseaseTags: set<{ PatientId: string; Tags: care.DiseaseTag[] }, void>(
    '/Patient/SetMyPatientDiseaseTags',
  ),

  // PainLog
  getPainLogSummaryByPId: get('/PainLog/GetPainLogSummaryByPId'),
  getMostPainSitesByPId: get('/PainLog/GetMostPainSitesByPId'),
  getMostPainTriggersByPId: get('/PainLog/GetMostPainTriggersByPId'),
  getPainLogDetail: get<{ pLogId: string }, PainLogRecord>('/PainLog/GetPainLogDetail'),
  getPainLogs: get<PainLogQuery & { patientId: string } & Paging, { PainLogs?: PainLogRecord[]; Total?: number }>(
    '/PainLog/GetPainLogs',
  ),
  getPainLogMonthCountByPId: get<ById & PainLogQuery, PainLogMonthCount>('/PainLog/GetPainLogMonthCountByPId'),
  GetPainLogFactorSummaryByPId: getIfAny<ById & PainLogQuery, PainLogFactors | null>(
    '/PainLog/GetPainLogFactorSummaryByPId',
  ),
  getPainLogDaySummaryByDate: get('/PainLog/GetPainLogDaySummaryByDate'),

  // PainManagement
  getDoctorRecommendedManagementTemplates: get<ById & Paging, { Templates?: care.ManagementPlanTemplate[] }>(
    '/PainManagement/GetDoctorRecommendedManagementTemplates',
  ),

  // FollowUpPlan
  getTemplates: get<Partial<ById> & Paging, TemplatePage>('/FollowUpPlan/GetTemplates'),
  getTemplateById: get<{ tId: string }, FollowUpPlanTemplate>('/FollowUpPlan/GetTemplateById'),
  getPatientsByTemplateId: get<{ tId: string } & Paging, { Patients?: FollowUpPlanPatient[] }>(
    '/FollowUpPlan/GetPatientsByTemplateId',
  ),
  getTemplatesForPatient: get<Partial<ById> & Paging, TemplatePage>('/FollowUpPlan/GetTemplatesForPatient'),
  getPatientCandidates: get<PatientQuery, PatientPage>('/FollowUpPlan/GetPatientCandidates'),
  /** Here `pId` is the plan's id. */
  getPlanById: get<ById, care.PatientFollowUpPlan>('/FollowUpPlan/GetPlanById'),
  /** Nothing for a patient without a running plan. */
  getPlanByPatientId: getIfAny<ById, care.PatientFollowUpPlan | null>('/FollowUpPlan/GetPlanByPatientId'),
  addPatients: once<{ TemplateId: string } & ChosenPatients, void>(
    '/FollowUpPlan/AddPatients',
    seen(looks, 'received'),
  ),
  addPatientsByFilter: once<{ TemplateId: string } & AllPatients, void>(
    '/FollowUpPlan/AddPatientsByFilter',
    seen(looks, 'received'),
  ),
  stopPlan: set<{ PlanId: string }, void>('/FollowUpPlan/StopPlan'),

  // CareSurvey
  getSurveyTemplates: get<Paging & { tId?: string }, { Templates?: SurveyTemplate[] }>(
    '/CareSurvey/GetSurveyTemplates',
  ),
  getSurveyTemplateById: get<{ tId: string }, SurveyTemplate>('/CareSurvey/GetSurveyTemplateById'),
  getSurveyById: get<{ sId: string }, CareSurvey>('/CareSurvey/GetSurveyById'),
  getSuveysByPatientId: get<ById & Paging, { Surveys?: CareSurvey[]; Total?: number }>(
    '/CareSurvey/GetSuveysByPatientId',
  ),
  sendSurveyToAllPatients: once<{ SurveyTemplateId: string } & AllPatients, void>(
    '/CareSurvey/SendSurveyToAllPatients',
    seen(looks, 'received'),
  ),
  submitSurvey: set<{ QnA: SurveyAnswerItem[]; SurveyId: string; pId: string }, { message?: string } | null>(
    '/CareSurvey/UpdateSubmit',
  ),
  updateSubmitVerify: once<{ SurveyId: string }, { message?: string } | null>(
    '/CareSurvey/UpdateSubmitVerify',
    seen(looks, 'surveyVerified'),
  ),
  sendSurveyToPatients: once<{ SurveyTemplateId: string } & ChosenPatients, void>(
    '/CareSurvey/SendSurveyToPatients',
    seen(looks, 'received'),
  ),

  // CareReport
  getComparisonWithPrev: get<{ dbt: 'Day' | 'Week' | 'Month' }, CareComparison>('/CareReport/GetComparisonWithPrev'),
  getSummariesByDays: get<{ d: 7 | 30 }, CareDaySummary[]>('/CareReport/GetSummariesByDays'),
  getPatientStats: get<object, PatientStats>('/CareReport/GetPatientStats'),
  getCareSummaryUnread: get<object, { CareSummaryUnread?: boolean }>('/CareReport/GetCareSummaryUnread'),
  resetCareSummaryUnread: set<object, void>('/CareReport/ResetCareSummaryUnread', 'GET'),
};
