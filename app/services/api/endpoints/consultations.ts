import type { NameByLanguage } from '../../translations/byLanguage';
import type { SessionQuery } from '../../../state/chat/chatActions';
import type { ChatMessage, NewMessage, OfSession } from '../../../state/chat/chatRecords';
import type {
  DiagnosisBooking,
  DiagnosisOrder,
  DiagnosisOrderDetail,
  Specialist,
} from '../../../state/edChoose/expertDiagnosis';
import type { Paging } from '../../../state/paging';
import type { ConsultationStatus, ConsultationType } from '../../../state/patientCare/careEnums';
import type {
  Conclusion,
  ConsultationMessageCounts,
  ConsultationPage,
  ConsultationRecord,
  RefundEntry,
} from '../../../state/patientCare/consultationRecord';
import type {
  CareChatSession,
  CareChatSessionEntry,
  PhrasePage,
  QuickPhrase,
} from '../../../state/patientMessages/careChat';
import type { CareChatOfUsers, NewCareMessage } from '../../../state/patientMessages/serverRequests';
import { get, post, uploadRequest } from '../http';

interface ConsultationQuery extends Paging {
  status?: ConsultationStatus | '';
  type?: ConsultationType;
  /** With the last message of each chat. */
  lm?: boolean;
  /** Part of a patient's name. */
  st?: string;
  cId?: string;
}
interface OfConsultation {
  ConsultationId: string;
}

export const consultations = {
  // CareChat
  getCareChatMessages: get<Paging & { sId: string; dId?: string; pId?: string }, { Messages?: ChatMessage[] } | null>(
    '/CareChat/GetMessages2',
  ),
  getPatientSessions: get<
    SessionQuery & { sId?: string },
    { Sessions?: CareChatSessionEntry[]; Total?: number } | null
  >('/CareChat/GetSessions2'),
  getPatientMessageById: get<{ mId: string }, { Message?: ChatMessage } | null>('/CareChat/GetMessageById'),
  enterSessionByUserIds: post<CareChatOfUsers, CareChatSession | null>('/CareChat/EnterSessionByUserIds'),
  enterCareChatSessionById: post<{ SessionId: string[]; Take: number }, CareChatSession | null>(
    '/CareChat/EnterSessionById2',
  ),
  enterCareChatSessionByMemberIds: post('/CareChat/EnterSessionByMemberIds'),
  createCareChatMessage: post<NewCareMessage, NewMessage<CareChatSessionEntry> | null>('/CareChat/CreateMessage'),
  revokeCareChatMessage: post<OfSession & { MessageId: string }, void>('/CareChat/RevokeMessage'),
  clearCareChatHistory: post<OfSession, void>('/CareChat/ClearHistory'),
  muteCareChatSession: post<OfSession, void>('/CareChat/MuteSession'),
  unmuteCareChatSession: post<OfSession, void>('/CareChat/UnmuteSession'),
  enterSessionByConsultationId: post<OfConsultation, CareChatSession | null>('/CareChat/EnterSessionByConsultationId2'),
  updateAudioText: post<{ MessageId: string; Text: string }, void>('/CareChat/UpdateAudioMsgText'),
  setAudioPlayed: post<{ MessageId: string }, void>('/CareChat/SetAudioPlayed'),

  // Consultation
  getCountConsultationMessages: get<object, ConsultationMessageCounts | null>(
    '/Consultation/CountConsultationMessagesByDoctorUserId',
  ),
  getMyConsultations: get<ConsultationQuery, ConsultationPage | null>('/Consultation/GetMyConsultations'),
  getConsultationById: get<{ cId: string }, ConsultationRecord | null>('/Consultation/GetConsultationById'),
  getCountMyConsultation: get<{ type: ConsultationType; status: ConsultationStatus }, { Total?: number } | null>(
    '/Consultation/CountMyConsultation',
  ),
  getConsultationsByPIdAndDId: get<Paging & { pId: string }, ConsultationPage | null>(
    '/Consultation/GetConsultationsByPIdAndDId',
  ),
  acceptConsultation: post<OfConsultation, ConsultationRecord | null>('/Consultation/Accept'),
  rejectConsultation: post<OfConsultation, ConsultationRecord | null>('/Consultation/Reject'),
  saveDoctorAdvice: post<OfConsultation & Conclusion, ConsultationRecord | null>('/Consultation/SaveDoctorAdvice'),

  // Coupon
  sendCouponByChat: post<OfSession & { Value: string }, { Message: ChatMessage } | null>('/Coupon/SendCouponByChat'),

  // CareOrder
  getOrderPaymentHistory: get<{ cId: string }, { PaymentHistory?: RefundEntry[] } | null>(
    '/CareOrder/GetOrderPaymentHistory',
  ),

  // Phrase
  getPhrases: get<Paging, PhrasePage | null>('/Phrase/GetPhrases'),
  addPhrase: post<{ Text: NameByLanguage }, QuickPhrase>('/Phrase/Add'),
  removePhrase: post<{ PhraseId: string }, void>('/Phrase/Remove'),

  // ExpertConsultation
  getSpecialist: get<object, Specialist[] | null>('/ExpertConsultation/GetSpecialist'),
  getOngoingConsultationList: get<object, { List?: DiagnosisOrder[] } | null>(
    '/ExpertConsultation/GetOngoingConsultationList',
  ),
  getConsultationInfo: get<{ ConsultationId: string }, DiagnosisOrderDetail | null>(
    '/ExpertConsultation/GetConsultationInfo',
  ),
  ecUploadFile: uploadRequest<{ FileName?: string } | null>('/ExpertConsultation/UploadFile'),
  saveConsultation: post<DiagnosisBooking, void>('/ExpertConsultation/SaveConsultation'),
};
