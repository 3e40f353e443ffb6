import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useNewest } from './useNewest';

const loads = new Set<() => void>();

/**
 * Runs `load` when the phone has a connection again, for what could not be loaded before. On a covered scene it waits
 * until the scene is shown, unless it sends something.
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

/** Called when there is a connection again. */
export const loadAgain = () => [...loads].forEach((load) => load());
