import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { CareSessionType } from '../../services/constants/content';
import type { ChatMessageRecord, ChatParticipant, ChatSession, EnteredSession, SessionUser } from '../chat/chatRecords';
import type { PhraseSource } from '../chat/chatConstants';
import type { ConsultationStatus } from '../patientCare/careEnums';
import type { Conclusion } from '../patientCare/consultationRecord';

/** A message between a doctor and a patient. */
export interface CareChatMessage extends ChatMessageRecord {
  /** Comes with a single message: the patient, then the doctor. */
  Participants?: ChatParticipant[];
}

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
  last?: Partial<CareChatMessage>;
}

/** A chat with a patient as it is entered. */
export interface CareChatSession extends EnteredSession {
  SessionType?: CareSessionType;
  /** In milliseconds since the epoch. */
  CreatedDate?: number;
  LatestMessages?: CareChatMessage[];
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
