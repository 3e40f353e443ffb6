import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import type { CircleFeedsQuery } from '../../services/api/endpoints/feeds';
import { readPages } from '../pagedList';
import { latestPer } from '../requests';
import * as circles from './actions';
import { CIRCLE_LIST_TYPE } from './circleTypes';
import { getHotFeedList, getNewFeedList, getPreCircleDetailList } from './selectors';
import { circleListKey } from './slice';

async function readItems(query: CircleFeedsQuery) {
  const page = await api.getFeedItemsByCircleId(query);
  return { rows: page.FeedItems, total: page.Total };
}

export const circleWorkers = [
  readPages(circles.GET_HOT_CIRCLE_FEEDS, {
    held: (state) => getHotFeedList(state).length,
    read: (window, { params }) => readItems({ ...params, ...window }),
  }),
  readPages(circles.GET_NEW_CIRCLE_FEEDS, {
    held: (state) => getNewFeedList(state).filter(({ sending }) => !sending).length,
    read: (window, { params }) => readItems({ ...params, ...window }),
  }),

  latestPer(
    circles.GET_CIRCLE_DETAIL,
    ({ cId }) => cId,
    function* ({ cId }) {
      return { cId, data: yield* call(api.getCircleById, { cId }) };
    },
  ),

  readPages(circles.GET_CIRCLE_DETAIL_LIST, {
    listOf: ({ params }) => circleListKey(params),
    held(state, { params: { cId, type } }) {
      const { circleDetailHotList, circleDetailNewList } = getPreCircleDetailList(state, cId);
      return (type === CIRCLE_LIST_TYPE.CIRCLE_DETAIL_HOT ? circleDetailHotList : circleDetailNewList).length;
    },
    read: (window, { params: { type: _type, ...params } }) => readItems({ ...params, ...window }),
  }),
];
