import type { PickedPicture } from '../../platform/imagePicker';
import { AVATAR_PICKER_OPTION_GROUP, OSS_TYPE, type OssType } from '../../services/constants/uploads';
import { uploadSingleImage } from '../../services/uploads/uploadFiles';
import { getFormImgsData, getImgsData } from '../../utils/forms';
import { askAndPickPictures, type PictureAction, pickPictures } from './pickPictures';

type OnStored = (form: FormData) => void;

/** Pictures are stored under the id alone, so without a real one they would be everybody's. */
async function store(picture: PickedPicture, kind: OssType, id: string | undefined) {
  if (!id || id === '0') throw new Error('Nobody to store the picture for');
  await uploadSingleImage(picture, kind, id);
}

/** Puts a picture that the member picks and cuts in the place of the member's own. */
export const replaceAvatar = (action: PictureAction, id: string | undefined, onStored?: OnStored) =>
  askAndPickPictures(action, AVATAR_PICKER_OPTION_GROUP, async (pictures) => {
    await store(pictures[0], OSS_TYPE.Avatar, id);
    onStored?.(await getFormImgsData(pictures));
  });

/** The same for the logo of an institution. */
export const replaceLogo = (action: PictureAction, id: string | undefined, onStored?: OnStored) =>
  pickPictures(action, AVATAR_PICKER_OPTION_GROUP, async (pictures) => {
    await store(pictures[0], OSS_TYPE.Group, id);
    onStored?.(await getImgsData(pictures));
  });
