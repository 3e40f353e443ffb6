import type { NameByLanguage } from '../app/services/translations/byLanguage';

export type Texts = [en: string, zh: string];
export const both = ([en, zh]: Texts): NameByLanguage => ({ en, zh });

/** A text as HTML shows it, also inside an attribute. */
export const escaped = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`);
