const PART = 0x8000;

/** Encodes bytes as base64 text, in parts: a function can take only so many arguments. */
export function toBase64(bytes: Uint8Array) {
  let text = '';
  for (let at = 0; at < bytes.length; at += PART) text += String.fromCharCode(...bytes.subarray(at, at + PART));
  return btoa(text);
}
