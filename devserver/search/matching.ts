import type { NameByLanguage } from '../../app/services/translations/byLanguage';

type Text = string | NameByLanguage | undefined;

export const wordsOf = (searched: string) =>
  searched
    .toLowerCase()
    .split(/\s+/)
    .filter((word) => word);

/** Tests whether texts contain every word of what is searched for, in whatever language. */
export function matcher(searched: string) {
  const patterns = wordsOf(searched).map((word) => new RegExp(word.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'i'));
  const isIn = (pattern: RegExp, text: Text) =>
    typeof text === 'string'
      ? pattern.test(text)
      : Boolean(text) && (pattern.test(text?.en ?? '') || pattern.test(text?.zh ?? ''));
  return (...texts: Text[]) =>
    patterns.length > 0 && patterns.every((pattern) => texts.some((text) => isIn(pattern, text)));
}
