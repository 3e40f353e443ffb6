import type { NameByLanguage } from '../../services/translations/byLanguage';
import type {
  DISEASE_TYPE_MAP,
  FollowUpStatus,
  PATIENT_TYPE_MAP,
  PatientGender,
  RegistrationStatus,
} from './careEnums';
import type { FollowUpPlanTemplate } from './followUpPlan';

type PatientTypeKey = keyof typeof PATIENT_TYPE_MAP;
export type PatientType = Exclude<PatientTypeKey, 'Total'>;

/** A disease, as a doctor's group of patients, a diagnosis or a result of the disease search. */
export interface DiseaseTag {
  TagId: string;
  TagName?: NameByLanguage;
}

/** A patient as the lists show one. */
export interface PatientRecord {
  PatientId: string;
  Name?: NameByLanguage;
  Gender?: PatientGender;
  /** In milliseconds since the epoch. */
  Birthdate?: number;
  City?: NameByLanguage;
  State?: NameByLanguage;
  PatientType?: PatientType;
  DiseaseTags?: DiseaseTag[];
  /** When the patient became the doctor's, and when the patient asked for it. */
  AddedDate?: number | string;
  RegisterDate?: number | string;
  /** How the patient came to the doctor; "Brenvale" is the headache application. */
  AcquireChannel?: string;
  Status?: RegistrationStatus;
}

/** One history of a patient. The flag tells that the patient has declared none; without it an empty text is unknown. */
type History<Name extends string> = { [Field in Name]?: string } & { [Field in `${Name}Enabled`]?: boolean };

/** A patient as the own page shows one. */
export type PatientDetailRecord = PatientRecord &
  History<'CurrentHistory' | 'Allergies' | 'SurgicalHistory' | 'PastHistory' | 'FamilyHistory'> & {
    /** The patient's own account. */
    UserId?: string;
    Country?: NameByLanguage;
    District?: NameByLanguage;
    RegistrationStatus?: RegistrationStatus;
    HasSurvey?: boolean;
    /** In centimetres. */
    Height?: number;
    /** In kilograms. */
    Weight?: number;
    /** Where it hurts. */
    PresentHistory?: DiseaseTag[];
    Diagnosis?: DiseaseTag[];
    DiagnosisText?: string;
    /** The day of the informed consent, "2026-05-03". */
    ClinicHours?: string;
    /** The patient's number in a study. */
    JoinGroupNo?: string;
  };

/** The follow-up plan that a patient is on. */
export interface PatientFollowUpPlan {
  kqvId: string;
  Status?: FollowUpStatus;
  Template?: FollowUpPlanTemplate;
}

/** The patients of each type; `Total` comes first. */
export type CountByTypes = Partial<Record<PatientTypeKey, number>>;

/** The patients of each disease group. */
export interface CountByTags extends Partial<Record<keyof typeof DISEASE_TYPE_MAP, number>> {
  CountByTags?: TagCount[];
}
export interface TagCount extends DiseaseTag {
  /** Missing until the server has told it. */
  Count?: number;
}
/** The patients of one type. */
export interface TypeCount {
  TypeId: string;
  TypeName?: NameByLanguage;
  Count?: number;
}

/** A patient's number in a study. */
export interface JoinGroupNumber {
  No?: string;
  Study?: string;
}

/** A file of a patient's medical records. */
export interface PatientMedRecord {
  kqvId: string;
  PatientId?: string;
  Title?: NameByLanguage;
  FileName?: string;
  /** In milliseconds since the epoch. */
  CreatedDate?: number;
  /** The ending of the file's name, in any case. */
  Type?: string;
  Size?: number;
  PreviewImage?: string;
  UploadedBy?: string;
}

/** A paid package that the server recommends for a patient. */
export interface ManagementPlanTemplate {
  TemplateId: string;
  Title?: NameByLanguage;
  DoctorTitle?: NameByLanguage;
  Price?: number;
  OriginalPrice?: number;
  /** In days. */
  Duration?: number;
}
