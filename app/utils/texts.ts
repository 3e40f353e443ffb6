export const isChineseCharacter = (text: string) => /[\u4e00-\u9fa5]/.test(text);

/** Chinese names begin with the family name, whatever language the phone speaks. */
export const joinedName = (first: string, last: string) =>
  [first, last].every(isChineseCharacter) ? `${last}${first}` : `${first} ${last}`;

export interface TextLength {
  characters: number;
  most: number;
  isTooLong: boolean;
}

/** Typed text is never cut. The field shows its length, and it cannot be sent while it is too long. */
export function lengthOf(text: string, most: number): TextLength {
  const characters = [...text].length;
  return { characters, most, isTooLong: characters > most };
}

/**
 * Cuts a text to a width in which a Latin character counts 1 and a Chinese one 2. A character of two UTF-16 units
 * counts 4 and is never cut in half.
 */
export function getByteSplitString(text: unknown, limit = 60) {
  if (typeof text !== 'string') return '';
  let width = 0;
  let end = 0;
  for (const character of text) {
    width += character > '\u00ff' ? character.length * 2 : 1;
    if (width > limit) return text.slice(0, end);
    end += character.length;
  }
  return text;
}

/** A number that tells texts apart without holding them. Two texts can share one, but hardly ever do. */
export function numberOf(text: string) {
  let number = 0;
  for (let at = 0; at < text.length; at++) number = (Math.imul(number, 31) + text.charCodeAt(at)) | 0;
  return number;
}

/** A digit from 0 to 9, always the same for the same text. `NaN` without a text. */
export const hashCode = (text?: string | null) => (typeof text === 'string' ? Math.abs(numberOf(text)) % 10 : NaN);

/** Some answers come as JSON in a text. */
export const covertResponseToJSON = (reply: unknown): unknown =>
  typeof reply === 'string' && reply.startsWith('{') ? JSON.parse(reply) : reply;

interface DrugPack {
  Dosage?: string | number;
  DosageUnit?: string;
  Amount?: string | number;
  AmountUnit?: string;
  PackNumber?: string | number;
  PackUnit?: string;
}

export function getSpecification(drug?: DrugPack | null) {
  if (!drug) return '';
  const { Dosage = '', DosageUnit = '', Amount = '', AmountUnit = '', PackNumber, PackUnit = '' } = drug;
  const pack = PackNumber ? ` * ${PackNumber}${PackUnit}` : '';
  return `${Dosage}${DosageUnit} * ${Amount}${AmountUnit}${pack}`;
}
