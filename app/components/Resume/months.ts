import { parseYearMonth } from '../DatePicker/yearMonth';

/** In place of the last month of something that still goes on. */
export const PRESENT = 'present';

/** Months such as "2024-03"; the last one may be `PRESENT`, and both may be empty. */
export interface Months {
  start: string;
  end: string;
}

/** The month in which a stored moment lies. */
export function storedMonth(moment?: number | null | '') {
  const day = new Date(moment || NaN);
  return Number.isNaN(day.getTime()) ? '' : day.toISOString().slice(0, 7);
}

/** A month of a résumé is kept as its 15th day, which lies in the same month wherever it is read. */
function momentOf(month: string) {
  const parsed = parseYearMonth(month);
  return parsed ? new Date(Number(parsed.year), Number(parsed.month) - 1, 15).getTime() : undefined;
}

const HOUR = 3_600_000;

/**
 * The day of an award is stored as noon in UTC, which lies in that day nearly everywhere. Earlier entries were stored
 * as the member's local midnight: up to eleven hours before midnight in UTC, or twelve after it.
 */
export const momentOfDay = (day: string) => Date.parse(`${day}T12:00Z`);
export const storedDay = (moment?: number | null) =>
  moment ? new Date(moment + 11 * HOUR).toISOString().slice(0, 10) : '';

interface Period {
  StartDate?: number | null;
  EndDate?: number | null;
}

export const monthsOf = ({ StartDate, EndDate }: Period = {}): Months => ({
  start: storedMonth(StartDate),
  end: StartDate && !EndDate ? PRESENT : storedMonth(EndDate),
});

/** The fields of a record that say from when to when. */
export const periodOf = ({ start, end }: Months) => ({
  StartDate: momentOf(start),
  EndDate: end === PRESENT ? (false as const) : momentOf(end),
  IsCurrent: !end || end === PRESENT,
});

/** Texts of this form sort as their months do. */
export const isInOrder = ({ start, end }: Months) => !start || !end || end === PRESENT || start <= end;
