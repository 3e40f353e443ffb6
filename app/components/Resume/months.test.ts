import { momentOfDay, storedDay } from './months';

test.each([
  ['now', momentOfDay('2026-12-01')],
  ['earlier in Shanghai', Date.parse('2026-12-01T00:00+08:00')],
  ['earlier in New York', Date.parse('2026-12-01T00:00-05:00')],
])('the day of an award that was entered %s is the same wherever it is read', (_when, moment) => {
  expect(storedDay(moment)).toBe('2026-12-01');
});
