export interface EndedSession {
  userId?: string | null;
  /** The server had ended the session; the member did not ask for it, and is likely to sign in again. */
  isExpired: boolean;
}

type Clear = (ended: EndedSession) => void;

const clearers = new Set<Clear>();

/** Whatever holds something of a member outside the store registers here what a sign-out must take away. */
export const onSignOut = (clear: Clear) => void clearers.add(clear);

export function clearMemberData(ended: EndedSession) {
  for (const clear of clearers) clear(ended);
}
