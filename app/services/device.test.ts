import { Platform } from 'react-native';

jest.mock('./session', () => ({ session: { user: { uniqueID: 'phone' } } }));

function loadOn(os: 'ios' | 'android', appFlavor: string, Release = '14') {
  jest.resetModules();
  jest.doMock('../platform/appVersion', () => ({ appFlavor, appVersion: '1.2.3' }));
  const { Platform: platform } = require('react-native') as { Platform: typeof Platform };
  jest.replaceProperty(platform, 'OS', os);
  jest.spyOn(platform, 'constants', 'get').mockReturnValue({ Release } as never);
  return require('./device') as typeof import('./device');
}

test('only Android builds for some stores hide the studio while they are reviewed', () => {
  const flavors = ['google', 'vivo', 'meizu', 'xiaomi', 'baidu', 'pgyer'];
  expect(flavors.filter((flavor) => loadOn('android', flavor).isInReview(true))).toEqual(flavors.slice(1));
  expect(flavors.filter((flavor) => loadOn('android', flavor).isGoogle)).toEqual(['google']);
  expect(loadOn('android', 'vivo').isInReview(false)).toBe(false);
  expect(loadOn('ios', 'vivo').isInReview(true)).toBe(false);
});

test('what a phone tells of itself', async () => {
  expect(['7.1.2', '8', '14'].map((release) => loadOn('android', 'google', release).isAndroidOldVersion)).toEqual([
    true,
    false,
    false,
  ]);
  expect(loadOn('ios', 'google').deviceInfoToServer()).toMatchObject({ Flavor: 'iOS', AppVersion: '1.2.3' });
  const device = loadOn('android', 'vivo');
  expect(JSON.parse(JSON.stringify(device.deviceInfo()))).toEqual({ uniqueID: 'phone', version: '1.2.3' });
  await device.setDeviceInfo();
  expect(device.deviceInfoToServer()).toMatchObject({ Flavor: 'vivo' });
  expect(device.deviceInfo().isTablet).toBe(false);
});
