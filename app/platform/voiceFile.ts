import { File, Paths } from 'expo-file-system';

/** Puts a recording into a file until it has been sent, and tells where it is. */
export function writeVoice(sound: Uint8Array, name: string) {
  const file = new File(Paths.cache, name);
  file.write(sound);
  return file.uri;
}

export function deleteVoice(path: string) {
  const file = new File(path);
  if (file.exists) file.delete();
}
