import { decodeSafely } from './decodeSafely';

/** A name for a downloaded file, from the last part of its address. It never leads out of the folder it is put in. */
export function fileNameFromAddress(address: string) {
  const segment =
    address
      .replace(/[?#].*/s, '')
      .split('/')
      .at(-1) ?? '';
  const name = decodeSafely(segment).replace(/[/\\\p{Cc}]/gu, '_');
  return ['', '.', '..'].includes(name) ? `${Date.now()}` : name;
}
