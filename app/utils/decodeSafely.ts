/** Undoes percent-encoding. A text that is not encoded stays as it is. */
export function decodeSafely(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
