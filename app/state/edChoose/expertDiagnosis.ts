import type { NameByLanguage } from '../../services/translations/byLanguage';
import { getObjProperty } from '../../services/translations/byLanguage';

/** An expert who can be asked for a diagnosis. */
export interface Specialist {
  UserId: string;
  DisplayName?: NameByLanguage;
  Title?: NameByLanguage;
  Department?: { Name?: NameByLanguage };
  Affiliation?: { Name?: NameByLanguage };
  AvatarFileName?: string;
  AvatarVersion?: string;
}

/** A chosen expert, as the confirmation shows one. */
interface SpecialistSummary extends Pick<Specialist, 'AvatarFileName' | 'AvatarVersion'> {
  name: string;
}

/** A day "2026-09-01" with a slot "12:30" to "13:00"; `index` is the slot's place among those of a day. */
export interface DiagnosisDate {
  Day: string;
  StartTime: string;
  EndTime: string;
  index?: number;
}

export interface DiagnosisFile {
  FileName: string;
  OriginalName: string;
  /** In bytes. */
  Size?: number;
}

/** What is sent to book an expert diagnosis. */
export interface DiagnosisBooking {
  PatientId: string;
  /** The experts' `UserId`s, in the order chosen. */
  Specialists: string[];
  /** The same experts in the same order. */
  SpeciaInfolists: SpecialistSummary[];
  ConsultationDates: DiagnosisDate[];
  Files: DiagnosisFile[];
  /** The patient has agreed. */
  agree: boolean;
}

export const DIAGNOSIS_ORDER_STATUS = {
  Init: '待支付',
  Pending: '待接诊',
  InConsultation: '咨询中',
  Closed: '已关闭',
  Canceled: '已取消',
  Completed: '已完成',
} as const;
const DIAGNOSIS_ORDER_TYPE = { First: '初诊', Further: '复诊' } as const;

/** What the doctor reads of an order; nothing for a value that is not known here. */
export const statusTrans = (status = '') => getObjProperty(DIAGNOSIS_ORDER_STATUS, status);
export const typeTrans = (type = '') => getObjProperty(DIAGNOSIS_ORDER_TYPE, type);

/** A booked expert diagnosis. */
export interface DiagnosisOrder {
  kqvId: string;
  PatientName?: string;
  Status?: string;
  Type?: string;
  ConsultationDates?: DiagnosisDate[];
  Files?: Pick<DiagnosisFile, 'OriginalName'>[];
}

export interface DiagnosisOrderDetail {
  Doctors?: (Pick<Specialist, 'DisplayName' | 'AvatarFileName' | 'AvatarVersion'> & { kqvId: string })[];
}
