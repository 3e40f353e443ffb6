import { useReducer } from 'react';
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
  const [beginnings, beginAnew] = useReducer((count: number) => count + 1, 0);
  if (shareFeed && shareData) return <Repost item={shareData as FeedItem} />;
  return <NewPost key={beginnings} groupDetail={groupDetail} beginAnew={beginAnew} />;
}
