import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { appVersion } from '../../platform/appVersion';
import { api } from '../../services/api';
import { FEATURED, type FeaturedSpot } from '../../services/constants/featured';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { RESET_FEEDS_NUM, RET_FOLLOW_FEED_NUMBER } from '../notifications/actions';
import { type Page, readPages } from '../pagedList';
import { type Action, action, latest } from '../requests';
import { getFollowFeedData, getHomeTabNewsObj, getNewsFeedList } from './selectors';
import { getFollowFeedCount, getMainFeedCount } from '../notifications/selectors';
import * as feed from './actions';
import { ActivitiesType, defaultFeedLen, FeedEntityType } from './feedEnums';
import type { FeedItem } from './feedItem';

const ARTICLES_TAKE = 20;
const ACTIVITY_TAKE = 20;

/** Resets the number of announced items once the first page has brought them. */
const resetting = (number: Action) =>
  function* (readPage: () => SagaGenerator<Page<FeedItem>>) {
    const page = yield* readPage();
    if (!page.skip) yield* put(number);
    return page;
  };

/** The number of rows that the server's list has, too. A post that is still being sent is not among them. */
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
    around: resetting(action(RESET_FEEDS_NUM.SUCCESS)),
  }),
  readPages(feed.GET_FOLLOW_FEED_LIST, {
    held: (state) => lengthOf(getFollowFeedData(state)) + getFollowFeedCount(state),
    read: ({ skip }, { data }) => api.getMyFeed({ ...data, skip }),
    take: defaultFeedLen,
    around: resetting(action(RET_FOLLOW_FEED_NUMBER.REQUEST)),
  }),

  latest(feed.GET_HOME_PAGE_TABS, function* () {
    return { data: yield* call(api.getHomePageTabs) };
  }),

  readPages(feed.GET_HOME_TAB_NEWS, {
    listOf: ({ data }) => data.TagId,
    held: (state, { data }) => lengthOf(getHomeTabNewsObj(state)[data.TagId]?.rows),
    read: (window, { data }) =>
      api.getTaggedNewsFeed({ ...window, entityType: FeedEntityType.Article, tagId: data.TagId }),
    take: ARTICLES_TAKE,
  }),

  latest(feed.GET_HOME_BANNER, () => spotEvents(FEATURED.HomeBanner172)),
  latest(feed.GET_HOME_ACADEMY, () => spotEvents(FEATURED.HomeAcademy)),
  latest(feed.GET_MAIN_FEED_EVENTS, function* () {
    return { data: yield* call(api.getMainFeedEvents, { hgTake: 16 }) };
  }),
  latest(feed.GET_MAIN_FEED_SUGGESTS, function* () {
    return { data: yield* call(api.getMainFeedSuggests, { FollowTake: 5, GroupTake: 3 }) };
  }),
  latest(feed.GET_FEED_MED_WORD_MODULE, function* ({ payload }) {
    return { data: yield* call(api.getMedWordModule, payload) };
  }),

  readPages(feed.GET_CREATED_NEWSFEEDS, {
    held: (state) => lengthOf(state.feeds.userCreatedFeeds),
    read: (window, { params }) => api.getUserCreatedAndSharedFeeds({ ...params, ...window }),
    take: ACTIVITY_TAKE,
  }),
  readPages(feed.GET_USER_LIKE_ACTIVITY, {
    held: (state) => lengthOf(state.feeds.userLikeActivity),
    read: (window, { params }) => api.getUserActivity({ ...params, ...window, activityType: ActivitiesType.Like }),
    take: ACTIVITY_TAKE,
  }),

  readPages(feed.GET_HOT_TAG, {
    held: (state) => state.feeds.hotTagList.length,
    async read(window) {
      const page = await api.getHotTag(window);
      return { rows: page.Tags, total: page.Total };
    },
  }),
  latest(feed.GET_FOLLOW_HOT_TAGS, function* () {
    return { Tags: yield* call(api.getFollowHotTags, { ro: true, take: 100 }) };
  }),
  latest(feed.GET_TAGS_BY_SPECIAL_USAGE, function* ({ payload }) {
    const reply = yield* call(api.getTagsBySpecialUsage, { skip: 0, take: 50, su: 'MedicalCase', ...payload });
    return { Tags: reply.Tags ?? [] };
  }),
  latest(feed.GET_HASH_TAG, function* () {
    return { Tags: (yield* call(api.getTagLookup)).Tags ?? [] };
  }),
];
