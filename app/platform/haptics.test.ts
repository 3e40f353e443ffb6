import { impactAsync, performAndroidHapticsAsync } from 'expo-haptics';
import { Platform } from 'react-native';
import { lightTap } from './haptics';

jest.mock('expo-haptics', () => ({
  ...jest.requireActual('expo-haptics'),
  impactAsync: jest.fn(async () => undefined),
  performAndroidHapticsAsync: jest.fn(async () => undefined),
}));

test('on Android the tap is one that the setting for touch feedback silences', () => {
  lightTap();
  expect(impactAsync).toHaveBeenCalledTimes(1);
  jest.replaceProperty(Platform, 'OS', 'android');
  lightTap();
  expect(impactAsync).toHaveBeenCalledTimes(1);
  expect(performAndroidHapticsAsync).toHaveBeenCalledTimes(1);
  jest.restoreAllMocks();
});
