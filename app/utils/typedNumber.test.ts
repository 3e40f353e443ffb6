import { readTyped } from './typedNumber';

const DOSE = { decimals: 3, least: 0.001, most: 9999 };
const DAYS = { least: 1, most: 999 };

test.each<[text: string, dose: number | undefined, days: number | undefined]>([
  ['20', 20, 20],
  [' 7 ', 7, 7],
  ['0.5', 0.5, undefined],
  ['.5', 0.5, undefined],
  ['5.', 5, 5],
  ['0,5', 0.5, undefined],
  ['0，5', 0.5, undefined],
  ['０．５', 0.5, undefined],
  ['0。5', 0.5, undefined],
  ['0,125', 0.125, undefined],
  ['1234,5', 1234.5, undefined],
  ['1234', 1234, undefined],
  // What can be read in two ways is not read at all.
  ['1,000', undefined, undefined],
  ['07', undefined, 7],
  ['0..5', undefined, undefined],
  ['1,000.5', undefined, undefined],
  ['1/2', undefined, undefined],
  ['5-10', undefined, undefined],
  ['64.5 kg', undefined, undefined],
  ['1 000', undefined, undefined],
  ['1e3', undefined, undefined],
  ['0', undefined, undefined],
  ['-5', undefined, undefined],
  ['0.0625', undefined, undefined],
  ['10000', undefined, undefined],
  ['.', undefined, undefined],
  ['', undefined, undefined],
])('"%s" typed as a dose means %s, as days %s', (text, dose, days) => {
  expect([readTyped(text, DOSE), readTyped(text, DAYS)]).toEqual([dose, days]);
});
