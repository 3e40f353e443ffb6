import type { FilePart } from './filePart';

/** Adds a local file to a form, for which the browser needs its content. */
export async function appendFile(form: FormData, field: string, { path, name }: FilePart) {
  const response = await fetch(path);
  form.append(field, await response.blob(), name);
}
