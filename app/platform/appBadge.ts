import { setBadgeCountAsync } from 'expo-notifications';
import { pushDelivery } from './pushDelivery';

/** The number on the application's icon, which the push service goes on from. A phone that shows none is no failure. */
export const setAppBadge = async (count: number) => {
  await Promise.allSettled([setBadgeCountAsync(count), pushDelivery.setBadgeNumber(count)]);
};
