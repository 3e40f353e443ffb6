/*
 * Checks that lastYear gives the right span of months and puts each figure at its own month, also
 * across a new year and without data.
 */
import { lastYear } from './lastYear';

const of = (Year: number, Month: number, TotalTime: number) => ({ _id: { Year, Month }, TotalTime });
/**
 * Reduces the result to its first and last label, followed by the months that are not 0.
 */
const shown = (...given: Parameters<typeof lastYear>) => {
  const months = lastYear(...given);
  return [months[0].label, months[11].label, ...months.flatMap(({ label, value }) => (value ? [label, value] : []))];
};

test.each([
  ['over the turn of a year', [of(2025, 11, 40), of(2026, 1, 30), of(2026, 3, 20)], ['2025.04', '2026.03']],
  ['of one whole year', [of(2026, 12, 5)], ['2026.01', '2026.12']],
  ['with nothing to tell', [], ['2025.07', '2026.06']],
])('every figure stands at its own month, %s', (_, data, ends) => {
  const own = data.flatMap(({ _id, TotalTime }) => [`${_id.Year}.${String(_id.Month).padStart(2, '0')}`, TotalTime]);
  // June 2026, as months count from 0; it matters just for the empty case.
  expect(shown(data, 'TotalTime', new Date(2026, 5, 15))).toEqual([...ends, ...own]);
});
