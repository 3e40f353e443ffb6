/*
 * Checks the looks that search the server for a comment or a post of the member's own after its
 * answer got lost. The mocked `api` hands out prepared rows, and each look has to pick the right
 * one by sender, text, time and, for comments, by whom it answers.
 */
import { api } from '..';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { session } from '../../session';
import { comment, post } from './feeds';

jest.mock('..');

test('an answer is found below hundreds of comments, whichever of them it answers', async () => {
  session.auth.currentUserId = 'lin';
  const CreatedDate = new Date(5).toISOString();
  const others = Array.from({ length: 250 }, (_, at) => ({
    kqvId: `${at}`,
    UserId: 'u',
    MemberId: `m${at}`,
    Text: 'x',
  }));
  const own = { kqvId: 'own', UserId: 'lin', MemberId: 'lin', Text: 'Thanks', CreatedDate };
  // The own comment comes last, at position 250, and answers the member `m3`. Only a search for an
  // answer to comment 3 may find it, and it has to read page after page to get there.
  const Comments = [...others, { ...own, PreCommentor: { MemberId: 'm3' } }];
  jest.mocked(api.getComments).mockImplementation(async ({ skip = 0, take = 10 }) => ({
    Comments: Comments.slice(skip, skip + take),
    Total: Comments.length,
  }));
  const find = async (CommentId: string) =>
    (await comment({ FeedItemId: 'post', Text: 'Thanks', CommentId }, 1))?.kqvId;
  expect([await find('3'), await find('4'), await find('240'), await find('')]).toEqual([
    'own',
    undefined,
    undefined,
    undefined,
  ]);
});

test.each([[new Date(5).toISOString()], [5]])('an own post from %s is known by its time', async (CreatedDate) => {
  const held = { FeedItemId: 'own', ContentSummary: 'Hello', CreatedDate } as FeedItem;
  jest.mocked(api.getUserCreatedAndSharedFeeds).mockResolvedValue([held]);
  // The blank after the sent text must not matter. A post made at 5 counts for a search since 5,
  // but not for one since 6.
  const isFound = async (since: number) => Boolean(await post({ Content: 'Hello ' }, since));
  expect([await isFound(5), await isFound(6)]).toEqual([true, false]);
});
