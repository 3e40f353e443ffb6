import { Directory, File, Paths } from 'expo-file-system';
import { blankLocation } from '../utils/blankLocation';
import { timeUUID } from '../utils/uuid';

export interface FilePart {
  path: string;
  name: string;
  type: string;
}

const addressOf = (path: string) => (path.startsWith('/') ? `file://${path}` : path);

/** A local file as a phone's form takes it: `fetch` asks for its bytes, which do not tell where a picture was taken. */
class LocalFile {
  constructor(
    readonly uri: string,
    readonly name: string,
    readonly type: string,
  ) {}

  // On the prototype, out of the way of `XMLHttpRequest`, which copies the fields and cannot pass on functions.
  async bytes() {
    const bytes = await new File(this.uri).bytes();
    blankLocation(bytes);
    return bytes;
  }
}

/** Adds a local file to a form. */
export async function appendFile(form: FormData, field: string, { path, name, type }: FilePart) {
  form.append(field, new LocalFile(addressOf(path), name, type) as unknown as Blob);
}

const copies = new Directory(Paths.cache, 'beingSent');
try {
  // An application that ended while it was sending has left them.
  if (copies.exists) copies.delete();
} catch {
  // The phone empties this place, too.
}

/**
 * An `XMLHttpRequest` reads a form's file by itself while it sends. If the picture names the place where it was taken,
 * `send` gets a copy without that place, which is deleted afterwards.
 */
export async function withoutLocation<Result>(path: string, send: (path: string) => Promise<Result>) {
  const bytes = await new File(addressOf(path)).bytes();
  if (!blankLocation(bytes)) return send(path);
  copies.create({ idempotent: true, intermediates: true });
  const copy = new File(copies, timeUUID());
  copy.write(bytes);
  try {
    return await send(copy.uri);
  } finally {
    if (copy.exists) copy.delete();
  }
}
