import type { NameByLanguage } from '../../app/services/translations/byLanguage';

/** A text sent in one language replaces that one alone. If the other language has no text, it is used for both. */
export function withText(known: NameByLanguage | undefined, sent: NameByLanguage): NameByLanguage {
  const text = sent.zh || sent.en;
  return { en: sent.en || known?.en || text, zh: sent.zh || known?.zh || text };
}
