import { inEitherLanguage } from '../services/translations/byLanguage';
import {
  formatPhoneNumber,
  getAge,
  getAgeByTime,
  getFileSize,
  getObjProperty,
  getQueryParams,
  nationalNumber,
} from './dataFetch';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) }));
afterEach(() => jest.useRealTimers());

test('an age changes on the birthday, and an unknown one is none', () => {
  const births = ['2000-06-15', '2000-06-16', '2026-01-01', '1946-06-15', new Date(1946, 5, 16).getTime()];
  expect(births.map(getAge)).toEqual([26, 25, 0, 80, 79]);
  expect(getAge(String(new Date(1946, 5, 15).getTime()))).toBe(80);
  expect([undefined, null, '', 'unknown', '2030-01-01', NaN].map(getAge)).toEqual(Array(6).fill(null));
  expect([new Date(1946, 5, 16).getTime(), '1946-06-15', undefined].map(getAgeByTime)).toEqual([79, null, null]);
  jest.setSystemTime(new Date(2026, 1, 28, 12));
  expect(getAge('2000-02-29')).toBe(25);
});

test('phone numbers are shown in groups', () => {
  const shown = ['13800138000', '13800138', '1380013', '138', '', '+14155550100'].map(formatPhoneNumber);
  expect(shown).toEqual(['138 0013 8000', '138 0013 8', '138 0013', '138', '', '+14155550100']);
});

test.each([
  ['+86 138-0013-8000', '13800138000'],
  ['(0086) 13800138000', '13800138000'],
  ['\u202d１３８00138000\u202c', '13800138000'],
  ['+1 415 555 0100', '+14155550100'],
  ['138001380001', '138001380001'],
])('%s pasted as a phone number becomes no other one', (pasted, phone) => expect(nationalNumber(pasted)).toBe(phone));

test('file sizes', () => {
  const sizes = [0, 104_857, 1_048_576, 100 * 1_048_576, 150.9 * 1_048_576].map(getFileSize);
  expect(sizes).toEqual(['', '0.1MB', '1.0MB', '100.0MB', '150MB']);
});

test('names that are one text or a record of texts', () => {
  const values = ['text', { en: 'Name' }, { zh: '名' }, null, undefined, 5];
  expect(values.map((value) => getObjProperty(value, 'en'))).toEqual(['text', 'Name', '', '', '', '']);
  expect(values.map((value) => inEitherLanguage(value, 'en'))).toEqual(['text', 'Name', '名', '', '', '']);
});

test('the parameters of an address stay as they are written', () => {
  expect(getQueryParams('https://a.example/b?x=1&y=%20&x=2&flag')).toEqual({ x: '2', y: '%20', flag: undefined });
  expect([getQueryParams('x=1'), getQueryParams('')]).toEqual([{ x: '1' }, '']);
});
