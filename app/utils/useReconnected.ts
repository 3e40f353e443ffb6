import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { byItself, failureListeners, loads } from '../services/api/losses';
import { useNewest } from './useNewest';

const LOST = [loads];
const LOST_OR_CHANGED = [loads, failureListeners];

/** Runs `load` with the other listeners. On a covered scene it waits until the scene is shown, unless it sends something. */
function useListener(occasions: (typeof loads)[], load: () => void, isSending = false) {
  const newest = useNewest(load);
  const scene = useContext(NavigationContext);
  useEffect(() => {
    let isWaiting = false;
    const run = () => {
      isWaiting = !isSending && scene?.isFocused() === false;
      if (!isWaiting) byItself(newest.current);
    };
    const stop = scene?.addListener('focus', () => isWaiting && run());
    occasions.forEach((listeners) => listeners.add(run));
    return () => {
      occasions.forEach((listeners) => listeners.delete(run));
      stop?.();
    };
  }, [occasions, newest, scene, isSending]);
}

/** Runs `load` when the server can be reached again, for what could not be loaded before. */
export const useReconnected = (load: () => void, { isSending = false } = {}) => useListener(LOST, load, isSending);

/**
 * For what the member can change: runs `read` after each change that failed, too. The server may have made it all the
 * same, or refuses it because things no longer are as the screen shows them.
 */
export const useStaysCurrent = (read: () => void) => useListener(LOST_OR_CHANGED, read);
