export interface PhoneBookEntry {
  familyName: string;
  givenName: string;
  numbers: string[];
}
