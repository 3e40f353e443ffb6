import type { SentPost } from './actions';

/** What members were writing when their session ended, by member: each finds it again after signing in. */
export const interruptedPosts = new Map<string | null, SentPost>();
