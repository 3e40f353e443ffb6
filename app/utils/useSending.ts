import { useCallback, useEffect, useRef, useState } from 'react';
// Screens of every kind send through this module.
// oxlint-disable-next-line no-restricted-imports
import { coverScreen } from '../components/Modal/coverScreen';
import { useIsInSight } from '../navigations/useIsInSight';
import { showError } from './rootToast';
import { ShownError } from './shownError';
import { useNewest } from './useNewest';

function useGuardedSending<Arguments extends unknown[]>(
  send: (...given: Arguments) => Promise<unknown>,
  covers: boolean,
) {
  const isInSight = useIsInSight();
  const newest = useNewest({ send, isInSight });
  const isRunning = useRef(false);
  const [isSending, setSending] = useState(false);
  const uncover = useRef<() => void>(undefined);
  const setCovered = useCallback((isCovered: boolean) => {
    uncover.current?.();
    uncover.current = isCovered ? coverScreen().remove : undefined;
  }, []);
  // Another scene may lie above the page for a while.
  useEffect(() => {
    setCovered(covers && isInSight && isRunning.current);
    return () => setCovered(false);
  }, [covers, isInSight, setCovered]);
  const press = useCallback(
    async (...given: Arguments) => {
      if (isRunning.current) return;
      isRunning.current = true;
      setSending(true);
      // Covered first, so that whatever the handler asks lies above.
      setCovered(covers && newest.current.isInSight);
      try {
        await newest.current.send(...given);
      } catch (error) {
        if (error instanceof ShownError) error.isAwaited = true;
        showError(error);
      }
      isRunning.current = false;
      setSending(false);
      setCovered(false);
    },
    [covers, newest, setCovered],
  );
  return [press, isSending] as const;
}

/**
 * A press handler that sends something, and whether it is sending now. Until it has finished, further presses do
 * nothing, and the screen is covered: what the member did or typed meanwhile would be mixed up with it. A question that
 * the handler asks lies above the cover. Its errors are shown; requests of the store show their own.
 */
export const useSending = <Arguments extends unknown[]>(send: (...given: Arguments) => Promise<unknown>) =>
  useGuardedSending(send, true);

/**
 * The same without the cover: for what nobody has to wait for, such as a like, for what opens a window of the phone's,
 * and for pages that cover only a part (`SavingCover`).
 */
export const useUncoveredSending = <Arguments extends unknown[]>(send: (...given: Arguments) => Promise<unknown>) =>
  useGuardedSending(send, false);
