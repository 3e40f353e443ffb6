import { LIKE_ARTICLE_POST, UN_LIKE_ARTICLE_POST } from '../kol/actions';
import { type Handler, on } from '../requests';
import { LIKE_POST, UN_LIKE_POST } from './actions';
import type { FeedsState } from './feedsState';

const noteWhileSending = (family: typeof LIKE_POST | typeof LIKE_ARTICLE_POST, liked: boolean) => {
  const forget = (state: FeedsState, id = '') => {
    // The member may have changed the like again meanwhile.
    if (state.ownLikes[id] === liked) delete state.ownLikes[id];
  };
  return [
    on<FeedsState, typeof family.REQUEST>(family.REQUEST, (state, { feedItemId }) => {
      state.ownLikes[feedItemId] = liked;
    }),
    on<FeedsState, typeof family.SUCCESS>(family.SUCCESS, (state, { item }) => forget(state, item.EntityId)),
    on<FeedsState, typeof family.FAILURE>(family.FAILURE, (state, { feedItemId }) => forget(state, feedItemId)),
  ];
};

/** A like shows at once, in every list. Once the server has answered, the items themselves tell. */
export const ownLikeHandlers: Handler<FeedsState>[] = [
  ...noteWhileSending(LIKE_POST, true),
  ...noteWhileSending(UN_LIKE_POST, false),
  ...noteWhileSending(LIKE_ARTICLE_POST, true),
  ...noteWhileSending(UN_LIKE_ARTICLE_POST, false),
];
