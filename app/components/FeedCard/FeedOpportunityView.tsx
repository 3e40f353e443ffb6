import type { ComponentProps } from 'react';
import { useOpportunityTypes } from '../Opportunity/useOpportunityTypes';
import { EditorsChoice } from './EditorsChoice';

type Props = Omit<ComponentProps<typeof EditorsChoice>, 'mapOpportunityTypes'>;

export function FeedOpportunityView(props: Props) {
  const { types, names } = useOpportunityTypes();
  return <EditorsChoice {...props} mapOpportunityTypes={types.length ? names : undefined} />;
}
