import { action } from '../requests';
import { RESTORE_STATE } from '../restore';
import * as feed from './actions';
import { nextCommentSkip } from './feedComment';
import type { FeedItem } from './feedItem';
import type { FeedsState } from './feedsState';
import { feeds } from './slice';

type Given = Parameters<typeof feeds>[1];

const items = (count: number, prefix = 'item') =>
  Array.from({ length: count }, (_, at): FeedItem => ({ FeedItemId: `${prefix}${at}` }));
const after = (actions: Given[], from: Partial<FeedsState> = {}) =>
  actions.reduce(feeds, { ...feeds(undefined, { type: '' }), ...from });

test('a page replaces the main feed only when the first one was asked for', () => {
  const page = (count: number, skip?: number) => action(feed.GET_FEEDS.SUCCESS, { list: items(count, 'new'), skip });
  const result = ({ dataList, canLoadFeed, hasLoadNewFeed }: FeedsState) => [
    dataList.length,
    canLoadFeed,
    hasLoadNewFeed,
  ];
  const held = { dataList: items(25) };
  expect(result(after([page(25, 0)], held))).toEqual([25, true, true]);
  expect(result(after([page(24)], held))).toEqual([49, false, false]);
  expect(result(after([page(25)]))).toEqual([25, true, true]);
});

test('a start shows the first page of the last feed', () => {
  const restored = (count: number) =>
    after([action(RESTORE_STATE, { saved: { feeds: { dataList: items(count), homeGrid: [{ kqvId: 'g' }] } } })]);
  expect(restored(30)).toMatchObject({ canLoadFeed: true, homeGrid: [{ kqvId: 'g' }], homePageTags: [] });
  expect(restored(30).dataList).toHaveLength(25);
  expect(restored(10)).toMatchObject({ canLoadFeed: false });
});

describe('what is done to an item shows in every list', () => {
  const item = { FeedItemId: 'a', LikeCount: 0, CommentCount: 1 };
  const lists = { dataList: [item, item], followFeedList: [{ FeedItemId: 'a' }], newsDataListObj: { tab: [item] } };
  const comment = { kqvId: 'c', UserId: 'u', MemberId: 'm' };

  test.each<[string, Given, object[]]>([
    [
      'a like, on the first copy',
      action(feed.LIKE_POST.SUCCESS, { item: { EntityId: 'a' } }),
      [{ LikeCount: 1, ILiked: true }, { LikeCount: 0 }, { LikeCount: 1 }, { LikeCount: 1 }],
    ],
    [
      'an unlike, never below none',
      action(feed.UN_LIKE_POST.SUCCESS, { item: { EntityId: 'a' } }),
      [{ LikeCount: 0, ILiked: false }, {}, { LikeCount: 0 }, { LikeCount: 0 }],
    ],
    [
      'a comment, on every copy',
      action(feed.COMMENT_POST.SUCCESS, { item: comment, FeedItemId: 'a' }),
      [{ CommentCount: 2 }, { CommentCount: 2 }, { CommentCount: 1 }, { CommentCount: 2 }],
    ],
    [
      'a deleted comment',
      action(feed.DELETE_COMMENT.SUCCESS, { kqvId: 'c', fId: 'a' }),
      [{ CommentCount: 0 }, { CommentCount: 0 }, { CommentCount: 0 }, { CommentCount: 0 }],
    ],
    ['its deletion', action(feed.DELETE_FEED.SUCCESS, { feedItemId: 'a' }), []],
  ])('%s', (_, done, expected) => {
    const { dataList, followFeedList, newsDataListObj } = after([done], lists);
    expect([...dataList, ...followFeedList, ...newsDataListObj.tab]).toMatchObject(expected);
  });
});

test('comments written here neither move the next page nor stand twice', () => {
  const comment = (kqvId: string) => ({ kqvId, UserId: 'u', MemberId: 'm' });
  const page = (...ids: string[]) =>
    action(feed.GET_COMMENTS.SUCCESS, { fId: 'a', data: { Comments: ids.map(comment), Total: 4 } });
  const written = after([page('1', '2'), action(feed.COMMENT_POST.SUCCESS, { item: comment('4'), FeedItemId: 'a' })]);
  expect(nextCommentSkip(written.comments.a.data)).toBe(2);

  const more = after([feed.getComments({ fId: 'a', skip: 2 }), page('3', '4')], written);
  expect(more.comments.a.data.map(({ kqvId }) => kqvId)).toEqual(['1', '2', '3', '4']);
  expect(nextCommentSkip(more.comments.a.data)).toBe(4);
});
