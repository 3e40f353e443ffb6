import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getOpportunityTypes } from '../../state/lookups/actions';
import type { RootState } from '../../state/rootReducer';

/** The kinds of opportunities, and their names by kind. Whoever needs them first asks for them. */
export function useOpportunityTypes() {
  const dispatch = useDispatch();
  const types = useSelector(({ commonData }: RootState) => commonData.opportunityTypes);
  const names = useSelector(({ commonData }: RootState) => commonData.mapOpportunityTypes);
  const isKnown = types.length > 0;
  useEffect(() => {
    if (!isKnown) dispatch(getOpportunityTypes());
  }, [isKnown, dispatch]);
  return { types, names };
}
