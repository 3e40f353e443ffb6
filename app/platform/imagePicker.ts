import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { strings } from '../services/translations';
import type { PickedFile } from '../utils/pickedFile';
import { showRootToast } from '../utils/rootToast';
import { cutPicture } from './cutPicture';
import { fileSize } from './fileSize';
import { dropPickedCopy } from './pictureFile';

export interface PickerOptions {
  multiple?: boolean;
  maxFiles?: number;
  /** Lets the member cut the picture, which then has `width` and `height`. */
  cropping?: boolean;
  width?: number;
  height?: number;
  /** From 0 to 1; without it the picture stays as it is. */
  compressImageQuality?: number;
  /** Only photos can be picked, and the phone offers its albums by itself. */
  mediaType?: 'photo';
  smartAlbums?: readonly string[];
}

export interface PickedPicture extends PickedFile {
  width: number;
  height: number;
}

/** The member does not let the application use the camera. */
export class AccessRefused extends Error {}

const toPicked = ({ uri, fileName, mimeType, fileSize, width, height }: ImagePickerAsset): PickedPicture => ({
  path: uri,
  filename: fileName ?? undefined,
  mime: mimeType,
  size: fileSize,
  width,
  height,
});

/**
 * Many phones take pictures in the HEIC format, which few other devices can show. A device that cannot read the format
 * leaves the picture as it is.
 */
async function asJpeg(picture: PickedPicture, compress: number): Promise<PickedPicture> {
  if (!/^image\/hei[cf]/.test(picture.mime ?? '')) return picture;
  try {
    const read = await ImageManipulator.manipulate(picture.path).renderAsync();
    const { uri: path, width, height } = await read.saveAsync({ format: SaveFormat.JPEG, compress });
    dropPickedCopy(picture.path);
    const filename = picture.filename?.replace(/\.\w+$/, '.jpg');
    return { path, filename, mime: 'image/jpeg', size: await fileSize(path), width, height };
  } catch {
    return picture;
  }
}

/** Lets the member choose pictures from the album or take one. None are picked when the member thinks better of it. */
export async function pickImages(
  source: 'openPicker' | 'openCamera',
  options: PickerOptions,
): Promise<PickedPicture[]> {
  const { multiple = false, maxFiles = 1, cropping, width = 0, height = 0, compressImageQuality = 1 } = options;
  const wanted: ImagePickerOptions = {
    mediaTypes: ['images'],
    quality: compressImageQuality,
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    ...(cropping
      ? { allowsEditing: true, aspect: [width, height] }
      : { allowsMultipleSelection: multiple, selectionLimit: maxFiles, orderedSelection: true }),
  };
  if (source === 'openCamera' && !(await requestCameraPermissionsAsync()).granted) throw new AccessRefused();
  const { assets } = await (source === 'openCamera' ? launchCameraAsync(wanted) : launchImageLibraryAsync(wanted));
  // The browser lets the member choose more than the limit.
  const chosen = (assets ?? []).slice(0, multiple ? maxFiles : 1).map(toPicked);
  // A browser names no size for what it cannot read as a picture.
  const picked = chosen.filter(({ width }) => width);
  if (picked.length < chosen.length) showRootToast(strings('common.picture_unreadable'), true);
  if (!cropping || !picked.length) {
    const converted: PickedPicture[] = [];
    // One after the other: a large picture takes much of a phone's memory.
    for (const picture of picked) converted.push(await asJpeg(picture, compressImageQuality));
    return converted;
  }
  const cut = await cutPicture(picked[0], { width, height });
  return cut ? [cut] : [];
}
