import { api } from '../../../services/api';
import { DefaultTake as take, StatusMap, StatusType } from '../../../state/opportunity/opportunityTypes';

/** A new opportunity as it was last sent, by the server's clock. */
export interface SentOpportunity {
  title: string;
  at: number;
}

/** How exactly the server's clock is known. */
const CLOCK_TOLERANCE = 5000;

/**
 * The id of a new opportunity that has arrived although its sending failed: only the answer was lost. Sent once more, it
 * would be there twice; under its id, as a draft again, what is sent next takes its place.
 */
export async function takeUpArrived({ title, at }: SentOpportunity) {
  if (!title) return;
  for (const status of StatusMap) {
    const mine = (await api.getMyOpportunities({ skip: 0, take, status }))?.Opportunities;
    const arrived = mine?.find(
      ({ Title, CreatedDate }) => Title === title && Date.parse(CreatedDate ?? '') > at - CLOCK_TOLERANCE,
    );
    if (!arrived) continue;
    if (status === StatusType.Active) await api.recycleOpportunity({ OpportunityId: arrived.kqvId });
    return arrived.kqvId;
  }
}
