import type { AlertPaging, FriendAndChatNumber, InitNumbers } from '../../../state/notifications/actions';
import type { BellAlert } from '../../../state/notifications/bellAlert';
import { get, set, tell } from '../operations';

/** The server counts an alert as seen once it has sent it. So only the first response tells which alerts are new. */
export const asFirstTold = (first: readonly BellAlert[], later: readonly BellAlert[]) =>
  later.map((alert) => first.find(({ kqvId }) => kqvId === alert.kqvId) ?? alert);

const alerts = <Params = object>(path: string) => get<Params, BellAlert[]>(path, 'GET', asFirstTold);

export const notifications = {
  // Notification
  getAllInitNumbers: get<object, InitNumbers>('/Notification/GetNewInfoNumbers'),
  getBellAlerts: get('/Notification/GetBellAlerts'),
  getMainNewFeedItemNumber: get<object, number>('/Notification/GetMainNewFeedItemNumber'),
  getFollowedNewFeedItemNumber: get<object, number>('/Notification/GetFollowedNewFeedItemNumber'),
  getNewBellAlertsNumber: get<object, number>('/Notification/GetNewBellAlertsNumber'),
  getNewOpportunityNumber: get<object, number>('/Notification/GetNewOpportunityNumber'),
  getInstitutionBellAlerts: alerts<AlertPaging>('/Notification/GetInstitutionBellAlerts'),
  getInstitutionNewBellAlertsNumber: get<{ rgId?: string }, number>('/Notification/GetInstitutionNewBellAlertsNumber'),
  getUserGroupNewAlertNumber: get<{ rgId: string }, number>('/Notification/GetUserGroupNewAlertNumber'),
  getFoldedBellAlerts: alerts('/Notification/GetFoldedBellAlerts'),
  getTiledBellAlerts: alerts<AlertPaging>('/Notification/GetTiledBellAlerts'),
  getFeaturedBellAlerts: alerts('/Notification/GetFeaturedBellAlerts'),
  getSummaryLearnAlerts: alerts('/Notification/GetSummaryLearnAlerts'),
  getSubscriptionAlerts: alerts('/Notification/GetSubscriptionAlerts'),
  archiveBellAlert: set<{ AlertId: string }, void>('/Notification/ArchiveBellAlert'),
  getFriendAndChatNumber: get<object, FriendAndChatNumber>('/Notification/GetFriendAndChatNumber', 'POST'),
  archiveBellAlertByType: set<{ EntityType: string }, void>('/Notification/ArchiveBellAlertByType'),

  // Trigger
  incrementHitNumber: tell('/Trigger/IncrementHitNumber'),
};
