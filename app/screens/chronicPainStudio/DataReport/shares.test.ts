/*
 * Checks the rounding of shares at its edges: tiny shares, halves, equal parts and no patients.
 */
import { genderRatio, percentOf } from './shares';

test('few patients are never shown as none, and nobody is made up', () => {
  expect([undefined, 0, 0.004, 0.125, 1].map(percentOf)).toEqual([0, 0, 1, 13, 100]);
  // Rounding 0.875 and 0.125 separately would give 88 and 13, or 101 together, so the larger part
  // is expected as 87.
  const shares = [
    [1, 0],
    [0.004, 0.996],
    [0.875, 0.125],
    [0.3, 0.3],
    [0, 0],
  ].map(([MalePercentage, FemalePercentage]) => genderRatio({ MalePercentage, FemalePercentage }));
  expect(shares.map((ratio) => ratio && [ratio.male, ratio.female])).toEqual([
    [100, 0],
    [1, 99],
    [87, 13],
    [30, 30],
    undefined,
  ]);
});
