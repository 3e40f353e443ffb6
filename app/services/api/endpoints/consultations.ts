import { get, post } from '../http';

export const consultations = {
  // CareChat
  getCareChatMessages: get('/CareChat/GetMessages2'),
  getPatientSessions: get('/CareChat/GetSessions2'),
  getPatientMessageById: get('/CareChat/GetMessageById'),
  enterSessionByUserIds: post('/CareChat/EnterSessionByUserIds'),
  enterCareChatSessionById: post('/CareChat/EnterSessionById2'),
  enterCareChatSessionByMemberIds: post('/CareChat/EnterSessionByMemberIds'),
  createCareChatMessage: post('/CareChat/CreateMessage'),
  revokeCareChatMessage: post('/CareChat/RevokeMessage'),
  clearCareChatHistory: post('/CareChat/ClearHistory'),
  muteCareChatSession: post('/CareChat/MuteSession'),
  unmuteCareChatSession: post('/CareChat/UnmuteSession'),
  enterSessionByConsultationId: post('/CareChat/EnterSessionByConsultationId2'),
  updateAudioText: post('/CareChat/UpdateAudioMsgText'),
  setAudioPlayed: post('/CareChat/SetAudioPlayed'),

  // Consultation
  getCountConsultationMessages: get('/Consultation/CountConsultationMessagesByDoctorUserId'),
  getMyConsultations: get('/Consultation/GetMyConsultations'),
  getConsultationById: get('/Consultation/GetConsultationById'),
  getCountMyConsultation: get('/Consultation/CountMyConsultation'),
  getConsultationsByPIdAndDId: get('/Consultation/GetConsultationsByPIdAndDId'),
  acceptConsultation: post('/Consultation/Accept'),
  rejectConsultation: post('/Consultation/Reject'),
  saveDoctorAdvice: post('/Consultation/SaveDoctorAdvice'),

  // Coupon
  sendCouponByChat: post('/Coupon/SendCouponByChat'),

  // CareOrder
  getOrderPaymentHistory: get('/CareOrder/GetOrderPaymentHistory'),

  // Phrase
  getPhrases: get('/Phrase/GetPhrases'),
  addPhrase: post('/Phrase/Add'),
  removePhrase: post('/Phrase/Remove'),

  // ExpertConsultation
  getSpecialist: get('/ExpertConsultation/GetSpecialist'),
  getOngoingConsultationList: get('/ExpertConsultation/GetOngoingConsultationList'),
  getConsultationInfo: get('/ExpertConsultation/GetConsultationInfo'),
  ecUploadFile: post('/ExpertConsultation/UploadFile'),
  saveConsultation: post('/ExpertConsultation/SaveConsultation'),
};
