import { Directory, File, Paths } from 'expo-file-system';
import { RECORDINGS } from './cacheFolders';

/** Puts a captured picture, given as base64 text, into a file for a while, and tells where it is. */
export function writePicture(base64: string, name: string) {
  const file = new File(Paths.cache, `${name}.png`);
  file.write(base64, { encoding: 'base64' });
  return file.uri;
}

function drop(copy: File | Directory) {
  try {
    copy.delete();
  } catch {
    // It has gone already.
  }
}

/** Deletes the copy of a picked picture that the phone has made for the application. The album keeps its own. */
export function dropPickedCopy(path: string) {
  if (path.startsWith(Paths.cache.uri)) drop(new File(path));
}

/** Where the phone puts what members pick and record, and what becomes of a picture when it is made smaller. */
const FOLDERS = ['ImagePicker', 'ImageManipulator', RECORDINGS];

/** Deletes all such files. */
export const dropPickedFiles = () => FOLDERS.forEach((name) => drop(new Directory(Paths.cache, name)));
