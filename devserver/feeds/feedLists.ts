import type { FeedItem } from '../../app/state/feeds/feedItem';
import { type Account, accounts } from '../accounts/accounts';
import { followsOf } from '../people/follows';
import { isExpert } from '../people/members';
import { collection } from '../records';
import { type Activity, canSee, feedItemFor, feedItems, type StoredItem } from './feedItems';

/** A place in a feed: the item, since when it stands there, and what brought it there. */
export interface Row {
  item: StoredItem;
  at: number;
  activity?: Activity;
}

export const newestFirst = <Entry extends { at: number }>(entries: Entry[]) =>
  entries.sort((one, other) => other.at - one.at);

/** The modules that stand between the items of the main feed, by their place. */
const MODULES = [
  [4, 'FriendSuggests'],
  [9, 'MedWordModule'],
  [14, 'OpportunitySuggests'],
  [19, 'GroupSuggests'],
] as const;

/** The earliest comment or like that counts for this reader. Later ones do not replace it, so rows do not move. */
function firstActivity(
  item: StoredItem,
  counts: (memberId: string, type: Activity['type']) => boolean,
): Activity | undefined {
  const comment = item.comments.find(({ memberId }) => counts(memberId, 'Comment'));
  let first: Activity | undefined = comment && { type: 'Comment', memberId: comment.memberId, at: comment.at, comment };
  for (const like of item.likes) {
    if ((!first || like.at < first.at) && counts(like.memberId, 'Like')) first = { type: 'Like', ...like };
  }
  return first;
}

const mainRow = (item: StoredItem): Row | undefined => (item.featuredAt ? { item, at: item.featuredAt } : undefined);

/**
 * Each item has one place in a reader's follow feed. Some items stand there from the start: the reader's own, those of
 * followed members and institutions, those with a followed tag, and internal posts of the reader's institution. Any
 * other post or article comes with the first comment of a followed member, or the first like of a followed key opinion
 * leader.
 */
export function followRowsOf(reader: Account) {
  const follows = followsOf(reader.id);
  const authors = new Set([reader.id, ...follows.members, ...follows.institutions]);
  const tags = new Set(follows.tags);
  const members = new Set(follows.members);
  const experts = new Set(follows.members.filter((id) => isExpert(accounts.get(id))));
  return (item: StoredItem): Row | undefined => {
    if (!item.memberId) return undefined;
    const isAddressed = item.memberId === reader.id || Boolean(item.audience);
    if (isAddressed || authors.has(item.institutionId ?? item.memberId) || item.tagIds.some((id) => tags.has(id)))
      return { item, at: item.at };
    if (item.repostOf) return undefined;
    const activity = firstActivity(item, (id, type) => (type === 'Comment' ? members : experts).has(id));
    return activity && { item, at: activity.at, activity };
  };
}

const rowsFor = (reader: Account, toRow: (item: StoredItem) => Row | undefined) =>
  newestFirst(feedItems.all().flatMap((item) => toRow(item) ?? [])).filter(({ item }) => canSee(reader, item));

export const mainRows = (reader: Account) => rowsFor(reader, mainRow);
export const followRows = (reader: Account) => rowsFor(reader, followRowsOf(reader));

export const toFeed = (reader: Account, rows: readonly Row[]) =>
  rows.map(({ item, activity }) => feedItemFor(reader, item, activity));

type ListedRow = Row | { module: string };

export function withModules(rows: readonly Row[]): ListedRow[] {
  const listed: ListedRow[] = [...rows];
  for (const [place, module] of MODULES) if (place <= listed.length) listed.splice(place, 0, { module });
  return listed;
}

export const toMainFeed = (reader: Account, rows: readonly ListedRow[]): FeedItem[] =>
  rows.flatMap((row) => ('module' in row ? { FeedItemId: row.module, EntityType: row.module } : toFeed(reader, [row])));

/** When a member last read a feed from its top. */
const readings = collection<{ main?: number; follow?: number }>('feed-reading');

export const noteReading = (reader: Account, feed: 'main' | 'follow') =>
  readings.put(reader.id, { ...readings.get(reader.id), [feed]: Date.now() });

export function newRowsOf(reader: Account, feed: 'main' | 'follow') {
  const since = readings.get(reader.id)?.[feed] ?? Date.now();
  const rows = feed === 'main' ? mainRows(reader) : followRows(reader);
  return rows.filter(({ at, item }) => at > since && item.memberId !== reader.id).length;
}

/** What carries all of the tags, newest first. */
export const taggedItems = (reader: Account, tagIds: readonly string[], entityType?: string) =>
  newestFirst(
    feedItems.filter(
      (item) =>
        !item.repostOf &&
        (!entityType || item.content.EntityType === entityType) &&
        tagIds.every((id) => item.tagIds.includes(id)) &&
        canSee(reader, item),
    ),
  );

/** Comments weigh more than likes. */
const warmth = ({ likes, comments }: StoredItem) => likes.length + comments.length * 3;

export const warmestFirst = (items: StoredItem[]) =>
  items.sort((one, other) => warmth(other) - warmth(one) || other.at - one.at);
