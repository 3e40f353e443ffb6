/*
 * Draws a small picture with a code for a phone number, and later compares what was typed with it.
 * Both functions share `codes`, which holds one code per number in memory, so a new picture
 * replaces the earlier code.
 */
import { randomInt } from 'node:crypto';
import { Refusal } from '../handlers';

const codes = new Map<string, string>();

/**
 * I, O, 0 and 1 are left out, as they are easily mistaken for each other.
 */
const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';
const LENGTH = 4;

/**
 * `randomInt` excludes its upper bound, so letters shift by -3 to 3 and turn by -14 to 14 degrees.
 * Index 2 stands at x = 56.
 */
const letter = (text: string, index: number) =>
  `<text x="${12 + index * 22}" y="${21 + randomInt(-3, 4)}" transform="rotate(${randomInt(-14, 15)} ${12 + index * 22} 20)" ` +
  `font-family="monospace" font-size="21" font-weight="700" fill="#0BA2BF">${text}</text>`;

/** A picture with a few letters to type, for one phone number, until it gets another. The log shows them too. */
export function drawPictureCode(phone: string) {
  const code = Array.from({ length: LENGTH }, () => LETTERS[randomInt(LETTERS.length)]).join('');
  codes.set(phone, code);
  console.log(`Picture code for ${phone}: ${code}`);
  const lines = Array.from(
    { length: 3 },
    () => `<path d="M0 ${randomInt(30)}Q50 ${randomInt(30)} 100 ${randomInt(30)}" stroke="#A4EAFC" fill="none"/>`,
  );
  const picture =
    `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="30"><rect width="100" height="30" rx="4" fill="#F1FAFB"/>` +
    `${lines.join('')}${[...code].map(letter).join('')}</svg>`;
  return `data:image/svg+xml;base64,${Buffer.from(picture).toString('base64')}`;
}

export function checkPictureCode(phone: string, typed = '') {
  // A number without a picture has `undefined` here, which equals no text and is refused.
  if (codes.get(phone) !== typed.trim().toUpperCase())
    throw new Refusal('The picture code is not correct.', '图形验证码不正确。');
}
