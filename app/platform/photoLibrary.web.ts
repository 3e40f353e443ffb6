import { strings } from '../services/translations';
import { fileNameFromAddress } from '../utils/fileNameFromAddress';
import { ShownError } from '../utils/shownError';
import { saveFile } from './saveFile';

/** The browser has no photo library: the picture is downloaded. */
export async function savePicture(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new ShownError(strings('common.fetchError'));
  const picture = await response.blob();
  const isOwn = /^(data|blob):/.test(address);
  saveFile(picture, isOwn ? `${Date.now()}.${picture.type.split('/')[1]}` : fileNameFromAddress(address));
  return true;
}
