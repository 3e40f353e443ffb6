import type { Draft } from 'immer';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { GET_FOLLOW_SUGGESTS, GET_FRIEND_SUGGESTS, SKIP_FRIENDS } from '../connection/actions';
import { GROUP_SUGGEST, UPDATE_INFO } from '../group/actions';
import { GET_OPPORTUNITY_SUGGEST } from '../opportunity/actions';
import { createReducer, type Handler, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { keepError } from '../sliceHandlers';
import * as feed from './actions';
import { commentHandlers } from './commentHandlers';
import { defaultFeedLen } from './feedEnums';
import { type FeedsState, initialState } from './feedsState';
import { isBroughtBy, mirrorItems, removeItems } from './itemMirrors';
import { listHandlers } from './listHandlers';
import { ownLikeHandlers } from './ownLikes';
import { postHandlers } from './postHandlers';
import { tagHandlers } from './tagHandlers';

const itemLists = (state: Draft<FeedsState>) => [
  state.dataList,
  state.followFeedList,
  state.userCreatedFeeds,
  state.userLikeActivity,
  ...Object.values(state.newsDataListObj).map(({ rows }) => rows),
];

const reactionHandlers: Handler<FeedsState>[] = [
  ...mirrorItems<FeedsState>(itemLists),
  on(feed.DELETE_FEEDS_BY_MEMBERID.SUCCESS, (state, { memberId }) =>
    removeItems(state.followFeedList, isBroughtBy(memberId)),
  ),
  on(
    [
      feed.LIKE_POST.SUCCESS,
      feed.UN_LIKE_POST.SUCCESS,
      feed.COMMENT_POST.SUCCESS,
      feed.DELETE_COMMENT.SUCCESS,
      feed.UPDATE_ITEM_SHARE_COUNT.REQUEST,
      feed.TRANSLATE_POST.SUCCESS,
      feed.DELETE_FEED.SUCCESS,
      feed.UN_SHARE_FEED.SUCCESS,
      feed.FEED_GONE,
      feed.DELETE_FEEDS_BY_MEMBERID.SUCCESS,
      UPDATE_INFO.SUCCESS,
    ],
    (state) => {
      state.scrollToTop = false;
    },
  ),
  on(feed.LIKE_POST.SUCCESS, (state, { item }) => {
    state.likeList.unshift(item);
  }),
  on(feed.UN_LIKE_POST.SUCCESS, (state, { item }) => {
    state.likeList = state.likeList.filter(({ CreatedBy }) => CreatedBy !== item.CreatedBy);
  }),
  on(feed.TRANSLATE_POST.SUCCESS, (state, { item, FeedItemId }) => {
    state.contentTranslated = { [FeedItemId]: item };
  }),
  on(feed.SYNC_FEED_LIKE.REQUEST, (state, { FeedItemId, like }) => {
    state.syncLikeFeedId = FeedItemId;
    state.syncLikeFlag = like;
  }),
  on(feed.SYNC_FEED.REQUEST, (state, { data }) => {
    state.syncFeedData = { FeedItemId: data.FeedItemId, data };
  }),
];

/** The home tabs go without: their own bar shows whether they came. */
const failingFamilies = [
  feed.GET_FEEDS,
  feed.GET_FOLLOW_FEED_LIST,
  feed.GET_HOME_TAB_NEWS,
  feed.GET_HOME_BANNER,
  feed.GET_HOME_ACADEMY,
  feed.GET_MAIN_FEED_EVENTS,
  feed.GET_MAIN_FEED_SUGGESTS,
  feed.GET_FEED_MED_WORD_MODULE,
  feed.GET_CREATED_NEWSFEEDS,
  feed.GET_USER_LIKE_ACTIVITY,
  feed.GET_HOT_TAG,
  feed.GET_FOLLOW_HOT_TAGS,
  feed.GET_TAGS_BY_SPECIAL_USAGE,
  feed.GET_HASH_TAG,
  feed.CREATE_POST,
  feed.SHARE_POST,
  feed.DELETE_FEED,
  feed.UN_SHARE_FEED,
  feed.LIKE_POST,
  feed.UN_LIKE_POST,
  feed.SHARE_SOCIAL_FEED,
  feed.SHARE_TO_CHAT_SESSION,
  feed.SHARE_WITH_FRIENDS,
  feed.TRANSLATE_POST,
  feed.COMMENT_POST,
  feed.GET_COMMENTS,
  feed.DELETE_COMMENT,
  feed.COMMENT_TRANSLATE,
  GROUP_SUGGEST,
  GET_OPPORTUNITY_SUGGEST,
  GET_FOLLOW_SUGGESTS,
  GET_FRIEND_SUGGESTS,
  SKIP_FRIENDS,
];

const { IDLE, FINISH } = LIST_PAGE_STATUS;

export const feeds = createReducer<FeedsState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => {
    if (!saved.feeds) return;
    const dataList = (saved.feeds.dataList ?? []).filter(({ sending }) => !sending);
    Object.assign(state, saved.feeds, {
      dataList: dataList.slice(0, defaultFeedLen),
      feedStatus: dataList.length < defaultFeedLen ? FINISH : IDLE,
    });
  }),
  ...listHandlers,
  ...tagHandlers,
  ...postHandlers,
  ...reactionHandlers,
  ...ownLikeHandlers,
  ...commentHandlers,
  keepError(failingFamilies),
]);
