import { api } from '../../services/api';
import { catchSagaMessage } from '../../services/errorReporting';
import { uploadMutipleImages } from '../../services/uploads/uploadFiles';
import { endExpiredSession, logout } from '../accounts/actions';
import { addNewMainFeedItemNumber } from '../notifications/actions';
import { action } from '../requests';
import { settle, signedInStore } from '../testStore';
import * as feed from './actions';
import type { FeedItem } from './feedItem';
import { unsentPosts } from './unsentPosts';

jest.mock('../../services/api');
jest.mock('../../services/analytics', () => ({ analytics: { onEvent: jest.fn(), profileSignOff: jest.fn() } }));
jest.mock('../../services/errorReporting', () => ({ catchSagaMessage: jest.fn() }));
jest.mock('../../services/uploads/uploadFiles', () => ({ uploadMutipleImages: jest.fn() }));
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const items = (count: number) => Array.from({ length: count }, (_, at): FeedItem => ({ FeedItemId: `item${at}` }));

/** An operation whose replies the test gives, in the order that it likes. */
function answerByHand(operation: keyof typeof api) {
  const calls: { params: unknown; reply(value: unknown): Promise<unknown> }[] = [];
  jest.mocked(api[operation] as () => Promise<unknown>).mockImplementation(
    (...[params]: unknown[]) =>
      new Promise((resolve) => {
        calls.push({ params, reply: (value) => (resolve(value), settle()) });
      }),
  );
  return calls;
}

beforeEach(() => jest.clearAllMocks());

test('a page of the main feed starts below what is held and what was announced', async () => {
  const store = signedInStore();
  jest.mocked(api.getMainFeed).mockResolvedValue(items(25));
  store.dispatch(feed.getFeeds({ skip: 0, rf: true }));
  await settle();
  for (let count = 0; count < 3; count++) store.dispatch(addNewMainFeedItemNumber());
  store.dispatch(feed.getFeeds());
  await settle();
  expect(jest.mocked(api.getMainFeed).mock.calls.map(([params]) => params)).toMatchObject([
    { skip: 0, rf: true },
    { skip: 28 },
  ]);
  expect(store.getState().feeds.dataList).toHaveLength(50);
  expect(store.getState().notification.newMainFeedCount).toBe(3);
});

test('a reply that lacks its list has an empty one', async () => {
  jest.mocked(api.getTaggedNewsFeed).mockResolvedValue([]);
  for (const read of [api.getMainFeed, api.getMainFeedSuggests, api.getHotTag, api.getComments]) {
    jest.mocked(read).mockResolvedValue({} as never);
  }
  const store = signedInStore();
  store.dispatch(feed.getFeeds());
  store.dispatch(feed.getHomeTabNews({ TagId: 'tab' }));
  store.dispatch(feed.getMainFeedSuggests());
  store.dispatch(feed.getHotTag({ skip: 0 }));
  store.dispatch(feed.getComments({ fId: 'a' }));
  await settle();
  expect(store.types().filter((type) => type.includes('FAILURE'))).toEqual([]);
  expect(store.getState().feeds).toMatchObject({ newsDataListObj: { tab: { rows: [], status: 'FINISH' } } });
});

test('a feed that arrives after the sign-out is nobody’s', async () => {
  const store = signedInStore();
  const calls = answerByHand('getMainFeed');
  store.dispatch(feed.getFeeds({ skip: 0 }));
  store.dispatch(logout());
  await calls[0].reply(items(3));
  expect(store.getState().feeds.dataList).toEqual([]);
});

test('likes of different items do not drop each other, repeated ones of an item do', async () => {
  const store = signedInStore();
  store.dispatch(action(feed.GET_FEEDS.SUCCESS, { rows: items(2), skip: 0, isLast: true }));
  const calls = answerByHand('likePost');
  for (const id of ['item0', 'item1', 'item1']) store.dispatch(feed.like(id));
  for (const { params, reply } of calls) await reply({ EntityId: (params as { FeedItemId: string }).FeedItemId });
  const { dataList, ownLikes } = store.getState().feeds;
  expect(dataList).toMatchObject([{ LikeCount: 1 }, { LikeCount: 1 }]);
  expect(ownLikes).toEqual({});
});

test.each([
  ['counts when the item tells of it', true, 1],
  ['is taken back when the item does not', false, 0],
])('a like that got no answer %s', async (_, ILiked, likes) => {
  const store = signedInStore();
  store.dispatch(action(feed.GET_FEEDS.SUCCESS, { rows: items(1), skip: 0, isLast: true }));
  jest.mocked(api.likePost).mockRejectedValueOnce(new Error('lost'));
  jest.mocked(api.getFeedItemDetailInfo).mockResolvedValueOnce({ ILiked });
  store.dispatch(feed.like('item0'));
  await settle();
  const { dataList, ownLikes } = store.getState().feeds;
  expect([dataList[0].LikeCount ?? 0, ownLikes]).toEqual([likes, {}]);
});

describe('posting', () => {
  const picture = { path: 'file:///a.jpg', fileFullName: 'static/a.jpg' };

  test('a second post waits for the first', async () => {
    const store = signedInStore();
    const calls = answerByHand('savePost');
    store.dispatch(feed.createPost([picture], { Content: 'one' }, 10));
    store.dispatch(feed.createPost(undefined, { Content: 'two', RepGroupId: 'g', GroupWidePost: true }, 0));
    await settle();
    expect(calls.map(({ params }) => params)).toEqual([{ Content: 'one' }]);
    await calls[0].reply({ FeedItemId: '1' });
    await calls[1].reply({ FeedItemId: '2' });
    const { followFeedList, dataList, startPost } = store.getState().feeds;
    expect([followFeedList, dataList, startPost]).toEqual([
      [{ FeedItemId: '2' }, { FeedItemId: '1' }],
      [{ FeedItemId: '2' }],
      false,
    ]);
    expect(store.types().filter((type) => /CREATE_(PERSONAL|GROUP)/.test(type))).toEqual([
      'CREATE_PERSONAL_FEED_SUCCESS',
      'CREATE_GROUP_FEED_SUCCESS',
    ]);
  });

  test('the record of a repost takes the place of its preview, which goes when it fails', async () => {
    const store = signedInStore();
    const share = { FeedItemId: 'a', Note: 'note' };
    const preview = { FeedItemId: 'preview' };
    const mine = { FeedItemId: 'mine', OriginalId: 'a', ActivityNote: 'note', ActivityDate: new Date().toISOString() };
    jest.mocked(api.getUserCreatedAndSharedFeeds).mockResolvedValue([mine]);
    jest.mocked(api.sharePost).mockRejectedValueOnce(new Error('lost'));
    for (const list of [[], [mine]]) {
      store.dispatch(feed.sharePost(share, preview));
      expect(store.getState().feeds.followFeedList).toMatchObject([preview]);
      await settle();
      expect(store.getState().feeds.followFeedList).toEqual(list);
    }
  });

  test('without its pictures a post is not sent', async () => {
    const store = signedInStore();
    const refusal = new Error('refused');
    jest.mocked(uploadMutipleImages).mockRejectedValueOnce(refusal);
    store.dispatch(feed.createPost([picture], { Content: 'one' }, 10));
    await settle();
    expect(api.savePost).not.toHaveBeenCalled();
    expect(store.given.at(-1)).toMatchObject({ type: 'CREATE_POST_FAILURE' });
    expect(store.getState().feeds.error).toBeInstanceOf(Error);
    expect(jest.mocked(catchSagaMessage).mock.calls).toEqual([
      ['uploadMutipleImages', refusal],
      ['savePost', expect.any(Error)],
    ]);
  });

  test('posts that failed or were on their way when the session ended are there after the next sign-in', async () => {
    const store = signedInStore({ users: { userId: 'lin' } });
    jest.mocked(api.savePost).mockRejectedValueOnce(new Error('refused'));
    store.dispatch(feed.createPost([picture], { Content: 'failed' }, 10));
    await settle();
    answerByHand('savePost');
    store.dispatch(feed.createPost([picture], { Content: 'on its way' }, 10));
    await settle();
    store.dispatch(endExpiredSession());
    await settle();
    expect(unsentPosts.get('lin')).toEqual(
      ['failed', 'on its way'].map((Content) => ({ images: [picture], data: { Content } })),
    );
  });
});
