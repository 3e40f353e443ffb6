import type { Draft } from 'immer';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { DELETE_FEED } from '../feeds/actions';
import type { FeedItem } from '../feeds/feedItem';
import { holds, mirrorItems } from '../feeds/itemMirrors';
import { ownPosts } from '../feeds/ownPosts';
import { addPage } from '../paging';
import { createReducer, type Handler, on } from '../requests';
import { keepError } from '../sliceHandlers';
import * as circles from './actions';
import { CIRCLE_LIST_TYPE, type Circle, type CircleListType } from './circleTypes';

export interface CircleState {
  hotFeedList: FeedItem[];
  totalHotFeed: number;
  /** The first page is on its way. */
  loadingHotFeed: boolean;
  newFeedList: FeedItem[];
  totalNewFeed: number;
  loadingNewFeed: boolean;

  circleDetail: Circle | null;
  loadingCircleDetail: boolean;
  /** The circle whose lists the two below are: the one asked for last. */
  askedCircleId?: string;
  circleDetailHotList: FeedItem[];
  loadingCircleDetailHotListStatus: ListPageStatus;
  circleDetailNewList: FeedItem[];
  loadingCircleDetailNewListStatus: ListPageStatus;

  error?: unknown;
}

const emptyDetailLists = {
  circleDetailHotList: [],
  loadingCircleDetailHotListStatus: LIST_PAGE_STATUS.LOADING,
  circleDetailNewList: [],
  loadingCircleDetailNewListStatus: LIST_PAGE_STATUS.LOADING,
};

const initialState: CircleState = {
  hotFeedList: [],
  totalHotFeed: 0,
  loadingHotFeed: false,
  newFeedList: [],
  totalNewFeed: 0,
  loadingNewFeed: false,
  circleDetail: null,
  loadingCircleDetail: true,
  ...emptyDetailLists,
};

/** Where a circle's list of that kind and its paging state are kept. */
export const fieldsOf = (type: CircleListType) =>
  type === CIRCLE_LIST_TYPE.CIRCLE_DETAIL_HOT
    ? ({ list: 'circleDetailHotList', status: 'loadingCircleDetailHotListStatus' } as const)
    : ({ list: 'circleDetailNewList', status: 'loadingCircleDetailNewListStatus' } as const);

const tabHandlers = (
  family: typeof circles.GET_HOT_CIRCLE_FEEDS,
  list: 'hotFeedList' | 'newFeedList',
  total: 'totalHotFeed' | 'totalNewFeed',
  loading: 'loadingHotFeed' | 'loadingNewFeed',
): Handler<CircleState>[] => [
  on(family.REQUEST, (state, { params }) => {
    if (params.skip === 0) state[loading] = true;
  }),
  on(family.SUCCESS, (state, { data, skip }) => {
    addPage(state[list], data?.FeedItems ?? [], skip === 0);
    state[total] = data?.Total ?? 0;
  }),
  on([family.SUCCESS, family.FAILURE], (state) => {
    state[loading] = false;
  }),
];

const itemLists = (state: Draft<CircleState>) => [
  state.hotFeedList,
  state.newFeedList,
  state.circleDetailHotList,
  state.circleDetailNewList,
];

export const circle = createReducer<CircleState>(initialState, [
  ...tabHandlers(circles.GET_HOT_CIRCLE_FEEDS, 'hotFeedList', 'totalHotFeed', 'loadingHotFeed'),
  ...tabHandlers(circles.GET_NEW_CIRCLE_FEEDS, 'newFeedList', 'totalNewFeed', 'loadingNewFeed'),

  on(circles.GET_CIRCLE_DETAIL.REQUEST, (state, { cId }) => {
    if (state.askedCircleId === cId && state.circleDetail?.CircleId === cId) return;
    Object.assign(state, emptyDetailLists, { askedCircleId: cId, loadingCircleDetail: false });
  }),
  on(circles.GET_CIRCLE_DETAIL.SUCCESS, (state, { data }) => {
    state.circleDetail = data;
  }),
  on(circles.GET_CIRCLE_DETAIL_LIST.SUCCESS, (state, { data }) => void Object.assign(state, data)),
  on(circles.GET_CIRCLE_DETAIL_LIST.FAILURE, (state, { params }) => {
    if (params && params.cId === state.askedCircleId) state[fieldsOf(params.type).status] = LIST_PAGE_STATUS.FAILED;
  }),

  ...ownPosts<CircleState>((state) => [state.newFeedList]),
  on(DELETE_FEED.SUCCESS, ({ circleDetail, circleDetailHotList, circleDetailNewList }, { feedItemId }) => {
    const isInCircle = [circleDetailHotList, circleDetailNewList].some((list) => holds(list, feedItemId));
    if (circleDetail && isInCircle) circleDetail.PostCount = Math.max(0, (circleDetail.PostCount ?? 0) - 1);
  }),
  ...mirrorItems<CircleState>(itemLists),

  keepError([circles.GET_HOT_CIRCLE_FEEDS, circles.GET_NEW_CIRCLE_FEEDS, circles.GET_CIRCLE_DETAIL_LIST]),
]);
