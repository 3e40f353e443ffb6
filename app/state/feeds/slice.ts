import type { Draft } from 'immer';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { GET_FOLLOW_SUGGESTS, GET_FRIEND_SUGGESTS, SKIP_FRIENDS } from '../connection/actions';
import { GROUP_SUGGEST, UPDATE_INFO } from '../group/actions';
import { GET_OPPORTUNITY_SUGGEST } from '../opportunity/actions';
import { createReducer, type Handler, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { familiesOf, keepError } from '../sliceHandlers';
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

const failingFamilies = [
  // The bar of the home tabs shows by itself whether they came.
  ...familiesOf(feed, feed.GET_HOME_PAGE_TABS),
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
