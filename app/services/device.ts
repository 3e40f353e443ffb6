import { Platform } from 'react-native';
import { appFlavor, appVersion } from '../platform/appVersion';
import { IsAndroid } from '../platform/screen';
import { FLAVORS } from './constants/platform';
import { session } from './session';

const HIDDEN_STUDIO_FLAVORS: readonly string[] = [
  FLAVORS.VIVO,
  FLAVORS.MEIZU,
  FLAVORS.XIAOMI,
  FLAVORS.BAIDU,
  FLAVORS.PGYER,
];

export const isGoogle = IsAndroid() && appFlavor === FLAVORS.GOOGLE;

/** Builds for stores whose reviewers are not shown the selection of medicines. */
export const isHiddenStudioFlavor = IsAndroid() && HIDDEN_STUDIO_FLAVORS.includes(appFlavor);

export const isAndroidOldVersion = Platform.OS === 'android' && parseInt(Platform.constants.Release, 10) <= 7;

export const isInReview = (appInReview?: boolean) => isHiddenStudioFlavor && Boolean(appInReview);

let device: typeof import('expo-device') | undefined;
let DeviceName: string | null | undefined;
let DeviceCarrier: string | null | undefined;
let DeviceManufacturer: string | null | undefined;

/** Fetches what the two records below tell of the phone; until then they lack it. The first screen does without. */
export async function loadDeviceInfo() {
  device ??= await import('expo-device');
}

/** Reads the values that only a report needs. It must not run before the member has agreed to the privacy policy. */
export async function setDeviceInfo() {
  try {
    await loadDeviceInfo();
    DeviceName = device?.deviceName;
    DeviceManufacturer = device?.manufacturer;
    const { getCarrierNameAsync } = await import('expo-cellular');
    DeviceCarrier = await getCarrierNameAsync();
  } catch {
    // A report can do without them.
  }
}

/** What sign-in and landing requests tell the server of the phone. */
export const deviceInfoToServer = () => ({
  DeviceBrand: device?.brand,
  DeviceModel: device?.modelName,
  SystemName: device?.osName,
  SystemVersion: device?.osVersion,
  Flavor: IsAndroid() ? appFlavor : 'iOS',
  AppVersion: appVersion,
});

export type DeviceRecord = ReturnType<typeof deviceInfoToServer>;

/** Answers once `loadDeviceInfo` is through. */
export const isEmulator = () => device?.isDevice === false;

/** What error reports and feedback tell of the phone. */
export const deviceInfo = () => ({
  brand: device?.brand,
  carrier: DeviceCarrier,
  deviceId: device?.modelId ?? device?.designName,
  deviceName: DeviceName,
  manufacturer: DeviceManufacturer,
  model: device?.modelName,
  uniqueID: session.user.uniqueID,
  systemName: device?.osName,
  systemVersion: device?.osVersion,
  isTablet: device && device.deviceType === device.DeviceType.TABLET,
  version: appVersion,
});
