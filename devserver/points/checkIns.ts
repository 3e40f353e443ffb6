/*
 * Keeps the days on which a member checked in as date texts and works out the streak from them on
 * demand. checkIn refuses a second call on the same day, stores today, and then pays by the place
 * in the CHECKINDATA cycle.
 */
import { CHECKINDATA } from '../../app/state/point/checkInDays';
import type { CheckInStreak } from '../../app/state/point/pointTypes';
import { Refusal } from '../handlers';
import { dayBefore } from '../medicalEnglish/learners';
import { collection } from '../records';
import { addPoints } from './points';

interface CheckIns {
  /** Such as "2026-09-01". */
  days: string[];
}
/** By the member's id. */
export const checkIns = collection<CheckIns>('check-in');

const daysOf = (memberId: string) => checkIns.get(memberId)?.days ?? [];

export const hasCheckedIn = (memberId: string) => daysOf(memberId).includes(dayBefore());

/** A missed day ends the cycle, and so does its last one: the day after that it begins anew. */
export function streakOf(memberId: string): CheckInStreak {
  const days = daysOf(memberId);
  const isDoneToday = hasCheckedIn(memberId);
  let row = 0;
  // Without a check-in today the count starts at yesterday, so a streak still stands until the day
  // is over.
  while (days.includes(dayBefore(isDoneToday ? row : row + 1))) row += 1;
  // After today's check-in the place runs from 1 to the cycle's length; before it, finished days
  // are counted and 0 is possible. With a cycle of 7 and a row of 7 that gives 7 today, and 0
  // tomorrow until the next check-in.
  const CycleDay = isDoneToday ? ((row - 1) % CHECKINDATA.length) + 1 : row % CHECKINDATA.length;
  return { CycleDay, TotalDay: days.length };
}

export function checkIn(memberId: string) {
  if (hasCheckedIn(memberId)) throw new Refusal('You have checked in today already.', '您今天已签到。');
  checkIns.put(memberId, { days: [...daysOf(memberId), dayBefore()] });
  // Today has to be stored before this line: CycleDay is then at least 1, and the index cannot
  // become -1.
  const { Point } = CHECKINDATA[streakOf(memberId).CycleDay - 1];
  addPoints(memberId, Point, { en: 'Daily check-in', zh: '每日签到' });
}
