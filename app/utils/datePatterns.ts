import dayjs, { type Dayjs } from 'dayjs';

/** A time in milliseconds, a date text of the server, or a date. */
export type Time = number | string | Date | Dayjs;

/**
 * Writes a time by a pattern such as "yyyy-MM-dd hh:mm", hours from 00 to 23; "MMM" is the month's short English name.
 * Without a readable time it writes nothing.
 */
export function formatTime(time: Time | null | undefined, pattern: string) {
  const moment = dayjs(time ?? NaN);
  if (!moment.isValid()) return '';
  return pattern.replace(/yyyy|MM?M?|dd?|hh|mm|ss/g, (part) => {
    // The date library writes the years, days and hours of a pattern in capitals.
    return moment.format(part.replace(/[ydh]/g, (letter) => letter.toUpperCase()));
  });
}

/** The usual form of a date in a language. */
export const formatDay = (time: Time | null | undefined, language: string) =>
  formatTime(time, language === 'en' ? 'MMM dd, yyyy' : 'yyyy.MM.dd');
