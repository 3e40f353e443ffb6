import { dropPickedFiles } from '../../platform/pictureFile';
import { onSignOut } from '../signOut';
import type { SentPost } from './actions';

/** What members were writing when a notification or the end of their session closed it: each finds it again. */
export const interruptedPosts = new Set<SentPost & { userId?: string | null }>();
onSignOut(({ userId, isExpired }) => {
  if (isExpired) return;
  for (const post of interruptedPosts) if (post.userId === userId) interruptedPosts.delete(post);
  // Those of others still need their pictures.
  if (!interruptedPosts.size) dropPickedFiles();
});
