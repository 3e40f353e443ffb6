import { twoDigits } from '../../utils/durations';

/** A year and a month as two texts, the month with two digits. The year can be the text for an open end. */
interface YearMonth {
  year: string;
  month: string;
}

export function thisMonth(): YearMonth {
  const today = new Date();
  return { year: String(today.getFullYear()), month: twoDigits(today.getMonth() + 1) };
}

export function parseYearMonth(text?: string | null): YearMonth | null {
  const [, year, month] = /^(\d{4})-(0[1-9]|1[0-2])$/.exec(text ?? '') ?? [];
  return year && month ? { year, month } : null;
}

const range = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index);

export const yearsBetween = (first: number, today: YearMonth) => range(first, Number(today.year)).map(String);

/** The months of `year` that lie between the earliest choice and today. */
export function monthsIn(year: string, today: YearMonth, earliest: YearMonth | null) {
  const first = earliest?.year === year ? Number(earliest.month) : 1;
  return range(first, year === today.year ? Number(today.month) : 12).map(twoDigits);
}

/** Another year with the month held so far, unless that month is still to come. */
export const chooseYear = (year: string, { month }: YearMonth, today: YearMonth): YearMonth => ({
  year,
  month: year === today.year && month > today.month ? today.month : month,
});
