import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getGroups } from '../../state/lookups/actions';
import { getGroupLookUpList } from '../../state/lookups/selectors';
import type { RootState } from '../../state/rootReducer';
import { useLater } from '../../utils/useLater';
import { isWorthSearching } from '../Search/useSearchKit';

const SEARCH_DELAY = 500;

/** Looks institutions up while their name is being typed. */
export function useGroupSearch() {
  const dispatch = useDispatch();
  const groups = useSelector(getGroupLookUpList);
  const status = useSelector(({ commonData }: RootState) => commonData.groupStatus);
  const later = useLater(SEARCH_DELAY);
  /** The text that the current rows were found by. The field may already hold a newer one. */
  const asked = useRef('');
  const search = (st: string) => {
    asked.current = st;
    dispatch(getGroups({ st, skip: 0 }));
  };
  return {
    groups,
    status,
    searchSoon: (text: string) => later(text && isWorthSearching(text) ? () => search(text) : undefined),
    more: () => void dispatch(getGroups({ st: asked.current })),
    again: () => search(asked.current),
  };
}
