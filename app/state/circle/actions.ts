import { action, createRequestTypes } from '../requests';
import type { Circle, CircleListType, CirclePage } from './circleTypes';
import type { CircleState } from './slice';

export interface CircleFeedsQuery {
  /** 0 reads the list anew, anything else its next page. */
  skip?: number;
  rec?: boolean | null;
  rf?: boolean;
}
export interface CircleListQuery extends CircleFeedsQuery {
  type: CircleListType;
  cId: string;
  pageSize?: number;
}
type FeedsPage = { data: CirclePage; skip: number };

export const GET_HOT_CIRCLE_FEEDS = createRequestTypes<{ params: CircleFeedsQuery }, FeedsPage>('GET_HOT_CIRCLE_FEEDS');
export const GET_NEW_CIRCLE_FEEDS = createRequestTypes<{ params: CircleFeedsQuery }, FeedsPage>('GET_NEW_CIRCLE_FEEDS');
export const GET_CIRCLE_DETAIL = createRequestTypes<{ cId: string }, { data: Circle }>('GET_CIRCLE_DETAIL');
export const GET_CIRCLE_DETAIL_LIST = createRequestTypes<{ params: CircleListQuery }, { data: Partial<CircleState> }>(
  'GET_CIRCLE_DETAIL_LIST',
);

export const getHotCircleFeedItems = (params: CircleFeedsQuery) => action(GET_HOT_CIRCLE_FEEDS.REQUEST, { params });
export const getNewCircleFeedItems = (params: CircleFeedsQuery) => action(GET_NEW_CIRCLE_FEEDS.REQUEST, { params });
export const getCircleDetailList = (params: CircleListQuery) => action(GET_CIRCLE_DETAIL_LIST.REQUEST, { params });
export const getCircleById = (cId: string) => action(GET_CIRCLE_DETAIL.REQUEST, { cId });
