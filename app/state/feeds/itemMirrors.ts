/*
 * Carries a change of one feed item into the several lists that hold their own copy of it. A slice
 * gives `mirrorItems` a function that picks its lists and gets back handlers, each of which runs
 * once per list, finds the matching rows and changes or removes them. Rows are found in the list
 * as it was before the running reducer touched it, so the lists must be drafts, and rows must not
 * be added or removed ahead of a lookup in the same run. `mirrorComments` does the like for a
 * state that keeps a member's comments as `rows`.
 */
import { type Draft, original } from 'immer';
import { BLOCK_FRIEND } from '../connection/actions';
import { UPDATE_INFO } from '../group/actions';
import { LIKE_ARTICLE_POST, UN_LIKE_ARTICLE_POST } from '../kol/actions';
import { SYNC_MED_WORD } from '../medicalEnglish/actions';
import { type FieldsOf, on } from '../requests';
import * as feed from './actions';
import { CreatorType, FeedEntityType } from './feedEnums';
import type { MemberComment } from './feedComment';
import type { FeedItem } from './feedItem';

type IsMeant = (item: FeedItem) => boolean;

const withId = (id: string) => (item: FeedItem) => item.FeedItemId === id;

/** Looked up in the plain list: a draft of every row would cost more than the change itself. */
const positionsOf = (list: FeedItem[], isMeant: IsMeant) =>
  (original(list) ?? []).flatMap((item, at) => (isMeant(item) ? [at] : []));

/**
 * Answers for the list as it stood when the reducer began: an item added in the same run is not
 * seen.
 */
export const holds = (list: FeedItem[], id: string) => positionsOf(list, withId(id)).length > 0;

export const removeItems = (list: FeedItem[], isMeant: IsMeant) => {
  // Goes from the last position to the first. With matches at 1 and 3, removing 1 first would move
  // the other to 2, and the second splice would hit the wrong row.
  for (const at of positionsOf(list, isMeant).reverse()) list.splice(at, 1);
};

/** The member who wrote the item. An institution's item has none. */
const authorOf = ({ Creator, CreatorType: type }: FeedItem) => (type === CreatorType.Institution ? undefined : Creator);

/** Whether the item stands in the feeds because of this member. */
export const isBroughtBy =
  (memberId: string): IsMeant =>
  (item) =>
    (item.ActivityUser ?? authorOf(item))?.MemberId === memberId;

const changeItems = (list: FeedItem[], isMeant: IsMeant, change: (item: FeedItem) => void) => {
  // Reading `list[at]` from the draft makes only the matching rows drafts, and a change to them
  // reaches the state.
  for (const at of positionsOf(list, isMeant)) change(list[at]);
};

/**
 * Every copy of the item in the list gets the change, unlike in `setLike`.
 */
const addTo = (list: FeedItem[], id: string, field: 'CommentCount' | 'ShareCount', delta: number) =>
  changeItems(list, withId(id), (item) => {
    // A missing count starts at 0 and the result never falls below it: nothing held and a delta of
    // -1 gives 0.
    item[field] = Math.max(0, (item[field] ?? 0) + delta);
  });

/** Of an item that stands twice in a list, the first copy counts the like. */
const setLike = (list: FeedItem[], id: string, liked: boolean) => {
  const [first] = positionsOf(list, withId(id));
  // Compared with undefined, since position 0 is a valid match.
  if (first === undefined) return;
  const item = list[first];
  // A list that was read meanwhile may count it already.
  if (item.ILiked === liked) return;
  // Set together with the count, so the same like reported again stops at the check above: 5
  // becomes 6 once, not 7.
  item.ILiked = liked;
  item.LikeCount = Math.max(0, (item.LikeCount ?? 0) + (liked ? 1 : -1));
};

/** The fields that other members' reactions change as well. */
const REACTIONS = ['ILiked', 'LikeCount', 'CommentCount', 'ShareCount', 'NewsFeedViewCount'] as const;
/**
 * Takes only the fields the item has. Data with a LikeCount but no ShareCount leaves the held
 * ShareCount alone, and texts are not touched.
 */
const reactionsTo = (item: FeedItem) =>
  Object.fromEntries(REACTIONS.filter((field) => field in item).map((field) => [field, item[field]]));

/** Shows a change of an item in every list that holds it. */
export function mirrorItems<State extends object>(listsOf: (state: Draft<State>) => FeedItem[][]) {
  // Wraps `on` so that a handler deals with one list and not the whole state. An item in two lists
  // is changed in both, each by its own copy's values.
  const mirror = <Type extends string>(
    type: Type | Type[],
    handle: (list: FeedItem[], fields: FieldsOf<Type>) => void,
  ) => on<State, Type>(type, (state, fields) => listsOf(state).forEach((list) => handle(list, fields)));

  return [
    mirror([feed.LIKE_POST.SUCCESS, LIKE_ARTICLE_POST.SUCCESS], (list, { item }) => setLike(list, item.EntityId, true)),
    mirror([feed.UN_LIKE_POST.SUCCESS, UN_LIKE_ARTICLE_POST.SUCCESS], (list, { item }) =>
      setLike(list, item.EntityId, false),
    ),
    mirror(feed.COMMENT_POST.SUCCESS, (list, { FeedItemId }) => addTo(list, FeedItemId, 'CommentCount', 1)),
    mirror(feed.DELETE_COMMENT.SUCCESS, (list, { fId }) => addTo(list, fId, 'CommentCount', -1)),
    mirror(feed.UPDATE_ITEM_SHARE_COUNT.REQUEST, (list, { FeedItemId }) => addTo(list, FeedItemId, 'ShareCount', 1)),
    mirror(feed.TRANSLATE_POST.SUCCESS, (list, { FeedItemId, item }) =>
      changeItems(list, withId(FeedItemId), (held) => void Object.assign(held, item)),
    ),
    mirror(feed.SYNC_FEED_VIEW.REQUEST, (list, { FeedItemId, NewsFeedViewCount }) =>
      changeItems(list, withId(FeedItemId), (held) => void Object.assign(held, { NewsFeedViewCount })),
    ),
    mirror(feed.SYNC_FEED.REQUEST, (list, { data }) =>
      changeItems(list, withId(data.FeedItemId), (held) => void Object.assign(held, reactionsTo(data))),
    ),
    mirror(SYNC_MED_WORD.REQUEST, (list, { data }) =>
      changeItems(
        list,
        ({ EntityType, EntityId }) => EntityType === FeedEntityType.MedWord && EntityId === data.kqvId,
        (held) => void Object.assign(held, { NewsFeedViewCount: data.NewsFeedViewCount }),
      ),
    ),
    mirror(UPDATE_INFO.SUCCESS, (list, { params }) =>
      changeItems(
        list,
        ({ Institution }) => Institution?.Id === params.Id,
        ({ Institution }) => {
          // Only these four are copied, so whatever else the update carries stays out of the rows.
          const { Name, Country, State, City } = params;
          Object.assign(Institution as object, { Name, Country, State, City });
        },
      ),
    ),
    // Reposts of a removed item go with it.
    mirror([feed.DELETE_FEED.SUCCESS, feed.UN_SHARE_FEED.SUCCESS, feed.FEED_GONE], (list, { feedItemId }) =>
      removeItems(list, ({ FeedItemId, OriginalId }) => FeedItemId === feedItemId || OriginalId === feedItemId),
    ),
    mirror(BLOCK_FRIEND.SUCCESS, (list, { mid }) =>
      removeItems(list, (item) => isBroughtBy(mid)(item) || authorOf(item)?.MemberId === mid),
    ),
  ];
}

/**
 * All that a state needs to have for `mirrorComments` to work on it.
 */
interface MemberComments {
  rows: MemberComment[];
}
/** A comment is removed with its item. */
export const mirrorComments = [
  on<MemberComments, typeof feed.DELETE_COMMENT.SUCCESS>(feed.DELETE_COMMENT.SUCCESS, (state, { kqvId }) => {
    // The deletion names the comment by `kqvId`, while these rows hold the same id as `CommentId`.
    state.rows = state.rows.filter(({ CommentId }) => CommentId !== kqvId);
  }),
  on<MemberComments, typeof feed.DELETE_FEED.SUCCESS>(
    [feed.DELETE_FEED.SUCCESS, feed.FEED_GONE],
    (state, { feedItemId }) => {
      state.rows = state.rows.filter(({ FeedItemId }) => FeedItemId !== feedItemId);
    },
  ),
];
