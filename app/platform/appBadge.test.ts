import { requestPermissionsAsync, setBadgeCountAsync } from 'expo-notifications';
import { setAppBadge } from './appBadge';

jest.mock('expo-notifications', () => ({ requestPermissionsAsync: jest.fn(), setBadgeCountAsync: jest.fn() }));

test('an iPhone is asked for the right to show a number once there is one, and then shows the newest', async () => {
  let answer = (_given: never) => {};
  jest.mocked(requestPermissionsAsync).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await setAppBadge(0);
  expect(requestPermissionsAsync).not.toHaveBeenCalled();
  await setAppBadge(3);
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(1);
  await setAppBadge(0);
  answer({} as never);
  await new Promise(setImmediate);
  expect(setBadgeCountAsync).toHaveBeenLastCalledWith(0);
});
