/** A text of the server in both languages; either may be missing. */
export interface NameByLanguage {
  en?: string;
  zh?: string;
}

/**
 * A name as it is shown. What has one in the other language only is shown by that: nobody may read a blank where a
 * colleague or a medicine is meant. A field in which one language is edited reads that alone.
 */
export function inEitherLanguage(names: unknown, language: 'en' | 'zh'): string {
  if (typeof names === 'string') return names;
  const { en, zh } = (names ?? {}) as NameByLanguage;
  return (language === 'en' ? en || zh : zh || en) ?? '';
}

/** The text of one language alone, for fields in which it is edited; `inEitherLanguage` is for names that are shown. */
export function getObjProperty(value: unknown, key: string): string {
  if (typeof value === 'string') return value;
  return (value as Record<string, string> | null | undefined)?.[key] ?? '';
}
