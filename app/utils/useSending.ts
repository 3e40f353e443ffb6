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
  const newest = useNewest(send);
  const isRunning = useRef(false);
  const [isSending, setSending] = useState(false);
  const isCovered = useIsInSight() && covers && isSending;
  useEffect(() => (isCovered ? coverScreen().remove : undefined), [isCovered]);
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
