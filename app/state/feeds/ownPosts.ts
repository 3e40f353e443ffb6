import type { Draft } from 'immer';
import { on } from '../requests';
import { CREATE_POST } from './actions';
import type { FeedItem } from './feedItem';
import { holds, removeItems } from './itemMirrors';

/** The server's record takes the place of the preview. A list that was read meanwhile may have the record already. */
export function putItem(list: FeedItem[], item: FeedItem, previewId?: string) {
  const place = previewId ? list.findIndex(({ FeedItemId }) => FeedItemId === previewId) : -1;
  const isListed = holds(list, item.FeedItemId);
  if (place < 0) {
    if (!isListed) list.unshift(item);
  } else if (isListed) list.splice(place, 1);
  else list[place] = item;
}

export const showPreview = (list: FeedItem[], preview: FeedItem) => void list.unshift({ ...preview, sending: true });

export const removePreview = (list: FeedItem[], previewId: string) =>
  removeItems(list, ({ FeedItemId }) => FeedItemId === previewId);

/** The member's new post stands on top of these lists at once, before the server has answered. */
export const ownPosts = <State extends object>(
  listsOf: (state: Draft<State>, isGroupWide: boolean) => FeedItem[][],
) => [
  on<State, typeof CREATE_POST.REQUEST>(CREATE_POST.REQUEST, (state, { preview, data }) => {
    if (!preview) return;
    for (const list of listsOf(state, Boolean(data.GroupWidePost))) showPreview(list, preview);
  }),
  on<State, typeof CREATE_POST.SUCCESS>(CREATE_POST.SUCCESS, (state, { item, isGroupWidePost, previewId }) => {
    for (const list of listsOf(state, isGroupWidePost)) putItem(list, item, previewId);
  }),
  on<State, typeof CREATE_POST.FAILURE>(CREATE_POST.FAILURE, (state, { preview }) => {
    if (!preview) return;
    for (const list of listsOf(state, true)) removePreview(list, preview.FeedItemId);
  }),
];
