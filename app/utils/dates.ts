import dayjs from 'dayjs';
import relativeTime from 'dayjs/plugin/relativeTime';
import { MOUNTH_ENUM, WEEK_ENUM } from '../services/constants/calendar';
import { Language } from '../services/constants/locale';
import { serverTime } from '../services/api/http';
import { strings } from '../services/translations';
import { MONTH_NAME } from '../state/meetup/monthNames';
import { WEEK_DAY_TYPE, type WeekDay } from '../state/patientCare/consultationConstants';
import { chinaZone, inChina } from './chinaTime';
import { formatDay, formatTime, type Time } from './datePatterns';
import { DAY } from './timeSpans';

dayjs.extend(relativeTime);

type OptionalTime = Time | null | undefined;

/** The hour and minute for today, "2 days ago" for the last week, and the date for any other time. */
export function timeAgo(time: OptionalTime, language: string) {
  const moment = dayjs(time ?? NaN);
  if (!moment.isValid()) return '';
  const now = dayjs(serverTime());
  const passed = now.diff(moment);
  if (passed < DAY && now.date() === moment.date()) return formatTime(time, 'hh:mm');
  const isThisWeek = passed >= 0 && passed <= 7 * DAY;
  return isThisWeek ? moment.startOf('hour').from(now) : formatDay(time, language);
}

export const startEndDateFormat = (start: OptionalTime, end: OptionalTime, language: string) =>
  `${formatDay(start, language)} - ${formatDay(end, language)}`;

/** The period of an experience record. */
export function expDateFormat(start: OptionalTime, end: OptionalTime, language: string) {
  if (!start && !end) return '';
  const month = (time: Time) => formatTime(time, language === Language.EN ? 'MMM yyyy' : 'yyyy.MM');
  return `${start ? month(start) : strings('common.unknown')} - ${end ? month(end) : strings('common.present')}`;
}

/** When a conference takes place, in China's time. With hours, the end is taken to be on the day of the start. */
export function getDateTime(start: OptionalTime, end: OptionalTime, withTimes?: boolean) {
  const [from, to] = [inChina(start), inChina(end)];
  const day = formatTime(from, 'yyyy.MM.dd');
  return withTimes
    ? `${day} ${formatTime(from, 'hh:mm')} - ${formatTime(to, 'hh:mm')}${chinaZone()}`
    : `${day} - ${formatTime(to, 'yyyy.MM.dd')}`;
}

export const getDisplayDate = (day = '') => formatTime(day, 'M.d');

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

/** The time of a call, which patients book in China's time. */
export function buildScheduleTitle(slot: ScheduleSlot | null | undefined, language: Language) {
  if (!slot) return '';
  const [, month, day] = slot.DateString.split('-').map(Number);
  const monthAndDay = language === Language.EN ? `${MONTH_NAME[month - 1]} ${day}` : `${month}月${day}日`;
  return `${monthAndDay} ${WEEK_DAY_TYPE[slot.Week as WeekDay]?.[language] ?? ''} ${slot.Start}-${slot.End}${chinaZone()}`;
}

export function getTodayEventsDate(language: Language, time: Time = Date.now()) {
  const moment = dayjs(time);
  return {
    curDate: moment.date(),
    currentWeek: WEEK_ENUM[language]?.[moment.day()],
    currentMounth: MOUNTH_ENUM[language]?.[moment.month()],
  };
}
