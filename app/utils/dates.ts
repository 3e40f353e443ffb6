import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { MOUNTH_ENUM, WEEK_ENUM } from '../services/constants/calendar';
import { Language } from '../services/constants/locale';
import { strings } from '../services/translations';
import { MONTH_NAME } from '../state/meetup/monthNames';
import { WEEK_DAY_TYPE, type WeekDay } from '../state/patientCare/consultationConstants';
import { date, type Time } from './datePatterns';
import { DAY } from './timeSpans';

dayjs.extend(relativeTime);

type OptionalTime = Time | null | undefined;

/** English dates are read in UTC, so that a day which the server sends without a time stays the same day everywhere. */
function inEnglish(time: Time, withDay: boolean) {
  const moment = new Date(time);
  if (Number.isNaN(moment.getTime())) return '';
  const [, day, month, year] = moment.toUTCString().split(' ');
  return withDay ? `${month} ${day}, ${year}` : `${month} ${year}`;
}

export const getformatDate = (time: OptionalTime, language: string) =>
  language === Language.EN ? inEnglish(time ?? NaN, true) : date.dateFormat(time, 'yyyy.MM.dd');

/** The time for today, the date after a week, and how long ago in between. */
export function dateFormat(time: OptionalTime, language: string) {
  const moment = dayjs(time ?? NaN);
  if (!moment.isValid()) return '';
  const now = dayjs();
  const passed = now.diff(moment);
  if (passed < DAY && now.date() === moment.date()) return date.dateFormat(time, 'hh:mm');
  // On a phone whose clock is behind, what has just happened lies ahead.
  const isThisWeek = passed >= 0 && passed <= 7 * DAY;
  return isThisWeek ? moment.startOf('hour').from(now) : getformatDate(time, language);
}

export const startEndDateFormat = (start: OptionalTime, end: OptionalTime, language: string) =>
  `${getformatDate(start, language)} - ${getformatDate(end, language)}`;

/** The period of an experience record. */
export function expDateFormat(start: OptionalTime, end: OptionalTime, language: string) {
  if (!start && !end) return '';
  const month = (time: Time) => (language === Language.EN ? inEnglish(time, false) : date.dateFormat(time, 'yyyy.MM'));
  return `${start ? month(start) : strings('common.unknown')} - ${end ? month(end) : strings('common.present')}`;
}

/** With times, the end is taken to be on the day of the start. */
export function getDateTime(start: OptionalTime, end: OptionalTime, withTimes?: boolean) {
  const day = date.dateFormat(start, 'yyyy.MM.dd');
  return withTimes
    ? `${day} ${date.dateFormat(start, 'hh:mm')} - ${date.dateFormat(end, 'hh:mm')}`
    : `${day} - ${date.dateFormat(end, 'yyyy.MM.dd')}`;
}

export const getDisplayDate = (day = '') => date.dateFormat(day, 'M.d');

export const formatDateBucket = ({ DateBucket }: { DateBucket: string }) => DateBucket.replace(/-(\d)$/, '-0$1');

interface DayOfLogs<Log> {
  Logs: Log[];
  Month: string;
  Day: string;
}

/** Groups log records by day, adding to the days that are grouped already. */
export function formatData<Log extends { DateBucket: string }>(
  logs: readonly Log[],
  known: Record<string, DayOfLogs<Log>> = {},
) {
  const days = { ...known };
  for (const log of logs) {
    const [, Month, Day] = log.DateBucket.split('-');
    days[log.DateBucket] = { Logs: [...(days[log.DateBucket]?.Logs ?? []), log], Month, Day };
  }
  return days;
}

interface ScheduleSlot {
  DateString: string;
  Week: string;
  Start: string;
  End: string;
}

export function buildScheduleTitle(slot: ScheduleSlot | null | undefined, language: Language) {
  if (!slot) return '';
  const [, month, day] = slot.DateString.split('-').map(Number);
  const monthAndDay = language === Language.EN ? `${MONTH_NAME[month - 1]} ${day}` : `${month}月${day}日`;
  return `${monthAndDay} ${WEEK_DAY_TYPE[slot.Week as WeekDay]?.[language] ?? ''} ${slot.Start}-${slot.End}`;
}

export function getTodayEventsDate(language: Language, time: Time = Date.now()) {
  const moment = dayjs(time);
  return {
    curDate: moment.date(),
    currentWeek: WEEK_ENUM[language]?.[moment.day()],
    currentMounth: MOUNTH_ENUM[language]?.[moment.month()],
  };
}
