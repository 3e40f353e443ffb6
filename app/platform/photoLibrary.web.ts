import { strings } from '../services/translations';
import { fileNameFromAddress } from '../utils/fileNameFromAddress';
import { ShownError } from '../utils/shownError';

/** The browser has no photo library: the picture is downloaded. */
export async function savePicture(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new ShownError(strings('common.fetchError'));
  const picture = await response.blob();
  const link = document.createElement('a');
  link.href = URL.createObjectURL(picture);
  link.download = /^(data|blob):/.test(address)
    ? `${Date.now()}.${picture.type.split('/')[1]}`
    : fileNameFromAddress(address);
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return true;
}
