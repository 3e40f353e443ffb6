import { config } from '../services/config';
import type * as phone from './phoneBook';

export const mayReadPhoneBook: typeof phone.mayReadPhoneBook = async () => true;

/** A browser has no phone book. The local server lends one, so that the import can be tried. Others do not. */
export const readPhoneBook: typeof phone.readPhoneBook = async () => {
  const reply = await fetch(`${config.baseUrl}/dev/phoneBook`);
  const book = await reply.json().catch(() => undefined);
  return Array.isArray(book) ? book : undefined;
};
