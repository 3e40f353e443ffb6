import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useNewest } from './useNewest';

const loads = new Set<() => void>();

/**
 * What could not be loaded while the phone had no connection is asked for again: each screen and list knows its own. Those
 * of a covered scene wait until it is shown, unless something is sent.
 */
export function useReconnected(load: () => void, { isSending = false } = {}) {
  const newest = useNewest(load);
  const scene = useContext(NavigationContext);
  useEffect(() => {
    let isWaiting = false;
    const run = () => {
      isWaiting = !isSending && scene?.isFocused() === false;
      if (!isWaiting) newest.current();
    };
    const stop = scene?.addListener('focus', () => isWaiting && run());
    loads.add(run);
    return () => {
      loads.delete(run);
      stop?.();
    };
  }, [newest, scene, isSending]);
}

/** The phone has a connection again. */
export const loadAgain = () => [...loads].forEach((load) => load());
