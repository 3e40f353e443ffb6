import { buffers } from 'redux-saga';
import { actionChannel, call, flush, put, type SagaGenerator, select } from 'typed-redux-saga';
import { appVersion } from '../../platform/appVersion';
import { api } from '../../services/api';
import { FEATURED, type FeaturedSpot } from '../../services/constants/featured';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { itemsAfter } from '../followedRecords';
import { RESET_FEEDS_NUM, RET_FOLLOW_FEED_NUMBER } from '../notifications/actions';
import { type Page, readPages } from '../pagedList';
import { type Action, action, latest, type RequestTypes } from '../requests';
import { getToken } from '../accounts/selectors';
import { getFollowFeedData, getHomeTabNewsObj, getNewsFeedList } from './selectors';
import { getFollowFeedCount, getMainFeedCount } from '../notifications/selectors';
import * as feed from './actions';
import { ActivitiesType, defaultFeedLen, FeedEntityType } from './feedEnums';
import type { FeedItem } from './feedItem';

const ARTICLES_TAKE = 20;
const ACTIVITY_TAKE = 20;

/** What is answered when nobody is signed in any more would be kept, and shown to the next member. */
const latestOfMember = <Request, Success>(
  family: RequestTypes<Request, Success>,
  worker: (request: Request) => SagaGenerator<Success>,
) =>
  latest(family, function* (request) {
    const result = yield* worker(request);
    if (yield* select(getToken)) return result;
  });

/** Only what changes nothing when it is done twice: the page may know of it. */
const LASTING_CHANGES = [feed.LIKE_POST, feed.UN_LIKE_POST, feed.DELETE_FEED, feed.UN_SHARE_FEED].map(
  ({ SUCCESS }) => SUCCESS,
);

/** What is done to an item while its page is on the way holds for that page, too. */
const itemsOfMember = (onFirstPage?: Action) =>
  function* (readPage: () => SagaGenerator<Page<FeedItem>>): SagaGenerator<Page<FeedItem> | undefined> {
    const changes = yield* actionChannel<Action>(LASTING_CHANGES, buffers.expanding());
    try {
      const page = yield* readPage();
      if (!(yield* select(getToken))) return;
      if (!page.skip && onFirstPage) yield* put(onFirstPage);
      return { ...page, rows: (yield* flush(changes)).reduce(itemsAfter, page.rows) };
    } finally {
      changes.close();
    }
  };

/** How far down the server's list the next page starts: a post on its way does not stand there yet. */
const lengthOf = (held: readonly FeedItem[] = []) => held.filter(({ sending }) => !sending).length;

function* spotEvents(code: FeaturedSpot) {
  return { list: (yield* call(api.getEventsBySpotCode, { skip: 0, take: DEFAULT_TAKE, code })) ?? [] };
}

export const feedListWorkers = [
  // Items announced meanwhile stand on top of the server's list, so the next page starts that much further down.
  readPages(feed.GET_FEEDS, {
    held: (state) => lengthOf(getNewsFeedList(state)) + getMainFeedCount(state),
    read: ({ skip }, { data }) => api.getMainFeed({ ...data, skip, v: appVersion }),
    take: defaultFeedLen,
    around: itemsOfMember(action(RESET_FEEDS_NUM.SUCCESS)),
  }),
  readPages(feed.GET_FOLLOW_FEED_LIST, {
    held: (state) => lengthOf(getFollowFeedData(state)) + getFollowFeedCount(state),
    read: ({ skip }, { data }) => api.getMyFeed({ ...data, skip }),
    take: defaultFeedLen,
    around: itemsOfMember(action(RET_FOLLOW_FEED_NUMBER.REQUEST)),
  }),

  latestOfMember(feed.GET_HOME_PAGE_TABS, function* () {
    return { data: (yield* call(api.getHomePageTabs)) ?? [] };
  }),

  readPages(feed.GET_HOME_TAB_NEWS, {
    listOf: ({ data }) => data.TagId,
    held: (state, { data }) => lengthOf(getHomeTabNewsObj(state)[data.TagId]?.rows),
    read: (window, { data }) =>
      api.getTaggedNewsFeed({ ...window, entityType: FeedEntityType.Article, tagId: data.TagId }),
    take: ARTICLES_TAKE,
    around: itemsOfMember(),
  }),

  latestOfMember(feed.GET_HOME_BANNER, () => spotEvents(FEATURED.HomeBanner172)),
  latestOfMember(feed.GET_HOME_ACADEMY, () => spotEvents(FEATURED.HomeAcademy)),
  latestOfMember(feed.GET_MAIN_FEED_EVENTS, function* () {
    return { data: yield* call(api.getMainFeedEvents, { hgTake: 16 }) };
  }),
  latestOfMember(feed.GET_MAIN_FEED_SUGGESTS, function* () {
    return { data: yield* call(api.getMainFeedSuggests, { FollowTake: 5, GroupTake: 3 }) };
  }),
  latestOfMember(feed.GET_FEED_MED_WORD_MODULE, function* ({ payload }) {
    return { data: yield* call(api.getMedWordModule, payload) };
  }),

  readPages(feed.GET_CREATED_NEWSFEEDS, {
    held: (state) => lengthOf(state.feeds.userCreatedFeeds),
    read: (window, { params }) => api.getUserCreatedAndSharedFeeds({ ...params, ...window }),
    take: ACTIVITY_TAKE,
    around: itemsOfMember(),
  }),
  readPages(feed.GET_USER_LIKE_ACTIVITY, {
    held: (state) => lengthOf(state.feeds.userLikeActivity),
    read: (window, { params }) => api.getUserActivity({ ...params, ...window, activityType: ActivitiesType.Like }),
    take: ACTIVITY_TAKE,
    around: itemsOfMember(),
  }),

  readPages(feed.GET_HOT_TAG, {
    held: (state) => state.feeds.hotTagList.length,
    read: async (window) => (await api.getHotTag(window))?.Tags,
  }),
  latestOfMember(feed.GET_FOLLOW_HOT_TAGS, function* () {
    return { Tags: (yield* call(api.getFollowHotTags, { ro: true, take: 100 })) ?? [] };
  }),
  latestOfMember(feed.GET_TAGS_BY_SPECIAL_USAGE, function* ({ payload }) {
    const reply = yield* call(api.getTagsBySpecialUsage, { skip: 0, take: 50, su: 'MedicalCase', ...payload });
    return { Tags: reply?.Tags ?? [] };
  }),
  latestOfMember(feed.GET_HASH_TAG, function* () {
    return { Tags: (yield* call(api.getTagLookup))?.Tags ?? [] };
  }),
];
