import type { AlertPaging, FriendAndChatNumber, InitNumbers } from '../../../state/notifications/actions';
import type { BellAlert } from '../../../state/notifications/bellAlert';
import { get, set, tell } from '../operations';

export const notifications = {
  // Notification
  getAllInitNumbers: get<object, InitNumbers>('/Notification/GetNewInfoNumbers'),
  getBellAlerts: get('/Notification/GetBellAlerts'),
  getMainNewFeedItemNumber: get<object, number>('/Notification/GetMainNewFeedItemNumber'),
  getFollowedNewFeedItemNumber: get<object, number>('/Notification/GetFollowedNewFeedItemNumber'),
  getNewBellAlertsNumber: get<object, number>('/Notification/GetNewBellAlertsNumber'),
  getNewOpportunityNumber: get<object, number>('/Notification/GetNewOpportunityNumber'),
  getInstitutionBellAlerts: get<AlertPaging, BellAlert[]>('/Notification/GetInstitutionBellAlerts'),
  getInstitutionNewBellAlertsNumber: get<{ rgId?: string }, number>('/Notification/GetInstitutionNewBellAlertsNumber'),
  getUserGroupNewAlertNumber: get<{ rgId: string }, number | null>('/Notification/GetUserGroupNewAlertNumber'),
  getFoldedBellAlerts: get<object, BellAlert[]>('/Notification/GetFoldedBellAlerts'),
  getTiledBellAlerts: get<AlertPaging, BellAlert[]>('/Notification/GetTiledBellAlerts'),
  getFeaturedBellAlerts: get('/Notification/GetFeaturedBellAlerts'),
  getSummaryLearnAlerts: get('/Notification/GetSummaryLearnAlerts'),
  getSubscriptionAlerts: get('/Notification/GetSubscriptionAlerts'),
  archiveBellAlert: set<{ AlertId: string }, void>('/Notification/ArchiveBellAlert'),
  getFriendAndChatNumber: get<object, FriendAndChatNumber>('/Notification/GetFriendAndChatNumber', 'POST'),
  archiveBellAlertByType: set<{ EntityType: string }, void>('/Notification/ArchiveBellAlertByType'),

  // Trigger
  incrementHitNumber: tell('/Trigger/IncrementHitNumber'),
};
