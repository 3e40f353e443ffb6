export interface NumberRule {
  /** The most digits after the point; by default none. */
  decimals?: number;
  least?: number;
  most?: number;
}

const FULL_WIDTH = '０'.charCodeAt(0) - '0'.charCodeAt(0);
/** Chinese keyboards can type digits and signs as wide as Chinese characters. */
export const withPlainDigits = (text: string) =>
  text.replace(/[０-９．，＋]/g, (sign) => String.fromCharCode(sign.charCodeAt(0) - FULL_WIDTH));

const NUMBER = /^-?(?=[.,]?\d)\d*[.,]?(\d*)$/;

/**
 * The number that a typed text means, or `undefined` where it means none. iPhones of some regions have a comma in place of
 * the point.
 */
export function readTyped(
  typed: string,
  { decimals = 0, least = Number.MIN_SAFE_INTEGER, most = Number.MAX_SAFE_INTEGER }: NumberRule,
) {
  const text = withPlainDigits(typed).trim().replace('。', '.');
  const [, fraction] = NUMBER.exec(text) ?? [];
  // "1,000" is a thousand or one, and "05" may have lost its point.
  const isAmbiguous = /^-?[1-9]\d{0,2},\d{3}$/.test(text) || (decimals > 0 && /^-?0\d/.test(text));
  if (fraction === undefined || fraction.length > decimals || isAmbiguous) return undefined;
  const number = Number(text.replace(',', '.'));
  return number >= least && number <= most ? number : undefined;
}
