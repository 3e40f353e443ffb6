import { api } from '../../../services/api';
import { opportunity } from '../../../services/api/looks/opportunities';
import type { OpportunityForm } from '../../../state/opportunity/opportunitySummary';

/** A new opportunity as it was last sent, by the server's clock. */
export interface SentOpportunity {
  form: OpportunityForm;
  at: number;
}

/**
 * The id under which it has arrived although no answer came. Corrected since, it goes out under that id: as a draft again,
 * so that what is sent next takes its place.
 */
export async function takeUpArrived({ form, at }: SentOpportunity) {
  const arrived = await opportunity(form, at);
  if (arrived && form.Publish) await api.recycleOpportunity({ OpportunityId: arrived.kqvId });
  return arrived?.kqvId;
}
