import AsyncStorage from '@react-native-async-storage/async-storage';
import { LANGUAGE_KEY, translations, translationsReady } from '.';

test('the language chosen last is spoken, also when the texts of an earlier choice arrive after it', async () => {
  await translationsReady;
  const late = () => new Promise<void>((resolve) => setTimeout(resolve, 20));
  jest.spyOn(translations, 'fetchTexts').mockImplementationOnce(late);
  await Promise.all([translations.changeLanguage('zh'), translations.changeLanguage('en')]);
  expect(translations.language).toBe('en');
});

test('the application starts in English when the texts of its language cannot be had, and follows once they can', async () => {
  await AsyncStorage.setItem(LANGUAGE_KEY, 'zh');
  jest.useFakeTimers();
  await jest.isolateModulesAsync(async () => {
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    const started = require('.') as typeof import('.');
    const fetching = jest.spyOn(started.translations, 'fetchTexts').mockRejectedValue(new Error('refused'));
    await jest.advanceTimersByTimeAsync(5000);
    await started.translationsReady;
    expect([started.getLanguage(), started.strings('common.close')]).toEqual(['en', 'Close']);
    fetching.mockRestore();
    await jest.advanceTimersByTimeAsync(2000);
    expect([started.getLanguage(), started.strings('common.close')]).toEqual(['zh', '关闭']);
  });
});
