import { useSelector } from 'react-redux';
import type { RootState } from '../../state/rootReducer';
import { useBeforePaint } from '../../utils/useBeforePaint';

/** Starts each new search before the screen is painted, so that nothing found for the old text is seen under the new one. */
export function useEachSearch(searchValue: string, start: () => void) {
  const isClearData = useSelector((state: RootState) => state.search.isClearData);
  useBeforePaint(start, `${isClearData} ${searchValue}`);
}
