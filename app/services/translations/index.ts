import AsyncStorage from '@react-native-async-storage/async-storage';
import { phoneLocale } from '../../platform/phoneLocale';
import { createListeners } from '../../utils/listeners';
import * as en from './en';
import type * as zh from './zh';

export const LANGUAGE_KEY = 'language';

type Groups = Omit<typeof en, 'id'> & Omit<typeof zh, 'id'>;
type KeyOf<Group extends keyof Groups, Value> = {
  [Key in keyof Groups[Group] & string]: Groups[Group][Key] extends Value ? `${Group}.${Key}` : never;
}[keyof Groups[Group] & string];
/** Every key of the text tables that stands for one text. */
export type TextKey = { [Group in keyof Groups]: KeyOf<Group, string> }[keyof Groups];
/** The few keys that stand for a list of texts. */
export type TextListKey = { [Group in keyof Groups]: KeyOf<Group, readonly string[]> }[keyof Groups];

type Table = Record<string, Record<string, string | string[]> | string>;
type Values = Record<string, string | number | null | undefined>;

/**
 * English is there always, for texts that another language lacks. The texts of the others are fetched when they are first
 * spoken. Each group runs when it is first used.
 */
const tables: Record<string, Table | undefined> = { en };
const load: Record<string, (() => Promise<Table>) | undefined> = { zh: () => import('./zh') };
const switches = createListeners<[language: string]>();
let wanted = '';

const RETRY_AFTER = 1000;
/** How long the first screen waits for its texts. */
const LONGEST_WAIT = 5000;

/** `language` is the present one: "en" or "zh", or one that the phone prefers and that has no texts here. */
export const translations = {
  language: '',

  async fetchTexts(language: string) {
    tables[language] ??= await load[language]?.();
  },

  async changeLanguage(language: string) {
    wanted = language;
    await translations.fetchTexts(language);
    // Another language was chosen while the texts were on their way.
    if (wanted !== language) return;
    translations.language = language;
    switches.tell(language);
  },

  /** Tells of each switch, once the new texts can be had. */
  on: (_event: 'languageChanged', listener: (language: string) => void) => switches.follow(listener),
};

const pause = (time: number) => new Promise<void>((resolve) => setTimeout(resolve, time));

/** Uses English while the texts of the member's own language cannot be fetched, and switches once they arrive. */
async function start(language: string) {
  const arrive = (): Promise<void> =>
    translations.changeLanguage(language).catch(async () => {
      await pause(RETRY_AFTER);
      if (wanted === language) await arrive();
    });
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<void>((resolve) => (timer = setTimeout(resolve, LONGEST_WAIT)));
  await Promise.race([arrive(), limit]);
  clearTimeout(timer);
  translations.language ||= 'en';
}

/** Resolves once texts can be had; the first screen waits for it. */
export const translationsReady = AsyncStorage.getItem(LANGUAGE_KEY)
  .catch(() => null)
  .then((saved) => start(saved || (phoneLocale().languageCode ?? 'en')));

const find = (language: string, group: string, key: string) => {
  const texts = tables[language]?.[group];
  return typeof texts === 'object' ? texts[key] : undefined;
};

/** The text of a key in the current language, with named values filled in. */
export function strings(key: TextKey, values?: Values): string;
export function strings(key: TextListKey, options: { returnObjects: true }): string[];
export function strings(key: string, values: object = {}): string | string[] {
  const [group, name] = key.split('.');
  const text = find(translations.language, group, name) ?? find('en', group, name) ?? key;
  if (Array.isArray(text)) return text;
  return text.replace(/{{(\w+)}}/g, (_placeholder, value: string) => String((values as Values)[value] ?? ''));
}

export const getLanguage = (): 'en' | 'zh' => (translations.language === 'zh' ? 'zh' : 'en');

export const getLanguageList = () => [
  { key: 'en', val: 'English' },
  { key: 'zh', val: '中文' },
];
