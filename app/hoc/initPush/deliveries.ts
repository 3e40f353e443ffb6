import { type PushDelivery, pushDelivery } from '../../platform/pushDelivery';
import { MESSAGE_ACTION, PUSH_TYPE } from '../../services/constants/push';
import { session } from '../../services/session';
import type { AppStore } from '../../state/store';
import { processMessage } from './messages';
import { processNotice } from './notices';

/** What still comes for a member who has signed out changes and opens nothing. */
const isSignedIn = () => Boolean(session.auth.token);

export function handleAliyunPushMessage(store: AppStore, delivery: PushDelivery) {
  if (!isSignedIn()) return;
  if (delivery.type === PUSH_TYPE.MESSAGE) processMessage(store, delivery.body);
  else if (delivery.actionIdentifier === MESSAGE_ACTION.OPEN) processNotice(store, delivery);
}

/** Handles what the push service delivers, beginning with the notification that started the application. */
export function receivePushes(store: AppStore) {
  const listener = (delivery: PushDelivery) => handleAliyunPushMessage(store, delivery);
  pushDelivery.addListener(listener);
  void pushDelivery.getInitialMessage().then((delivery) => delivery && isSignedIn() && processNotice(store, delivery));
  return () => pushDelivery.removeListener(listener);
}
