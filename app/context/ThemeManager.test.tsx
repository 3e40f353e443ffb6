import { act, screen } from '@testing-library/react-native';
import { NavigationBar } from 'expo-navigation-bar';
import { memo } from 'react';
import { Appearance, Platform, Text } from 'react-native';
import { THEME_SETTING_ENUMS } from '../services/constants/theme';
import { renderScreen } from '../state/renderScreen';
import { setThemeModeSetting } from '../state/settings/actions';
import { emitCurrentModeChanged, modeMap, type Themed, ThemeManager, withConsumerComponent } from './ThemeManager';

jest.mock('expo-navigation-bar', () => ({ NavigationBar: { setStyle: jest.fn() } }));

const { On, Off, Automatic } = THEME_SETTING_ENUMS;

const choose = (store: ReturnType<typeof renderScreen>, setting: typeof On | typeof Off | typeof Automatic) =>
  act(() => {
    store.dispatch(setThemeModeSetting(setting));
    emitCurrentModeChanged(modeMap[setting], setting);
  });

test('keyboards, questions and the bar of buttons follow the mode that the member chose', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const phone = jest.spyOn(Appearance, 'setColorScheme');
  const dressed = () => [phone.mock.lastCall?.[0], jest.mocked(NavigationBar.setStyle).mock.lastCall?.[0]];
  const store = renderScreen(<ThemeManager>{null}</ThemeManager>, { storage: { currentThemeSetting: On } });
  expect(dressed()).toEqual(['dark', 'light']);
  choose(store, Off);
  expect(dressed()).toEqual(['light', 'dark']);
  choose(store, Automatic);
  expect(dressed()).toEqual(['unspecified', 'dark']);
});

test('a component that takes the mode is drawn with the shown one, and again only when that changes', () => {
  const drawn = jest.fn();
  const Row = memo(
    withConsumerComponent(function Row({ name, theme }: { name: string } & Themed) {
      drawn();
      return <Text>{`${name}: ${theme}`}</Text>;
    }),
  );
  const given = { name: 'Row', theme: 'light' };
  const tree = () => (
    <ThemeManager>
      <Row {...given} />
    </ThemeManager>
  );
  const store = renderScreen(tree(), { storage: { currentThemeSetting: On } });
  screen.getByText('Row: dark');
  choose(store, On);
  screen.rerender(tree());
  expect(drawn).toHaveBeenCalledTimes(1);
  choose(store, Off);
  screen.getByText('Row: light');
  expect(drawn).toHaveBeenCalledTimes(2);
});
