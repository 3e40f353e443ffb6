import type { Draft } from 'immer';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { DELETE_FEED, FEED_GONE } from '../feeds/actions';
import type { FeedItem } from '../feeds/feedItem';
import { holds, mirrorItems } from '../feeds/itemMirrors';
import { ownPosts } from '../feeds/ownPosts';
import { emptyList, pagedList, type PagedList } from '../pagedList';
import { createReducer, on } from '../requests';
import { keepError, recordsById } from '../sliceHandlers';
import * as circles from './actions';
import type { Circle, CircleListType } from './circleTypes';

interface CircleState {
  hotFeedList: FeedItem[];
  hotFeedStatus: ListPageStatus;
  newFeedList: FeedItem[];
  newFeedStatus: ListPageStatus;
  /** The circles whose pages were opened, by their ids. */
  circleDetail: Record<string, Circle>;
  /** Their lists, by `circleListKey`. */
  circleDetailLists: Record<string, PagedList<FeedItem>>;
  error?: unknown;
}

const initialState: CircleState = {
  hotFeedList: [],
  hotFeedStatus: LIST_PAGE_STATUS.LOADING,
  newFeedList: [],
  newFeedStatus: LIST_PAGE_STATUS.LOADING,
  circleDetail: {},
  circleDetailLists: {},
};

export const circleListKey = ({ cId, type }: { cId: string; type: CircleListType }) => `${cId} ${type}`;

const itemLists = (state: Draft<CircleState>) => [
  state.hotFeedList,
  state.newFeedList,
  ...Object.values(state.circleDetailLists).map(({ rows }) => rows),
];

export const circle = createReducer<CircleState>(initialState, [
  ...pagedList<CircleState>(circles.GET_HOT_CIRCLE_FEEDS, 'hotFeedList', 'hotFeedStatus'),
  ...pagedList<CircleState>(circles.GET_NEW_CIRCLE_FEEDS, 'newFeedList', 'newFeedStatus'),

  on(circles.GET_CIRCLE_DETAIL.SUCCESS, (state, { cId, data }) => {
    state.circleDetail[cId] = data;
  }),
  ...recordsById<CircleState, PagedList<FeedItem>>(
    'circleDetailLists',
    emptyList,
    ({ params }: { params: circles.CircleListQuery }) => circleListKey(params),
    pagedList<PagedList<FeedItem>>(circles.GET_CIRCLE_DETAIL_LIST, 'rows', 'status'),
  ),

  ...ownPosts<CircleState>((state) => [state.newFeedList]),
  on([DELETE_FEED.SUCCESS, FEED_GONE], ({ circleDetail, circleDetailLists }, { feedItemId }) => {
    const lists = Object.entries(circleDetailLists).filter(([, { rows }]) => holds(rows, feedItemId));
    for (const circle of Object.values(circleDetail)) {
      if (lists.some(([key]) => key.startsWith(`${circle.CircleId} `))) {
        circle.PostCount = Math.max(0, (circle.PostCount ?? 0) - 1);
      }
    }
  }),
  ...mirrorItems<CircleState>(itemLists),
  keepError([circles.GET_HOT_CIRCLE_FEEDS, circles.GET_NEW_CIRCLE_FEEDS, circles.GET_CIRCLE_DETAIL_LIST]),
]);
