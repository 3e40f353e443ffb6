import { useCallback, useEffect, useRef } from 'react';
import { isWordOpen } from '../platform/composition';

/** How long a search waits for the next letter. */
export const TYPING_PAUSE = 400;

/**
 * Runs what it is given last, once nothing newer has come for `delay` milliseconds and no Chinese word is half typed. Given
 * nothing it only forgets.
 */
export function useLater(delay: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (run?: () => void) => {
      clearTimeout(timer.current);
      const wait = () => {
        timer.current = setTimeout(() => (isWordOpen() ? wait() : run?.()), delay);
      };
      if (run) wait();
    },
    [delay],
  );
}
