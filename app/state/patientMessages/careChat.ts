import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { CareSessionType } from '../../services/constants/content';
import type { ChatSession, EnteredSession, SessionUser } from '../chat/chatRecords';
import type { PhraseSource } from '../chat/chatConstants';
import type { ConsultationStatus } from '../patientCare/careEnums';
import type { Conclusion } from '../patientCare/consultationRecord';

interface SessionPatient extends SessionUser {
  /** The patient's id; `uid` is the user's. */
  pid: string;
  gender?: string;
}

/** A chat with a patient as the list of chats shows it. */
export interface CareChatSessionEntry extends ChatSession {
  /** The same as `SessionId`. */
  key?: string;
  sessionType?: CareSessionType;
  patient?: SessionPatient;
  doctor?: SessionUser;
}

/** A chat with a patient as it is entered. */
export interface CareChatSession extends EnteredSession {
  SessionType?: CareSessionType;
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
