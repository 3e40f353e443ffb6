import type { Draft } from 'immer';
import { type Handler, on } from '../requests';
import * as feed from './actions';
import type { FeedItem } from './feedItem';
import type { FeedsState } from './feedsState';
import { holds, removeItems } from './itemMirrors';

/** The feeds that a member's new post is put on top of. */
const feedsOf = (state: Draft<FeedsState>, isGroupWide?: boolean) =>
  isGroupWide ? [state.followFeedList, state.dataList] : [state.followFeedList];

/** The server's record takes the place of the preview. A feed that was read meanwhile may have the record already. */
function putItem(list: FeedItem[], item: FeedItem, previewId?: string) {
  const place = previewId ? list.findIndex(({ FeedItemId }) => FeedItemId === previewId) : -1;
  if (holds(list, item.FeedItemId)) {
    if (place >= 0) list.splice(place, 1);
  } else if (place >= 0) list[place] = item;
  else list.unshift(item);
}

export const postHandlers: Handler<FeedsState>[] = [
  on(feed.CREATE_POST.REQUEST, (state, { totalSize, preview, data }) => {
    state.startPost = true;
    state.uploadTotalSize = totalSize;
    if (!preview) return;
    for (const list of feedsOf(state, data.GroupWidePost)) list.unshift({ ...preview, sending: true });
    state.scrollToTop = true;
  }),
  on(feed.CREATE_POST.SUCCESS, (state, { item, isGroupWidePost, previewId }) => {
    for (const list of feedsOf(state, isGroupWidePost)) putItem(list, item, previewId);
    state.startPost = false;
    state.uploadTotalSize = 0;
  }),
  on(feed.CREATE_POST.FAILURE, (state, { images, data, sentAt = 0, preview }) => {
    state.startPost = false;
    if (preview) {
      for (const list of feedsOf(state, true)) removeItems(list, (item) => item.FeedItemId === preview.FeedItemId);
    }
    if (data) state.unsentPosts.push({ images, data, sentAt });
  }),
  on(feed.TAKE_UNSENT_POST, (state, { post }) => {
    state.unsentPosts = state.unsentPosts.filter(({ sentAt }) => sentAt !== post.sentAt);
  }),
  on(feed.SHARE_POST.REQUEST, (state, { share }) => {
    delete state.unsentNotes[share.FeedItemId];
  }),
  on(feed.SHARE_POST.FAILURE, (state, { share }) => {
    if (share?.Note) state.unsentNotes[share.FeedItemId] = share.Note;
  }),
  on([feed.CREATE_POST.SUCCESS, feed.SHARE_POST.SUCCESS], (state) => {
    state.scrollToTop = true;
  }),
  on(feed.SET_SCROLL_TOP.REQUEST, (state, { isScrollToTop }) => {
    state.scrollToTop = isScrollToTop;
  }),
];
