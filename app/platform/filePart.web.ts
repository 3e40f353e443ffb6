import { blankLocation } from '../utils/blankLocation';
import type { FilePart } from './filePart';

/** Adds a local file to a form, for which the browser needs its content. The file does not tell where it was taken. */
export async function appendFile(form: FormData, field: string, { path, name }: FilePart) {
  const file = await (await fetch(path)).blob();
  const bytes = new Uint8Array(await file.arrayBuffer());
  blankLocation(bytes);
  form.append(field, new Blob([bytes], { type: file.type }), name);
}

/** `appendFile` has blanked the place already. */
export const withoutLocation = <Result>(path: string, send: (path: string) => Promise<Result>) => send(path);
