import { requestPermissionsAsync, setBadgeCountAsync } from 'expo-notifications';
import { Platform } from 'react-native';
import { pushDelivery } from './pushDelivery';

let newest = 0;

/** The number on the application's icon, which the push service goes on from. A phone that shows none is no failure. */
export async function setAppBadge(count: number) {
  newest = count;
  // An iPhone asks its owner once whether it may show numbers. Nobody waits for the answer.
  const asked = Platform.OS === 'ios' && count ? requestPermissionsAsync() : Promise.resolve();
  void asked.then(() => setBadgeCountAsync(newest)).catch(() => undefined);
  await pushDelivery.setBadgeNumber(count).catch(() => undefined);
}
