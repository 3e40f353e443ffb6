import { api } from '../../services/api';
import { isDecided } from '../../services/api/http';
import type { LikeRecord } from './feedItem';

/** Sends a like, or its end. When no answer comes, the item itself tells whether that has arrived. */
export async function sendLike(FeedItemId: string, liked: boolean): Promise<LikeRecord> {
  try {
    return await (liked ? api.likePost : api.unLikePost)({ FeedItemId });
  } catch (error) {
    if (isDecided(error as object)) throw error;
    const item = await api.getFeedItemDetailInfo({ fId: FeedItemId }).catch(() => undefined);
    if (!item || Boolean(item.ILiked) !== liked) throw error;
    return { EntityId: FeedItemId };
  }
}
