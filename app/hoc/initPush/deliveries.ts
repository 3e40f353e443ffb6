import { type PushDelivery, pushDelivery } from '../../platform/pushDelivery';
import { MESSAGE_ACTION, PUSH_TYPE } from '../../services/constants/push';
import { session } from '../../services/session';
import { onSignOut } from '../../state/signOut';
import type { AppStore } from '../../state/store';
import { processMessage } from './messages';
import { processNotice } from './notices';

/** Pushes that arrive after a sign-out change nothing and open nothing. */
const isSignedIn = () => Boolean(session.auth.token);

export function handleAliyunPushMessage(store: AppStore, delivery: PushDelivery) {
  if (!isSignedIn()) return;
  if (delivery.type === PUSH_TYPE.MESSAGE) processMessage(store, delivery.body);
  else if (delivery.actionIdentifier === MESSAGE_ACTION.OPEN) processNotice(store, delivery);
}

/** Milliseconds after which the server has told whether the session of the last run is still valid. */
const CHECKED_AFTER = 30_000;
/** The notification that started the application, and the member whose session had ended by then. */
let launch: { notice: PushDelivery; at: number; lostBy?: string | null } | undefined;
onSignOut(({ isExpired, userId }) => {
  if (isExpired && launch && performance.now() - launch.at < CHECKED_AFTER) launch.lostBy = userId;
  else launch = undefined;
});

/** Opens the notification again whose page an ended session has closed, once the same member has signed in. */
export function openLostNotice(store: AppStore) {
  const { notice, lostBy } = launch ?? {};
  if (!notice || !lostBy) return;
  launch = undefined;
  if (lostBy === session.auth.currentUserId) processNotice(store, notice);
}

/** Handles what the push service delivers, beginning with the notification that started the application. */
export function receivePushes(store: AppStore) {
  const listener = (delivery: PushDelivery) => handleAliyunPushMessage(store, delivery);
  pushDelivery.addListener(listener);
  void pushDelivery.getInitialMessage().then((notice) => {
    if (!notice || !isSignedIn()) return;
    launch = { notice, at: performance.now() };
    processNotice(store, notice);
  });
  return () => pushDelivery.removeListener(listener);
}
