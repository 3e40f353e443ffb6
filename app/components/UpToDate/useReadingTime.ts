import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { useDispatch } from 'react-redux';
import { currentScene, navigationRef } from '../../navigations/navigation';
import { startUpToDate, stopUpToDate } from '../../state/uptodate/actions';
import { UTDParams } from '../../state/uptodate/utdConstants';

/** A search and the articles opened from it count as one. */
const isReading = () => ['updSearch', 'updDetail'].includes(currentScene());

/**
 * Counts the time until the screen closes as time spent with the clinical reference, from `start` on or from the next
 * return to the front, but not while anything else lies above it. The application itself stops the count when it leaves the
 * front.
 */
export function useReadingTime(isCounting = true) {
  const dispatch = useDispatch();
  const isOpen = useRef(false);
  const hasBegun = useRef(false);
  const start = () => {
    if (!isOpen.current || !isReading()) return;
    hasBegun.current = true;
    dispatch(startUpToDate(UTDParams.LearnUTD));
  };
  useEffect(() => {
    if (!isCounting) return;
    isOpen.current = true;
    const turn = () => {
      if (!isReading()) dispatch(stopUpToDate(UTDParams.LearnUTD));
      else if (hasBegun.current) start();
    };
    // A covered scene hears of neither by itself.
    const stopListening = navigationRef.addListener('state', turn);
    const listener = AppState.addEventListener('change', (state) => state === 'active' && start());
    return () => {
      isOpen.current = false;
      stopListening();
      listener.remove();
      turn();
    };
    // oxlint-disable-next-line react/exhaustive-deps -- an earlier `start` does the same
  }, [isCounting]);
  return start;
}
