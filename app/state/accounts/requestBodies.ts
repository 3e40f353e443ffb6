import { Platform } from 'react-native';
import { Country } from '../../services/constants/locale';
import { deviceInfoToServer, loadDeviceInfo } from '../../services/device';
import { session } from '../../services/session';

export const deviceIds = () => ({
  DeviceId: session.user.deviceId,
  DeviceType: Platform.OS === 'android' ? 'android' : 'iOS',
});

export const acquireChannel = () => ({ AcquireChannel: session.user.channel });
export const advertId = () => ({ DeviceAdvertId: session.user.uniqueID });

export const appCountry = () => ({
  AppCountry: session.user.locale === Country.CN ? Country.CHINA : session.user.locale,
});

export async function deviceRecord() {
  await loadDeviceInfo();
  return deviceInfoToServer();
}

/** What a sign-in or registration by a form tells the server of the phone. */
export const signInDevice = async () => ({ ...deviceIds(), ...acquireChannel(), ...(await deviceRecord()) });
