import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { PatientType } from '../../services/constants/content';
import type { ChatSession, EnteredSession, SessionUser } from '../chat/chatRecords';
import type { PhraseSource } from '../chat/chatConstants';
import type { ConsultationStatus, FollowUpStatus } from '../patientCare/careEnums';
import type { ConsultationRecord } from '../patientCare/consultationRecord';

interface SessionPatient extends SessionUser {
  /** The patient's id; `uid` is the user's. */
  pid: string;
  gender?: string;
}

/** A chat with a patient as the list of chats shows it. */
export interface CareChatSessionEntry extends ChatSession {
  /** The same as `SessionId`. */
  key?: string;
  sessionType?: PatientType;
  patient?: SessionPatient;
  doctor?: SessionUser;
}

type Conclusion = Pick<ConsultationRecord, 'DoctorAdvice' | 'Diagnosis' | 'MedicationRecommendation' | 'MedicineArray'>;

/** A chat with a patient as it is entered. */
export interface CareChatSession extends EnteredSession {
  SessionType?: PatientType;
  /** In milliseconds since the epoch. */
  CreatedDate?: number;
  /** What the chat belongs to, unless it is a follow-up. */
  Consultation?: Conclusion & { ConsultationId: string; ConsultationStatus?: ConsultationStatus };
}

/** A text that the doctor keeps at hand. */
export interface QuickPhrase {
  kqvId: string;
  Text: string | NameByLanguage;
  Source?: PhraseSource;
}
export interface PhrasePage {
  Phrases?: QuickPhrase[];
  CanAddNew?: boolean;
}

/** The follow-up plan that a patient is on. */
export interface PatientPlan {
  kqvId: string;
  Status?: FollowUpStatus;
  Template?: object;
}
