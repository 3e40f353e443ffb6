import { type RefObject, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useIsInSight } from '../../navigations/useIsInSight';

/**
 * Scrolls an inverted list to its newest row once the member has added one. That can happen on a scene above, such as a
 * prescription, while the list is covered and cannot scroll.
 */
export function useOwnRows<Row>(list: RefObject<FlatList<Row> | null>, ownNumber: number) {
  const isInSight = useIsInSight();
  const shownNumber = useRef(ownNumber);
  useEffect(() => {
    if (!isInSight) return;
    if (ownNumber > shownNumber.current) list.current?.scrollToOffset({ offset: 0, animated: false });
    shownNumber.current = ownNumber;
  }, [isInSight, list, ownNumber]);
}
