import type { AlertPaging } from '../../app/state/notifications/actions';
import { unreadOf } from '../chat/sessions';
import { newRowsOf } from '../feeds/feedLists';
import { institutions, isModerator } from '../groups/institutions';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { openRequestsTo } from '../people/relations';
import { alertPage, archiveAlert, deleteAlerts, groupsOf, newAlertsOf } from './alerts';

const friendsAndChatsOf = (memberId: string) => {
  const requests = openRequestsTo(memberId);
  return {
    FriendRequestNumber: requests.length,
    NotViewedFriendRequestNumber: requests.filter(({ isViewed }) => !isViewed).length,
    NewChatNumber: unreadOf(memberId, ['Members']),
  };
};

const behindGroup =
  (kind: string) =>
  (paging: AlertPaging, { account }: MemberAsker) =>
    alertPage(account.id, paging, kind);

export const notificationHandlers: Handlers = {
  getAllInitNumbers: (_params, { account }) => ({
    MainNewFeedItemNumber: newRowsOf(account, 'main'),
    FollowedNewFeedItemNumber: newRowsOf(account, 'follow'),
    NewBellAlert: newAlertsOf(account.id),
    NewOpportunityNumber: 0,
    FriendAndChatNumber: friendsAndChatsOf(account.id),
  }),
  getMainNewFeedItemNumber: (_params, { account }) => newRowsOf(account, 'main'),
  getFollowedNewFeedItemNumber: (_params, { account }) => newRowsOf(account, 'follow'),
  getFriendAndChatNumber: (_params, { account }) => friendsAndChatsOf(account.id),
  getNewOpportunityNumber: () => 0,

  getNewBellAlertsNumber: (_params, { account }) => newAlertsOf(account.id),
  getFoldedBellAlerts: (_params, { account }) => groupsOf(account.id),
  getTiledBellAlerts: (paging, { account }) => alertPage(account.id, paging),
  getFeaturedBellAlerts: behindGroup('TriggerBellAlert'),
  getSummaryLearnAlerts: behindGroup('SummaryLearnUpToDate'),
  getSubscriptionAlerts: behindGroup('Subscription'),
  archiveBellAlert: ({ AlertId }, { account }) =>
    archiveAlert(AlertId, (owner) => owner === account.id || isModerator(account.id, owner)),
  archiveBellAlertByType: (params, { account }) =>
    deleteAlerts(account.id, ({ EntityType }) => EntityType === params.EntityType),
  incrementHitNumber: () => null,

  getInstitutionNewBellAlertsNumber({ rgId }, { account }) {
    const moderated = institutions.filter(
      ({ summary: { Id } }) => isModerator(account.id, Id) && (!rgId || Id === rgId),
    );
    return moderated.reduce((sum, { summary }) => sum + newAlertsOf(summary.Id), 0);
  },
  getInstitutionBellAlerts({ rgId = '', ...paging }, { account }) {
    if (!isModerator(account.id, rgId))
      throw new Refusal('You do not look after this institution.', '您不是该机构的管理员。');
    return alertPage(rgId, paging);
  },
};
