/*
 * Tests the screen that picks chats to share with, against a mocked server. The first test follows
 * the rows through a search: the store's matches at once, the server's after a delay, and no
 * change when the store loads again. The second picks a group and a chat between two, and compares
 * the avatars.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { UserAvatar } from '../../components/UserAvatar';
import { api } from '../../services/api';
import { SHARE_TYPE } from '../../services/constants/share';
import { translationsReady } from '../../services/translations';
import { getSessions } from '../../state/messages/actions';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import SelectChat from './SelectChat';

jest.mock('../../services/api');

/**
 * The name serves as session id, user id and display name, so equal names mean the same chat.
 */
const chatWith = (name: string) => ({ SessionId: name, users: [{ uid: name, displayName: { en: name } }] });

test('a chat to share with is found however far down it stands, and what arrives meanwhile changes no row', async () => {
  await translationsReady;
  // Fake timers let the test stop before the search is sent and then step past its delay.
  jest.useFakeTimers();
  // A request with st is a search and brings Bai Lu, and one without it brings Chen Wei. Bai Ya is
  // in both answers, which shows whether a chat that comes twice is listed twice.
  jest
    .mocked(api.getSessions)
    .mockImplementation(async ({ st } = {}) => ({ Sessions: [st ? 'Bai Lu' : 'Chen Wei', 'Bai Ya'].map(chatWith) }));
  const { dispatch } = renderScreen(
    <SelectChat data={{}} shareKey="FeedItemId" fn="shareToChatSession" shareType={SHARE_TYPE.Activity} />,
  );
  const shown = () => screen.queryAllByRole('checkbox').map(({ props }) => props.accessibilityLabel);
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(shown()).toEqual(['Chen Wei', 'Bai Ya']);

  fireEvent.changeText(screen.getByPlaceholderText('Search'), 'bai');
  // No time has passed since the typing, so this row can only come from the store.
  expect(shown()).toEqual(['Bai Ya']);
  await act(() => jest.advanceTimersByTimeAsync(400));
  // The store's chat keeps its place, the server's new one follows, and Bai Ya stands there once.
  expect(shown()).toEqual(['Bai Ya', 'Bai Lu']);
  // Loads the store's chats again while the search is still on the screen.
  await act(async () => void dispatch(getSessions({ skip: 0 })));
  expect(shown()).toEqual(['Bai Ya', 'Bai Lu']);
  // The next test waits with settle and needs the real clock.
  jest.useRealTimers();
});

test('a group has the face of none of its members', async () => {
  // Each photo is named after its user, so the avatars below tell whose face is shown.
  const users = ['chen', 'song'].map((uid) => ({ uid, photo: uid }));
  const Sessions = [
    { SessionId: 'group', users },
    { SessionId: 'two', direct: true, users: users.slice(1) },
  ];
  jest.mocked(api.getSessions).mockResolvedValue({ Sessions });
  renderScreen(<SelectChat data={{}} shareKey="FeedItemId" fn="shareToChatSession" shareType={SHARE_TYPE.Activity} />);
  await act(settle);
  for (const row of screen.getAllByRole('checkbox')) fireEvent.press(row);
  fireEvent.press(screen.getByText('Done(2/9)'));
  const faces = screen.UNSAFE_getAllByType(UserAvatar).map(({ props }) => props.avatar);
  // In the list, and in the question whether to send it.
  expect(faces).toEqual([undefined, 'song', undefined, 'song']);
});
