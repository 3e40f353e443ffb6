import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useNewest } from './useNewest';

type Load = (isOutdated: boolean) => void;

const loads = new Set<Load>();

/**
 * What could not be loaded while the phone had no connection is asked for again: each screen and list knows its own. Those
 * of a covered scene wait until it is shown, unless something is sent. `isOutdated`: what was loaded was for a visitor, who
 * has signed in since.
 */
export function useReconnected(load: Load, { isSending = false } = {}) {
  const newest = useNewest(load);
  const scene = useContext(NavigationContext);
  useEffect(() => {
    let isWaiting = false;
    let isOutdated = false;
    const run: Load = (isForMember) => {
      isOutdated ||= isForMember;
      isWaiting = !isSending && scene?.isFocused() === false;
      if (isWaiting) return;
      newest.current(isOutdated);
      isOutdated = false;
    };
    const stop = scene?.addListener('focus', () => isWaiting && run(isOutdated));
    loads.add(run);
    return () => {
      loads.delete(run);
      stop?.();
    };
  }, [newest, scene, isSending]);
}

const runAll = (isForMember: boolean) => [...loads].forEach((load) => load(isForMember));

/** The phone has a connection again. */
export const loadAgain = () => runAll(false);
/** A visitor has signed in above the open scenes. */
export const loadForMember = () => runAll(true);
