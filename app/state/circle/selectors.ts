import type { RootState } from '../rootReducer';
import { CIRCLE_LIST_TYPE, type CircleListType } from './circleTypes';
import { circleListKey } from './slice';

export const getHotFeedList = (state: RootState) => state.circle.hotFeedList;
export const getNewFeedList = (state: RootState) => state.circle.newFeedList;

/** The lists of one circle's page, as far as they have been read. */
export const getPreCircleDetailList = ({ circle }: RootState, cId: string) => {
  const rows = (type: CircleListType) => circle.circleDetailLists[circleListKey({ cId, type })]?.rows ?? [];
  return {
    circleDetailHotList: rows(CIRCLE_LIST_TYPE.CIRCLE_DETAIL_HOT),
    circleDetailNewList: rows(CIRCLE_LIST_TYPE.CIRCLE_DETAIL_NEW),
  };
};
