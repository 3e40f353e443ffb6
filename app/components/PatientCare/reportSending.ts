import { analytics } from '../../services/analytics';
import type { EventId } from '../../services/analytics/events';
import { api } from '../../services/api';
import type { RootState } from '../../state/rootReducer';

/**
 * Tells the usage statistics what a doctor sends to patients. The practice is loaded if the store does not hold it yet.
 */
export async function reportSending({ chronicPain }: RootState, event: EventId, sent: object) {
  const practice = chronicPain.practiceInfo ?? (await api.getPracticeInfo().catch(() => null));
  if (practice) analytics.onEventWithAttributes(event, { DoctorId: practice.kqvId, ...sent });
}
