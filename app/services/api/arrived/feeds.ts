/*
 * Finds out whether a post, repost, comment or removal has reached the server. What was sent has
 * no id to look for, so it is recognised by its author, its content and a time not before `since`.
 * Only the newest entries are searched, so undefined means that nothing was found there, not that
 * nothing exists further down.
 */
import { api } from '..';
import type { NewComment, NewPost, Repost } from '../../../state/feeds/actions';
import type { FeedComment } from '../../../state/feeds/feedComment';
import { CreatorType } from '../../../state/feeds/feedEnums';
import type { FeedItem } from '../../../state/feeds/feedItem';
import { session } from '../../session';
import { isDecided } from '../http';
import { isSameText, isSince } from './compare';

const NEWEST = 20;
const MANY_COMMENTS = 100;

/** What the member wrote and passed on, the newest first. */
const ownItems = () => {
  const { memberId, currentUserId } = session.auth;
  return api.getUserCreatedAndSharedFeeds({ skip: 0, take: NEWEST, mId: memberId ?? undefined, userId: currentUserId });
};

export async function post({ RepGroupId, ...sent }: NewPost, since: number): Promise<FeedItem | undefined> {
  // A post for a group is looked for in the feed of that group, any other among the member's own
  // items.
  const newest = RepGroupId
    ? (await api.getGroupNewsFeed({ gId: RepGroupId, skip: 0, take: NEWEST })).Feeds
    : await ownItems();
  // Reposts are left out by their original, and posts in the name of an institution count only
  // when a group was given. Pictures must have the same names in the same order; a missing link
  // equals an empty one.
  return newest?.find(
    ({ OriginalId, CreatorType: by, ContentSummary, Url = '', PictureFileNames = [], CreatedDate }) =>
      !OriginalId &&
      (by === CreatorType.Institution) === Boolean(RepGroupId) &&
      isSameText(ContentSummary, sent.Content) &&
      Url === (sent.Url ?? '') &&
      PictureFileNames.join() === (sent.PictureFileNames ?? []).join() &&
      isSince(CreatedDate, since),
  );
}

/**
 * With the default of 0 any valid time from 1970 on will do, but an item without a time is still
 * not found.
 */
export async function repost({ FeedItemId, Note }: Repost, since = 0): Promise<FeedItem | undefined> {
  return (await ownItems())?.find(
    ({ OriginalId, ActivityNote, ActivityDate }) =>
      OriginalId === FeedItemId && isSameText(ActivityNote, Note) && isSince(ActivityDate, since),
  );
}

const authorOf = ({ CommentorType, Institution, UserId }: Partial<FeedComment>) =>
  CommentorType === CreatorType.Institution ? Institution?.Id : UserId;
const answeredIn = ({ PreCommentor }: FeedComment) => PreCommentor?.InstitutionId ?? PreCommentor?.MemberId;
/**
 * The author is recognised by the user id, but an answer names the member id, so the two need
 * separate lookups.
 */
const nameAsAnswered = ({ CommentorType, Institution, MemberId }: FeedComment) =>
  CommentorType === CreatorType.Institution ? Institution?.Id : MemberId;

/**
 * The newest comments come last. The server names only the author of the comment that was answered, so that comment is
 * looked up.
 */
export async function comment(
  { FeedItemId: fId, Text, CommentId, RepGroupId }: NewComment & { RepGroupId?: string },
  since: number,
): Promise<FeedComment | undefined> {
  const read = (skip: number, take: number) => api.getComments({ fId, skip, take });
  // This read serves only to learn the total. With 252 comments the next one starts at 152; with
  // 40 it starts at 0.
  const { Total = 0 } = await read(0, 1);
  const earlier = Math.max(0, Total - MANY_COMMENTS);
  const { Comments = [] } = await read(earlier, MANY_COMMENTS);
  const isAnswered = ({ kqvId }: FeedComment) => kqvId === CommentId;
  const answered = CommentId
    ? (Comments.find(isAnswered) ?? (await read(0, earlier)).Comments?.find(isAnswered))
    : undefined;
  // Without this return the answered author would be undefined, and a comment with the same text
  // that answers nobody would pass for the answer.
  if (CommentId && !answered) return;
  return Comments.find(
    (one) =>
      authorOf(one) === (RepGroupId ?? session.auth.currentUserId) &&
      isSameText(one.Text, Text) &&
      answeredIn(one) === (answered && nameAsAnswered(answered)) &&
      isSince(one.CreatedDate, since),
  );
}

/** An item that has been taken away cannot be read any more. */
export const removal = ({ FeedItemId }: { FeedItemId: string }): Promise<boolean> =>
  api.getFeedItemDetailInfo({ fId: FeedItemId }).then(
    () => false,
    (error) => {
      // Other errors are thrown on, so that a failed lookup is not taken for a removal.
      if (isDecided(error)) return true;
      throw error;
    },
  );
