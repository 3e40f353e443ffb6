import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { strings } from '../services/translations';
import { fileNameFromAddress } from '../utils/fileNameFromAddress';
import { requestAndroidStoragePermission } from './androidPermissions';
import { IsAndroid } from './screen';
import { ShownError } from '../utils/shownError';

async function mayAddPictures() {
  if (IsAndroid()) return requestAndroidStoragePermission();
  if ((await requestPermissionsAsync(true)).granted) return true;
  throw new ShownError(strings('common.image_picker_alert_desc', { type: strings('common.image_picker_openPicker') }));
}

/** The photo library tells a picture's kind from the name alone. */
const withExtension = (name: string) => (/\.\w+$/.test(name) ? name : `${name}.jpg`);

/** Puts a picture into the phone's photos. It is given by its address, or as a local file. False: the member said no. */
export async function savePicture(address: string) {
  if (!(await mayAddPictures())) return false;
  if (!/^https?:/i.test(address)) {
    await Asset.create(address);
    return true;
  }
  const target = new File(Paths.cache, withExtension(fileNameFromAddress(address)));
  const file = await File.downloadFileAsync(address, target, { idempotent: true });
  await Asset.create(file.uri);
  file.delete();
  return true;
}
