import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { BLOCK_FRIEND, GET_FRIEND_SUGGESTS, SKIP_FRIENDS } from '../connection/actions';
import { action } from '../requests';
import { RESTORE_STATE } from '../restore';
import { FOLLOW_TAG, UN_FOLLOW_TAG } from '../tag/actions';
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
  const page = (count: number, skip: number) =>
    action(feed.GET_FEEDS.SUCCESS, { rows: items(count, 'new'), skip, isLast: count < 25 });
  const result = ({ dataList, feedStatus, hasLoadNewFeed }: FeedsState) => [
    dataList.length,
    feedStatus,
    hasLoadNewFeed,
  ];
  const held = { dataList: items(25) };
  expect(result(after([page(25, 0)], held))).toEqual([25, 'IDLE', true]);
  expect(result(after([page(24, 25)], held))).toEqual([49, 'FINISH', false]);
  expect(result(after([page(25, 0)]))).toEqual([25, 'IDLE', true]);
});

test('a start shows the first page of the last feed', () => {
  const restored = (count: number) =>
    after([action(RESTORE_STATE, { saved: { feeds: { dataList: items(count), homeGrid: [{ kqvId: 'g' }] } } })]);
  expect(restored(30)).toMatchObject({ feedStatus: 'IDLE', homeGrid: [{ kqvId: 'g' }], homePageTags: [] });
  expect(restored(30).dataList).toHaveLength(25);
  expect(restored(10)).toMatchObject({ feedStatus: 'FINISH' });
});

describe('what is done to an item shows in every list', () => {
  const item = { FeedItemId: 'a', LikeCount: 0, CommentCount: 1 };
  const lists = {
    dataList: [item, item],
    followFeedList: [{ FeedItemId: 'a' }],
    newsDataListObj: { tab: { rows: [item], status: LIST_PAGE_STATUS.IDLE } },
  };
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
    expect([...dataList, ...followFeedList, ...newsDataListObj.tab.rows]).toMatchObject(expected);
  });
});

describe('what is gone or hidden leaves every list', () => {
  const [lin, chen] = ['lin', 'chen'].map((id) => ({ UserId: id, MemberId: id }));
  const rows: FeedItem[] = [
    { FeedItemId: 'post', Creator: lin },
    { FeedItemId: 'repost', OriginalId: 'post', ActivityUser: chen, Creator: lin },
    { FeedItemId: 'for the ward', CreatorType: 'Institution', Creator: lin },
  ];
  const [post, repost, ward] = rows.map(({ FeedItemId }) => FeedItemId);

  test.each<[string, Given, { follow: string[]; main: string[] }]>([
    [
      'a deleted post, with its reposts',
      action(feed.DELETE_FEED.SUCCESS, { feedItemId: post }),
      { follow: [ward], main: [ward] },
    ],
    [
      'one that somebody else has deleted',
      action(feed.FEED_GONE, { feedItemId: post }),
      { follow: [ward], main: [ward] },
    ],
    ['what a blocked member wrote', action(BLOCK_FRIEND.SUCCESS, { mid: 'lin' }), { follow: [ward], main: [ward] }],
    [
      'what a blocked member passed on',
      action(BLOCK_FRIEND.SUCCESS, { mid: 'chen' }),
      { follow: [post, ward], main: [post, ward] },
    ],
    [
      'what came from a member who is no longer followed',
      action(feed.DELETE_FEEDS_BY_MEMBERID.SUCCESS, { memberId: 'lin' }),
      { follow: [repost, ward], main: [post, repost, ward] },
    ],
  ])('%s', (_, done, left) => {
    const { followFeedList, dataList } = after([done], { followFeedList: rows, dataList: rows });
    const idsOf = (list: FeedItem[]) => list.map(({ FeedItemId }) => FeedItemId);
    expect({ follow: idsOf(followFeedList), main: idsOf(dataList) }).toEqual(left);
  });
});

test('followed topics, suggested people and likers are those that are left', () => {
  const [pain, sleep] = ['pain', 'sleep'].map((kqvId) => ({ data: { kqvId } }));
  const people = (...ids: string[]) => ids.map((id) => ({ UserId: id, MemberId: id }));
  const suggested = (list: ReturnType<typeof people>, cover: boolean) =>
    action(GET_FRIEND_SUGGESTS.SUCCESS, { list, cover, canLoadSuggest: false });
  const liked = (CreatedBy: string) => ({ item: { EntityId: 'a', CreatedBy } });

  const { followHotTagList, friendSuggestList, likeList } = after([
    ...[pain, sleep, pain].map((topic) => action(FOLLOW_TAG.SUCCESS, topic)),
    action(UN_FOLLOW_TAG.SUCCESS, pain),
    suggested(people('old'), false),
    suggested(people('lin', 'chen'), true),
    suggested(people('su'), false),
    action(SKIP_FRIENDS.SUCCESS, { id: 'chen' }),
    ...['lin', 'chen'].map((id) => action(feed.LIKE_POST.SUCCESS, liked(id))),
    action(feed.UN_LIKE_POST.SUCCESS, liked('lin')),
  ]);
  expect(followHotTagList.map(({ Tag }) => Tag.kqvId)).toEqual(['sleep']);
  expect(friendSuggestList.map(({ MemberId }) => MemberId)).toEqual(['lin', 'su']);
  expect(likeList.map(({ CreatedBy }) => CreatedBy)).toEqual(['chen']);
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

test('an own comment shows at once, keeps its place when the server has it, and comes back when it fails', () => {
  const comment = (kqvId: string) => ({ kqvId, UserId: 'u', MemberId: 'm' });
  const send = (Text: string, id: string) => feed.addComment({ FeedItemId: 'a', Text }, comment(id));
  const arrived = (kqvId: string, previewId: string) =>
    action(feed.COMMENT_POST.SUCCESS, { item: comment(kqvId), FeedItemId: 'a', previewId });
  const idsIn = ({ comments }: FeedsState) => [comments.a.data.map(({ kqvId }) => kqvId).join(), comments.a.total];

  const sent = after([send('one', 'p1'), send('two', 'p2')]);
  expect(idsIn(sent)).toEqual(['p1,p2', 2]);
  expect(idsIn(after([arrived('1', 'p1')], sent))).toEqual(['1,p2', 2]);

  const read = action(feed.GET_COMMENTS.SUCCESS, { fId: 'a', data: { Comments: [comment('1')], Total: 1 } });
  const readMeanwhile = after([feed.getComments({ fId: 'a', skip: 0 }), read, arrived('1', 'p1')], sent);
  expect(idsIn(readMeanwhile)).toEqual(['1,p2', 2]);

  const params = { FeedItemId: 'a', Text: 'one' };
  const failed = after([action(feed.COMMENT_POST.FAILURE, { params, preview: comment('p1') })], sent);
  expect(idsIn(failed)).toEqual(['p2', 1]);
});

test('an own post stands on top until the server’s record takes its place or it fails', () => {
  const preview = { FeedItemId: 'p' };
  const sent = after([feed.createPost(undefined, { Content: 'text' }, 0, preview)], { followFeedList: items(1) });
  expect(sent.followFeedList).toMatchObject([{ FeedItemId: 'p', sending: true }, { FeedItemId: 'item0' }]);

  const read = action(feed.GET_FOLLOW_FEED_LIST.SUCCESS, { rows: items(2), skip: 0, isLast: true });
  expect(after([read], sent).followFeedList.map(({ FeedItemId }) => FeedItemId)).toEqual(['p', 'item0', 'item1']);

  const saved = { item: { FeedItemId: 'new' }, isGroupWidePost: false, previewId: 'p' };
  const arrived = after([action(feed.CREATE_POST.SUCCESS, saved)], sent);
  expect(arrived.followFeedList).toEqual([{ FeedItemId: 'new' }, { FeedItemId: 'item0' }]);
  const readMeanwhile = after([action(feed.CREATE_POST.SUCCESS, saved)], { followFeedList: arrived.followFeedList });
  expect(readMeanwhile.followFeedList).toHaveLength(2);

  const failure = action(feed.CREATE_POST.FAILURE, { data: { Content: 'text' }, preview });
  const failed = after([failure], sent);
  expect(failed.followFeedList).toEqual(items(1));
});
