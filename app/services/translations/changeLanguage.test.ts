import { translations, translationsReady } from '.';

jest.mock('./zh', () => ({ zh: new Promise((resolve) => setTimeout(() => resolve({ id: '中文' }), 20)) }));

test('the language chosen last is spoken, also when the texts of an earlier choice arrive after it', async () => {
  await translationsReady;
  await Promise.all([translations.changeLanguage('zh'), translations.changeLanguage('en')]);
  expect(translations.language).toBe('en');
});
