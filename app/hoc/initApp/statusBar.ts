import { useEffect } from 'react';
import { StatusBar } from 'react-native';
import { IsAndroid } from '../../platform/screen';
import { THEME_MODE } from '../../services/constants/theme';
import { session } from '../../services/session';

/** The splash screen and the phone's own windows change the bar once more while the application starts. */
const DELAYS = [0, 1000, 5000, 10_000];

function setTranslucentAgain() {
  StatusBar.setBarStyle(session.appTheme === THEME_MODE.LIGHT ? 'dark-content' : 'light-content', true);
  if (!IsAndroid()) return;
  StatusBar.setTranslucent(true);
  StatusBar.setBackgroundColor('transparent');
}

export const useStatusBar = () =>
  useEffect(() => DELAYS.forEach((delay) => setTimeout(setTranslucentAgain, delay)), []);
