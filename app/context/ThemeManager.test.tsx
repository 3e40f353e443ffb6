import { act } from '@testing-library/react-native';
import { NavigationBar } from 'expo-navigation-bar';
import { Appearance, Platform } from 'react-native';
import { THEME_SETTING_ENUMS } from '../services/constants/theme';
import { renderScreen } from '../state/renderScreen';
import { setThemeModeSetting } from '../state/settings/actions';
import { emitCurrentModeChanged, modeMap, ThemeManager } from './ThemeManager';

jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setStyle: jest.fn() } }));

const { On, Off, Automatic } = THEME_SETTING_ENUMS;

test('keyboards, questions and the bar of buttons follow the mode that the member chose', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const phone = jest.spyOn(Appearance, 'setColorScheme');
  const dressed = () => [phone.mock.lastCall?.[0], jest.mocked(NavigationBar.setStyle).mock.lastCall?.[0]];
  const store = renderScreen(<ThemeManager>{null}</ThemeManager>, { storage: { currentThemeSetting: On } });
  expect(dressed()).toEqual(['dark', 'light']);
  const choose = (setting: typeof On | typeof Off | typeof Automatic) =>
    act(() => {
      store.dispatch(setThemeModeSetting(setting));
      emitCurrentModeChanged(modeMap[setting], setting);
    });
  choose(Off);
  expect(dressed()).toEqual(['light', 'dark']);
  choose(Automatic);
  expect(dressed()).toEqual(['unspecified', 'dark']);
});
