import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import type { PickedPicture } from './imagePicker';
import { dropPickedCopy } from './pictureFile';

/** The phone's picker has already let the member cut the picture; it only has to get its size. */
export async function cutPicture(
  picture: PickedPicture,
  size: { width: number; height: number },
): Promise<PickedPicture | undefined> {
  const resized = await ImageManipulator.manipulate(picture.path).resize(size).renderAsync();
  const { uri } = await resized.saveAsync({ format: SaveFormat.JPEG });
  dropPickedCopy(picture.path);
  return { path: uri, mime: 'image/jpeg', ...size };
}
