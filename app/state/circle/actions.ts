/*
 * Defines the requests for a circle's details and for lists of feed items: the hot and the new
 * ones, and those inside one circle. The list requests share one shape, made by feedsFamily.
 */
import type { CircleFeedsQuery } from '../../services/api/endpoints/feeds';
import type { FeedItem } from '../feeds/feedItem';
import type { Page } from '../pagedList';
import { action, createRequestTypes } from '../requests';
import type { Circle, CircleListType } from './circleTypes';

/**
 * These lists are not bound to one circle, so their query has no cId.
 */
type MainListQuery = Omit<CircleFeedsQuery, 'cId'>;
export interface CircleListQuery extends CircleFeedsQuery {
  type: CircleListType;
  /**
   * Together with the type it names one list, such as "a CIRCLE_DETAIL_HOT" in the state.
   */
  cId: string;
}
/**
 * SUCCESS carries the query along with the page, so that a reply can be matched to its list when
 * several are loading.
 */
const feedsFamily = <Query>(base: string) =>
  createRequestTypes<{ params: Query }, { params: Query } & Page<FeedItem>>(base);

export const GET_HOT_CIRCLE_FEEDS = feedsFamily<MainListQuery>('GET_HOT_CIRCLE_FEEDS');
export const GET_NEW_CIRCLE_FEEDS = feedsFamily<MainListQuery>('GET_NEW_CIRCLE_FEEDS');
export const GET_CIRCLE_DETAIL = createRequestTypes<{ cId: string }, { cId: string; data: Circle }>(
  'GET_CIRCLE_DETAIL',
);
export const GET_CIRCLE_DETAIL_LIST = feedsFamily<CircleListQuery>('GET_CIRCLE_DETAIL_LIST');

export const getHotCircleFeedItems = (params: MainListQuery) => action(GET_HOT_CIRCLE_FEEDS.REQUEST, { params });
export const getNewCircleFeedItems = (params: MainListQuery) => action(GET_NEW_CIRCLE_FEEDS.REQUEST, { params });
export const getCircleDetailList = (params: CircleListQuery) => action(GET_CIRCLE_DETAIL_LIST.REQUEST, { params });
export const getCircleById = (cId: string) => action(GET_CIRCLE_DETAIL.REQUEST, { cId });
