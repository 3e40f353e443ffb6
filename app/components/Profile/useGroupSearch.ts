import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { getGroups } from '../../state/lookups/actions';
import type { RootState } from '../../state/rootReducer';
import { getGroupLookUpList } from '../../state/lookups/selectors';
import { useLater } from '../../utils/useLater';
import { useAskedStatus } from '../List/useAskedStatus';
import { isWorthSearching } from '../Search/useSearchKit';

const SEARCH_DELAY = 500;

/** Looks institutions up while their name is being typed. */
export function useGroupSearch() {
  const groups = useSelector(getGroupLookUpList);
  const { status, load } = useAskedStatus(useSelector(({ commonData }: RootState) => commonData.canLoadGroup));
  const later = useLater(SEARCH_DELAY);
  /** What the rows held were found by; the field may be ahead of it. */
  const asked = useRef('');
  const search = (st: string) => {
    asked.current = st;
    void load(getGroups({ st, skip: 0 }));
  };
  return {
    groups,
    status,
    searchSoon: (text: string) => later(text && isWorthSearching(text) ? () => search(text) : undefined),
    more: () => void load(getGroups({ st: asked.current, skip: groups.length })),
    again: () => search(asked.current),
  };
}
