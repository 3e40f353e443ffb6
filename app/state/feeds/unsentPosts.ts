import { dropPickedFiles } from '../../platform/pictureFile';
import { onSignOut } from '../signOut';
import type { SentPost } from './actions';

type UserId = string | null | undefined;

/**
 * The posts of each user that failed, or that a notification or the end of a session interrupted. Drafts come first,
 * since the text that is kept on the phone is theirs.
 */
export const unsentPosts = new Map<UserId, readonly SentPost[]>();

/** Under this key the phone keeps what was sent and got no response, for the time after a restart. */
export const SENT_POSTS = 'post..lastTry';

const held = (userId: UserId) => unsentPosts.get(userId) ?? [];

export const keepDraft = (userId: UserId, post: SentPost) => void unsentPosts.set(userId, [post, ...held(userId)]);
export const keepUnsent = (userId: UserId, post: SentPost) => void unsentPosts.set(userId, [...held(userId), post]);

/** Removes a post that a composer has taken over. */
export function takeUnsent(userId: UserId, post: SentPost) {
  const left = held(userId).filter((one) => one !== post);
  if (left.length) unsentPosts.set(userId, left);
  else unsentPosts.delete(userId);
}

onSignOut(({ userId, isExpired }) => {
  if (isExpired) return;
  unsentPosts.delete(userId);
  // Those of others still need their pictures.
  if (!unsentPosts.size) dropPickedFiles();
});
