import { Directory, File, Paths } from 'expo-file-system';
import { RECORDINGS } from './cacheFolders';

/** Puts a recording into a file until it has been sent, and tells where it is. */
export function writeVoice(sound: Uint8Array<ArrayBuffer>, name: string) {
  const folder = new Directory(Paths.cache, RECORDINGS);
  folder.create({ idempotent: true, intermediates: true });
  const file = new File(folder, name);
  file.write(sound);
  return file.uri;
}

export function deleteVoice(path: string) {
  const file = new File(path);
  if (file.exists) file.delete();
}
