/*
 * Checks gridNumbers by its step and its last number, which together describe the whole grid.
 */
import { gridNumbers } from './chartGrid';

test('a grid holds every value with ten lines at most', () => {
  const last = (value: number, atLeast = 10) => {
    const numbers = gridNumbers([0, value], atLeast);
    return [numbers[1], numbers[numbers.length - 1]];
  };
  expect([3, 20, 23, 120, 1001].map((value) => last(value))).toEqual([
    [2, 10],
    [2, 20],
    [5, 25],
    [20, 120],
    [200, 1200],
  ]);
  // The minimum of 30 outweighs the 7.
  expect(last(7, 30)).toEqual([5, 30]);
});
