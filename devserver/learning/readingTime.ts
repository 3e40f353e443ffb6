import { collection } from '../records';

/** What a member did with the clinical reference on one day, as the server has counted it. */
export interface ReadingDay {
  memberId: string;
  /** "2026-12-05", in local time. */
  day: string;
  searches: number;
  reads: number;
  /** In minutes. */
  minutes: number;
}

export const readingDays = collection<ReadingDay>('reading-day');
/** Who is reading now, and since when. */
const openPeriods = collection<{ since: number }>('reading-period');

const MINUTE = 60_000;

export const dayOf = (time: number | string | Date) => new Date(time).toLocaleDateString('sv-SE');
const today = () => dayOf(Date.now());

export const readingOn = (memberId: string, day: string): ReadingDay =>
  readingDays.get(`${memberId} ${day}`) ?? { memberId, day, searches: 0, reads: 0, minutes: 0 };

export function countReading(memberId: string, counted: Partial<Pick<ReadingDay, 'searches' | 'reads' | 'minutes'>>) {
  const held = readingOn(memberId, today());
  readingDays.put(`${memberId} ${held.day}`, {
    ...held,
    searches: held.searches + (counted.searches ?? 0),
    reads: held.reads + (counted.reads ?? 0),
    minutes: held.minutes + (counted.minutes ?? 0),
  });
}

export function beginReading(memberId: string) {
  if (!openPeriods.get(memberId)) openPeriods.put(memberId, { since: Date.now() });
}

/** Counts the time since the beginning. Signing out ends it, too: the next member's time is not this one's. */
export function endReading(memberId: string) {
  const period = openPeriods.get(memberId);
  if (!period) return;
  openPeriods.delete(memberId);
  countReading(memberId, { minutes: (Date.now() - period.since) / MINUTE });
}
