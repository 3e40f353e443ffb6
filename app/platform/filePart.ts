import { File, Paths } from 'expo-file-system';
import { blankLocation } from '../utils/blankLocation';
import { timeUUID } from '../utils/uuid';

export interface FilePart {
  path: string;
  name: string;
  type: string;
}

/**
 * A local file as a phone's form takes it. An `XMLHttpRequest` reads the file at `uri` while it sends, `fetch` asks for
 * its bytes.
 */
class LocalFile {
  constructor(
    readonly uri: string,
    readonly name: string,
    readonly type: string,
  ) {}

  // On the prototype, out of the way of `XMLHttpRequest`, which copies the fields and cannot pass on functions.
  bytes() {
    return new File(this.uri).bytes();
  }
}

/** The file itself, or a copy that does not tell where the picture was taken. */
async function withoutLocation(uri: string) {
  const bytes = await new File(uri).bytes();
  if (!blankLocation(bytes)) return uri;
  const copy = new File(Paths.cache, timeUUID());
  copy.write(bytes);
  return copy.uri;
}

/** Adds a local file to a form. */
export async function appendFile(form: FormData, field: string, { path, name, type }: FilePart) {
  const uri = await withoutLocation(path.startsWith('/') ? `file://${path}` : path);
  form.append(field, new LocalFile(uri, name, type) as unknown as Blob);
}
