import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { useScene } from '../../../navigations/useScene';
import { api } from '../../../services/api';
import type { OpportunityDetail } from '../../../state/opportunity/opportunitySummary';
import { StatusType, SHOWN_APPLICATIONS } from '../../../state/opportunity/opportunityTypes';
import type { RootState } from '../../../state/rootReducer';

const { Active, Draft } = StatusType;
const CURRENT = { staysCurrent: true };

/** All that the page of an opportunity shows. It reads it again whenever the member comes back to the page. */
export function useOpportunity(oId: string) {
  const { close } = useScene();
  const record = useApiRequest(() => api.getOpportunityDetails({ oId }), oId, CURRENT);
  const related = useApiRequest(() => api.getRelatedOpportunities({ oId }), oId, CURRENT);
  const applications = useApiRequest(
    () => api.getApplicationsByOpportunity({ oId, take: SHOWN_APPLICATIONS }),
    oId,
    CURRENT,
  );
  const load = () => [record, related, applications].forEach(({ run }) => void run());

  const opportunity = record.data;
  /**
   * A representative who withdraws an opportunity still sees it on this page. For others, and later, it is a normal
   * draft.
   */
  const [wasPublished, setWasPublished] = useState(false);
  if (opportunity?.Status === Active && !wasPublished) setWasPublished(true);
  const isShown =
    opportunity?.Status === Active || (opportunity?.Status === Draft && opportunity.IAmRep && wasPublished);

  const isDeleted = useSelector((state: RootState) => Boolean(state.opportunity.deleted[oId]));
  useEffect(() => {
    if (isDeleted) close();
  }, [isDeleted, close]);

  return {
    opportunity,
    isShown,
    isLoading: record.loading && !opportunity,
    change: (fields: Partial<OpportunityDetail>) => record.change((held) => held && { ...held, ...fields }),
    related,
    applications: applications.data,
    load,
  };
}
