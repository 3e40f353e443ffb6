import { genderRatio, percentOf } from './shares';

test('few patients are never shown as none, and nobody is made up', () => {
  expect([undefined, 0, 0.004, 0.125, 1].map(percentOf)).toEqual([0, 0, 1, 13, 100]);
  expect(genderRatio({ MalePercentage: 1, FemalePercentage: 0 })).toEqual({ male: 100, female: 0, middle: 1 });
  expect(genderRatio(null)).toEqual({ male: 50, female: 50, middle: 0.5 });
  expect(genderRatio({ MalePercentage: 0.3, FemalePercentage: 0.3 }).middle).toBe(0.5);
});
