/** A text of the server in both languages; either may be missing. */
export interface NameByLanguage {
  en?: string;
  zh?: string;
}

/**
 * A name as it is shown, in the other language if it has none in this one. A colleague or a medicine must never show as
 * a blank. Fields in which one language is edited use `getObjProperty`.
 */
export function inEitherLanguage(names: unknown, language: 'en' | 'zh'): string {
  if (typeof names === 'string') return names;
  const { en, zh } = (names ?? {}) as NameByLanguage;
  return (language === 'en' ? en || zh : zh || en) ?? '';
}

/** The name of a record such as an institution, as it is shown. */
export const getNameFromObj = (record: { Name?: unknown } | null | undefined, language: 'en' | 'zh') =>
  inEitherLanguage(record?.Name, language);

/** The text of one language alone, for fields in which it is edited; `inEitherLanguage` is for names that are shown. */
export function getObjProperty(value: unknown, key: string): string {
  if (typeof value === 'string') return value;
  return (value as Record<string, string> | null | undefined)?.[key] ?? '';
}
