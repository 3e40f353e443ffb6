import type { NameByLanguage } from '../../app/services/translations/byLanguage';

/** A text that was sent in one language keeps what the other one says; without anything there it says the same. */
export function withText(known: NameByLanguage | undefined, sent: NameByLanguage): NameByLanguage {
  const text = sent.zh || sent.en;
  return { en: sent.en || known?.en || text, zh: sent.zh || known?.zh || text };
}
