import { File, Paths } from 'expo-file-system';

/** Puts a captured picture, given as base64 text, into a file for a while, and tells where it is. */
export function writePicture(base64: string, name: string) {
  const file = new File(Paths.cache, `${name}.png`);
  file.write(base64, { encoding: 'base64' });
  return file.uri;
}

/** Deletes the copy of a picked picture that the phone has made for the application. The album keeps its own. */
export function dropPickedCopy(path: string) {
  if (!path.startsWith(Paths.cache.uri)) return;
  try {
    new File(path).delete();
  } catch {
    // It has gone already.
  }
}
