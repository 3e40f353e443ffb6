import type { Permission } from 'react-native';
import { AccessRefused, type PickedPicture, type PickerOptions, pickImages } from '../../platform/imagePicker';
import { strings } from '../../services/translations';
import { UploadAction } from '../../state/accounts/userEnums';
import { untilSignOut } from '../../state/signOut';
import { showRootToast } from '../../utils/rootToast';
import type { ValueOf } from '../../utils/valueOf';
import { checkPermissions, showAlert } from '../PermissionPrompt/permissionPrompts';

export type PictureAction = ValueOf<typeof UploadAction>;
type OnPicked = (pictures: PickedPicture[]) => unknown;

const STORAGE: Permission[] = ['android.permission.WRITE_EXTERNAL_STORAGE', 'android.permission.READ_EXTERNAL_STORAGE'];

/**
 * Lets the member choose pictures or take one, and hands them over. Whatever goes wrong until they are dealt with is told
 * to the member here.
 */
export async function pickPictures(action: PictureAction, options: PickerOptions, onPicked: OnPicked) {
  try {
    const pictures = await untilSignOut(pickImages(action, options));
    if (pictures.length) await onPicked(pictures);
  } catch (error) {
    if (error instanceof AccessRefused) showAlert(action);
    else showRootToast(strings('common.image_picker_alert_error'), true);
  }
}

/** The same, after telling the member on Android what the phone is about to ask. */
export const askAndPickPictures = (action: PictureAction, options: PickerOptions, onPicked: OnPicked) =>
  checkPermissions(
    action === UploadAction.Take_Photo ? [...STORAGE, 'android.permission.CAMERA'] : STORAGE,
    action === UploadAction.Take_Photo ? strings('common.allow_camera') : strings('common.allow_storage'),
    () => void pickPictures(action, options, onPicked),
  );
