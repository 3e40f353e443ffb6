import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { PRACTICE_INFO_FIELD } from '../patientCare/careEnums';
import type { WeekDay } from '../patientCare/consultationConstants';

interface Named {
  Name?: NameByLanguage;
}

/** The texts that a doctor writes for patients. */
export type PracticeText = Exclude<keyof typeof PRACTICE_INFO_FIELD, 'InquiryRate'>;

/** The hours for phone consultations on one day, written "8:00". */
export interface ScheduleDay {
  Week: WeekDay;
  Times?: { Start: string; End: string }[];
}

/** What patients see of a doctor's practice, and what it offers. Prices are whole yuan. */
export interface PracticeInfo extends Partial<Record<PracticeText, NameByLanguage>> {
  kqvId: string;
  UserId?: string;
  DisplayName?: NameByLanguage;
  Title?: NameByLanguage;
  Affiliation?: Named;
  Department?: Named;
  SubDepartment?: Named;
  /** In the folder of the doctors' pictures. */
  AvatarFileName?: string;
  AvatarVersion?: string;
  /** In milliseconds since the epoch; a text that was never changed has none. */
  LastModifiedDate?: Partial<Record<PracticeText, number>>;

  InquiryEnabled?: boolean;
  InquiryRate?: number;
  PhoneInquiryEnabled?: boolean;
  PhoneInquiryRate?: number;
  /** Patients can register with the doctor. They then get that many coupons for consultations at that price. */
  CheckInEnabled?: boolean;
  CouponNumber?: number;
  CouponValue?: number;
  ScheduleTimes?: ScheduleDay[];
  PrescriptionEnabled?: boolean;
  PharmacyEnabled?: boolean;
}

/** The services as they are typed: numbers are sent as digits. */
type ServiceFields = Pick<PracticeInfo, 'InquiryEnabled' | 'PhoneInquiryEnabled'> &
  Partial<Record<'InquiryRate' | 'PhoneInquiryRate' | 'CouponNumber' | 'CouponValue', string>>;

/** Changes one text in one language, the services, or the hours. */
export interface PracticeInfoUpdate
  extends ServiceFields, Partial<Record<PracticeText, NameByLanguage>>, Pick<PracticeInfo, 'ScheduleTimes'> {
  PracticeInfoId: string;
  LastModifiedField?: PracticeText;
}

/** The code by which patients register with a doctor. Its fields win over those of the practice. */
export interface DoctorQrCode extends Partial<PracticeInfo> {
  /** Where the code's picture is stored. */
  OssPath?: string;
}
