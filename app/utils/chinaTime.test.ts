import { runInThisContext } from 'node:vm';
import { periodOf } from '../components/Resume/months';
import { translationsReady } from '../services/translations';
import { hasBegun } from '../state/edChoose/bookingRules';
import { todayInChina } from './chinaTime';
import { renderLiveTime } from './courses';
import { formatDay } from './datePatterns';
import { buildScheduleTitle, expDateFormat, getDateTime } from './dates';

/** Tests get a copy of `process`, but only the real one changes the time zone. */
const { env } = runInThisContext('process') as NodeJS.Process;
const home = env.TZ;

beforeAll(() => translationsReady);
afterEach(() => {
  env.TZ = home;
  jest.useRealTimers();
});

test.each([
  ['Asia/Shanghai', 'Dec 09, 2026', ''],
  ['America/New_York', 'Dec 08, 2026', ' UTC+8'],
  ['America/Los_Angeles', 'Dec 08, 2026', ' UTC+8'],
  ['Pacific/Honolulu', 'Dec 08, 2026', ' UTC+8'],
])(
  'a phone in %s shows moments by its clock, days as they are, and names the zone of China’s hours',
  (zone, day, named) => {
    env.TZ = zone;
    expect(formatDay('2026-12-09T02:00:00Z', 'en')).toBe(day);
    expect(formatDay('2026-12-09', 'en')).toBe('Dec 09, 2026');
    const { StartDate, EndDate } = periodOf({ start: '2020-03', end: '2021-04' });
    expect(expDateFormat(StartDate, EndDate || undefined, 'en')).toBe('Mar 2020 - Apr 2021');

    const call = { DateString: '2026-12-31', Week: 'Thursday', Start: '18:00', End: '20:00' };
    expect(buildScheduleTitle(call, 'en')).toBe(`Dec 31 Thursday 18:00-20:00${named}`);
    const conference = ['2026-08-31T16:00:00Z', '2026-09-03T15:00:00Z'] as const;
    expect(getDateTime(...conference)).toBe('2026.09.01 - 2026.09.03');
    expect(getDateTime(...conference, true)).toBe(`2026.09.01 00:00 - 23:00${named}`);
    // Clocks in New York leave out this hour.
    expect(renderLiveTime('2026-03-07T18:30:00Z')).toBe(`Sun, Mar 8, 02:30${named}`);

    jest.useFakeTimers({ now: Date.parse('2026-12-31T21:00+08:00') });
    expect(todayInChina()).toBe('2026-12-31');
    const slots = [
      ['2026-12-31', '19:00'],
      ['2026-12-31', '21:30'],
      ['2027-01-01', '12:30'],
    ];
    expect(slots.map(([Day, StartTime]) => hasBegun({ Day, StartTime }))).toEqual([true, false, false]);
  },
);
