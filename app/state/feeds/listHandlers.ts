import { GET_FOLLOW_SUGGESTS, GET_FRIEND_SUGGESTS, SKIP_FRIENDS } from '../connection/actions';
import { GROUP_SUGGEST } from '../group/actions';
import { GET_OPPORTUNITY_SUGGEST } from '../opportunity/actions';
import { emptyList, pagedList, type PagedList } from '../pagedList';
import { addPage } from '../paging';
import { type Handler, on } from '../requests';
import { loadingFlag, recordsById } from '../sliceHandlers';
import * as feed from './actions';
import type { FeedItem } from './feedItem';
import type { FeedsState } from './feedsState';

type Handlers = Handler<FeedsState>[];

const feedHandlers = (
  family: typeof feed.GET_FEEDS,
  list: 'dataList' | 'followFeedList',
  status: 'feedStatus' | 'followFeedStatus',
): Handlers => [
  on([family.REQUEST, family.FAILURE], (state) => {
    state.hasLoadNewFeed = false;
  }),
  on(family.SUCCESS, (state, { rows, skip }) => {
    const [first] = state[list];
    const next = skip && first ? first : rows[0];
    state.hasLoadNewFeed = next?.FeedItemId !== first?.FeedItemId;
  }),
  ...pagedList<FeedsState>(family, list, status),
];

const homeTabHandlers: Handlers = [
  ...loadingFlag<FeedsState>(feed.GET_HOME_PAGE_TABS, 'loadingHomePageTags'),
  on(feed.GET_HOME_PAGE_TABS.SUCCESS, (state, { data }) => {
    state.homePageTags = data;
  }),
  ...recordsById<FeedsState, PagedList<FeedItem>>(
    'newsDataListObj',
    emptyList,
    ({ data }: { data?: { TagId: string } }) => data?.TagId,
    pagedList<PagedList<FeedItem>>(feed.GET_HOME_TAB_NEWS, 'rows', 'status'),
  ),
];

const activityHandlers = (
  family: typeof feed.GET_CREATED_NEWSFEEDS,
  list: 'userCreatedFeeds' | 'userLikeActivity',
  status: 'createdFeedsStatus' | 'likeActivityStatus',
): Handlers => [
  on(family.REQUEST, (state, { params }) => {
    if (params.initial) state[list] = [];
  }),
  ...pagedList<FeedsState>(family, list, status, ({ FeedItemId }: FeedItem) => FeedItemId),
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
  ...feedHandlers(feed.GET_FEEDS, 'dataList', 'feedStatus'),
  ...feedHandlers(feed.GET_FOLLOW_FEED_LIST, 'followFeedList', 'followFeedStatus'),
  ...homeTabHandlers,
  ...activityHandlers(feed.GET_CREATED_NEWSFEEDS, 'userCreatedFeeds', 'createdFeedsStatus'),
  ...activityHandlers(feed.GET_USER_LIKE_ACTIVITY, 'userLikeActivity', 'likeActivityStatus'),
  ...moduleHandlers,
];
