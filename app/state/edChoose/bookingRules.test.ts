import { datesFault, expertsFault, hasBegun, isMeetingDay } from './bookingRules';
import type { DiagnosisDate } from './expertDiagnosis';

const noon: DiagnosisDate = { Day: '2026-09-01', StartTime: '12:30', EndTime: '13:00' };

test('a booking needs two experts, and a time that is not the same twice', () => {
  expect(expertsFault({ Specialists: ['gu'] })).toBe('最少选择两个专家');
  expect(expertsFault({ Specialists: ['gu', 'shen'] })).toBeUndefined();
  expect(datesFault({ ConsultationDates: [] })).toBeTruthy();
  expect(datesFault({ ConsultationDates: [noon, { ...noon, index: 0 }] })).toBe('请勿选择重复时间段');
  const evening = { ...noon, StartTime: '19:00', EndTime: '19:30' };
  expect(datesFault({ ConsultationDates: [noon, evening] })).toBeUndefined();
  expect(datesFault({ ConsultationDates: [noon, { ...noon, Day: '2026-09-02' }] })).toBeUndefined();
});

test('experts meet from Monday to Thursday, in slots that are still to come', () => {
  const week = ['2026-08-30', '2026-08-31', '2026-09-01', '2026-09-02', '2026-09-03', '2026-09-04', '2026-09-05'];
  expect(week.map(isMeetingDay)).toEqual([false, true, true, true, true, false, false]);
  jest.useFakeTimers({ now: new Date(2026, 8, 1, 12, 29) });
  expect(hasBegun(noon)).toBe(false);
  jest.setSystemTime(new Date(2026, 8, 1, 12, 30));
  expect(hasBegun(noon)).toBe(true);
  expect(hasBegun({ ...noon, Day: '2026-09-02' })).toBe(false);
  jest.useRealTimers();
});
