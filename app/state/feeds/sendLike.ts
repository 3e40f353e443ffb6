import { api } from '../../services/api';
import { isDecided } from '../../services/api/http';
import type { LikeRecord } from './feedItem';

/** Sends a like, or its end. When no answer comes, the item itself tells whether that has arrived. */
export async function sendLike(FeedItemId: string, liked: boolean): Promise<LikeRecord> {
  try {
    return await (liked ? api.likePost : api.unLikePost)({ FeedItemId });
  } catch (error) {
    const now = isDecided(error as object)
      ? null
      : await api.getFeedItemDetailInfo({ fId: FeedItemId }).catch(() => null);
    if (now?.ILiked !== liked) throw error;
    return { EntityId: FeedItemId };
  }
}
