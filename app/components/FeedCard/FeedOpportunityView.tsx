import { type ComponentProps, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getOpportunityTypes } from '../../state/lookups/actions';
import type { RootState } from '../../state/rootReducer';
import { EditorsChoice } from './EditorsChoice';

type Props = Omit<ComponentProps<typeof EditorsChoice>, 'mapOpportunityTypes'>;

/** An opportunity in a feed. Its card needs the names of the kinds of opportunities, which are asked for once. */
export function FeedOpportunityView(props: Props) {
  const dispatch = useDispatch();
  const types = useSelector(({ commonData }: RootState) => commonData.mapOpportunityTypes);
  const isKnown = Object.keys(types).length > 0;
  useEffect(() => {
    if (!isKnown) dispatch(getOpportunityTypes());
  }, [isKnown, dispatch]);
  return <EditorsChoice {...props} mapOpportunityTypes={isKnown ? types : undefined} />;
}
