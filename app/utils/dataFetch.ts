import dayjs from 'dayjs';
import type { Time } from './datePatterns';
import { withPlainDigits } from './typedNumber';

/** The text of one language alone, for fields in which it is edited; `inEitherLanguage` is for names that are shown. */
export function getObjProperty(value: unknown, key: string): string {
  if (typeof value === 'string') return value;
  return (value as Record<string, string> | null | undefined)?.[key] ?? '';
}

/**
 * Whole years since a date of birth, as birthdays count them. Without a readable date that has passed there is no age:
 * an unknown one must not read as 0.
 */
export function getAge(birthday: Time | null | undefined) {
  if (birthday === null || birthday === undefined || birthday === '') return null;
  // A time in milliseconds may come as text.
  const born = dayjs(/^-?\d{9,}$/.test(String(birthday)) ? Number(birthday) : birthday);
  if (!born.isValid()) return null;
  const today = dayjs();
  const isBirthdayAhead = today.format('MMDD') < born.format('MMDD');
  const years = today.year() - born.year() - Number(isBirthdayAhead);
  return years < 0 ? null : years;
}

/** The same for a time in milliseconds; anything else has no age. */
export const getAgeByTime = (time: unknown) => (typeof time === 'number' ? getAge(time) : null);

/** The parameters of an address or of a query, not decoded. */
export function getQueryParams(address?: string | null): Record<string, string | undefined> | '' {
  if (!address) return '';
  const query = address.slice(address.indexOf('?') + 1);
  return Object.fromEntries(query.split('&').map((pair) => pair.split('=')));
}

/**
 * A mainland number as phones fill it in, such as "+86 139 1234 5678", without calling code and whatever groups the digits.
 * The rest stays: without its calling code a number from abroad would be somebody else's here.
 */
export const nationalNumber = (text: string) =>
  withPlainDigits(text)
    .replace(/[\s().\p{Pd}\p{Cf}]/gu, '')
    .replace(/^(\+|00)?86(?=1)/, '');

/** Groups the digits of a phone number: 138 0013 8000. */
export function formatPhoneNumber(digits: string) {
  if (/\D/.test(digits)) return digits;
  if (digits.length > 7) return digits.replace(/(\d{3})(\d{0,4})/, '$1 $2 ');
  return digits.length > 3 ? digits.replace(/(\d{3})/, '$1 ') : digits;
}

const MEBIBYTE = 1_048_576;

export function getFileSize(bytes?: number | null) {
  if (!bytes) return '';
  const size = bytes / MEBIBYTE;
  if (size < 0.1) return '0.1MB';
  return size > 100 ? `${Math.floor(size)}MB` : `${size.toFixed(1)}MB`;
}
