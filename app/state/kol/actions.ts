import type { LikeRecord } from '../feeds/feedItem';
import { action, createRequestTypes } from '../requests';

export const LIKE_ARTICLE_POST = createRequestTypes<{ feedItemId: string }, { item: LikeRecord }>('LIKE_ARTICLE_POST');
export const UN_LIKE_ARTICLE_POST = createRequestTypes<{ feedItemId: string }, { item: LikeRecord }>(
  'UN_LIKE_ARTICLE_POST',
);

/** For the featured articles of a key opinion leader, which stand in lists of their own. */
export const likeArticle = (feedItemId: string) => action(LIKE_ARTICLE_POST.REQUEST, { feedItemId });
export const unLikeArticle = (feedItemId: string) => action(UN_LIKE_ARTICLE_POST.REQUEST, { feedItemId });
