import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { PatientGender, PrescriptionStatus } from '../patientCare/careEnums';
import type { DiseaseTag } from '../patientCare/patientRecords';

/** Further fields of the search's reply travel with it. */
export type DiagnosisTag = DiseaseTag;

/** A drug that can be prescribed. Amounts come as numbers or as texts. */
export interface Drug {
  kqvId: string;
  MedicineName?: NameByLanguage;
  Dosage?: string | number;
  DosageUnit?: string;
  Amount?: string | number;
  AmountUnit?: string;
  PackNumber?: string | number;
  PackUnit?: string;
}

/**
 * One drug with its instructions. A prescription's line holds keys such as "DayThree", that of a medication advice the
 * words themselves.
 */
export interface MedicineLine {
  DrugId: string;
  MedicineName?: NameByLanguage;
  Specification?: string;
  Method?: string;
  Frequency?: string;
  /** What is taken at a time. */
  Dosage?: string | number;
  DosageUnit?: string;
  Days?: string;
  Total?: string;
  TotalUnit?: string;
  TakeTime?: string;
}

interface Signed {
  /** The address of a picture. */
  SignatureFile?: string;
}

/** A prescription, or a medication advice. */
export interface Prescription {
  Status?: PrescriptionStatus;
  Patient?: {
    Name?: NameByLanguage;
    Gender?: PatientGender;
    /** In milliseconds since the epoch. */
    Birthdate?: number;
    CurrentHistory?: string;
    Allergies?: string;
  };
  Diagnosis?: DiagnosisTag[];
  Medicines?: MedicineLine[];
  Supplement?: string;
  /** "2026-01-08 10:20:30" */
  CreatedDate?: string;
  Physician?: Signed;
  Pharmacist?: Signed;
}
export type PharmacyPrescription = Prescription;

export interface NewPrescription {
  PatientId: string;
  SessionId: string;
  Diagnosis: DiagnosisTag[];
  Medicines: MedicineLine[];
  Supplement?: string;
}
export interface NewPharmacyPrescription extends NewPrescription {
  PastHistory?: string;
  Allergies?: string;
}
