import type { Handlers } from '../handlers';

const noChats = { FriendRequestNumber: 0, NotViewedFriendRequestNumber: 0, NewChatNumber: 0 };

export const notificationHandlers: Handlers = {
  getAllInitNumbers: () => ({
    MainNewFeedItemNumber: 0,
    FollowedNewFeedItemNumber: 0,
    NewBellAlert: 0,
    NewOpportunityNumber: 0,
    FriendAndChatNumber: noChats,
  }),
  getFriendAndChatNumber: () => noChats,
  getNewBellAlertsNumber: () => 0,
  getNewOpportunityNumber: () => 0,
  getInstitutionNewBellAlertsNumber: () => 0,
  getFoldedBellAlerts: () => [],
  getTiledBellAlerts: () => [],
};
