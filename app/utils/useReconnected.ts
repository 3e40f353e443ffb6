import { useEffect } from 'react';
import { useNewest } from './useNewest';

const loads = new Set<() => void>();

/** What could not be loaded while the phone had no connection is asked for again: each screen and list knows its own. */
export function useReconnected(load: () => void) {
  const newest = useNewest(load);
  useEffect(() => {
    const run = () => newest.current();
    loads.add(run);
    return () => void loads.delete(run);
  }, [newest]);
}

/** The phone has a connection again. */
export const loadAgain = () => [...loads].forEach((load) => load());
