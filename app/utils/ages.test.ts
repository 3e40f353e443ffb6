import { getAge, getAgeByTime } from './ages';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) }));
afterEach(() => jest.useRealTimers());

test('an age changes on the birthday, and an unknown one is none', () => {
  const births = ['2000-06-15', '2000-06-16', '2026-01-01', '1946-06-15', new Date(1946, 5, 16).getTime()];
  expect(births.map(getAge)).toEqual([26, 25, 0, 80, 79]);
  expect(getAge(String(new Date(1946, 5, 15).getTime()))).toBe(80);
  expect([undefined, null, '', 'unknown', '2030-01-01', NaN].map(getAge)).toEqual(Array(6).fill(null));
  expect([new Date(1946, 5, 16).getTime(), '1946-06-15', undefined].map(getAgeByTime)).toEqual([79, null, null]);
  jest.setSystemTime(new Date(2026, 1, 28, 12));
  expect(getAge('2000-02-29')).toBe(25);
});
