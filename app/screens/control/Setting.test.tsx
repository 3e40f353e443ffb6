/*
 * Checks when the settings screen asks before it logs out. Each case puts one key into storage,
 * renders the screen for the user 'lin' and presses the log-out row; the texts on the screen and
 * the actions in the store then tell whether a question came first.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../components/Overlay/overlay';
import { translationsReady } from '../../services/translations';
import { LOGOUT_USER } from '../../state/accounts/actions';
import type { FeedItem } from '../../state/feeds/feedItem';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import Setting from './Setting';

jest.mock('../../services/api');

/**
 * Gives back a function instead of a boolean, because it reads the store anew at each call: false
 * while the dialog is open, true once its right button is pressed.
 */
async function logOut(keptKey: string, followFeedList: FeedItem[] = []) {
  await AsyncStorage.setItem(keptKey, 'sealed');
  const store = renderScreen(
    <OverlayHost>
      <Setting />
    </OverlayHost>,
    { users: { userId: 'lin' }, feeds: { followFeedList } },
  );
  await act(async () => void fireEvent.press(screen.getByTestId('me_logout')));
  await act(settle);
  return () => store.types().includes(LOGOUT_USER.REQUEST);
}

beforeAll(() => translationsReady);
// Without this, a key kept by one case would still raise a question in the next.
afterEach(() => AsyncStorage.clear());

test.each([
  ['keptText.lin.unsent.PRE_ADD_MESSAGE_SUCCESS', 'Unsent messages in chats'],
  ['keptText.lin.conclusion.42', 'Texts and forms that you have begun'],
])('whoever has %s is asked before it goes with the log-out', async (key, question) => {
  const isOut = await logOut(key);
  screen.getByText(question);
  expect(isOut()).toBe(false);
  fireEvent.press(screen.getByTestId('dialog_right_btn'));
  expect(isOut()).toBe(true);
});

test('a post for followers whose picture is still being stored is named, too', async () => {
  const isOut = await logOut('keptText.lin.unanswered', [{ FeedItemId: 'preview', sending: true }]);
  screen.getByText('Unsent posts');
  expect(isOut()).toBe(false);
});

// The first key carries another user's id. The last is the key of the test above, but here without
// a post in the followers' feed.
test.each(['keptText.chen.conclusion.42', 'keptText.lin.award.new.lastTry', 'keptText.lin.unanswered'])(
  'nobody is asked because of %s',
  async (key) => expect((await logOut(key))()).toBe(true),
);
