import { File } from 'expo-file-system';
import type { PickedFile } from '../utils/pickedFile';

/** Lets the member choose files of some kinds, each named by its MIME type. None come back when the member cancels. */
export async function pickDocuments(mimeTypes: readonly string[]): Promise<PickedFile[]> {
  const { result } = await File.pickFileAsync({ mimeTypes: [...mimeTypes], multipleFiles: true });
  return (result ?? []).map(({ uri, name, size }) => ({ path: uri, filename: name, size }));
}
