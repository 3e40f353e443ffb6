import { Linking, type Permission, Platform } from 'react-native';
import { PermissionsAndroid } from '../../platform/androidOnly';
import { strings } from '../../services/translations';
import { ShowConfirmDialog } from '../ConfirmDialog/ShowConfirmDialog';

/** From Android 10 on, picking pictures and files needs no storage permission, so the phone is not asked for it. */
const isGone = (permission: Permission) => Number(Platform.Version) >= 29 && permission.endsWith('_EXTERNAL_STORAGE');

async function holdsAll(permissions: Permission[]) {
  for (const permission of permissions) {
    if (!isGone(permission) && !(await PermissionsAndroid.check(permission))) return false;
  }
  return true;
}

/** Tells the member on Android what the phone is about to ask, before the action that asks it. */
export async function checkPermissions(
  permissions: Permission | Permission[],
  message: string,
  onGranted?: () => void,
) {
  if (Platform.OS !== 'android' || (await holdsAll([permissions].flat()))) {
    onGranted?.();
    return;
  }
  ShowConfirmDialog.show({
    title: strings('common.alert'),
    message,
    buttonLeftName: strings('common.deny'),
    buttonRightName: strings('common.allow'),
    onRightPress: onGranted,
  });
}

/** Says that the photos or the camera are locked, and offers the phone's settings. */
export function showAlert(kind: 'openPicker' | 'openCamera') {
  const type =
    kind === 'openPicker' ? strings('common.image_picker_openPicker') : strings('common.image_picker_openCamera');
  ShowConfirmDialog.show({
    title: strings('common.image_picker_alert_title'),
    message: strings('common.image_picker_alert_desc', { type }),
    buttonRightName: strings('common.image_picker_alert_button'),
    // A browser has no such page, and there the call throws.
    onRightPress: () => void (async () => Linking.openSettings())().catch(() => undefined),
  });
}
