import { Contact, ContactField, requestPermissionsAsync } from 'expo-contacts';
import type { PhoneBookEntry } from './phoneBookEntry';

/** Asks the member once; afterwards the phone answers by itself. */
export const mayReadPhoneBook = async () => (await requestPermissionsAsync()).granted;

/** Nothing where there is no phone book. */
export async function readPhoneBook(): Promise<PhoneBookEntry[] | undefined> {
  const fields = [ContactField.FAMILY_NAME, ContactField.GIVEN_NAME, ContactField.PHONES] as const;
  const entries = await Contact.getAllDetails(fields);
  return entries.map(({ familyName, givenName, phones }) => ({
    familyName: familyName ?? '',
    givenName: givenName ?? '',
    numbers: (phones ?? []).map(({ number }) => number ?? ''),
  }));
}
