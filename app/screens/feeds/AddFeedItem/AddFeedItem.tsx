import type { FeedItem } from '../../../state/feeds/feedItem';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { NewPost } from './NewPost';
import { Repost } from './Repost';

export interface AddFeedItemParams {
  /** `shareData` is passed on. */
  shareFeed?: boolean;
  shareData?: Pick<Partial<FeedItem>, 'FeedItemId'>;
  /** The institution whose page the composer was opened from. */
  groupDetail?: Partial<GroupDetail>;
}

/** Writes a post, or passes one on. */
export default function AddFeedItem({ shareFeed, shareData, groupDetail }: AddFeedItemParams) {
  return shareFeed && shareData ? <Repost item={shareData as FeedItem} /> : <NewPost groupDetail={groupDetail} />;
}
