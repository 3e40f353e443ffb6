/*
 * Pins down how the starting row is chosen and which events count as still to come, using one June
 * whose years are out of order.
 */
import { closestRow, isAhead } from './monthOfEvents';

const on = (...dates: string[]) => dates.map((Date) => ({ EventId: Date, Date }));

test('the calendar starts at the latest day that has come, and knows what lies ahead whatever its year', () => {
  const month = on('1922-06-01', '1868-06-14', '1900-06-14', '1978-06-25');
  // Day 0 skips the search and gives the last row, 3; day 24 walks back to the 14th and gives the
  // first of its two rows, 1.
  expect([0, 1, 13, 14, 24, 31].map((day) => closestRow(month, day))).toEqual([3, 0, 0, 1, 1, 3]);
  expect(closestRow(on('1922-06-05', '1868-06-10'), 3)).toBe(1);

  jest.useFakeTimers({ now: new Date(2026, 5, 14, 12) });
  expect(month.map((event) => isAhead(event, 6))).toEqual([false, false, false, true]);
  expect(isAhead(month[0], 7)).toBe(true);
  expect(isAhead(month[3], 5)).toBe(false);
  jest.useRealTimers();
});
