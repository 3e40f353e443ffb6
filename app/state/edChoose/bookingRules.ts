import { nowInChina } from '../../utils/chinaTime';
import type { DiagnosisBooking, DiagnosisDate } from './expertDiagnosis';

export const MOST_EXPERTS = 4;
export const MOST_DATES = 2;

/** When experts meet, on every day from Monday to Thursday, in China's time. */
export const DIAGNOSIS_SLOTS = [
  { index: 0, StartTime: '12:30', EndTime: '13:00' },
  { index: 1, StartTime: '13:00', EndTime: '13:30' },
  { index: 2, StartTime: '19:00', EndTime: '19:30' },
  { index: 3, StartTime: '19:30', EndTime: '20:00' },
] as const;

/** Of a day such as "2026-09-01", wherever the member is. */
export const isMeetingDay = (day: string) => [1, 2, 3, 4].includes(new Date(`${day}T00:00:00Z`).getUTCDay());

/** Experts can no longer be asked for a slot that has begun. */
export const hasBegun = ({ Day, StartTime }: Pick<DiagnosisDate, 'Day' | 'StartTime'>) =>
  `${Day} ${StartTime}` <= nowInChina().format('YYYY-MM-DD HH:mm');

/** A list of choices without the one at that place. */
export const without = <Choice>(choices: readonly Choice[], place: number) =>
  choices.filter((_, index) => index !== place);

const isSameTime = (one: DiagnosisDate, other: DiagnosisDate) =>
  one.Day === other.Day && one.StartTime === other.StartTime && one.EndTime === other.EndTime;

// What is wrong with the choices of a step, as the doctor reads it; nothing when they will do.

export const expertsFault = ({ Specialists }: Pick<DiagnosisBooking, 'Specialists'>) =>
  Specialists.length < 2 ? '最少选择两个专家' : undefined;

export function datesFault({ ConsultationDates: dates }: Pick<DiagnosisBooking, 'ConsultationDates'>) {
  if (!dates.length) return '您还没有选择任何会诊时段';
  return dates.length === 2 && isSameTime(dates[0], dates[1]) ? '请勿选择重复时间段' : undefined;
}

/** Records and consent take their time, in which a slot of today may begin. */
export const overFault = ({ ConsultationDates }: Pick<DiagnosisBooking, 'ConsultationDates'>) =>
  ConsultationDates.some(hasBegun) ? '会诊时间已过，请重新选择' : undefined;

const filesFault = ({ Files }: Pick<DiagnosisBooking, 'Files'>) => (Files.length ? undefined : '暂无上传资料');

/** Steps that are edited later can be left with less than they need. */
export const bookingFault = (booking: DiagnosisBooking) =>
  expertsFault(booking) ?? datesFault(booking) ?? filesFault(booking);
