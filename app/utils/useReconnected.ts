import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { failureListeners, loads } from '../services/api/losses';
import { useNewest } from './useNewest';

type Listeners = Set<() => void>;

/** Runs `load` with the other listeners. On a covered scene it waits until the scene is shown, unless it sends something. */
function useListener(listeners: Listeners, load: () => void, isSending = false) {
  const newest = useNewest(load);
  const scene = useContext(NavigationContext);
  useEffect(() => {
    let isWaiting = false;
    const run = () => {
      isWaiting = !isSending && scene?.isFocused() === false;
      if (!isWaiting) newest.current();
    };
    const stop = scene?.addListener('focus', () => isWaiting && run());
    listeners.add(run);
    return () => {
      listeners.delete(run);
      stop?.();
    };
  }, [listeners, newest, scene, isSending]);
}

/** Runs `load` when the server can be reached again, for what could not be loaded before. */
export const useReconnected = (load: () => void, { isSending = false } = {}) => useListener(loads, load, isSending);

/**
 * Runs `read` after each change of the member's that has failed. The server may have made it all the same, or refuses it
 * because things no longer are as the screen shows them.
 */
export const useFailedChange = (read: () => void) => useListener(failureListeners, read);
