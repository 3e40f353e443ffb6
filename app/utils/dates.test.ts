import {
  buildScheduleTitle,
  expDateFormat,
  formatData,
  formatDateBucket,
  getDateTime,
  getDisplayDate,
  getTodayEventsDate,
  timeAgo,
} from './dates';
import { formatTime } from './datePatterns';

jest.mock('../services/translations', () => ({ strings: (key: string) => key }));

const now = new Date(2026, 8, 20, 15, 30);
const ago = (hours: number) => new Date(now.getTime() - hours * 3_600_000);

beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

test('a pattern writes a time with hours from 00 to 23', () => {
  const time = new Date(2026, 0, 5, 0, 7, 9);
  expect(formatTime(time, 'yyyy-M-d')).toBe('2026-1-5');
  expect(formatTime(time.getTime(), 'yyyy.MM.dd hh:mm:ss')).toBe('2026.01.05 00:07:09');
  expect(formatTime(new Date(2026, 0, 5, 15), 'hh:mm')).toBe('15:00');
  expect([undefined, null, 'nonsense'].map((missing) => formatTime(missing, 'yyyy-MM-dd'))).toEqual(['', '', '']);
});

test('recent times are told by the clock, then relatively, then as a date', () => {
  expect(timeAgo(ago(2), 'en')).toBe('13:30');
  expect(timeAgo(ago(16), 'en')).toBe('17 hours ago'); // Yesterday, from the start of its hour.
  expect(timeAgo(ago(24), 'zh')).toBe('a day ago');
  expect(timeAgo(ago(7 * 24), 'en')).toBe('7 days ago');
  expect(timeAgo(ago(7 * 24 + 1), 'zh')).toBe('2026.09.13');
  expect(timeAgo(ago(-10 * 24), 'zh')).toBe('2026.09.30');
  expect(timeAgo(undefined, 'en')).toBe('');
});

test('periods', () => {
  expect(expDateFormat('2020-03-01', undefined, 'en')).toBe('Mar 2020 - common.present');
  expect(expDateFormat(undefined, '2021-04-01', 'zh')).toBe('common.unknown - 2021.04');
  expect(expDateFormat(undefined, null, 'en')).toBe('');
  const [start, end] = [new Date(2026, 0, 5, 9), new Date(2026, 0, 6, 17, 30)];
  expect([getDateTime(start, end), getDateTime(start, end, true)]).toEqual([
    '2026.01.05 - 2026.01.06',
    '2026.01.05 09:00 - 17:30',
  ]);
});

test('days of logs', () => {
  const first = { DateBucket: '2026-1-5', id: 1 };
  const known = formatData([first]);
  const grouped = formatData(
    [
      { DateBucket: '2026-1-5', id: 2 },
      { DateBucket: '2026-1-6', id: 3 },
    ],
    known,
  );
  expect(Object.values(grouped).map(({ Month, Day, Logs }) => [Month, Day, Logs.map(({ id }) => id)])).toEqual([
    ['1', '5', [1, 2]],
    ['1', '6', [3]],
  ]);
  expect(known['2026-1-5'].Logs).toEqual([first]);
  expect([formatDateBucket(first), getDisplayDate('2026-01-05'), getDisplayDate()]).toEqual(['2026-1-05', '1.5', '']);
});

test('the title of a consultation slot', () => {
  const slot = { DateString: '2026-09-05', Week: 'Saturday', Start: '8:00', End: '10:00' };
  expect(buildScheduleTitle(slot, 'en')).toBe('Sep 5 Saturday 8:00-10:00');
  expect(buildScheduleTitle(slot, 'zh')).toBe('9月5日 周六 8:00-10:00');
  expect(buildScheduleTitle(undefined, 'zh')).toBe('');
});

test('the day of the medical events', () => {
  expect(getTodayEventsDate('zh')).toEqual({ curDate: 20, currentWeek: '星期日', currentMounth: '9月 /' });
  expect(getTodayEventsDate('en')).toEqual({ curDate: 20, currentWeek: 'SUNDAY', currentMounth: 'SEPT. ' });
});
