import { openScene } from '../../navigations/navigation';
import { MESSAGE_TYPE } from '../../services/constants/push';
import type { BellAlert } from '../../state/notifications/bellAlert';

/** Opens the application that an alert is about, or else the list that holds it. */
export function openApplicationOf({ EntityId, NotificationTypeName: notifyType }: BellAlert) {
  if (EntityId) openScene('applyDetail', { applicantId: EntityId, notifyType });
  else if (notifyType === MESSAGE_TYPE.OUTBOUND_APPLICATION_COMMENT) openScene('applied');
  else if (
    notifyType === MESSAGE_TYPE.INBOUND_APPLICATION_COMMENT ||
    notifyType === MESSAGE_TYPE.APPLICATION_SUBMITTED
  ) {
    openScene('received');
  }
}
