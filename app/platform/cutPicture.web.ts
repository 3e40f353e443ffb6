import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { askForPart } from '../components/PicturePicker/askForPart';
import type { PickedPicture } from './imagePicker';

/** The browser's picker cannot cut, so the member does it here. Nothing comes back when the member cancels. */
export async function cutPicture(picture: PickedPicture, size: { width: number; height: number }) {
  const part = await askForPart(picture.path, size.width / size.height);
  if (!part) return undefined;
  const cut = await ImageManipulator.manipulate(picture.path)
    .crop(part)
    .resize(size)
    // A JPEG knows no transparency: what is clear would turn black.
    .extent({ ...size, backgroundColor: 'white' })
    .renderAsync();
  const { uri } = await cut.saveAsync({ format: SaveFormat.JPEG });
  return { path: uri, mime: 'image/jpeg', ...size } satisfies PickedPicture;
}
