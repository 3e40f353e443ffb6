import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { GET_MAIN_FEED_SUGGESTS } from '../../state/feeds/actions';
import { action } from '../../state/requests';
import { settle, signedInStore } from '../../state/testStore';
import { showRootToast } from '../../utils/rootToast';
import { FeedSuggestModule } from './FeedSuggestModule';
import { GroupSuggest } from './GroupSuggest';

jest.mock('../../services/api');
jest.mock('../../navigations/navigation', () => ({ openScene: jest.fn(), isShownRoute: () => true }));
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const members = (...ids: string[]) =>
  ids.map((id) => ({ UserId: id, MemberId: `m${id}`, DisplayName: { en: `Dr ${id}` } }));

function showSuggested(Module: typeof FeedSuggestModule) {
  const store = signedInStore();
  const data = { Connection: members('1', '2', '3'), Group: [{ kqvId: 'g1', Name: { en: 'Harbour Hospital' } }] };
  store.dispatch(action(GET_MAIN_FEED_SUGGESTS.SUCCESS, { data }));
  render(
    <Provider store={store as never}>
      <Module moduleTitle="Suggested" language="en" />
    </Provider>,
  );
}

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.clearAllMocks();
  session.auth.token = 'token';
});

test('a followed member gives way to another, and the profile opens only when the follow succeeded', async () => {
  jest.mocked(api.getFollowSuggests).mockResolvedValueOnce(members('4')).mockResolvedValueOnce([]);
  jest.mocked(api.follow).mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error('Too many'));
  showSuggested(FeedSuggestModule);
  const follow = async () => {
    fireEvent.press(screen.getByTestId('suggest_friend_follow_0'));
    await act(settle);
  };
  await follow();
  expect(screen.queryByText('Dr 1')).toBeNull();
  expect(screen.getByText('Dr 4')).toBeTruthy();
  expect(openScene).toHaveBeenCalledWith('friendDetail', expect.objectContaining({ id: 'm1', alertFollowMsg: true }));
  await follow();
  expect(api.follow).toHaveBeenLastCalledWith({ MemberIdToFollow: 'm2' });
  expect(showRootToast).toHaveBeenCalledWith('Too many', true);
  expect(openScene).toHaveBeenCalledTimes(1);
});

test('a followed institution shows at once, and turns back when the server refuses', async () => {
  jest.mocked(api.followGroup).mockRejectedValueOnce(new Error('No'));
  showSuggested(GroupSuggest);
  fireEvent.press(screen.getByText('Follow'));
  expect(screen.getByText('Following')).toBeTruthy();
  await act(settle);
  expect(screen.getByText('Follow')).toBeTruthy();
});
