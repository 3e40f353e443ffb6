import type { LearningCounts, LearningSummary } from '../../app/state/uptodate/learningRecords';
import { MINUTE } from '../../app/utils/timeSpans';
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

/** The daily targets of every member. The time is in minutes. */
export const LEARNING_TARGETS = { SearchCounts: 3, ReadCounts: 5, TotalTime: 30 };

export const dayOf = (time: number | string | Date) => new Date(time).toLocaleDateString('sv-SE');
const today = () => dayOf(Date.now());

export const readingOn = (memberId: string, day: string): ReadingDay =>
  readingDays.get(`${memberId} ${day}`) ?? { memberId, day, searches: 0, reads: 0, minutes: 0 };

const sumOf = (days: ReadingDay[], field: 'searches' | 'reads' | 'minutes') =>
  Math.round(days.reduce((sum, day) => sum + day[field], 0));

export const countsOf = ({ searches, reads, minutes }: Pick<ReadingDay, 'searches' | 'reads' | 'minutes'>) => ({
  SearchCounts: searches,
  ReadCounts: reads,
  TotalTime: Math.round(minutes),
});

/** How much of a day's targets is reached, from 0 to 1. */
export function completionOf(counts: LearningCounts) {
  const parts = Object.entries(LEARNING_TARGETS).map(([field, target]) =>
    Math.min(1, (counts[field as keyof typeof LEARNING_TARGETS] ?? 0) / target),
  );
  return parts.reduce((sum, part) => sum + part) / parts.length;
}

/** How many days in a row a member has learned. Until the member learns today, the row that ended yesterday counts. */
function streakOf(memberId: string) {
  const day = new Date();
  const learned = () => readingOn(memberId, dayOf(day)).minutes > 0;
  let number = learned() ? 1 : 0;
  for (;;) {
    day.setDate(day.getDate() - 1);
    if (!learned()) return number;
    number++;
  }
}

/** The summary of a day: its counts, how much of the targets is reached, and the totals of all days. */
export function learnedOn(memberId: string, day: string): LearningSummary {
  const counts = countsOf(readingOn(memberId, day));
  const Completion = Math.floor(completionOf(counts) * 100);
  const days = readingDays.filter((other) => other.memberId === memberId);
  return {
    ...counts,
    Completion,
    HitTarget: Completion === 100,
    StreakDayNumber: streakOf(memberId),
    AllTimeTotalTime: Math.round(sumOf(days, 'minutes') / 60),
    AllTimeSearchNumber: sumOf(days, 'searches'),
    AllTimeReadNumber: sumOf(days, 'reads'),
  };
}

export function countReading(memberId: string, counted: Partial<Pick<ReadingDay, 'searches' | 'reads' | 'minutes'>>) {
  const held = readingOn(memberId, today());
  readingDays.put(`${memberId} ${held.day}`, {
    ...held,
    searches: held.searches + (counted.searches ?? 0),
    reads: held.reads + (counted.reads ?? 0),
    minutes: held.minutes + (counted.minutes ?? 0),
  });
}

/** Replaces a period that has no end. The application was closed during it, and nobody knows how long it lasted. */
export const beginReading = (memberId: string) => openPeriods.put(memberId, { since: Date.now() });

/** Counts the time since the beginning. The sign-out calls this, too, so that the next member's time is not added. */
export function endReading(memberId: string) {
  const period = openPeriods.get(memberId);
  if (!period) return;
  openPeriods.delete(memberId);
  countReading(memberId, { minutes: (Date.now() - period.since) / MINUTE });
}
