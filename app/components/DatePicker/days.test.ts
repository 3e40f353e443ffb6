import { addMonths, isDay, sameDayIn, weeksOf, within } from './days';

test('a month has all its days, each under its weekday', () => {
  expect(weeksOf('2026-02')).toHaveLength(4);
  expect(weeksOf('2026-08')).toHaveLength(6);
  expect(weeksOf('2024-02').flat().filter(Boolean)).toHaveLength(29);
  expect(weeksOf('2026-09')[0]).toEqual([
    undefined,
    undefined,
    '2026-09-01',
    '2026-09-02',
    '2026-09-03',
    '2026-09-04',
    '2026-09-05',
  ]);
});

test('months pass the turn of the year', () => {
  expect([addMonths('2026-01', -1), addMonths('2025-12', 1), addMonths('2026-06', -18)]).toEqual([
    '2025-12',
    '2026-01',
    '2024-12',
  ]);
  expect([sameDayIn('2025-02', '2024-02-29'), sameDayIn('1988-12', '2026-12-30')]).toEqual([
    '2025-02-28',
    '1988-12-30',
  ]);
});

test('only a day counts as one, and is held between the first and the last', () => {
  expect(['2026-09-01', '2026-9-1', '2026-13-01', '', null, 1_788_220_800_000].map(isDay)).toEqual([
    true,
    false,
    false,
    false,
    false,
    false,
  ]);
  expect(within('2020-01-01', '2026-09-01')).toBe('2026-09-01');
  expect(within('2030-01', undefined, '2026-09')).toBe('2026-09');
});
