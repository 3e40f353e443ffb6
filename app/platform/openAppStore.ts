import Constants from 'expo-constants';
import { Linking, Platform } from 'react-native';
import { APP_STORE_URL } from '../services/constants/contact';

const STORE_PAGE = Platform.select({
  android: `market://details?id=${Constants.expoConfig?.android?.package}`,
  ios: APP_STORE_URL.replace('https:', 'itms-apps:'),
  default: APP_STORE_URL,
});

/** Opens the application's page in the phone's store. */
export const openAppStore = () => void Linking.openURL(STORE_PAGE).catch(() => undefined);
