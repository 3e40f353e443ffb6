import type * as phone from './phoneBook';

/** A browser has none that a page could read. */
export const hasPhoneBook: typeof phone.hasPhoneBook = false;
export const mayReadPhoneBook: typeof phone.mayReadPhoneBook = async () => false;
export const readPhoneBook: typeof phone.readPhoneBook = async () => [];
