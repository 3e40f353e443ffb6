import * as en from './en';
import * as zh from './zh';
import { getLanguage, strings, translations, translationsReady } from '.';

type Group = Record<string, string | string[]>;
const groupsOf = (table: object) => Object.entries(table).filter(([name]) => name !== 'id') as [string, Group][];
const placeholders = (text: string | string[]) => [...new Set(String(text).match(/{{\w+}}/g) ?? [])].sort();

beforeAll(() => translationsReady);

it('has the same groups, keys, lists and placeholders in both languages', () => {
  const onlyInOne = { en: [] as string[], zh: [] as string[] };
  const otherPlaceholders: string[] = [];
  expect(groupsOf(en).map(([name]) => name)).toEqual(groupsOf(zh).map(([name]) => name));
  const chinese = Object.fromEntries(groupsOf(zh));
  for (const [group, texts] of groupsOf(en)) {
    const others = chinese[group];
    for (const [key, text] of Object.entries(texts)) {
      const other = others[key];
      if (other === undefined) onlyInOne.en.push(`${group}.${key}`);
      else if (Array.isArray(text)) expect(other).toHaveLength(text.length);
      else if (text && other && String(placeholders(other)) !== String(placeholders(text))) {
        otherPlaceholders.push(`${group}.${key}`);
      }
    }
    onlyInOne.zh.push(
      ...Object.keys(others)
        .filter((key) => !(key in texts))
        .map((key) => `${group}.${key}`),
    );
  }
  expect(onlyInOne).toEqual({
    en: ['patient.disease', 'patient.consulting_toast2', 'register.input_confirm_code', 'userInfo.confirm_del'],
    zh: ['common.numbers', 'opportunity.remark_placeholder'],
  });
  expect(otherPlaceholders).toEqual(['academy.summary1', 'login.welcome']);
});

it('falls back to English, then to the key, and fills values in as they are', async () => {
  await translations.changeLanguage('zh');
  expect(strings('register.input_confirm_code')).toBe('Enter Confirmation Code');
  expect(strings('common.nothing' as 'common.close')).toBe('common.nothing');
  expect(strings('academy.chapters', { count: '<3 & $& 4>' })).toContain('<3 & $& 4>');
  expect(strings('academy.chapters')).not.toContain('{{');
  expect(strings('upd.help_tip', { returnObjects: true })).toHaveLength(2);

  await translations.changeLanguage('fr');
  expect([getLanguage(), strings('common.close')]).toEqual(['en', 'Close']);
});
