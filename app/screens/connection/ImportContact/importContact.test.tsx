/*
 * Checks the phone book import at two levels: the pure functions that clean numbers and search
 * names, and the rendered screen with api and phone book mocked. The screen test walks through
 * adding, accepting and inviting in one go. It then searches, to see that each result stays with
 * its person when the rows move.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { mayReadPhoneBook, readPhoneBook } from '../../../platform/phoneBook';
import { api } from '../../../services/api';
import { translationsReady } from '../../../services/translations';
import { renderScreen } from '../../../state/renderScreen';
import ImportContact from './ImportContact';
import { phoneContactsOf, searchContacts } from './phoneContacts';

jest.mock('../../../services/api');
jest.mock('../../../platform/phoneBook', () => ({ mayReadPhoneBook: jest.fn(), readPhoneBook: jest.fn() }));

test('each number goes out as digits, under the whole name of its entry', () => {
  // After stripping, `0571 555` has 7 digits and `12345678` has 8, so both fall below the least of
  // 9, while `123456789` just passes. Equal family and given names are written once, and an entry
  // without numbers yields nothing.
  const book = [
    { familyName: '王', givenName: '芳', numbers: ['+86 138-0000-0002', '0571 555'] },
    { familyName: 'Moreau', givenName: 'Moreau', numbers: ['(802) 555-0143', '12345678', '123456789'] },
    { familyName: '', givenName: '', numbers: [] },
  ];
  expect(phoneContactsOf(book)).toEqual([
    { FullName: '王芳', Number: '8613800000002' },
    { FullName: 'Moreau', Number: '8025550143' },
    { FullName: 'Moreau', Number: '123456789' },
  ]);
});

test('one Latin letter leaves nobody out, one Chinese character does', () => {
  // All share one number, which does no harm because the search looks at names only.
  const contacts = ['Li Na', '李娜', 'LI Wei'].map((ContactFullName) => ({ ContactFullName, PhoneNumber: '1' }));
  const found = (text: string) => searchContacts(contacts, text).map(({ ContactFullName }) => ContactFullName);
  // The empty text and `L` filter nothing and leave all 3. `Li` finds only `Li Na`, since case
  // matters and `LI Wei` differs.
  expect(['', 'L', 'Li', '李'].map((text) => found(text).length)).toEqual([3, 3, 1, 1]);
});

const member = (MemberId: string, ConnectionStatus: string) => ({
  MemberId,
  UserId: MemberId,
  ContactFullName: MemberId,
  DisplayName: { en: MemberId },
  ConnectionStatus,
  RequestId: `request-${MemberId}`,
});
const settled = () => act(async () => undefined);

test('what was done stays with the person it was done for', async () => {
  await translationsReady;
  jest.mocked(mayReadPhoneBook).mockResolvedValue(true);
  // The book may be empty here: the people shown come from the mocked answer below, whatever was
  // sent.
  jest.mocked(readPhoneBook).mockResolvedValue([]);
  jest.mocked(api.checkFriendsByPhoneContacts).mockResolvedValue({
    Users: [member('Ann Lee', 'None'), member('Ben Ott', 'Received'), member('Cy Ray', 'Ignored')],
    NonUser: [
      { ContactFullName: 'Dee Fox', PhoneNumber: '111111111' },
      { ContactFullName: 'Eve Fox', PhoneNumber: '222222222' },
    ],
  });
  // Refused once only, to see the row go from waiting back to its button.
  jest.mocked(api.addFriend).mockRejectedValueOnce(new Error('refused'));
  jest.mocked(api.accept).mockResolvedValue();
  jest.mocked(api.inviteByPhone).mockResolvedValue();
  renderScreen(<ImportContact />);
  // Permission, book and match are awaited one after another, hence more than one round.
  await settled();
  await settled();
  const row = (index: number) => within(screen.getByTestId(`contact_card_${index}`));

  fireEvent.press(row(0).getByText('Add'));
  // Looked for before anything has settled, since the request is noted ahead of its answer.
  row(0).getByText('Waiting');
  fireEvent.press(row(1).getByText('Accept'));
  await settled();
  // The refused request can be sent again.
  row(0).getByText('Add');
  row(1).getByText('Accepted');
  expect(row(2).queryByText(/Add|Accept|Waiting/)).toBeNull();

  // Three members take the places 0 to 2, so the first person to invite stands at 3.
  fireEvent.press(within(screen.getByTestId('invite_card_3')).getByText('Invite'));
  await settled();
  // Eve now has place 0 and must not have taken over the invitation sent to Dee. Searching for
  // `Fox` brings Dee back to that place, still marked.
  fireEvent.changeText(screen.getByPlaceholderText('Search Contacts'), 'Eve');
  within(screen.getByTestId('invite_card_0')).getByText('Invite');
  fireEvent.changeText(screen.getByPlaceholderText('Search Contacts'), 'Fox');
  within(screen.getByTestId('invite_card_0')).getByText('Invited');
});
