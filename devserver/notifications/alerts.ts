import { randomUUID } from 'node:crypto';
import type { AlertPaging } from '../../app/state/notifications/actions';
import { type AlertSender, type BellAlert, BellAlertStatus } from '../../app/state/notifications/bellAlert';
import { pageOf } from '../paging';
import { collection } from '../records';

/** The owner is a member's account, or an institution whose moderators read the alert. */
interface StoredAlert extends BellAlert {
  ownerId: string;
}
type NewAlert = Omit<BellAlert, 'kqvId' | 'Status'>;

const alerts = collection<StoredAlert>('bell-alert');

const REMINDER = 'RemindLearnUpToDate';
/** Alerts of these kinds stand behind one card for each kind. */
const FOLDED_KINDS = [REMINDER, 'SummaryLearnUpToDate', 'TriggerBellAlert', 'Subscription'];
const isFolded = ({ NotificationTypeName = '' }: BellAlert) => FOLDED_KINDS.includes(NotificationTypeName);
const isNew = ({ Status }: BellAlert) => Status === BellAlertStatus.New;

const timeOf = ({ ModifiedDate = '' }: BellAlert) => Date.parse(ModifiedDate);

const alertsOf = (ownerId: string) =>
  alerts.filter((alert) => alert.ownerId === ownerId).sort((one, other) => timeOf(other) - timeOf(one));

const withoutOwner = ({ ownerId: _owner, ...alert }: StoredAlert): BellAlert => alert;

export function addAlert(ownerId: string, alert: NewAlert, Status: BellAlert['Status'] = BellAlertStatus.New) {
  const kqvId = randomUUID();
  const now = new Date().toISOString();
  alerts.put(kqvId, { CreatedDate: now, ModifiedDate: now, ...alert, kqvId, ownerId, Status });
}

/** Adds a sender to an unread alert about the same event, so that ten likes are one alert. */
export function addSender(ownerId: string, sender: AlertSender, describe: (senders: AlertSender[]) => NewAlert) {
  const single = describe([sender]);
  const known = alertsOf(ownerId).find(
    (alert) =>
      isNew(alert) &&
      alert.NotificationTypeName === single.NotificationTypeName &&
      alert.EntityType === single.EntityType &&
      alert.EntityId === single.EntityId,
  );
  const senders = [sender, ...(known?.Senders ?? []).filter(({ UserId }) => UserId !== sender.UserId)];
  if (known) alerts.delete(known.kqvId);
  addAlert(ownerId, { ...describe(senders), LatestSender: sender, Senders: senders });
}

export const newAlertsOf = (ownerId: string) => alertsOf(ownerId).filter(isNew).length;

/** The newest alert of each folded kind. Nobody opens the list behind a reminder, so that its card counts as read. */
export function groupsOf(ownerId: string): BellAlert[] {
  const groups = FOLDED_KINDS.flatMap(
    (kind) => alertsOf(ownerId).find((alert) => alert.NotificationTypeName === kind) ?? [],
  );
  for (const alert of alertsOf(ownerId)) if (alert.NotificationTypeName === REMINDER) markViewed(alert);
  return groups.map(withoutOwner);
}

function markViewed(alert: BellAlert) {
  if (isNew(alert)) alerts.change(alert.kqvId, { Status: BellAlertStatus.Viewed });
}

/** A page of single alerts, or of those behind a folded group. Whoever has been handed an alert has seen it. */
export function alertPage(ownerId: string, paging: AlertPaging, kind?: string) {
  const matching = alertsOf(ownerId).filter((alert) => (kind ? alert.NotificationTypeName === kind : !isFolded(alert)));
  const page = pageOf(matching, paging);
  page.forEach(markViewed);
  return page.map(withoutOwner);
}

export function deleteAlerts(ownerId: string, matches: (alert: BellAlert) => boolean) {
  for (const alert of alertsOf(ownerId)) if (matches(alert)) alerts.delete(alert.kqvId);
}

/** Takes an alert away for somebody who may do so in its owner's place. */
export function archiveAlert(id: string, mayArchive: (ownerId: string) => boolean) {
  const alert = alerts.get(id);
  if (alert && mayArchive(alert.ownerId)) alerts.delete(id);
}
