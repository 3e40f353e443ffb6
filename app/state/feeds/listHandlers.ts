import { GET_FOLLOW_SUGGESTS, GET_FRIEND_SUGGESTS, SKIP_FRIENDS } from '../connection/actions';
import { GROUP_SUGGEST } from '../group/actions';
import { GET_OPPORTUNITY_SUGGEST } from '../opportunity/actions';
import { addPage } from '../paging';
import { type Handler, on } from '../requests';
import { loadingFlag } from '../sliceHandlers';
import * as feed from './actions';
import { defaultFeedLen } from './feedEnums';
import type { FeedsState } from './feedsState';

type Handlers = Handler<FeedsState>[];

const feedHandlers = (
  family: typeof feed.GET_FEEDS,
  list: 'dataList' | 'followFeedList',
  loading: 'loadingFeeds' | 'loadingFollowFeeds',
  canLoad: 'canLoadFeed' | 'canLoadFollowFeed',
): Handlers => [
  ...loadingFlag<FeedsState>(family, loading),
  on([family.REQUEST, family.FAILURE], (state) => {
    state.hasLoadNewFeed = false;
  }),
  on(family.SUCCESS, (state, { list: page, skip }) => {
    const first = state[list][0]?.FeedItemId;
    addPage(state[list], page, skip === 0);
    state[canLoad] = page.length >= defaultFeedLen;
    state.hasLoadNewFeed = state[list][0]?.FeedItemId !== first;
  }),
];

const homeTabHandlers: Handlers = [
  ...loadingFlag<FeedsState>(feed.GET_HOME_PAGE_TABS, 'loadingHomePageTags'),
  on(feed.GET_HOME_PAGE_TABS.SUCCESS, (state, { data }) => {
    state.homePageTags = data;
  }),
  on(feed.GET_HOME_TAB_NEWS.SUCCESS, (state, { list, skip, rf, tagId, canLoad }) => {
    addPage((state.newsDataListObj[tagId] ??= []), list, skip === 0 || Boolean(rf));
    state.loadingNewsObj[tagId] = false;
    state.canLoadNewsObj[tagId] = canLoad;
  }),
];

const activityHandlers: Handlers = [
  ...loadingFlag<FeedsState>(feed.GET_CREATED_NEWSFEEDS, 'loadingCreatedFeeds'),
  on(feed.GET_CREATED_NEWSFEEDS.REQUEST, (state, { params }) => {
    if (params.initial) state.userCreatedFeeds = [];
  }),
  on(feed.GET_CREATED_NEWSFEEDS.SUCCESS, (state, { list, skip, canLoadMoreCreatedFeeds }) => {
    addPage(state.userCreatedFeeds, list, skip === 0);
    state.canLoadMoreCreatedFeeds = canLoadMoreCreatedFeeds;
  }),
  ...loadingFlag<FeedsState>(feed.GET_USER_LIKE_ACTIVITY, 'loadingLikeActivity'),
  on(feed.GET_USER_LIKE_ACTIVITY.REQUEST, (state, { params }) => {
    if (params.initial) state.userLikeActivity = [];
  }),
  on(feed.GET_USER_LIKE_ACTIVITY.SUCCESS, (state, { list, skip, canLoadMoreLikeActivity }) => {
    addPage(state.userLikeActivity, list, skip === 0);
    state.canLoadMoreLikeActivity = canLoadMoreLikeActivity;
  }),
];

/** What stands above the items, and the suggestions between them. */
const moduleHandlers: Handlers = [
  ...loadingFlag<FeedsState>(feed.GET_HOME_BANNER, 'loadingBanner'),
  on(feed.GET_HOME_BANNER.SUCCESS, (state, { list }) => {
    state.homeFeedBanner = list;
  }),
  ...loadingFlag<FeedsState>(feed.GET_HOME_ACADEMY, 'loadingHomePageAcademy'),
  on(feed.GET_HOME_ACADEMY.SUCCESS, (state, { list }) => {
    state.homePageAcademy = list;
  }),
  ...loadingFlag<FeedsState>(feed.GET_MAIN_FEED_EVENTS, 'loadingHomeGrid'),
  on(feed.GET_MAIN_FEED_EVENTS.SUCCESS, (state, { data }) => {
    state.homeGrid = data?.HomeGrid ?? [];
  }),
  on(feed.GET_FEED_MED_WORD_MODULE.SUCCESS, (state, { data }) => {
    state.feedMedWordList = data?.MedWords ?? [];
  }),
  on(feed.GET_MAIN_FEED_SUGGESTS.SUCCESS, (state, { data }) => {
    state.groupSuggests = data?.Group ?? [];
  }),
  on(GROUP_SUGGEST.SUCCESS, (state, { list }) => {
    state.groupSuggests = list;
  }),
  on(GET_OPPORTUNITY_SUGGEST.SUCCESS, (state, { list }) => {
    state.suggestList = list.slice(0, 2);
  }),
  on(GET_FOLLOW_SUGGESTS.SUCCESS, (state, { list }) => {
    state.friendSuggestList = list;
  }),
  on(GET_FRIEND_SUGGESTS.SUCCESS, (state, { list, cover }) => addPage(state.friendSuggestList, list, cover)),
  on(SKIP_FRIENDS.SUCCESS, (state, { id }) => {
    state.friendSuggestList = state.friendSuggestList.filter(({ MemberId }) => MemberId !== id);
  }),
];

export const listHandlers: Handlers = [
  ...feedHandlers(feed.GET_FEEDS, 'dataList', 'loadingFeeds', 'canLoadFeed'),
  ...feedHandlers(feed.GET_FOLLOW_FEED_LIST, 'followFeedList', 'loadingFollowFeeds', 'canLoadFollowFeed'),
  ...homeTabHandlers,
  ...activityHandlers,
  ...moduleHandlers,
];
