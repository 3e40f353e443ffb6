const PART = 0x8000;

/** Bytes as text. A long file is taken in parts: a function takes no more arguments than that. */
export function toBase64(bytes: Uint8Array) {
  let text = '';
  for (let at = 0; at < bytes.length; at += PART) text += String.fromCharCode(...bytes.subarray(at, at + PART));
  return btoa(text);
}
