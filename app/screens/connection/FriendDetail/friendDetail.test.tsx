/*
 * Renders the whole friend page against a mocked api and checks it by the texts a user sees. The
 * tests cover two pages mounted at once, an acceptance that fails, and the second reading after an
 * unblock. Answers are given out by hand or one at a time, so that each test fixes the order in
 * which they arrive.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { api } from '../../../services/api';
import { session } from '../../../services/session';
import { translationsReady } from '../../../services/translations';
import { renderScreen } from '../../../state/renderScreen';
import FriendDetail from './FriendDetail';

jest.mock('../../../services/api');

test('two profiles that lie one above the other keep apart, whatever comes late', async () => {
  await translationsReady;
  session.auth.token = 'token';
  // Holds the resolver of each pending profile under its member id, so that the test chooses when
  // each page gets its answer.
  const answers: Record<string, () => void> = {};
  jest.mocked(api.getProfile).mockImplementation(
    ({ mId }) =>
      new Promise((resolve) => {
        // Both ids are the same string, which lets the award mock below tell the members apart by
        // `uId`.
        answers[mId] = () => resolve({ MemberId: mId, UserId: mId, DisplayName: { en: `Dr ${mId}` } });
      }),
  );
  // Two awards for ann, none for ben: with no publications and empty lists, ben's page must fall
  // back to the tip.
  jest.mocked(api.getAwardSummary).mockImplementation(async ({ uId } = {}) => ({ Total: uId === 'ann' ? 2 : 0 }));
  jest.mocked(api.getPublicationSummary).mockResolvedValue({ Total: 0 });
  jest.mocked(api.follow).mockResolvedValue();
  jest.mocked(api.getSummary).mockResolvedValue({ FriendNum: 0 } as never);
  for (const list of [api.getActivities, api.getUserEducations, api.getUserProfessions]) {
    jest.mocked(list).mockResolvedValue([]);
  }
  renderScreen(
    <>
      {['ann', 'ben'].map((id) => (
        <View key={id} testID={id}>
          <FriendDetail id={id} />
        </View>
      ))}
    </>,
  );
  const page = (id: string) => within(screen.getByTestId(id));
  // Ben is answered first although ann was rendered first, so an answer landing on the wrong page
  // would show.
  await act(async () => answers.ben());
  await act(async () => answers.ann());

  page('ann').getByText(/^Dr ann/);
  page('ben').getByText(/^Dr ben/);
  await page('ann').findByText('Honors & Awards(2)');
  page('ben').getByText('User has not completed the profile');

  fireEvent.press(page('ann').getByText('Follow'));
  // An empty async `act` lets the pending promises and their state updates finish.
  await act(async () => undefined);
  page('ann').getByText('Following');
  page('ben').getByText('Follow');
});

test('a request whose acceptance has failed can be accepted again', async () => {
  await translationsReady;
  session.auth.token = 'token';
  jest
    .mocked(api.getProfile)
    .mockResolvedValue({ MemberId: 'eva', UserId: 'eva', RequesteedPending: true, RequestId: 'r' });
  jest.mocked(api.accept).mockRejectedValueOnce(new Error('offline'));
  renderScreen(<FriendDetail id="eva" />);
  fireEvent.press(await screen.findByText('Accept'));
  // Checked without waiting: the page takes the acceptance for granted at once, and the rejection
  // then brings the button back.
  screen.getByText('Message');
  await screen.findByText('Accept');
});

test('the page of a member who is unblocked tells again what the block has hidden', async () => {
  const member = { MemberId: 'cai', UserId: 'cai' };
  jest.mocked(api.getProfile).mockResolvedValueOnce({ ...member, Blocked: true });
  renderScreen(<FriendDetail id="cai" />);
  const unblock = await screen.findByText('Unblock');
  // Queued before the press, because unblocking reads the profile again. The first answer has no
  // name, so the name found below can only come from this one.
  jest.mocked(api.getProfile).mockResolvedValueOnce({ ...member, DisplayName: { en: 'Dr cai' } });
  fireEvent.press(unblock);
  await screen.findByText(/^Dr cai/);
  screen.getByText('Follow');
});
