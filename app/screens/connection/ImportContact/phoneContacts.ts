import type { PhoneBookEntry } from '../../../platform/phoneBookEntry';
import type { MatchedMember, PhoneContact } from '../../../state/connection/serverRequests';
import { isWorthSearching } from '../../../components/Search/useSearchKit';

/** Shorter ones are no numbers of persons. */
const LEAST_DIGITS = 9;

export interface NonMember {
  ContactFullName: string;
  PhoneNumber: string;
}
/** Somebody of the phone book: a member, or somebody who can be invited. */
export type ImportedContact = MatchedMember | NonMember;

export const isMember = (contact: ImportedContact): contact is MatchedMember => 'MemberId' in contact;

/** What the server is told of the phone book: an entry for each number. */
export const phoneContactsOf = (book: readonly PhoneBookEntry[]): PhoneContact[] =>
  book.flatMap(({ familyName, givenName, numbers }) => {
    const FullName = familyName === givenName ? familyName : familyName + givenName;
    return numbers
      .map((number) => number.replace(/\D/g, ''))
      .filter((digits) => digits.length >= LEAST_DIGITS)
      .map((digits) => ({ FullName, Number: digits }));
  });

/** The contacts whose names contain the text. A single Latin letter is too little to filter by. */
export const searchContacts = (contacts: readonly ImportedContact[], text: string) =>
  isWorthSearching(text) ? contacts.filter(({ ContactFullName = '' }) => ContactFullName.includes(text)) : contacts;
