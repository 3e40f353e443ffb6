import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { PickedFile } from '../utils/pickedFile';
import { cutPicture } from './cutPicture';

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

/** Lets the member choose pictures from the album or take one. None are picked when the member thinks better of it. */
export async function pickImages(
  source: 'openPicker' | 'openCamera',
  options: PickerOptions,
): Promise<PickedPicture[]> {
  const { multiple = false, maxFiles = 1, cropping, width = 0, height = 0, compressImageQuality = 1 } = options;
  const wanted: ImagePickerOptions = {
    mediaTypes: ['images'],
    quality: compressImageQuality,
    // An iPhone's own format shows on few other devices.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
    ...(cropping
      ? { allowsEditing: true, aspect: [width, height] }
      : { allowsMultipleSelection: multiple, selectionLimit: maxFiles }),
  };
  if (source === 'openCamera' && !(await requestCameraPermissionsAsync()).granted) throw new AccessRefused();
  const { assets } = await (source === 'openCamera' ? launchCameraAsync(wanted) : launchImageLibraryAsync(wanted));
  // The browser lets the member choose more than the limit.
  const picked = (assets ?? []).slice(0, multiple ? maxFiles : 1).map(toPicked);
  if (!cropping || !picked.length) return picked;
  const cut = await cutPicture(picked[0], { width, height });
  return cut ? [cut] : [];
}
