/*
 * Checks that a comment and a post are found again by author, text and time among similar ones.
 * The mocked server cuts its comments into pages as asked, so the search has to read the right
 * pages.
 */
import { api } from '..';
import { CreatorType } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { session } from '../../session';
import { comment, post } from './feeds';

jest.mock('..');

test('an answer is found below hundreds of comments, whichever of them it answers', async () => {
  session.auth.currentUserId = 'lin';
  const CreatedDate = new Date(5).toISOString();
  // With the two answers below there are 252 comments. The last hundred start at place 152, so
  // comment 3 has to be fetched from the earlier ones, while comment 240 is on the last page.
  const others = Array.from({ length: 250 }, (_, at) => ({
    kqvId: `${at}`,
    UserId: 'u',
    MemberId: `m${at}`,
    Text: 'x',
  }));
  const answer = { Text: 'Thanks', CreatedDate, PreCommentor: { MemberId: 'm3' } };
  const own = { ...answer, kqvId: 'own', UserId: 'lin', MemberId: 'lin' };
  const Comments = [...others, { ...answer, kqvId: 'like it', UserId: 'li', MemberId: 'li' }, own];
  jest.mocked(api.getComments).mockImplementation(async ({ skip = 0, take = 10 }) => ({
    Comments: Comments.slice(skip, skip + take),
    Total: Comments.length,
  }));
  const find = async (CommentId: string) =>
    (await comment({ FeedItemId: 'post', Text: 'Thanks', CommentId }, 1))?.kqvId;
  // The own answer names m3, so only a search for an answer to comment 3 may find it. An empty id
  // means a comment that answers nobody.
  expect([await find('3'), await find('4'), await find('240'), await find('')]).toEqual([
    'own',
    undefined,
    undefined,
    undefined,
  ]);
});

test.each([[new Date(5).toISOString()], [5]])(
  'an own post from %s is found by its time, beside reposts and posts in another name',
  async (CreatedDate) => {
    const held = { FeedItemId: 'own', ContentSummary: 'Hello', CreatedDate } as FeedItem;
    const repost = { ...held, FeedItemId: 'repost', OriginalId: 'other' };
    const inOtherName = { ...held, FeedItemId: 'of an institution', CreatorType: CreatorType.Institution };
    jest.mocked(api.getUserCreatedAndSharedFeeds).mockResolvedValue([repost, inOtherName, held]);
    // The blank after the text must not matter. The time limit is inclusive: a post made at 5
    // counts since 5, but not since 6.
    const find = async (since: number) => (await post({ Content: 'Hello ' }, since))?.FeedItemId;
    expect([await find(5), await find(6)]).toEqual(['own', undefined]);
  },
);
