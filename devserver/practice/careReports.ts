/*
 * Counts new patients and consultations of a doctor by day, and builds the daily list, the
 * comparison of two periods and the patient statistics from that. A day found in the stored care
 * history is taken from there; any other day is counted from the live records. Days are local
 * calendar days, matched by the text that bucketOf writes.
 */
import type { CareComparison, CareDaySummary, PatientStats } from '../../app/state/chronicPain/careReport';
import { CONSULTATION_TYPE, type ConsultationType } from '../../app/state/patientCare/careEnums';
import { getAge } from '../../app/utils/ages';
import type { Account } from '../accounts/accounts';
import { consultations } from '../consultations/consultations';
import { patientsOf } from '../patients/patientLists';
import { collection } from '../records';

const FIGURES = ['NewPatients', 'PictureTextConsultations', 'PhoneConsultations'] as const;
type Figures = Record<(typeof FIGURES)[number], number>;

/** The figures of a studio from before this server began to count. */
interface CareHistory {
  /** By day, as `bucketOf` writes it. */
  days: Record<string, Figures>;
  diseases: PatientStats['DiseaseBuckets'];
  /** There is a report that the doctor has not opened yet. */
  isUnread: boolean;
}
/** By the doctor's id. */
export const careHistories = collection<CareHistory>('care-history');

/** "2026-5-3" */
export const bucketOf = (day: Date) => `${day.getFullYear()}-${day.getMonth() + 1}-${day.getDate()}`;

/**
 * The Date constructor carries days over month ends, so 2 May less 3 days is 29 April. The result
 * is local midnight: a count of 0 strips the time, and a negative count goes forward. Calendar
 * days also stay right where a clock change makes a day 23 or 25 hours long.
 */
export const daysBefore = (day: Date, count: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate() - count);

export function countDay(doctor: Account, day: Date): Figures {
  const bucket = bucketOf(day);
  // A missing time becomes 0, a moment around the start of 1970, and so does not count for a
  // present day.
  const isThatDay = (time: number | string = 0) => bucketOf(new Date(time)) === bucket;
  const count = (type: ConsultationType) =>
    consultations.filter(({ doctorId, at, record }) => doctorId === doctor.id && record.Type === type && isThatDay(at))
      .length;
  return {
    NewPatients: patientsOf(doctor).filter(({ RegisterDate }) => isThatDay(RegisterDate)).length,
    PictureTextConsultations: count(CONSULTATION_TYPE.PictureText),
    PhoneConsultations: count(CONSULTATION_TYPE.Phone),
  };
}

/**
 * A stored day wins even if its figures are 0; the two sources are never added together.
 */
const figuresOf = (doctor: Account, day: Date) =>
  careHistories.get(doctor.id)?.days[bucketOf(day)] ?? countDay(doctor, day);

/** The last days up to today, the oldest first. */
export const lastDays = (doctor: Account, count: number): CareDaySummary[] =>
  Array.from({ length: count }, (_, index) => {
    // With a count of 7, index 0 is six days ago and index 6 is today.
    const day = daysBefore(new Date(), count - 1 - index);
    return { DateBucket: bucketOf(day), ...figuresOf(doctor, day) };
  });

type Period = 'Day' | 'Week' | 'Month';

/** The first day of the present period, and that of the one before. Weeks begin on Monday. */
function beginnings(period: Period, today: Date): [present: Date, before: Date] {
  if (period === 'Day') return [today, daysBefore(today, 1)];
  if (period === 'Month') {
    const [year, month] = [today.getFullYear(), today.getMonth()];
    // In January the month before is -1, which Date turns into December of the previous year.
    return [new Date(year, month, 1), new Date(year, month - 1, 1)];
  }
  // getDay counts from Sunday as 0. The shift makes Monday 0 and Sunday 6, so a Sunday goes back
  // six days to its own week's Monday.
  const monday = daysBefore(today, (today.getDay() + 6) % 7);
  return [monday, daysBefore(monday, 7)];
}

/**
 * The day of "until" is not counted, so two periods can share a border without counting a day
 * twice.
 */
function sumOf(doctor: Account, from: Date, until: Date) {
  const sum: Figures = { NewPatients: 0, PictureTextConsultations: 0, PhoneConsultations: 0 };
  for (let day = from; day < until; day = daysBefore(day, -1)) {
    const figures = figuresOf(doctor, day);
    for (const figure of FIGURES) sum[figure] += figures[figure];
  }
  return sum;
}

export function comparison(doctor: Account, period: Period): CareComparison {
  // The time has to go: with it, midnight of today would lie before "until" in the sum for
  // yesterday, and today would be counted there too.
  const today = daysBefore(new Date(), 0);
  const [present, before] = beginnings(period, today);
  // The present period runs through today, the earlier one over its full length: on a Wednesday,
  // three days stand against seven. A negative change means fewer than before.
  const now = sumOf(doctor, present, daysBefore(today, -1));
  const then = sumOf(doctor, before, present);
  return {
    ...now,
    NewPatientsChange: now.NewPatients - then.NewPatients,
    PictureTextConsultationsChange: now.PictureTextConsultations - then.PictureTextConsultations,
    PhoneConsultationsChange: now.PhoneConsultations - then.PhoneConsultations,
  };
}

/** Each group with its highest age. */
const AGES: [label: string, last: number][] = [
  ['AgeUnder18', 17],
  ['Age18To25', 25],
  ['Age26To45', 45],
  ['Age46To70', 70],
  ['Above70', Infinity],
];

export function patientStats(doctor: Account): PatientStats {
  const found = patientsOf(doctor);
  if (!found.length) return { GenderRatio: {}, AgeBuckets: [], DiseaseBuckets: [] };
  // A share lies between 0 and 1. The divisor of 1 for an empty list gives 0 instead of NaN.
  const share = <Row>(rows: Row[], belongs: (row: Row) => boolean) => rows.filter(belongs).length / (rows.length || 1);
  // Patients without a gender are left out of the ratio, and those without an age out of the age
  // groups, so each share refers to the known values only.
  const known = found.filter(({ Gender }) => Gender);
  const ages = found.flatMap(({ Birthdate }) => getAge(Birthdate) ?? []);
  // An age belongs to the first group whose last age it does not exceed: 25 is in Age18To25 and 26
  // in the next. The -1 lets age 0 into the first group. Diseases come from the stored history and
  // not from the patients.
  return {
    GenderRatio: {
      MalePercentage: share(known, ({ Gender }) => Gender === 'Male'),
      FemalePercentage: share(known, ({ Gender }) => Gender === 'Female'),
    },
    AgeBuckets: AGES.map(([Label, last], index) => ({
      Label,
      AgePercentage: share(ages, (age) => age <= last && age > (AGES[index - 1]?.[1] ?? -1)),
    })),
    DiseaseBuckets: careHistories.get(doctor.id)?.diseases ?? [],
  };
}
