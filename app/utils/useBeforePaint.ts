import { useLayoutEffect, useRef } from 'react';

const NEVER = Symbol('never');

/**
 * Runs before the screen is painted: at first, and whenever `key` changes. A layout effect would also run each time a
 * scene comes back from under another one, because covered scenes are frozen.
 */
export function useBeforePaint(run: () => void, key: unknown = null) {
  const last = useRef<unknown>(NEVER);
  useLayoutEffect(() => {
    if (Object.is(last.current, key)) return;
    last.current = key;
    run();
  });
}
