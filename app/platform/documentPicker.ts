import { getDocumentAsync } from 'expo-document-picker';
import type { PickedFile } from '../utils/pickedFile';

/** Lets the member choose files of some kinds, each named by its MIME type. None come back when the member cancels. */
export async function pickDocuments(mimeTypes: readonly string[]): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({ type: [...mimeTypes], multiple: true, copyToCacheDirectory: false });
  return (assets ?? []).map(({ uri, name, mimeType, size }) => ({ path: uri, filename: name, mime: mimeType, size }));
}
