import { withPlainDigits } from './typedNumber';

/**
 * A mainland mobile number as phones fill it in, such as "+86 139 1234 5678", without its calling code and whatever
 * groups the digits. Other numbers keep theirs: without it a number from abroad would be somebody else's here.
 */
export const nationalNumber = (text: string) =>
  withPlainDigits(text)
    .replace(/[\s().\p{Pd}\p{Cf}]/gu, '')
    .replace(/^(\+|00)?86(?=1[1-9])/, '');

/** Groups the digits of a phone number: 138 0013 8000. */
export function formatPhoneNumber(digits: string) {
  if (/\D/.test(digits)) return digits;
  if (digits.length > 7) return digits.replace(/(\d{3})(\d{0,4})/, '$1 $2 ');
  return digits.length > 3 ? digits.replace(/(\d{3})/, '$1 ') : digits;
}
