import { Linking, Platform } from 'react-native';

const ignore = () => undefined;

/** Opens the network settings on Android, and the application's own settings on iOS. A browser has neither. */
export function openSetting() {
  if (Platform.OS === 'android') Linking.sendIntent('android.settings.WIRELESS_SETTINGS').catch(ignore);
  if (Platform.OS === 'ios') Linking.openURL('app-settings:').catch(ignore);
}
