import { NavigationBar } from 'expo-navigation-bar';
import { StatusBar, type View } from 'react-native';
import { IsAndroid } from './screen';

function hideBars(hidden: boolean) {
  StatusBar.setHidden(hidden, 'fade');
  if (IsAndroid()) NavigationBar.setHidden(hidden);
}

/** Gives a view the whole screen. On a phone it lays itself out there; the phone's own bars would lie above it. */
export const fullScreen = {
  enter: (_view: View | null) => hideBars(true),
  leave: () => hideBars(false),
  /** Tells when the member leaves by a way of the browser's own. */
  onLeft: (_listener: () => void) => () => undefined as void,
};
