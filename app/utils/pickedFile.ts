/** A file that the member chose, took or recorded. */
export interface PickedFile {
  /** A local path or address. */
  path: string;
  filename?: string;
  mime?: string;
  size?: number;
}

const afterLast = (text: string, mark: string) => text.slice(text.lastIndexOf(mark) + 1);

// In the browser a file's address tells nothing of its name.
const isBrowserAddress = (path: string) => /^(blob|data):/.test(path);

export function extensionOf({ path, filename, mime }: PickedFile) {
  if (!isBrowserAddress(path)) return afterLast(path, '.');
  if (filename?.includes('.')) return afterLast(filename, '.');
  const type = mime ?? /^data:([^;,]+)/.exec(path)?.[1] ?? 'image/jpeg';
  return type === 'image/jpeg' ? 'jpg' : afterLast(type, '/');
}

export const fileNameOf = (file: PickedFile) =>
  file.filename || (isBrowserAddress(file.path) ? `file.${extensionOf(file)}` : afterLast(file.path, '/'));
