import type { Permission } from 'react-native';
import { showRootToast } from '../utils/rootToast';
import { PermissionsAndroid } from './androidOnly';

/** A permission service that fails has given no permission. */
async function orRefused(ask: () => Promise<boolean>) {
  try {
    return await ask();
  } catch (error) {
    showRootToast(error);
    return false;
  }
}

/** Newer phones no longer ask for the storage and answer "never ask again", so that only a plain refusal counts. */
export const requestAndroidStoragePermission = () =>
  orRefused(async () => {
    const { WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;
    const permissions = [WRITE_EXTERNAL_STORAGE, READ_EXTERNAL_STORAGE];
    const held = await Promise.all(permissions.map((permission) => PermissionsAndroid.check(permission)));
    if (held.every(Boolean)) return true;
    const answers = await PermissionsAndroid.requestMultiple(permissions);
    return permissions.every((permission) => answers[permission] !== PermissionsAndroid.RESULTS.DENIED);
  });

export const requestAndroidPermission = (permission: Permission) =>
  orRefused(
    async () =>
      (await PermissionsAndroid.check(permission)) ||
      (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED,
  );
