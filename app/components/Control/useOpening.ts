import { useCallback, useEffect } from 'react';
import { useIsInSight } from '../../navigations/useIsInSight';
import { strings } from '../../services/translations';
import { showError } from '../../utils/rootToast';
import { useNewest } from '../../utils/useNewest';
import { isAsked, type OverlayEntry } from '../Overlay/overlay';
import { RootToast } from '../Toast/RootToast';

/** A sign for less than the delay would only flash. No request takes as long as the duration. */
const SIGN = { position: RootToast.positions.TOP, shadow: false, delay: 300, duration: 300_000, hideOnPress: false };

/** The press whose page is waited for. The last one counts, wherever it was. */
let awaited: { by: object; given: unknown[]; sign: OverlayEntry } | undefined;
function stopWaiting() {
  RootToast.hide(awaited?.sign);
  awaited = undefined;
}

/**
 * A press handler that has to ask the server before it can open a page. `find` yields the function that opens it.
 * Nothing is covered meanwhile: the member may press something else, leave, or be asked something. Then this page does
 * not open.
 */
export function useOpening<Arguments extends unknown[]>(
  find: (...given: Arguments) => Promise<(() => void) | undefined>,
) {
  const newest = useNewest(find);
  const isInSight = useIsInSight();
  useEffect(
    () => () => {
      if (awaited?.by === newest) stopWaiting();
    },
    [isInSight, newest],
  );
  return useCallback(
    async (...given: Arguments) => {
      if (awaited?.by === newest && given.every((value, at) => value === awaited?.given[at])) return;
      stopWaiting();
      const press = { by: newest, given, sign: RootToast.show(strings('common.loading'), SIGN) };
      awaited = press;
      let open: () => void;
      try {
        const found = await newest.current(...given);
        open = () => isAsked() || found?.();
      } catch (error) {
        open = () => showError(Object.assign(error as Error, { isAwaited: true }));
      }
      if (awaited !== press) return;
      stopWaiting();
      open();
    },
    [newest],
  );
}
