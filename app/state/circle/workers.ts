import { call, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { DEFAULT_TAKE, LIST_PAGE_STATUS } from '../../services/constants/lists';
import { latest, latestPer } from '../requests';
import * as read from '../selectors';
import * as circles from './actions';
import { fieldsOf } from './slice';

export const circleWorkers = [
  latest(circles.GET_HOT_CIRCLE_FEEDS, function* ({ params: { skip: asked, rec, rf } }) {
    const skip = asked === 0 ? 0 : (yield* select(read.getHotFeedList)).length;
    return { data: yield* call(api.getFeedItemsByCircleId, { skip, take: DEFAULT_TAKE, rec, rf }), skip };
  }),
  latest(circles.GET_NEW_CIRCLE_FEEDS, function* ({ params: { skip: asked, rf } }) {
    const skip = asked === 0 ? 0 : (yield* select(read.getNewFeedList)).length;
    return { data: yield* call(api.getFeedItemsByCircleId, { skip, take: DEFAULT_TAKE, rf }), skip };
  }),

  latest(circles.GET_CIRCLE_DETAIL, function* ({ cId }) {
    return { data: yield* call(api.getCircleById, { cId }) };
  }),

  latestPer(
    circles.GET_CIRCLE_DETAIL_LIST,
    ({ params }) => params.type,
    function* ({ params: { type, cId, skip: asked, rec, rf, pageSize: take = DEFAULT_TAKE } }) {
      const { list, status } = fieldsOf(type);
      const skip = asked === 0 ? 0 : (yield* select(read.getPreCircleDetailList))[list].length;
      const reply = yield* call(api.getFeedItemsByCircleId, { skip, take, cId, rec, rf });
      // Another circle was opened meanwhile.
      if ((yield* select(read.getAskedCircleId)) !== cId) return;
      const page = reply?.FeedItems ?? [];
      const held = skip === 0 ? [] : (yield* select(read.getPreCircleDetailList))[list];
      return {
        data: {
          [status]: page.length < take ? LIST_PAGE_STATUS.FINISH : LIST_PAGE_STATUS.IDLE,
          [list]: [...held, ...page],
        },
      };
    },
  ),
];
