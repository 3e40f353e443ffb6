export interface EndedSession {
  userId?: string | null;
  /** The server had ended the session; the member did not ask for it, and is likely to sign in again. */
  isExpired: boolean;
}

type Clear = (ended: EndedSession) => void;

const clearers = new Set<Clear>();

/** Code that holds something of a member outside the store registers here how to clear it at a sign-out. */
export const onSignOut = (clear: Clear) => void clearers.add(clear);

export function clearMemberData(ended: EndedSession) {
  for (const clear of clearers) clear(ended);
}

let signOuts = 0;
/** Ends all work of `untilSignOut`. Call this before the first request of the next member. */
export const endMembersWork = () => void (signOuts += 1);

/**
 * Ties work to the session in which it began. After a sign-out the promise never settles, so that no further step runs
 * in the next member's name.
 */
export function untilSignOut<Result>(work: Promise<Result>) {
  const begun = signOuts;
  return new Promise<Result>((resolve, reject) => {
    const unlessOver =
      <Value>(settle: (value: Value) => void) =>
      (value: Value) => {
        if (begun === signOuts) settle(value);
      };
    work.then(unlessOver(resolve), unlessOver(reject));
  });
}
