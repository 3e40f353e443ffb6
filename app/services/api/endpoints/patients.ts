import { get, post } from '../http';

export const patients = {
  // Patient
  getMyPatients: get('/Patient/GetMyPatients'),
  getPendingPatientNumber: get('/Patient/GetPendingPatientNumber'),
  getPatientDetails: get('/Patient/GetPatientDetails'),
  getMyApplyingPatients: get('/Patient/GetMyApplyingPatients'),
  countMyPatientsByTypes: get('/Patient/CountMyPatientsByTypes'),
  countMyPatientsByTags: get('/Patient/CountMyPatientsByTags'),
  getRegisteringPatientNumber: get('/Patient/GetRegisteringPatientNumber'),
  countTodayNewPatientsByDoctorId: get('/Patient/CountTodayNewPatientsByDoctorId'),
  getTodayNewPatientsByDoctorId: get('/Patient/GetTodayNewPatientsByDoctorId'),
  getPatientMedRecords: get('/Patient/GetPatientMedRecords'),
  EditJoinGroupNo: get('/Patient/EditJoinGroupNo'),
  getCdssJoinGroupNos: get('/Patient/GetCdssJoinGroupNos'),
  acceptPatient: post('/Patient/AcceptPatient'),
  rejectPatient: post('/Patient/RejectPatient'),
  setMyPatientType: post('/Patient/SetMyPatientType'),
  setMyPatientDiseaseTags: post('/Patient/SetMyPatientDiseaseTags'),

  // PainLog
  getPainLogSummaryByPId: get('/PainLog/GetPainLogSummaryByPId'),
  getMostPainSitesByPId: get('/PainLog/GetMostPainSitesByPId'),
  getMostPainTriggersByPId: get('/PainLog/GetMostPainTriggersByPId'),
  getPainLogDetail: get('/PainLog/GetPainLogDetail'),
  getPainLogs: get('/PainLog/GetPainLogs'),
  getPainLogMonthCountByPId: get('/PainLog/GetPainLogMonthCountByPId'),
  GetPainLogFactorSummaryByPId: get('/PainLog/GetPainLogFactorSummaryByPId'),
  getPainLogDaySummaryByDate: get('/PainLog/GetPainLogDaySummaryByDate'),

  // PainManagement
  getDoctorRecommendedManagementTemplates: get('/PainManagement/GetDoctorRecommendedManagementTemplates'),

  // FollowUpPlan
  getTemplates: get('/FollowUpPlan/GetTemplates'),
  getTemplateById: get('/FollowUpPlan/GetTemplateById'),
  getPatientsByTemplateId: get('/FollowUpPlan/GetPatientsByTemplateId'),
  getTemplatesForPatient: get('/FollowUpPlan/GetTemplatesForPatient'),
  getPatientCandidates: get('/FollowUpPlan/GetPatientCandidates'),
  getPlanById: get('/FollowUpPlan/GetPlanById'),
  getPlanByPatientId: get('/FollowUpPlan/GetPlanByPatientId'),
  addPatients: post('/FollowUpPlan/AddPatients'),
  addPatientsByFilter: post('/FollowUpPlan/AddPatientsByFilter'),
  stopPlan: post('/FollowUpPlan/StopPlan'),

  // CareSurvey
  getSurveyTemplates: get('/CareSurvey/GetSurveyTemplates'),
  getSurveyTemplateById: get('/CareSurvey/GetSurveyTemplateById'),
  getSurveyById: get('/CareSurvey/GetSurveyById'),
  getSuveysByPatientId: get('/CareSurvey/GetSuveysByPatientId'),
  sendSurveyToAllPatients: post('/CareSurvey/SendSurveyToAllPatients'),
  submitSurvey: post('/CareSurvey/UpdateSubmit'),
  updateSubmitVerify: post('/CareSurvey/UpdateSubmitVerify'),
  sendSurveyToPatients: post('/CareSurvey/SendSurveyToPatients'),

  // CareReport
  getComparisonWithPrev: get('/CareReport/GetComparisonWithPrev'),
  getSummariesByDays: get('/CareReport/GetSummariesByDays'),
  getPatientStats: get('/CareReport/GetPatientStats'),
  getCareSummaryUnread: get('/CareReport/GetCareSummaryUnread'),
  resetCareSummaryUnread: get('/CareReport/ResetCareSummaryUnread'),
};
