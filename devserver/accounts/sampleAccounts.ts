/*
 * Fills the store with the sample members. Each account is first made by `createAccount` and then
 * completed by `accounts.change`, which builds on the profile that the first step gave. The place
 * in `samplePeople` decides the phone number and who is an editor, so a new order of that list
 * changes both. Each person's institution must exist in `institutions`.
 */
import { institutions } from '../groups/institutions';
import { departmentEntry, positions } from '../people/departments';
import { type Person, samplePeople } from '../people/samplePeople';
import { accounts, createAccount, hashPassword } from './accounts';

/** The account that a newcomer signs in with. The phone numbers of the other sample members follow this one. */
export const SAMPLE_ACCOUNT = { phone: '13800000001', password: 'Halvora#1' };

/**
 * Spreading `false` adds nothing, so others than editors get `CreatePost` alone.
 */
const permissionsOf = (isEditor: boolean) => ({
  CreatePost: true,
  ...(isEditor && { GroupWidePost: true, ManageOpportunity: true }),
});

/** Makes the account of a sample member, who can sign in with the phone number, or as an American with an address. */
export function addSamplePerson(person: Person, place: number, passwordHash: string) {
  const [id, en, zh, Gender, position, department, institutionId, more = {}] = person;
  const { Id, Name, Country, State, City } = institutions.get(institutionId)!.summary;
  const isAmerican = Country?.en === 'USA';
  // Place 2 gives the phone number 13800000003. Americans get an address instead, in which only
  // the first hyphen of the id becomes a dot.
  const { profile } = createAccount({
    id,
    phone: isAmerican ? undefined : String(Number(SAMPLE_ACCOUNT.phone) + place),
    email: isAmerican ? `${id.replace('-', '.')}@example.com` : undefined,
    country: isAmerican ? 'USA' : 'China',
  });
  const UserType = more.type ?? 'Physician';
  const isStudent = UserType === 'Student';
  // `Anna Maria Lee` gives `Anna` as the first name and `Maria Lee` as the last.
  const [first, ...last] = en.split(' ');
  return accounts.change(id, {
    passwordHash,
    profile: {
      ...profile,
      IncompleteInfo: false,
      Status: more.isUnverified ? 'UnVerified' : 'Verified',
      AvatarVersion: '1',
      PatientCareEnabled: UserType === 'Physician' && !more.isUnverified,
      UserPersonal: { FullName: en, DisplayName: { en, zh } },
      UserContext: {
        ...profile.UserContext,
        PermissionsHash: more.isUnverified ? {} : permissionsOf(place === 0 || Boolean(more.isExpert)),
      },
    },
    about: {
      UserType,
      Gender,
      FullName: { en, zh },
      ...(isAmerican && { FirstName: { en: first }, LastName: { en: last.join(' ') } }),
      Identities: more.isExpert ? [{ Type: 'Expert', IconFileName: 'kol_gold_level.png' }] : [],
      Position: positions[position],
      Department: departmentEntry(department),
      Specialty: departmentEntry(department),
      SubSpecialties: [departmentEntry(department)],
      [isStudent ? 'Education' : 'Affiliation']: { Id, Name },
      Country,
      State,
      City,
    },
  })!;
}

export function addSampleAccounts() {
  // Hashed once and handed on, so all sample accounts share one password and one hash.
  const passwordHash = hashPassword(SAMPLE_ACCOUNT.password);
  samplePeople.forEach((person, place) => addSamplePerson(person, place, passwordHash));
}
