import AsyncStorage from '@react-native-async-storage/async-storage';
import { LANGUAGE_KEY, translations, translationsReady } from '.';

const mockImport = jest.fn(() => new Promise((resolve) => setTimeout(() => resolve({ id: '中文' }), 20)));
jest.mock('./zh', () => ({
  get zh() {
    return mockImport();
  },
}));

test('the language chosen last is spoken, also when the texts of an earlier choice arrive after it', async () => {
  await translationsReady;
  await Promise.all([translations.changeLanguage('zh'), translations.changeLanguage('en')]);
  expect(translations.language).toBe('en');
});

test('the application starts in English when the texts of its language cannot be had, and follows once they can', async () => {
  await AsyncStorage.setItem(LANGUAGE_KEY, 'zh');
  jest.useFakeTimers();
  mockImport.mockRejectedValue(new Error('refused'));
  await jest.isolateModulesAsync(async () => {
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    const started = require('.') as typeof import('.');
    await jest.advanceTimersByTimeAsync(5000);
    await started.translationsReady;
    expect([started.getLanguage(), started.strings('common.close')]).toEqual(['en', 'Close']);
    mockImport.mockResolvedValue({ common: { close: '关闭' } });
    await jest.advanceTimersByTimeAsync(2000);
    expect([started.getLanguage(), started.strings('common.close')]).toEqual(['zh', '关闭']);
  });
});
