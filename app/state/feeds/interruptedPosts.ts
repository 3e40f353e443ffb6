import { dropPickedFiles } from '../../platform/pictureFile';
import { onSignOut } from '../signOut';
import type { SentPost } from './actions';

/** What members were writing when the server ended their session, by user: each finds it again after signing in. */
export const interruptedPosts = new Map<string | null | undefined, SentPost>();
onSignOut(({ userId, isExpired }) => {
  if (isExpired) return;
  interruptedPosts.delete(userId);
  // Those of others still need their pictures.
  if (!interruptedPosts.size) dropPickedFiles();
});
