import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { byItself, failedChanges, reconnections } from '../services/api/losses';
import { useNewest } from './useNewest';

const LOST = [reconnections];
const LOST_OR_CHANGED = [reconnections, failedChanges];

/** Runs `load` on these occasions. On a covered scene it waits until the scene is shown, unless it sends something. */
function useListener(occasions: typeof LOST, load: () => void, isSending = false) {
  const newest = useNewest(load);
  const scene = useContext(NavigationContext);
  useEffect(() => {
    let isWaiting = false;
    const run = () => {
      isWaiting = !isSending && scene?.isFocused() === false;
      if (!isWaiting) byItself(newest.current);
    };
    const stops = [
      ...occasions.map(({ follow }) => follow(run)),
      scene?.addListener('focus', () => isWaiting && run()),
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [occasions, newest, scene, isSending]);
}

/** Runs `load` when the server can be reached again, for what could not be loaded before. */
export const useReconnected = (load: () => void, { isSending = false } = {}) => useListener(LOST, load, isSending);

/**
 * For what the member can change: runs `read` after each change that failed, too. The server may have made it all the
 * same, or refuses it because things no longer are as the screen shows them.
 */
export const useStaysCurrent = (read: () => void) => useListener(LOST_OR_CHANGED, read);
