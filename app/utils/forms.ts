import { appendFile } from '../platform/filePart';
import { fileNameOf, type PickedFile } from './pickedFile';

async function formOf(pictures: readonly PickedFile[], nameOf: (picture: PickedFile) => string) {
  const form = new FormData();
  for (const picture of pictures) {
    await appendFile(form, 'files[]', { path: picture.path, name: nameOf(picture), type: 'multipart/form-data' });
  }
  return form;
}

/** The multipart form of picked files, each under its own name. */
export const getFormImgsData = (pictures: readonly PickedFile[]) =>
  formOf(pictures, (picture) => picture.filename || fileNameOf(picture).replace(/[\u4e00-\u9fa5]/g, ''));

/** The same form for pictures whose names do not matter. */
export const getImgsData = (pictures: readonly PickedFile[]) => formOf(pictures, () => '.jpg');
