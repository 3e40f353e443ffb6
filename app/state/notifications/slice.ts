/*
 * Holds the counts, alert lists and loading states behind the notification screens and badges.
 * Counts change in two ways: an answer from the server sets them outright, while steps taken on
 * the phone add or subtract until the next answer. The lists are filled by the pagedList handlers,
 * with further handlers for the same actions adding what is special to alerts. Openings show at
 * once on REQUEST, whereas deletions wait for SUCCESS, so that a refused one leaves its row in
 * place.
 */
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { pagedList } from '../pagedList';
import { createReducer, on } from '../requests';
import { familiesOf, keepError } from '../sliceHandlers';
import * as count from './actions';
import { type BellAlert, BellAlertStatus } from './bellAlert';

interface NotificationState {
  newFollowFeedCount: number;
  newMainFeedCount: number;
  newOpportunityCount: number;
  hasNewOpportunity: boolean;
  messageCount: number;
  /**
   * Requests that are still open. Looking at them does not lower this count, only DEL_FRIEND_NUM
   * and the server do.
   */
  friendRequestCount: number;
  /**
   * The part of the requests not yet looked at, cleared as a whole by
   * CLEAR_NEW_FRIEND_REQUEST_NUM.
   */
  notViewedFriendRequestNumber: number;
  bellAlertsNumber: number;
  hasNewBellAlerts: boolean;
  newGroupAlertNum: number;
  /** What the Me tab tells of; spelled as the server's records and other areas know it. */
  siderbarNewAlerts: number;
  notificationList: BellAlert[];
  /**
   * Groups that stand for alerts of one EntityType, kept apart from the paged list so that they do
   * not count towards its next skip.
   */
  foldedData: BellAlert[];
  notificationStatus: ListPageStatus;
  groupAlertList: BellAlert[];
  groupAlertStatus: ListPageStatus;
  /** The institution whose alerts are held. */
  groupAlertsOf?: string;
  appUploadModal: boolean;
  hasEventPop: boolean;
  /**
   * Left by failed requests of the notification families, by way of keepError.
   */
  error?: unknown;
}

const initialState: NotificationState = {
  newFollowFeedCount: 0,
  newMainFeedCount: 0,
  newOpportunityCount: 0,
  hasNewOpportunity: false,
  messageCount: 0,
  friendRequestCount: 0,
  notViewedFriendRequestNumber: 0,
  bellAlertsNumber: 0,
  hasNewBellAlerts: false,
  newGroupAlertNum: 0,
  siderbarNewAlerts: 0,
  notificationList: [],
  foldedData: [],
  notificationStatus: LIST_PAGE_STATUS.LOADING,
  groupAlertList: [],
  groupAlertStatus: LIST_PAGE_STATUS.LOADING,
  appUploadModal: false,
  hasEventPop: true,
};

/**
 * Keeps counts from going negative when a step comes twice or the count was already corrected: 2
 * lowered by 5 gives 0. Left out or undefined, the second argument counts as 1.
 */
const lowered = (value: number, by = 1) => Math.max(0, value - by);

/**
 * Changes the alerts in place in whichever of the lists holds the id; an id that is in none of
 * them changes nothing.
 */
const markViewed = (lists: BellAlert[][], alertId: string) => {
  for (const alert of lists.flat()) if (alert.kqvId === alertId) alert.Status = BellAlertStatus.Viewed;
};

/**
 * Tells pagedList which rows are the same alert, so that overlapping pages do not show one twice.
 */
const idOf = ({ kqvId }: BellAlert) => kqvId;

export const notification = createReducer<NotificationState>(initialState, [
  on(count.GET_ALL_INIT_NUMBERS.SUCCESS, (state, { data }) => {
    // Overwrites what the phone has added up. readNumbers has already dropped the answer if a step
    // came while it was on its way.
    state.newMainFeedCount = data.MainNewFeedItemNumber;
    state.newFollowFeedCount = data.FollowedNewFeedItemNumber;
    state.bellAlertsNumber = data.NewBellAlert;
    state.hasNewBellAlerts = data.NewBellAlert !== 0;
    state.newOpportunityCount = data.NewOpportunityNumber;
    state.hasNewOpportunity = data.NewOpportunityNumber !== 0;
    state.friendRequestCount = data.FriendAndChatNumber.FriendRequestNumber;
    // The server may leave this number out, which counts as none.
    state.notViewedFriendRequestNumber = data.FriendAndChatNumber.NotViewedFriendRequestNumber ?? 0;
    state.messageCount = data.FriendAndChatNumber.NewChatNumber;
  }),
  on(count.GET_FRIEND_AND_CHAT_NUMBER.SUCCESS, (state, { FriendRequestNumber, NewChatNumber }) => {
    // This answer is not used for the requests not yet viewed, so that count stays as it was.
    state.friendRequestCount = FriendRequestNumber;
    state.messageCount = NewChatNumber;
  }),
  on(count.GET_NEW_BELLALERTS_NUM.SUCCESS, (state, { newAlertNum }) => {
    state.bellAlertsNumber = newAlertNum;
    state.hasNewBellAlerts = newAlertNum !== 0;
  }),
  on(count.GET_NEW_OPPORTUNITY_NUM.SUCCESS, (state, { newNum }) => {
    state.newOpportunityCount = newNum;
    state.hasNewOpportunity = newNum !== 0;
  }),
  on(count.GET_NEW_FEED_ITEM_NUMBER.SUCCESS, (state, { NewFeedItemNumber }) => {
    state.newMainFeedCount = NewFeedItemNumber;
  }),
  on(count.GET_NEW_FOLLOW_FEED_ITEM_NUMBER.SUCCESS, (state, { NewFollowFeedItemNumber }) => {
    state.newFollowFeedCount = NewFollowFeedItemNumber;
  }),
  on(count.GET_GROUP_BELLALERTS_NUM.SUCCESS, (state, { data }) => {
    state.newGroupAlertNum = data;
  }),

  on(count.SET_CONTROL_UNREAD_NUM.REQUEST, (state, { num }) => {
    // Replaces the sum, while the handlers below raise it one at a time.
    state.siderbarNewAlerts = num;
  }),
  on(count.ADD_INSTITUTION_NEW_NUM.REQUEST, (state) => {
    // An institution's alert counts twice: for the institution itself and for the Me tab.
    state.newGroupAlertNum += 1;
    state.siderbarNewAlerts += 1;
  }),
  on([count.ADD_INBOUND_UNREAD_NUM.REQUEST, count.ADD_OUTBOUND_UNREAD_NUM.REQUEST], (state) => {
    state.siderbarNewAlerts += 1;
  }),
  on(count.ADD_BELLALERT_NEW_NUM.REQUEST, (state) => {
    state.bellAlertsNumber += 1;
  }),
  on(count.ADD_NEW_FOLLOW_FEEDITEM_NUM.REQUEST, (state) => {
    state.newFollowFeedCount += 1;
  }),
  on(count.ADD_NEW_MAIN_FEEDITEM_NUM.REQUEST, (state) => {
    state.newMainFeedCount += 1;
  }),
  on(count.RET_FOLLOW_FEED_NUMBER.REQUEST, (state) => {
    // Goes to zero at once, unlike the main feed's count below, which waits for SUCCESS.
    state.newFollowFeedCount = 0;
  }),
  on(count.RESET_FEEDS_NUM.SUCCESS, (state) => {
    state.newMainFeedCount = 0;
  }),
  on(count.ADD_MESSAGE_NUM.REQUEST, (state) => {
    state.messageCount += 1;
  }),
  on(count.DEL_MESSAGE_NUM.SUCCESS, (state, { NewMessageCounts }) => {
    // Takes off several messages in one step: 5 held less 3 gives 2.
    state.messageCount = lowered(state.messageCount, NewMessageCounts);
  }),
  on(count.ADD_FRIEND_NUM.REQUEST, (state) => {
    state.friendRequestCount += 1;
    state.notViewedFriendRequestNumber += 1;
  }),
  on(count.DEL_FRIEND_NUM.SUCCESS, (state) => {
    // The count of requests not yet viewed is left as it is.
    state.friendRequestCount = lowered(state.friendRequestCount);
  }),
  on(count.CLEAR_NEW_FRIEND_REQUEST_NUM.REQUEST, (state) => {
    state.notViewedFriendRequestNumber = 0;
  }),
  on(count.SET_APP_UPDATE_MODAL.REQUEST, (state, { appUploadModal }) => {
    state.appUploadModal = appUploadModal;
  }),

  keepError(familiesOf(count, count.GET_ALL_INIT_NUMBERS)),

  ...pagedList<NotificationState>(count.GET_BELL_ALERTS, 'notificationList', 'notificationStatus', idOf),
  on(count.GET_BELL_ALERTS.SUCCESS, (state, { foldedData }) => {
    // Only a first page brings groups. Later pages leave the field undefined and keep those held,
    // while an empty array clears them.
    state.foldedData = foldedData ?? state.foldedData;
  }),
  on(count.DEL_BELLALERTS_NUM.REQUEST, (state, { alertId }) => {
    // Lowered before any answer; the correction in numbers.ts later brings the server's count. The
    // flag must be set after the count, since it is derived from the new value: 1 becomes 0 and
    // the flag goes out.
    state.bellAlertsNumber = lowered(state.bellAlertsNumber);
    state.hasNewBellAlerts = state.bellAlertsNumber > 0;
    markViewed([state.notificationList, state.foldedData], alertId);
  }),

  on(count.GET_GROUP_BELL_ALERTS.REQUEST, (state, { data }) => {
    // Empties the list as soon as a first page is asked for, so that one institution's alerts do
    // not stand under another while the answer is awaited.
    if (data?.skip === 0) state.groupAlertList = [];
    state.groupAlertsOf = data?.rgId;
  }),
  ...pagedList<NotificationState>(count.GET_GROUP_BELL_ALERTS, 'groupAlertList', 'groupAlertStatus', idOf),
  on(count.DEL_GROUP_BELLALERTS_NUM.REQUEST, (state, { alertId }) => {
    state.newGroupAlertNum = lowered(state.newGroupAlertNum);
    markViewed([state.groupAlertList], alertId);
  }),

  on(count.ARCHIVE_ALERT.SUCCESS, (state, { data }) => {
    // The request's own data comes back with SUCCESS, so it still tells which of the two lists
    // held the alert. The bell's count is not touched here; the correction that follows this
    // action brings it.
    const list = data.isInstitution ? 'groupAlertList' : 'notificationList';
    state[list] = state[list].filter((alert) => alert.kqvId !== data.alertId);
  }),
  on(count.ARCHIVE_BELL_ALERT_BY_TYPE.SUCCESS, (state, { EntityType }) => {
    // Removes each group of that type, not a single one by id.
    state.foldedData = state.foldedData.filter((group) => group.EntityType !== EntityType);
  }),
]);
