import type { ValueOf } from '../../utils/valueOf';

/** A patient's registration with the doctor. Only the active ones are the doctor's patients. */
export const REGISTRATION_STATUS = {
  Pending: 'Pending',
  Rejected: 'Rejected',
  Active: 'Active',
  Terminated: 'Terminated',
  Processing: 'Processing',
} as const;
export type RegistrationStatus = ValueOf<typeof REGISTRATION_STATUS>;

export const CONSULTATION_STATUS = {
  WaitingDoctor: 'WaitingDoctor',
  InProgress: 'InProgress',
  Complete: 'Complete',
  Cancelled: 'Cancelled',
} as const;
export type ConsultationStatus = ValueOf<typeof CONSULTATION_STATUS>;

export const CONSULTATION_TYPE = { PictureText: 'PictureText', Phone: 'Phone' } as const;
export type ConsultationType = ValueOf<typeof CONSULTATION_TYPE>;

/** A patient's follow-up plan: it can be stopped while it is pending or in progress. */
export const FOLLOW_UP_STATUS = {
  InProgress: 'InProgress',
  Complete: 'Complete',
  Pending: 'Pending',
  Stopped: 'Stopped',
} as const;
export type FollowUpStatus = ValueOf<typeof FOLLOW_UP_STATUS>;

export const FOLLOW_UP_PLAN_ITEMS_TYPE = {
  Survey: 'Survey',
  FeedItem: 'FeedItem',
  Course: 'Course',
  Text: 'Text',
} as const;

/** A prescription or a medication advice. */
export const PRESCRIPTION_STATUS = {
  PendingVerify: 'PendingVerify',
  Verified: 'Verified',
  FailedVerify: 'FailedVerify',
  PaymentWaiting: 'PaymentWaiting',
  PaymentSuccess: 'PaymentSuccess',
  OrderInvalid: 'OrderInvalid',
  OrderCancel: 'OrderCancel',
  Completed: 'Completed',
} as const;
export type PrescriptionStatus = ValueOf<typeof PRESCRIPTION_STATUS>;

/** What becomes of a prescription when a chat message of this kind arrives. */
export const PRESCRIPTION_TYPE_TO_STATUS = {
  Prescription: PRESCRIPTION_STATUS.PendingVerify,
  PrescriptionFailVerify: PRESCRIPTION_STATUS.FailedVerify,
  PrescriptionPassVerify: PRESCRIPTION_STATUS.Verified,
} as const;

export const GENDER_TYPE_ENUM = { Male: 'Male', Female: 'Female' } as const;
export type PatientGender = ValueOf<typeof GENDER_TYPE_ENUM>;

export const PATIENT_FILTER_TYPE = { PatientType: 'PatientType', Disease: 'Disease' } as const;

/** The fields of a practice that keep the date of their last change. */
export const PRACTICE_INFO_FIELD = {
  Profile: 'Profile',
  Expertise: 'Expertise',
  Message: 'Message',
  InquiryRate: 'InquiryRate',
} as const;

/** A whole number, as prices and counts are typed. */
export const INTEGER_REG = /^[0-9]\d*$/;

/** Its English label is "Service": a chosen label has to be turned back into this key. */
export const ServicePack = 'ServicePack';

/** `Total` stands for the patients of all types; no patient is of that type. */
export const PATIENT_TYPE_MAP = {
  Total: { en: 'Total', zh: '全部患者' },
  Inpatient: { en: 'Inpatient', zh: '住院患者' },
  Online: { en: 'Online', zh: '线上患者' },
  Outpatient: { en: 'Outpatient', zh: '门诊患者' },
  Surgery: { en: 'Surgery', zh: '手术患者' },
  [ServicePack]: { en: 'Service', zh: '服务患者' },
  MedRecord: { en: 'Medical Record', zh: '电子病历患者' },
} as const;

/** The groups that come before the doctor's own disease groups. */
export const DISEASE_TYPE_MAP = {
  Total: { en: 'Total', zh: '全部' },
  UnTagged: { en: 'UnTagged', zh: '未分组' },
} as const;
