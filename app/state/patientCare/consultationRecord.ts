import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { SelectedMedicine } from '../medicine/medicineRecords';
import type { ConsultationStatus, ConsultationType, PatientGender } from './careEnums';
import type { WeekDay } from './consultationConstants';

/** What a doctor writes at the end of a consultation. */
export interface Conclusion {
  DoctorAdvice?: string;
  Diagnosis?: string;
  MedicationRecommendation?: string;
  MedicineArray?: SelectedMedicine[];
}

/** A consultation that a patient has paid for. */
export interface ConsultationRecord extends Conclusion {
  kqvId: string;
  Type?: ConsultationType;
  Status?: ConsultationStatus;
  /** The complaint in the patient's words. */
  Description?: string;
  PictureFileNames?: string[];
  /** The folder of those pictures. */
  DateBucket?: string;
  CreatedDate?: number | string;
  /** The slot booked for a phone consultation; `DateString` is written "2026-05-03". */
  ScheduleDate?: { DateString: string; Start: string; End: string; Week: WeekDay };
  Patient?: {
    PatientId: string;
    Name?: NameByLanguage;
    /** In milliseconds since the epoch. */
    Birthdate?: number;
    Gender?: PatientGender;
    /** The relay number under which the doctor reaches the patient. */
    SecretNo?: string;
  };
  VisitedHospital?: string;
  VisitedHospitalEnabled?: boolean;
  /** What the doctor has not read of the patient's messages. Spelled as the server sends it. */
  UnReadMessagCount?: number;
  LastMessage?: { Type?: string; Image?: string; Content?: string };
}

export interface ConsultationPage {
  Consultations?: ConsultationRecord[];
  Total?: number;
}

/** The numbers at the doctor's consultations and follow-up chats. */
export interface ConsultationMessageCounts {
  WaitingConsultationCount?: number;
  NewFollowUpMessageCount?: number;
  InProgressNewMessageCount?: number;
  CompleteNewMessageCount?: number;
}

/** Money that a patient got back. */
export interface RefundEntry {
  CreatedDate?: number | string;
  RefundFee?: number | string;
}
