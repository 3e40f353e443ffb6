import type { Account } from '../accounts/accounts';
import { canSee, feedItems } from './feedItems';
import { newestFirst, type Row } from './feedLists';

/** What a member wrote or passed on, except in the name of an institution. */
export const writtenBy = (memberId: string, reader: Account) =>
  newestFirst(feedItems.filter((item) => item.memberId === memberId && !item.institutionId && canSee(reader, item)));

/** Everything that a member did with posts and articles, each under the time at which it was done. */
export function activitiesOf(memberId: string, reader: Account): Row[] {
  const isOwn = (entry: { memberId: string }) => entry.memberId === memberId;
  const reactions = feedItems
    .filter((item) => canSee(reader, item))
    .flatMap((item): Row[] => [
      ...item.likes.filter(isOwn).map(({ at }) => ({ item, at, activity: { type: 'Like' as const, memberId, at } })),
      ...item.comments.filter(isOwn).map((comment) => ({
        item,
        at: comment.at,
        activity: { type: 'Comment' as const, memberId, at: comment.at, comment },
      })),
    ]);
  return newestFirst([...writtenBy(memberId, reader).map((item) => ({ item, at: item.at })), ...reactions]);
}
