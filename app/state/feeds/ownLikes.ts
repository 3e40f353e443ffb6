import { type Handler, on } from '../requests';
import { LIKE_POST, UN_LIKE_POST } from './actions';
import type { FeedsState } from './feedsState';

const note = (type: string, liked: boolean) =>
  on<FeedsState, typeof LIKE_POST.FAILURE>(type, (state, { feedItemId }) => {
    if (feedItemId) state.ownLikes[feedItemId] = liked;
  });

/** A like shows at once, in every list; when the server refuses, it turns back. */
export const ownLikeHandlers: Handler<FeedsState>[] = [
  note(LIKE_POST.REQUEST, true),
  note(LIKE_POST.FAILURE, false),
  note(UN_LIKE_POST.REQUEST, false),
  note(UN_LIKE_POST.FAILURE, true),
];
