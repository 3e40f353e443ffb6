import { chooseYear, monthsIn, parseYearMonth, yearsBetween } from './yearMonth';

const today = { year: '2024', month: '03' };

test('only a year and a month count as a date', () => {
  expect(parseYearMonth('2021-11')).toEqual({ year: '2021', month: '11' });
  expect(['Present', '至今', '2021-13', '2021-1', '', null].map(parseYearMonth)).toEqual(Array(6).fill(null));
});

test('the wheels hold what lies between the earliest choice and today', () => {
  const earliest = { year: '2022', month: '06' };
  expect(yearsBetween(2022, today)).toEqual(['2022', '2023', '2024']);
  expect(monthsIn('2022', today, earliest)[0]).toBe('06');
  expect(monthsIn('2023', today, earliest)).toHaveLength(12);
  expect(monthsIn('2024', today, null)).toEqual(['01', '02', '03']);
});

test('another year keeps the month unless it is still to come', () => {
  expect(chooseYear('2024', { year: '2020', month: '12' }, today)).toEqual(today);
  expect(chooseYear('2021', { year: '2020', month: '12' }, today)).toEqual({ year: '2021', month: '12' });
});
