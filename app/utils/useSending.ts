import { useCallback, useRef, useState } from 'react';
import { showError } from './rootToast';
import { ShownError } from './shownError';
import { useNewest } from './useNewest';

/**
 * A press handler that sends something, and whether it is sending now. Further presses do nothing until it has
 * finished. Its errors are shown; requests of the store show their own.
 */
export function useSending<Arguments extends unknown[]>(send: (...given: Arguments) => Promise<unknown>) {
  const newest = useNewest(send);
  const isRunning = useRef(false);
  const [isSending, setSending] = useState(false);
  const press = useCallback(
    async (...given: Arguments) => {
      if (isRunning.current) return;
      isRunning.current = true;
      setSending(true);
      try {
        await newest.current(...given);
      } catch (error) {
        if (error instanceof ShownError) error.isAwaited = true;
        showError(error);
      }
      isRunning.current = false;
      setSending(false);
    },
    [newest],
  );
  return [press, isSending] as const;
}
