import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { appVersion } from '../../platform/appVersion';
import { api } from '../../services/api';
import { FEATURED, type FeaturedSpot } from '../../services/constants/featured';
import { DEFAULT_TAKE } from '../../services/constants/lists';
import { RESET_FEEDS_NUM, RET_FOLLOW_FEED_NUMBER } from '../notifications/actions';
import { action, latest, type RequestTypes } from '../requests';
import * as read from '../selectors';
import * as feed from './actions';
import { ActivitiesType, FeedEntityType } from './feedEnums';

const ARTICLES_TAKE = 20;
const ACTIVITY_TAKE = 20;

/** What is answered when nobody is signed in any more would be kept, and shown to the next member. */
const latestOfMember = <Request, Success>(
  family: RequestTypes<Request, Success>,
  worker: (request: Request) => SagaGenerator<Success>,
) =>
  latest(family, function* (request) {
    const result = yield* worker(request);
    if (yield* select(read.getToken)) return result;
  });

/** Items announced meanwhile stand on top of the server's list, so the next page starts that much further down. */
const skipTo = (asked: number | undefined, held: number, announced: number) => (asked === 0 ? 0 : held + announced);

function* spotEvents(code: FeaturedSpot) {
  return { list: (yield* call(api.getEventsBySpotCode, { skip: 0, take: DEFAULT_TAKE, code })) ?? [] };
}

export const feedListWorkers = [
  latestOfMember(feed.GET_FEEDS, function* ({ data }) {
    const held = yield* select(read.getNewsFeedList);
    const skip = skipTo(data?.skip, held.length, yield* select(read.getMainFeedCount));
    const list = (yield* call(api.getMainFeed, { ...data, skip, v: appVersion })) ?? [];
    if (skip === 0) yield* put(action(RESET_FEEDS_NUM.SUCCESS));
    return { list, skip: data?.skip };
  }),

  latestOfMember(feed.GET_FOLLOW_FEED_LIST, function* ({ data }) {
    const held = yield* select(read.getFollowFeedData);
    const skip = skipTo(data?.skip, held.length, yield* select(read.getFollowFeedCount));
    const list = (yield* call(api.getMyFeed, { ...data, skip })) ?? [];
    if (skip === 0) yield* put(action(RET_FOLLOW_FEED_NUMBER.REQUEST));
    return { list, skip };
  }),

  latestOfMember(feed.GET_HOME_PAGE_TABS, function* () {
    return { data: (yield* call(api.getHomePageTabs)) ?? [] };
  }),

  latestOfMember(feed.GET_HOME_TAB_NEWS, function* ({ data: { TagId, skip, rf } }) {
    const held = (yield* select(read.getHomeTabNewsObj))[TagId] ?? [];
    const query = { skip: rf || skip === 0 ? 0 : held.length, take: ARTICLES_TAKE };
    const entityType = FeedEntityType.Article;
    const list = (yield* call(api.getTaggedNewsFeed, { ...query, entityType, tagId: TagId })) ?? [];
    return { list, skip, rf, tagId: TagId, canLoad: list.length === ARTICLES_TAKE };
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

  latestOfMember(feed.GET_CREATED_NEWSFEEDS, function* ({ params }) {
    const list = (yield* call(api.getUserCreatedAndSharedFeeds, params)) ?? [];
    return { list, skip: params.skip, canLoadMoreCreatedFeeds: list.length >= (params.take ?? ACTIVITY_TAKE) };
  }),
  latestOfMember(feed.GET_USER_LIKE_ACTIVITY, function* ({ params }) {
    const list = (yield* call(api.getUserActivity, { ...params, activityType: ActivitiesType.Like })) ?? [];
    return { list, skip: params.skip, canLoadMoreLikeActivity: list.length >= (params.take ?? ACTIVITY_TAKE) };
  }),

  latestOfMember(feed.GET_HOT_TAG, function* ({ params }) {
    const { Tags = [], Total = 0 } = (yield* call(api.getHotTag, params)) ?? {};
    return { Tags, Total, skip: params.skip ?? 0 };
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
