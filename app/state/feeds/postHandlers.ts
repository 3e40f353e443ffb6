import { type Handler, on } from '../requests';
import * as feed from './actions';
import type { FeedsState } from './feedsState';
import { ownPosts, putItem, removePreview, showPreview } from './ownPosts';

export const postHandlers: Handler<FeedsState>[] = [
  ...ownPosts<FeedsState>((state, isGroupWide) =>
    isGroupWide ? [state.followFeedList, state.dataList] : [state.followFeedList],
  ),
  on(feed.CREATE_POST.REQUEST, (state, { totalSize, preview, data }) => {
    state.startPost = true;
    state.uploadTotalSize = totalSize;
    if (preview && data.GroupWidePost) state.scrollToTop = true;
  }),
  on(feed.CREATE_POST.SUCCESS, (state) => {
    state.startPost = false;
    state.uploadTotalSize = 0;
  }),
  on(feed.CREATE_POST.FAILURE, (state) => {
    state.startPost = false;
  }),
  on(feed.SHARE_POST.REQUEST, (state, { preview }) => {
    if (preview) showPreview(state.followFeedList, preview);
  }),
  on(feed.SHARE_POST.SUCCESS, (state, { item, previewId }) => {
    if (item) putItem(state.followFeedList, item, previewId);
    else if (previewId) removePreview(state.followFeedList, previewId);
  }),
  on(feed.SHARE_POST.FAILURE, (state, { preview }) => {
    if (preview) removePreview(state.followFeedList, preview.FeedItemId);
  }),
  on([feed.CREATE_POST.SUCCESS, feed.SHARE_POST.SUCCESS], (state) => {
    state.scrollToTop = true;
  }),
  on(feed.SET_SCROLL_TOP.REQUEST, (state, { isScrollToTop }) => {
    state.scrollToTop = isScrollToTop;
  }),
];
