import type { Page } from '../pagedList';
import type { Paging } from '../paging';
import { action, actionType, createRequestTypes, quietly } from '../requests';
import type { BellAlert } from './bellAlert';

export interface FriendAndChatNumber {
  FriendRequestNumber: number;
  NotViewedFriendRequestNumber?: number;
  NewChatNumber: number;
}
export interface InitNumbers {
  MainNewFeedItemNumber: number;
  FollowedNewFeedItemNumber: number;
  NewBellAlert: number;
  NewOpportunityNumber: number;
  FriendAndChatNumber: FriendAndChatNumber;
}
export interface AlertPaging extends Paging {
  rgId?: string;
}
interface ArchivedAlert {
  alertId: string;
  EntityType?: string;
  isInstitution?: boolean;
}

// Asked of the server
export const GET_ALL_INIT_NUMBERS = createRequestTypes<object, { data: InitNumbers }>('GET_ALL_INIT_NUMBERS');
export const GET_FRIEND_AND_CHAT_NUMBER = createRequestTypes<object, FriendAndChatNumber>('GET_FRIEND_AND_CHAT_NUMBER');
export const GET_NEW_BELLALERTS_NUM = createRequestTypes<object, { newAlertNum: number }>('GET_BELL_ALERTS_NUM');
export const GET_NEW_OPPORTUNITY_NUM = createRequestTypes<object, { newNum: number }>('GET_NEW_OPPORTUNITY_NUM');
export const GET_NEW_FEED_ITEM_NUMBER = createRequestTypes<object, { NewFeedItemNumber: number }>(
  'GET_NEW_FEED_ITEM_NUMBER',
);
export const GET_NEW_FOLLOW_FEED_ITEM_NUMBER = createRequestTypes<object, { NewFollowFeedItemNumber: number }>(
  'GET_NEW_FOLLOW_FEED_ITEM_NUMBER',
);
export const GET_GROUP_BELLALERTS_NUM = createRequestTypes<{ rgId?: string }, { data: number }>(
  'GET_GROUP_BELLALERTS_NUM',
);
type AlertsAsked = { data?: AlertPaging };
export const GET_BELL_ALERTS = createRequestTypes<
  AlertsAsked,
  AlertsAsked & Page<BellAlert> & { foldedData?: BellAlert[] }
>('GET_BELL_ALERTS');
export const GET_GROUP_BELL_ALERTS = createRequestTypes<AlertsAsked, AlertsAsked & Page<BellAlert>>(
  'GET_GROUP_BELL_ALERTS',
);
export const ARCHIVE_ALERT = createRequestTypes<{ data: ArchivedAlert }, { data: ArchivedAlert }>('ARCHIVE_ALERT');
export const ARCHIVE_BELL_ALERT_BY_TYPE = createRequestTypes<
  { payload: { EntityType: string } },
  { EntityType: string }
>('ARCHIVE_BELL_ALERT_BY_TYPE');

// Counted on the phone until the next answer of the server
export const SET_CONTROL_UNREAD_NUM = createRequestTypes<{ num: number }>('SET_CONTROL_UNREAD_NUM');
export const ADD_INSTITUTION_NEW_NUM = createRequestTypes('ADD_INSTITUTION_NEW_NUM');
export const ADD_INBOUND_UNREAD_NUM = createRequestTypes('ADD_INBOUND_UNREAD_NUM');
export const ADD_OUTBOUND_UNREAD_NUM = createRequestTypes('ADD_OUTBOUND_UNREAD_NUM');
export const ADD_BELLALERT_NEW_NUM = createRequestTypes('ADD_BELLALERT_NEW_NUM');
export const ADD_MESSAGE_NUM = createRequestTypes('ADD_MESSAGE_NUM');
export const ADD_FRIEND_NUM = createRequestTypes('ADD_FRIEND_NUM');
export const ADD_NEW_FOLLOW_FEEDITEM_NUM = createRequestTypes('ADD_NEW_FOLLOW_FEEDITEM_NUM');
export const ADD_NEW_MAIN_FEEDITEM_NUM = createRequestTypes('ADD_NEW_MAIN_FEEDITEM_NUM');
export const DEL_BELLALERTS_NUM = createRequestTypes<{ alertId: string }>('DEL_BELLALERTS_NUM');
export const DEL_GROUP_BELLALERTS_NUM = createRequestTypes<{ alertId: string }>('DEL_GROUP_BELLALERTS_NUM');
export const CLEAR_NEW_FRIEND_REQUEST_NUM = createRequestTypes('CLEAR_NEW_FRIEND_REQUEST_NUM');
export const SET_APP_UPDATE_MODAL = createRequestTypes<{ appUploadModal: boolean }>('SET_APP_UPDATE_MODAL');
export const RET_FOLLOW_FEED_NUMBER = createRequestTypes('RET_FOLLOW_FEED_NUMBER');
export const RESET_FEEDS_NUM = createRequestTypes('RESET_FEEDS_NUM');
export const DEL_MESSAGE_NUM = createRequestTypes<object, { NewMessageCounts: number }>('DEL_MESSAGE_NUM');
export const DEL_FRIEND_NUM = createRequestTypes('DEL_FRIEND_NUM');
/** The numbers may be wrong without a step of their own: the server is soon asked for them. */
export const CORRECT_NUMBERS = actionType('CORRECT_NUMBERS');

export const GetAllInitNumbers = () => quietly(action(GET_ALL_INIT_NUMBERS.REQUEST));
export const getFriendAndChatNumber = () => quietly(action(GET_FRIEND_AND_CHAT_NUMBER.REQUEST));
export const getNewBellAlertsNumber = () => quietly(action(GET_NEW_BELLALERTS_NUM.REQUEST));
export const getNewOpportunityNumber = () => quietly(action(GET_NEW_OPPORTUNITY_NUM.REQUEST));
export const getNewFeedItemNumber = () => quietly(action(GET_NEW_FEED_ITEM_NUMBER.REQUEST));
export const getNewFollowFeedItemNumber = () => quietly(action(GET_NEW_FOLLOW_FEED_ITEM_NUMBER.REQUEST));
export const getInstitutionNewBellAlertsNumber = (rgId?: string) =>
  quietly(action(GET_GROUP_BELLALERTS_NUM.REQUEST, { rgId }));
export const getBellAlerts = (data?: AlertPaging) => action(GET_BELL_ALERTS.REQUEST, { data });
export const getInstitutionBellAlerts = (data: AlertPaging) => action(GET_GROUP_BELL_ALERTS.REQUEST, { data });
export const archiveBellAlert = (data: ArchivedAlert) => action(ARCHIVE_ALERT.REQUEST, { data });
export const archiveBellAlertByType = (payload: { EntityType: string }) =>
  action(ARCHIVE_BELL_ALERT_BY_TYPE.REQUEST, { payload });

export const setControlUnreadNumber = (num: number) => action(SET_CONTROL_UNREAD_NUM.REQUEST, { num });
export const addInstitutionNewNum = () => action(ADD_INSTITUTION_NEW_NUM.REQUEST);
export const addInboundUnreadNum = () => action(ADD_INBOUND_UNREAD_NUM.REQUEST);
export const addOutboundUnreadNum = () => action(ADD_OUTBOUND_UNREAD_NUM.REQUEST);
export const addBellAlertNewNum = () => action(ADD_BELLALERT_NEW_NUM.REQUEST);
export const addMessageNumber = () => action(ADD_MESSAGE_NUM.REQUEST);
export const addFriendRequestNumber = () => action(ADD_FRIEND_NUM.REQUEST);
export const addNewFollowFeedItemNumber = () => action(ADD_NEW_FOLLOW_FEEDITEM_NUM.REQUEST);
export const addNewMainFeedItemNumber = () => action(ADD_NEW_MAIN_FEEDITEM_NUM.REQUEST);
export const delBellAlertsNumber = (alertId: string) => action(DEL_BELLALERTS_NUM.REQUEST, { alertId });
export const delGroupBellAlertsNumber = (alertId: string) => action(DEL_GROUP_BELLALERTS_NUM.REQUEST, { alertId });
export const correctNumbers = () => action(CORRECT_NUMBERS);
export const clearNewFriendRequestNum = () => action(CLEAR_NEW_FRIEND_REQUEST_NUM.REQUEST);
export const setAppUpdateModal = (appUploadModal: boolean) => action(SET_APP_UPDATE_MODAL.REQUEST, { appUploadModal });
