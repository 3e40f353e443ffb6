import type { ChatParticipant } from '../chat/chatRecords';
import type { CareContent } from '../chat/messageContent';
import type { ConsultationStatus } from '../patientCare/careEnums';
import type { OpenChat } from '../patientCare/sceneParams';
import type { Drug, MedicineLine } from './prescriptionRecords';

export interface InLibrary {
  /** With a consultation the library serves to choose medicines for its conclusion. */
  consultationId?: string;
}
export interface SelectMedicineParams extends InLibrary {
  title?: string;
}
export interface MedCategoryParams extends InLibrary {
  primaryId: string;
  title?: string;
  Pandect?: string;
}
export interface MedicineListParams extends MedCategoryParams {
  secondaryId?: string;
}

/** The patient as the chat knows one, and the chat that the card goes into. */
export interface CreateAdviceParams extends Pick<
  ChatParticipant,
  'pid' | 'displayName' | 'birthdate' | 'gender' | 'pastHistory' | 'allergies'
> {
  chat: OpenChat;
}
export interface CreatePrescriptionParams extends CreateAdviceParams {
  /** A refused prescription to begin with. */
  pId?: string;
}

export interface SearchDrugParams {
  actionHandler: (line: MedicineLine) => void;
  /** The drugs that are chosen already. */
  tags: MedicineLine[];
}
export interface DrugInstructionParams extends Pick<SearchDrugParams, 'actionHandler'> {
  drug: Drug;
}

export interface DoctorAdviceParams {
  consultationId: string;
  status?: ConsultationStatus;
  isPhoneConsultation?: boolean;
  /** Under which an answer is kept that the doctor was writing when the consultation ran out: the conclusion begins with it. */
  draftKey?: string;
}
/** As the chat's card holds them. */
export interface ViewDoctorAdviceParams {
  data: Pick<CareContent, 'DoctorAdvice' | 'Diagnosis' | 'MedicineArray'>;
}
