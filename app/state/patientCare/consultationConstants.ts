import type { ValueOf } from '../../utils/valueOf';

/** What a doctor did with a consultation, by which the studio's counters move. */
export const CONSULTATION_OPERATE_TYPE = {
  AcceptConsultation: 'AcceptConsultation',
  RejectConsultation: 'RejectConsultation',
  Complete: 'Complete',
  AcceptPhoneConsultation: 'AcceptPhoneConsultation',
  RejectPhoneConsultation: 'RejectPhoneConsultation',
  PhoneComplete: 'PhoneComplete',
} as const;
export type ConsultationOperateType = ValueOf<typeof CONSULTATION_OPERATE_TYPE>;

export const WEEK_DAY_TYPE = {
  Monday: { zh: '周一', en: 'Monday' },
  Tuesday: { zh: '周二', en: 'Tuesday' },
  Wednesday: { zh: '周三', en: 'Wednesday' },
  Thursday: { zh: '周四', en: 'Thursday' },
  Friday: { zh: '周五', en: 'Friday' },
  Saturday: { zh: '周六', en: 'Saturday' },
  Sunday: { zh: '周日', en: 'Sunday' },
} as const;
export type WeekDay = keyof typeof WEEK_DAY_TYPE;

/** The week days of a doctor's schedule, in the order in which they are shown. */
export const WEEK_DAY_MAP = Object.keys(WEEK_DAY_TYPE) as WeekDay[];

/** The slots in which a doctor can offer phone consultations. */
export const WORK_TIME_MAP = [
  '8:00-10:00',
  '10:00-12:00',
  '12:00-14:00',
  '14:00-16:00',
  '16:00-18:00',
  '18:00-20:00',
  '20:00-22:00',
] as const;
