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

let signOuts = 0;
/** Before anything is asked in the next member's name. */
export const endMembersWork = () => void (signOuts += 1);

/**
 * What a member began ends with the session: work that a sign-out has overtaken never ends, so that what was to follow it
 * cannot go out in the next member's name.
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
