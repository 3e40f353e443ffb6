import type { NameByLanguage } from '../../translations/byLanguage';
import type { SessionQuery } from '../../../state/chat/chatActions';
import type { NewMessage, OfSession } from '../../../state/chat/chatRecords';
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
  CareChatMessage,
  CareChatSession,
  CareChatSessionEntry,
  PhrasePage,
  QuickPhrase,
} from '../../../state/patientMessages/careChat';
import type { CareChatOfUsers, NewCareMessage } from '../../../state/patientMessages/serverRequests';
import { enter, get, getIfAny, set, tell, upload } from '../operations';
import { once, seen } from '../once';

const careChatLooks = () => import('../arrived/careChats');
const looks = () => import('../arrived/consultations');
const keptLooks = () => import('../arrived/kept');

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
  getCareChatMessages: getIfAny<
    Paging & { sId: string; dId?: string; pId?: string },
    { Messages?: CareChatMessage[] } | null
  >('/CareChat/GetMessages2'),
  getPatientSessions: get<SessionQuery & { sId?: string }, { Sessions?: CareChatSessionEntry[]; Total?: number }>(
    '/CareChat/GetSessions2',
  ),
  getPatientMessageById: enter<{ mId: string }, { Message: CareChatMessage } | null>('/CareChat/GetMessageById', 'GET'),
  enterSessionByUserIds: enter<CareChatOfUsers, CareChatSession | null>('/CareChat/EnterSessionByUserIds'),
  enterCareChatSessionById: enter<{ SessionId: string[]; Take: number }, CareChatSession | null>(
    '/CareChat/EnterSessionById2',
  ),
  enterCareChatSessionByMemberIds: set('/CareChat/EnterSessionByMemberIds'),
  /**
   * For texts, pictures and voice messages. Without a response, they show in the chat as unsent. The chat looks for
   * them before it sends them again.
   */
  writeCareChatMessage: tell<NewCareMessage, NewMessage<CareChatSessionEntry> | null>('/CareChat/CreateMessage'),
  createCareChatMessage: once<NewCareMessage, NewMessage<CareChatSessionEntry> | null>(
    '/CareChat/CreateMessage',
    seen(careChatLooks, 'message'),
  ),
  /**
   * Taking a message back twice would do no harm. But when the answer gets lost, the doctor has to know whether the
   * patient still sees the message, and soon it is too late to try again.
   */
  revokeCareChatMessage: once<OfSession & { MessageId: string }, void>(
    '/CareChat/RevokeMessage',
    seen(careChatLooks, 'revoked'),
  ),
  clearCareChatHistory: set<OfSession, void>('/CareChat/ClearHistory'),
  muteCareChatSession: set<OfSession, void>('/CareChat/MuteSession'),
  unmuteCareChatSession: set<OfSession, void>('/CareChat/UnmuteSession'),
  enterSessionByConsultationId: enter<OfConsultation, CareChatSession | null>(
    '/CareChat/EnterSessionByConsultationId2',
  ),
  updateAudioText: set<{ MessageId: string; Text: string }, void>('/CareChat/UpdateAudioMsgText'),
  setAudioPlayed: set<{ MessageId: string }, void>('/CareChat/SetAudioPlayed'),

  // Consultation
  getCountConsultationMessages: get<object, ConsultationMessageCounts>(
    '/Consultation/CountConsultationMessagesByDoctorUserId',
  ),
  getMyConsultations: get<ConsultationQuery, ConsultationPage>('/Consultation/GetMyConsultations'),
  getConsultationById: get<{ cId: string }, ConsultationRecord>('/Consultation/GetConsultationById'),
  getCountMyConsultation: get<{ type: ConsultationType; status: ConsultationStatus }, { Total?: number }>(
    '/Consultation/CountMyConsultation',
  ),
  getConsultationsByPIdAndDId: get<Paging & { pId: string }, ConsultationPage>(
    '/Consultation/GetConsultationsByPIdAndDId',
  ),
  acceptConsultation: once<OfConsultation, ConsultationRecord | null>('/Consultation/Accept', seen(looks, 'accepted')),
  rejectConsultation: once<OfConsultation, ConsultationRecord | null>('/Consultation/Reject', seen(looks, 'rejected')),
  saveDoctorAdvice: once<OfConsultation & Conclusion, ConsultationRecord | null>(
    '/Consultation/SaveDoctorAdvice',
    seen(looks, 'concluded'),
    { isUnique: true },
  ),

  // Coupon
  sendCouponByChat: once<OfSession & { Value: string }, { Message: CareChatMessage } | null>(
    '/Coupon/SendCouponByChat',
    seen(careChatLooks, 'coupon'),
  ),

  // CareOrder
  getOrderPaymentHistory: get<{ cId: string }, { PaymentHistory?: RefundEntry[] }>('/CareOrder/GetOrderPaymentHistory'),

  // Phrase
  getPhrases: get<Paging, PhrasePage>('/Phrase/GetPhrases'),
  addPhrase: once<{ Text: NameByLanguage }, QuickPhrase>('/Phrase/Add', seen(keptLooks, 'phrase')),
  removePhrase: once<{ PhraseId: string }, void>('/Phrase/Remove', seen(keptLooks, 'removedPhrase')),

  // ExpertConsultation
  getSpecialist: get<object, Specialist[]>('/ExpertConsultation/GetSpecialist'),
  getOngoingConsultationList: get<object, { List?: DiagnosisOrder[] }>(
    '/ExpertConsultation/GetOngoingConsultationList',
  ),
  getConsultationInfo: get<{ ConsultationId: string }, DiagnosisOrderDetail>('/ExpertConsultation/GetConsultationInfo'),
  ecUploadFile: upload<{ FileName?: string } | null>('/ExpertConsultation/UploadFile'),
  saveConsultation: once<DiagnosisBooking, void>('/ExpertConsultation/SaveConsultation', seen(looks, 'booking'), {
    isUnique: true,
  }),
};
