import { EMAIL_REG } from '../services/constants/patterns';
import { AUTH_LENGTH } from '../services/constants/signIn';
import { lengthOf } from './texts';

const ID_CARD =
  /(^[1-9]\d{5}(18|19|([23]\d))\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}[0-9Xx]$)|(^[1-9]\d{5}\d{2}((0[1-9])|(10|11|12))(([0-2][1-9])|10|20|30|31)\d{3}$)/;

// The dots stand for any character, as the server has them. The labels are written so that a long text that is no address
// is refused at once; the plain `([0-9a-z_!~*'()-]+.)*` tries every way to split it.
const ADDRESS = new RegExp(
  [
    '^(https?://)?',
    "(([0-9a-z_!~*'().&=+$%-]+: )?[0-9a-z_!~*'().&=+$%-]+@)?",
    '(([0-9]{1,3}.){3}[0-9]{1,3}|',
    "([0-9a-z_!~*'()-]+[^0-9a-z_!~*'()\\n\\r\\u2028\\u2029-])*([0-9a-z_!~*'()-]{2,})?",
    '([0-9a-z][0-9a-z-]{0,61})?[0-9a-z].[a-z]{2,6})',
    '(:[0-9]{1,4})?',
    "((/?)|(/[0-9a-zA-Z_!~*'().;?:@&=+$,%#-]+)+/?)$",
  ].join(''),
  'i',
);

const optional =
  (pattern: RegExp) =>
  (value?: string | number | null, required = true) =>
    value === undefined || value === null || value === '' ? !required : pattern.test(String(value));

/** A mainland mobile number. */
export const isPhoneNumber = (text: string) => /^1[3-9]\d{9}$/.test(text);
export const isURL = (text: string) => ADDRESS.test(text);
/** A whole number from 1 to 999. */
export const isInteger = optional(/^[1-9]\d{0,2}$/);
/** A mainland resident identity number, in the long or the older short form. */
export const isIDCard = optional(ID_CARD);
export const isEmail = (text: string) => EMAIL_REG.test(text);
/** An address, and a password, with which an account can be made. */
export const isAccountEmail = (text: string) => isEmail(text) && !lengthOf(text, AUTH_LENGTH.Email).isTooLong;
export const isAccountPassword = (text: string) =>
  text.length >= AUTH_LENGTH.MinPwd && !lengthOf(text, AUTH_LENGTH.MaxPwd).isTooLong;
export { isChineseCharacter as isChinese } from './texts';
