import dayjs from 'dayjs';
import { twoDigits } from '../../utils/durations';

/**
 * A day is a text such as "2026-09-01" and a month one such as "2026-09". Neither becomes a time, which another time zone
 * or a change of the clocks could move to the day before.
 */
export const today = () => dayjs().format('YYYY-MM-DD');

export const isDay = (text: unknown): text is string =>
  typeof text === 'string' && /^\d{4}-(0[1-9]|1[0-2])-(0[1-9]|[12]\d|3[01])$/.test(text);

export const monthOf = (day: string) => day.slice(0, 7);
export const partsOf = (month: string) => month.split('-').map(Number) as [year: number, month: number];

const monthText = (year: number, month: number) => `${String(year).padStart(4, '0')}-${twoDigits(month)}`;

export function addMonths(month: string, count: number) {
  const [year, number] = partsOf(month);
  const months = year * 12 + number - 1 + count;
  return monthText(Math.floor(months / 12), (months % 12) + 1);
}

export const inYear = (month: string, year: number) => monthText(year, partsOf(month)[1]);

/** The nearest to a day or month that lies between two others; texts of this form sort by time. */
export function within(text: string, first?: string, last?: string) {
  if (last && text > last) return last;
  return first && text < first ? first : text;
}

/** The weeks of a month from Sunday on; what belongs to its neighbours is empty. */
export function weeksOf(month: string): (string | undefined)[][] {
  const [year, number] = partsOf(month);
  const before = new Date(Date.UTC(year, number - 1, 1)).getUTCDay();
  const length = new Date(Date.UTC(year, number, 0)).getUTCDate();
  const dayAt = (place: number) =>
    place >= before && place < before + length ? `${month}-${twoDigits(place - before + 1)}` : undefined;
  return Array.from({ length: Math.ceil((before + length) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_day, weekday) => dayAt(week * 7 + weekday)),
  );
}

/** The day of another month with the same number; the last one where that is missing. */
export function sameDayIn(month: string, day: string) {
  const last = weeksOf(month)
    .flat()
    .findLast((other) => other);
  return within(`${month}${day.slice(7)}`, undefined, last);
}
