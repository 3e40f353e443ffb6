import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { OverlayHost } from '../../../components/Overlay/overlay';
import { api } from '../../../services/api';
import { RequestError } from '../../../services/api/http';
import { loadAgain } from '../../../services/api/losses';
import { translationsReady } from '../../../services/translations';
import { BLOCK_FRIEND } from '../../../state/connection/actions';
import { renderScreen } from '../../../state/renderScreen';
import { action } from '../../../state/requests';
import { showError } from '../../../utils/rootToast';
import FeedItemDetail from './FeedItemDetail';

jest.mock('../../../services/api');
jest.mock('../../../utils/rootToast');

const lost = new RequestError('Network Error');
const refusal = new RequestError('This item has been removed', 200);
const author = { UserId: 'lin', MemberId: 'lin' };
const post = { FeedItemId: 'post', EntityType: 'Post', ContentSummary: 'Knees first', Creator: author };
const { getFeedItemDetail, getFeedItemDetailInfo, getComments, deleteMyComment, getGroup, isFollowedByMe } =
  jest.mocked(api);

beforeEach(async () => {
  jest.clearAllMocks();
  await translationsReady;
  getFeedItemDetail.mockResolvedValue(post);
  getFeedItemDetailInfo.mockResolvedValue({ LikeCount: 2 });
  getComments.mockResolvedValue({ Comments: [{ ...author, kqvId: 'c', Text: 'Agreed', CanDelete: true }], Total: 1 });
});

const open = async (props: { row?: typeof post } = { row: post }) => {
  const store = renderScreen(
    <>
      <FeedItemDetail FeedItemId="post" {...props} />
      <OverlayHost>{null}</OverlayHost>
    </>,
    { feeds: { dataList: [post] }, settings: { isConnected: true } },
  );
  await screen.findByText('Agreed');
  return { ...store, listed: () => store.getState().feeds.dataList };
};

test.each([
  ['from its row', { row: post }],
  ['from a link', {}],
])('a post opened %s asks once whether the author is followed', async (_, props) => {
  isFollowedByMe.mockResolvedValue(true);
  await open(props);
  await screen.findByText('Following');
  expect(isFollowedByMe.mock.calls).toEqual([[{ mId: 'lin' }]]);
});

test('nobody is offered to follow an institution before it is known whether they do', async () => {
  const row = { ...post, CreatorType: 'Institution' as const, Institution: { Id: 'haiyun' } };
  getFeedItemDetail.mockResolvedValue(row);
  let answer = () => {};
  getGroup.mockReturnValueOnce(
    new Promise((resolve) => (answer = () => resolve({ kqvId: 'haiyun', FollowingGroup: true }))),
  );
  await open({ row });
  await act(async () => undefined);
  expect(screen.queryByText('Follow')).toBeNull();
  await act(async () => answer());
  screen.getByText('Following');
  expect(getGroup).toHaveBeenCalledTimes(1);
});

test('only a refusal reads as removed: a post that could not be opened stays, and can be tried again', async () => {
  getFeedItemDetail.mockRejectedValueOnce(lost).mockRejectedValueOnce(refusal);
  const { listed } = await open();
  screen.getByText('Knees first');
  expect(listed()).toHaveLength(1);

  fireEvent.press(screen.getByText('Loading failed'));
  await screen.findByText('This item has been removed');
  expect(listed()).toEqual([]);
});

test('what hung without a connection says nothing once the post has been read', async () => {
  let lose = () => {};
  getFeedItemDetail.mockReturnValueOnce(new Promise((_, reject) => (lose = () => reject(lost))));
  await open();
  await act(async () => loadAgain());
  await act(async () => lose());
  expect(getFeedItemDetail).toHaveBeenCalledTimes(2);
  expect(showError).not.toHaveBeenCalledWith(lost);
});

test('the post of a member who was blocked on a page above is gone', async () => {
  const { dispatch } = await open();
  act(() => void dispatch(action(BLOCK_FRIEND.SUCCESS, { mid: 'lin' })));
  screen.getByText('This item has been removed');
});

test('a refresh tells the lists, and one that gets lost keeps the post and its comments', async () => {
  const { listed } = await open();
  const refresh = () => act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await refresh();
  expect(listed()).toMatchObject([{ LikeCount: 2 }]);
  getFeedItemDetailInfo.mockRejectedValueOnce(lost).mockRejectedValueOnce(refusal);
  getComments.mockRejectedValueOnce(lost);
  await refresh();
  screen.getByText('Knees first');
  screen.getByText('Agreed');
  await refresh();
  screen.getByText('This item has been removed');
});

test('a comment comes back to its place when it could not be deleted', async () => {
  await open();
  let lose = () => {};
  deleteMyComment.mockReturnValueOnce(new Promise((_, reject) => (lose = () => reject(lost))));
  fireEvent.press(screen.getByTestId('comment_more'));
  fireEvent.press(await screen.findByText('Delete'));
  await waitFor(() => expect(deleteMyComment).toHaveBeenCalled());
  await act(async () => undefined);
  expect(screen.queryByText('Agreed')).toBeNull();
  await act(async () => lose());
  screen.getByText('Agreed');
  screen.getByText('Comment 1');
});
