import { useCallback, useEffect, useRef } from 'react';
import { isWordOpen } from '../platform/composition';

/** How long a search waits for the next letter. */
export const TYPING_PAUSE = 400;

/**
 * Runs the function that it was given last, once `delay` milliseconds have passed and no Chinese word is half typed. A
 * newer call replaces the one before. A call without a function only cancels it.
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
