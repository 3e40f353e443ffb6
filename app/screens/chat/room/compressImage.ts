import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { fileSize } from '../../../platform/fileSize';
import type { PickedPicture } from '../../../platform/imagePicker';
import { IsAndroid } from '../../../platform/screen';
import type { PickedFile } from '../../../utils/pickedFile';

interface Pass {
  /** From 0 to 100. */
  quality: number;
  width: number;
}

const HEIGHT = 2000;
const NARROW = 512;
const NARROWEST = 256;

/** Lowers the width first, then the quality as well. */
const narrower = ({ quality, width }: Pass): Pass =>
  width > NARROW
    ? { quality, width: Math.max(NARROW, width - 200) }
    : { quality: Math.max(0, quality - 10), width: width <= NARROWEST ? NARROWEST : width - 50 };
const isNarrowest = ({ quality, width }: Pass) => quality === 0 && width === NARROWEST;

/** Lowers the quality first, then the width. */
const coarser = ({ quality, width }: Pass): Pass =>
  quality > 0 ? { quality: quality - 10, width } : { quality, width: width - (width > 350 ? 200 : 50) };

/** Fits a picture into a box of the width. */
async function resize(path: string, { quality, width: most }: Pass): Promise<PickedFile & { size: number }> {
  const picture = await ImageManipulator.manipulate(path).renderAsync();
  const scale = Math.min(1, most / picture.width, HEIGHT / picture.height);
  const [width, height] = [picture.width, picture.height].map((side) => Math.max(1, Math.round(side * scale)));
  const resizing = ImageManipulator.manipulate(picture).resize({ width, height });
  // `extent` exists only in browsers, where transparent parts would otherwise turn black.
  resizing.extent?.({ width, height, backgroundColor: 'white' });
  const resized = await resizing.renderAsync();
  const { uri } = await resized.saveAsync({ format: SaveFormat.JPEG, compress: quality / 100 });
  return { path: uri, mime: 'image/jpeg', size: await fileSize(uri) };
}

export const compressImage = {
  /** Makes a picture smaller, pass by pass, until it has no more than `maxSize` bytes or cannot get any smaller. */
  async compressImage(path: string, size: number, maxSize = 2_000_000, maxWidth = 1500, allowsOnIOS = false) {
    const isNarrowed = allowsOnIOS && !IsAndroid();
    let newImage: PickedFile = { path, filename: `${Math.round(Date.now() / 1000)}.jpg` };
    let held = size;
    let pass: Pass = { quality: 100, width: maxWidth };
    while (held > maxSize && (pass.quality > 0 || pass.width > 0)) {
      const resized = await resize(newImage.path, pass);
      newImage = resized;
      held = resized.size;
      if (isNarrowed && isNarrowest(pass)) break;
      pass = isNarrowed ? narrower(pass) : coarser(pass);
    }
    return { imageURI: newImage.path, success: held <= maxSize, newImage };
  },

  getImageUri: ({ path }: Pick<PickedPicture, 'path'>) => path,
};
