import { NavigationBar } from 'expo-navigation-bar';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { Appearance } from 'react-native';
import { THEME_MODE, type ThemeMode } from '../services/constants/theme';
import { IsAndroid } from './screen';

/** The colour behind the application. It is seen below it on Android, and where a screen is still to be drawn. */
export function colourGround(colour: string) {
  setBackgroundColorAsync(colour).catch(() => undefined);
}

/** Has the phone draw its own parts in the same mode: keyboards, questions, pickers, and Android's bar of buttons. */
export function dressPhone(mode: ThemeMode, followsPhone: boolean) {
  Appearance.setColorScheme(followsPhone ? 'unspecified' : mode);
  if (IsAndroid()) NavigationBar.setStyle(mode === THEME_MODE.DARK ? 'light' : 'dark');
}
