import dayjs from 'dayjs';
import type { Time } from './datePatterns';

/**
 * Whole years since a date of birth, as birthdays count them. Without a readable date that has passed there is no age:
 * an unknown one must not read as 0.
 */
export function getAge(birthday: Time | null | undefined) {
  if (birthday === null || birthday === undefined || birthday === '') return null;
  // A time in milliseconds may come as text.
  const born = dayjs(/^-?\d{9,}$/.test(String(birthday)) ? Number(birthday) : birthday);
  if (!born.isValid()) return null;
  const today = dayjs();
  const isBirthdayAhead = today.format('MMDD') < born.format('MMDD');
  const years = today.year() - born.year() - Number(isBirthdayAhead);
  return years < 0 ? null : years;
}

/** The same for a time in milliseconds; anything else has no age. */
export const getAgeByTime = (time: unknown) => (typeof time === 'number' ? getAge(time) : null);
