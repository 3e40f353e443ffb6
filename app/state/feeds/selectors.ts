import type { RootState } from '../rootReducer';

export const getNewsFeedList = (state: RootState) => state.feeds.dataList;
export const getHomeTabNewsObj = (state: RootState) => state.feeds.newsDataListObj;
export const getFollowFeedData = (state: RootState) => state.feeds.followFeedList;
