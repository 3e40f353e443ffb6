import { File } from 'expo-file-system';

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
  readonly uri: string;

  constructor(
    path: string,
    readonly name: string,
    readonly type: string,
  ) {
    this.uri = path.startsWith('/') ? `file://${path}` : path;
  }

  // On the prototype, out of the way of `XMLHttpRequest`, which copies the fields and cannot pass on functions.
  bytes() {
    return new File(this.uri).bytes();
  }
}

/** Adds a local file to a form. */
export async function appendFile(form: FormData, field: string, { path, name, type }: FilePart) {
  form.append(field, new LocalFile(path, name, type) as unknown as Blob);
}
