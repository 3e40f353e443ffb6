import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';
import { startUpToDate, stopUpToDate } from '../../state/uptodate/actions';
import { UTDParams } from '../../state/uptodate/utdConstants';

/**
 * Counts the time until the screen closes as time spent with the clinical reference, from `start` on or from the next
 * return to the front. The application itself stops the count when it leaves the front.
 */
export function useReadingTime(isCounting = true) {
  const dispatch = useDispatch();
  const isOpen = useRef(false);
  const start = () => {
    if (isOpen.current) dispatch(startUpToDate(UTDParams.LearnUTD));
  };
  useEffect(() => {
    if (!isCounting) return;
    isOpen.current = true;
    // The store's own note of it does not reach a covered scene.
    const listener = AppState.addEventListener('change', (state) => state === 'active' && start());
    return () => {
      isOpen.current = false;
      listener.remove();
      dispatch(stopUpToDate(UTDParams.LearnUTD));
    };
  }, [isCounting]);
  return start;
}
