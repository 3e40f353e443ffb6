import { type RefObject, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { useIsInSight } from '../../navigations/useIsInSight';

/**
 * Takes the member to the newest row of an inverted list once it has got another one of their own. It may have come from
 * a scene above, such as a prescription, while the list was covered and could not scroll.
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
