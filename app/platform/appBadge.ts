import { setBadgeCountAsync } from 'expo-notifications';

/** The number on the application's icon. A phone that shows none is no failure. */
export const setAppBadge = async (count: number) => {
  await setBadgeCountAsync(count).catch(() => false);
};
