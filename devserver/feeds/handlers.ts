/*
 * Answers the read requests of the feeds: the main and follow feeds, lists by tag, subject or
 * member, and single items with their counts and likes. A list of items starts as stored rows in
 * their order, is cut to one page, and only then is turned into what this asker gets, so the work
 * per reader is done for one page alone. Reading also writes: the top of the main or follow feed
 * notes the time of reading, and opening an item raises its view count.
 */
import { defaultFeedLen, FeedEntityType } from '../../app/state/feeds/feedEnums';
import type { FeedItem } from '../../app/state/feeds/feedItem';
import type { TaggedFeedQuery } from '../../app/services/api/endpoints/feeds';
import { bookmarkIdsOf } from '../bookmarks/bookmarks';
import type { Handlers, MemberAsker } from '../handlers';
import { isSet, pageOf } from '../paging';
import { summaryOf } from '../people/members';
import { matcher } from '../search/matching';
import { tagNamed } from '../tags/tags';
import { activitiesOf, writtenBy } from './activities';
import { canSee, countsFor, feedItemFor, feedItems, isoTime, isWritten, itemFor, type StoredItem } from './feedItems';
import {
  followRows,
  mainRows,
  newestFirst,
  noteReading,
  taggedItems,
  toFeed,
  toMainFeed,
  warmestFirst,
  withModules,
} from './feedLists';

const ACTIVITY_TAKE = 20;
const TAGGED_TAKE = 20;

/**
 * Without a search term the list passes through unchanged; otherwise only the title is matched,
 * not the text.
 */
const titled = (items: StoredItem[], searched: string | undefined) => {
  const matches = matcher(searched ?? '');
  return searched ? items.filter(({ content }) => matches(content.Title)) : items;
};

/**
 * A missing `tagId` becomes an empty list, which every item satisfies in `taggedItems`, so the
 * request then gets posts and articles of any tag.
 */
const taggedFeed = ({ tagId, entityType, searchTerm, ...paging }: TaggedFeedQuery, { account }: MemberAsker) => {
  const items = taggedItems(account, tagId ? [tagId] : [], entityType);
  return pageOf(titled(items, searchTerm), paging, TAGGED_TAKE).map((item) => feedItemFor(account, item));
};

const memberOf = ({ mId }: { mId?: string }, { account }: MemberAsker) => mId || account.id;

export const feedHandlers: Handlers = {
  getMainFeed({ skip }, { account }) {
    // A missing `skip` gives NaN and '0' gives 0, so both count as the top of the feed.
    // `newRowsOf` counts from this moment, which is why later pages must not move it.
    if (!Number(skip)) noteReading(account, 'main');
    // Modules go in before the page is cut, so `skip` counts them as well. Ten rows become twelve
    // entries, with modules at places 4 and 9; the one for place 14 is left out.
    return toMainFeed(account, pageOf(withModules(mainRows(account)), { skip }, defaultFeedLen));
  },
  getMyFeed({ skip }, { account }) {
    if (!Number(skip)) noteReading(account, 'follow');
    return toFeed(account, pageOf(followRows(account), { skip }, defaultFeedLen));
  },
  getNewsFeed(query, { account }) {
    const items = feedItems.filter((item) => isWritten(item) && item.memberId !== account.id && canSee(account, item));
    // With `rec` set, two likes and one comment (2 + 3 = 5) stand before four likes (4).
    return pageOf(isSet(query.rec) ? warmestFirst(items) : newestFirst(items), query).map((item) =>
      feedItemFor(account, item),
    );
  },
  getTaggedNewsFeed: taggedFeed,
  getNewsFeedByTagId: taggedFeed,
  getItemsBySubjectuserMId({ mId, ...paging }, { account }) {
    const items = newestFirst(feedItems.filter((item) => item.subjectId === mId && canSee(account, item)));
    return { FeedItems: pageOf(items, paging).map((item) => feedItemFor(account, item)), Total: items.length };
  },
  // An unknown `TagName` stays in the list as if it were an id. Dropping it would leave no tag to
  // filter by, and the answer would be every visible article.
  getNewsFeedByAllTagIds({ TagName, TagIds = [tagNamed(TagName)?.id ?? TagName], ...query }, { account }) {
    const { EntityType, SearchTerm, Skip, Take } = query;
    const items = taggedItems(
      account,
      TagIds.flatMap((id) => id || []),
      EntityType || FeedEntityType.Article,
    );
    return pageOf(titled(items, SearchTerm), { skip: Skip, take: Take }).map((item) => feedItemFor(account, item));
  },

  getFeedItemDetail({ fId }, { account, host }): FeedItem {
    const item = itemFor(account, fId);
    // `itemFor` has refused by now if the reader may not see the item, so only permitted readings
    // count. For a repost it is the repost's own count that rises.
    feedItems.change(fId, { views: item.views + 1 });
    // The item is read again so that the answer includes this view: 7 stored views are answered as
    // 8.
    const row = { ...feedItemFor(account, feedItems.get(fId) ?? item), ...bookmarkIdsOf(account.id, fId) };
    if (row.EntityType !== FeedEntityType.Article) return row;
    // A repost of an article comes here too, because its `EntityType` is taken from the original.
    // It keeps its share activity, while an article opened directly loses its `ActivityType`.
    return {
      ...row,
      ...(!item.repostOf && { ActivityType: undefined }),
      HtmlContent: row.HtmlContent?.replaceAll('{host}', host),
    };
  },
  getFeedItemDetailInfo: ({ fId }, { account }) => ({
    ...countsFor(account, itemFor(account, fId)),
    ...bookmarkIdsOf(account.id, fId),
  }),
  // The likes are copied first because `newestFirst` sorts in place and would reorder the stored
  // list.
  getLikes: ({ fId, ...paging }, { account }) =>
    pageOf(newestFirst([...itemFor(account, fId).likes]), paging).flatMap(({ memberId }) => summaryOf(memberId) ?? []),

  // The date of the activity replaces the creation date that `feedItemFor` has set.
  getActivities: (query, asker) =>
    pageOf(activitiesOf(memberOf(query, asker), asker.account), query).map(({ item, at, activity }) => ({
      ...feedItemFor(asker.account, item, activity),
      CreatedDate: isoTime(at),
    })),
  getUserCreatedAndSharedFeeds: (query, asker) =>
    pageOf(writtenBy(memberOf(query, asker), asker.account), query, ACTIVITY_TAKE).map((item) =>
      feedItemFor(asker.account, item),
    ),
  getUserActivity(query, asker) {
    const likeOf = ({ likes }: StoredItem) => likes.find(({ memberId }) => memberId === memberOf(query, asker));
    // The time of the like becomes the sort key, so an old post that was liked today comes first.
    // What is visible depends on the asker, not on the member whose likes are listed.
    const liked = feedItems.all().flatMap((item) => {
      const like = likeOf(item);
      return like && canSee(asker.account, item) ? { item, at: like.at } : [];
    });
    return pageOf(newestFirst(liked), query, ACTIVITY_TAKE).map(({ item }) => feedItemFor(asker.account, item));
  },
};
