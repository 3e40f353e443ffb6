import { syncCourseView } from './academy/actions';
import type { CourseSummary } from './academy/courseSummary';
import {
  accept,
  acceptRequestNote,
  addFriend,
  block,
  delFriend,
  setfollowSummary,
  UNFOLLOW_USER,
} from './connection/actions';
import type { GroupMember } from './group/groupDetail';
import { CLOSE_OPPORTUNITY, SUBMIT_APPLICATION } from './opportunity/actions';
import type { OpportunitySummary } from './opportunity/opportunitySummary';
import { action, ask } from './requests';
import { unFollowTag } from './tag/actions';
import { signedInStore } from './testStore';
import { COMMENT_POST, DELETE_COMMENT, DELETE_FEED, LIKE_POST } from './feeds/actions';
import type { MemberComment } from './feeds/feedComment';
import type { FeedItem } from './feeds/feedItem';
import { followRecords } from './followedRecords';
import type { Followee } from './recordMirrors';

jest.mock('../services/api');

test('rows that a screen keeps follow what is done to their items', () => {
  const store = signedInStore();
  let rows: readonly FeedItem[] = [{ FeedItemId: 'a', LikeCount: 2 }, { FeedItemId: 'b' }, { FeedItemId: 'c' }];
  const stop = followRecords<FeedItem>('FeedItem', (mirror) => {
    rows = mirror(rows);
  });
  const untouched = rows[2];
  store.dispatch(action(LIKE_POST.SUCCESS, { item: { EntityId: 'a' } }));
  store.dispatch(action(COMMENT_POST.SUCCESS, { item: { kqvId: 'comment' }, FeedItemId: 'a' } as never));
  store.dispatch(action(DELETE_FEED.SUCCESS, { feedItemId: 'b' }));
  expect(rows).toEqual([{ FeedItemId: 'a', LikeCount: 3, ILiked: true, CommentCount: 1 }, { FeedItemId: 'c' }]);
  expect(rows[1]).toBe(untouched);

  stop();
  store.dispatch(action(DELETE_FEED.SUCCESS, { feedItemId: 'a' }));
  expect(rows).toHaveLength(2);
});

test('the comments of a member go with their deletion, and with their post', () => {
  const store = signedInStore();
  let rows: readonly MemberComment[] = ['a', 'b', 'c'].map((id) => ({ CommentId: id, FeedItemId: `post of ${id}` }));
  followRecords<MemberComment>('Comment', (mirror) => (rows = mirror(rows)));
  store.dispatch(action(DELETE_COMMENT.SUCCESS, { kqvId: 'a', fId: 'post of a' }));
  store.dispatch(action(DELETE_FEED.SUCCESS, { feedItemId: 'post of b' }));
  expect(rows.map(({ CommentId }) => CommentId)).toEqual(['c']);
});

test('courses and opportunities in such rows follow their own pages', () => {
  const store = signedInStore();
  let courses: readonly CourseSummary[] = [{ kqvId: 'same' }, { kqvId: 'b' }];
  let opportunities: readonly OpportunitySummary[] = [{ kqvId: 'same', ApplicantCount: 2 }, { kqvId: 'b' }];
  followRecords<CourseSummary>('Course', (mirror) => (courses = mirror(courses)));
  followRecords<OpportunitySummary>('Opportunity', (mirror) => (opportunities = mirror(opportunities)));
  store.dispatch(syncCourseView({ kqvId: 'same', ViewCount: 5 }));
  store.dispatch(action(SUBMIT_APPLICATION.SUCCESS, { oId: 'same' }));
  store.dispatch(action(CLOSE_OPPORTUNITY.SUCCESS, { oId: 'b' }));
  expect(courses).toEqual([{ kqvId: 'same', ViewCount: 5 }, { kqvId: 'b' }]);
  expect(opportunities).toEqual([{ kqvId: 'same', ApplicantCount: 3, IApplied: true }]);
});

test('rows that can be followed say so wherever that was changed', async () => {
  const store = signedInStore();
  let rows: readonly Followee[] = [
    { Id: 'ann', FollowedByMe: false },
    { Id: 'entry', Institution: { Id: 'hospital' }, FollowedByMe: true },
    { Id: 'ben', FollowedByMe: true },
    { Tag: { kqvId: 'sleep' }, FollowedByMe: true },
  ];
  followRecords<Followee>('Followee', (mirror) => (rows = mirror(rows)));
  store.dispatch(setfollowSummary({ deltaFolloweeNum: 1, id: 'ann' }));
  store.dispatch(setfollowSummary({ deltaFolloweeNum: -1, id: 'hospital' }));
  store.dispatch(action(UNFOLLOW_USER.SUCCESS, { id: 'ben' }));
  await ask(store.dispatch, unFollowTag({ kqvId: 'sleep' }));
  expect(rows.map(({ FollowedByMe }) => FollowedByMe)).toEqual([true, false, false, false]);
});

test('members of an association are offered what fits, wherever they were asked to be friends', async () => {
  const store = signedInStore();
  let rows: readonly GroupMember[] = ['ann', 'ben', 'cao', 'dai', 'eva'].map((MemberId) => ({
    UserId: `user-${MemberId}`,
    MemberId,
    ConnectionStatus: ['ben', 'cao'].includes(MemberId) ? 'Active' : undefined,
  }));
  followRecords<GroupMember>('GroupMember', (mirror) => (rows = mirror(rows)));
  store.dispatch(acceptRequestNote('request', 'dai'));
  for (const change of [addFriend('ann'), delFriend('ben'), block('cao'), accept('other request', 'eva')]) {
    await ask(store.dispatch, change);
  }
  const shown = rows.map(({ ConnectionStatus }) => ConnectionStatus);
  expect(shown).toEqual(['Pending', undefined, undefined, 'Active', 'Active']);
});
