import { api } from '../../services/api';
import { MESSAGE_TYPE } from '../../services/constants/push';
import type { BellAlert } from '../../state/notifications/bellAlert';
import { showError } from '../../utils/rootToast';

/** Tells the server that the member followed what an editor had recommended. */
export function incrementHitNumber({ NotificationTypeName, TriggerId }: BellAlert) {
  if (NotificationTypeName !== MESSAGE_TYPE.TRIGGER_BELL_ALERT) return;
  api.incrementHitNumber({ TriggerId }).catch(showError);
}
