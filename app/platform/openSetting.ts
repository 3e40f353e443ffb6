import { Linking } from 'react-native';
import { IsAndroid } from './screen';

const ignore = () => undefined;

/** Opens the network settings on Android, and the application's own settings on iOS. */
export const openSetting: (() => void) | undefined = () => {
  if (IsAndroid()) Linking.sendIntent('android.settings.WIRELESS_SETTINGS').catch(ignore);
  else Linking.openURL('app-settings:').catch(ignore);
};
