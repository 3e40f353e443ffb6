import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { useNewest } from '../../utils/useNewest';
import { type ScrollListeners, useNearEnd } from './useNearEnd';

const { IDLE, FAILED } = LIST_PAGE_STATUS;
/** How long after a page the list's own reports of its end are ignored, while the new rows find their places. */
const SETTLING_TIME = 250;

interface Options {
  rows: readonly unknown[] | null | undefined;
  status?: ListPageStatus;
  /** How near the end has to be, in visible heights. */
  threshold: number;
  /** Loads the next page, or the one that failed. */
  more: () => void;
}

/** Asks for the next page once whenever the list is at its end, also when a page has left it there. */
export function useListEnd(scroll: ScrollListeners, { rows, status, threshold, more }: Options) {
  const { isNearEnd, listeners } = useNearEnd(scroll, threshold);
  const isReady = useRef(false);
  const newest = useNewest(more);
  const ask = () => {
    if (!isReady.current) return;
    isReady.current = false;
    newest.current();
  };

  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stopSettling = () => {
    clearTimeout(settling.current);
    settling.current = undefined;
  };
  const settle = () => {
    stopSettling();
    settling.current = setTimeout(() => {
      stopSettling();
      isReady.current = true;
      if (isNearEnd()) ask();
    }, SETTLING_TIME);
  };
  useEffect(() => {
    if (status !== IDLE) return;
    settle();
    return () => {
      stopSettling();
      isReady.current = false;
    };
    // oxlint-disable-next-line react/exhaustive-deps -- each page settles once
  }, [rows, status]);

  return {
    ...listeners,
    onEndReachedThreshold: threshold,
    onEndReached: ask,
    onContentSizeChange(width: number, height: number) {
      listeners.onContentSizeChange(width, height);
      // Browsers draw the rows bit by bit, so the end after the first few is not the real one.
      if (settling.current) settle();
    },
    onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
      listeners.onScroll(event);
      // After a failure, a member who scrolls well away from the end and comes back wants to see more.
      if (status === FAILED && !isNearEnd(1)) isReady.current = true;
      // The phones' list reports its end above the footer, and nothing on the rest of the way.
      if (isNearEnd()) ask();
    },
  };
}
