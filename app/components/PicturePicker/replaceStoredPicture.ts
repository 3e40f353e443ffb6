import type { PickedPicture } from '../../platform/imagePicker';
import { AVATAR_PICKER_OPTION_GROUP, OSS_TYPE, type OssType } from '../../services/constants/uploads';
import { uploadSingleImage } from '../../services/uploads/uploadFiles';
import { onSignOut } from '../../state/signOut';
import { getFormImgsData, getImgsData } from '../../utils/forms';
import { askAndPickPictures, type PictureAction, pickPictures } from './pickPictures';

type OnStored = (form: FormData) => void;

let lastUpload: Promise<unknown> = Promise.resolve();
onSignOut(() => {
  lastUpload = Promise.resolve();
});

/**
 * Pictures are stored under the id alone, so without a real one they would be everybody's. Each waits for the one before:
 * the picture that was chosen last has to stay.
 */
async function store(picture: PickedPicture, kind: OssType, id: string | undefined) {
  if (!id || id === '0') throw new Error('Nobody to store the picture for');
  lastUpload = lastUpload.catch(() => undefined).then(() => uploadSingleImage(picture, kind, id));
  await lastUpload;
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
