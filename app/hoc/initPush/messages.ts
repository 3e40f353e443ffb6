/*
 * Turns the body of a push into Redux actions that keep counters, lists and open pages current
 * while the application runs. A body passes through parse, then a check of its group, then a
 * lookup by Type in a map of effects. An effect gets the message and the state and returns
 * actions, which processMessage dispatches through quietly. Two effects also act directly: an
 * accepted friend request may rebuild the shown page, and a recognition goes to PopManage. A
 * message of another group stops before the map and changes a single counter.
 */
import type { EarnedMedal } from '../../components/Learn/MedalPop';
import { currentParams, currentScene } from '../../navigations/navigation';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { MESSAGE_TYPE } from '../../services/constants/push';
import { APP_PAGE } from '../../services/constants/scenes';
import { session } from '../../services/session';
import { addMyOtherGroupsNum, currentUser } from '../../state/accounts/actions';
import { getToDoListAllNumber } from '../../state/chronicPain/actions';
import { getSummary } from '../../state/connection/actions';
import {
  countJoinAssociationApplications,
  getGroup,
  getUserInstitutionsSummary,
  noModeratorAuth,
  setModeratorAuth,
} from '../../state/group/actions';
import { getMyRepGroups } from '../../state/lookups/actions';
import { checkMessage, type NewMessageEvent } from '../../state/messages/actions';
import { countMessage } from '../../state/messages/countMessage';
import * as count from '../../state/notifications/actions';
import { getApplicationDetails, newApplicantComments } from '../../state/opportunity/actions';
import {
  countTodayNewPatients,
  getConsultationDetail,
  getCountConsultationMessages,
  getMyConsultations,
  getPendingPatientNumber,
  getPhoneConsultations,
} from '../../state/patientCare/actions';
import { CONSULTATION_TYPE } from '../../state/patientCare/careEnums';
import { receivePatientMessgae } from '../../state/patientMessages/actions';
import { getProfile } from '../../state/profile/actions';
import { type Action, quietly } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import type { AppStore } from '../../state/store';
import { refreshShown } from './shownScene';

/** What the server tells a running application of. */
interface PushMessage extends NewMessageEvent, EarnedMedal {
  /**
   * At run time parse checks this field alone. The others are typed but not verified, so an effect
   * has to cope with one that is absent.
   */
  Type: string;
  /**
   * Compared with the current group of the session before an effect is looked up. A message
   * without it differs from any group that is set, and so ends at the counter for other groups.
   */
  GroupId?: string;
  RequesteeMId?: string;
  MessageType?: string;
  SessionType?: string;
  SessionId?: string;
  EntityId?: string;
  RepGroupId?: string;
  ApplicationId?: string;
  /**
   * Chooses between the phone list and the general list of consultations; a value other than
   * Phone, or none, means the general list.
   */
  ConsultationType?: string;
  ConsultationId?: string;
}
/**
 * The state is the one from before the first action of this message is dispatched. The actions are
 * dispatched in the order of the array, and an empty array dispatches nothing.
 */
type Effect = (message: PushMessage, state: RootState) => Action[];

const newAlert: Effect = () => [count.addBellAlertNewNum()];
const newFollowedItem: Effect = () => [count.addNewFollowFeedItemNumber()];
const verified: Effect = () => [count.addBellAlertNewNum(), getProfile(), currentUser()];
const declined: Effect = () => [count.addBellAlertNewNum(), getProfile()];
const careSwitched: Effect = () => [getProfile(), currentUser()];

/** An open page of the association shows what the member is there from now on. */
const membershipChanged: Effect = ({ RepGroupId = '' }, { group: { pages } }) => [
  count.addBellAlertNewNum(),
  ...(RepGroupId in pages ? [getGroup(RepGroupId, true)] : []),
];

/** The member is looking at this application for an opportunity. Its news is read at once, and does not count. */
const isInView = ({ ApplicationId: id }: PushMessage) =>
  currentScene() === APP_PAGE.APPLYDETAIL && (!id || currentParams().applicantId === id);
/**
 * Takes the function that makes the counting action, so an action is made per message and just
 * when it is needed. A comment without an ApplicationId is taken as in view whenever an
 * application page is open.
 */
const commented =
  (addUnread: () => Action): Effect =>
  (message) => [isInView(message) ? newApplicantComments() : addUnread()];
/**
 * The bell rises for an answer even when its application is on the screen, which is not so for a
 * comment.
 */
const answered =
  (addUnread: () => Action): Effect =>
  (message) => {
    const { ApplicationId: aId } = message;
    // The id is asked for first because isInView also accepts a message without one, while
    // getApplicationDetails needs an id to load. Without an id the answer counts as unread, even
    // with an application page open.
    const isRead = aId && isInView(message);
    // With 'a1' on the screen, an answer about 'a1' loads its details and comments and leaves the
    // unread number alone. An answer about 'a2' adds one unread instead.
    const news = isRead ? [getApplicationDetails({ aId }), newApplicantComments()] : [addUnread()];
    return [...news, count.addBellAlertNewNum()];
  };

/** What waits for the doctor in the studio. */
export const countWaiting = () => [getCountConsultationMessages(), getToDoListAllNumber()];
/** Lists that have been opened show the new consultation, too. */
const newConsultation: Effect = ({ ConsultationType }, { patientCare }) => {
  const isPhone = ConsultationType === CONSULTATION_TYPE.Phone;
  // The list looked at here and the action chosen below must follow the same flag. Otherwise the
  // status of one list would decide whether the other is loaded.
  const lists = patientCare[isPhone ? 'phoneConsultations' : 'consultations'];
  const read = isPhone ? getPhoneConsultations : getMyConsultations;
  // A tab whose status is LOADING is passed over. If allList is loaded and WaitingDoctor is not, a
  // single read goes out, for allList from its first entry.
  return (['allList', 'WaitingDoctor'] as const)
    .filter((tab) => lists[tab].status !== LIST_PAGE_STATUS.LOADING)
    .map((tab) => read({ skip: 0, isNews: true, status: tab === 'allList' ? '' : tab }));
};

/** What becomes of each kind of message; any other kind changes nothing. */
const effects = new Map<string, Effect>([
  [MESSAGE_TYPE.USER_REGISTERED, () => [currentUser()]],
  [
    MESSAGE_TYPE.NEW_CHAT,
    (message, state) => (state.messages.roomIds.length ? [checkMessage(message)] : countMessage(message, state)),
  ],
  [
    MESSAGE_TYPE.NEW_CARE_CHAT_MESSAGE,
    ({ MessageType, SessionType, EntityId, SessionId }) => [
      receivePatientMessgae({ MessageType, SessionType, EntityId, SessionId }),
    ],
  ],

  [MESSAGE_TYPE.FRIEND_REQUEST, () => [count.addFriendRequestNumber()]],
  [
    MESSAGE_TYPE.ACCEPTED_FRIEND_REQUEST,
    ({ RequesteeMId }) => {
      // Only the page of this very member changes. On another page, the next press would concern the wrong member.
      const isTheirs = currentScene() === APP_PAGE.FRIEND_DETAIL && currentParams().id === RequesteeMId;
      // The present parameters are handed over again because refreshShown keeps none by itself.
      // The new alertFollowMsg has to follow the spread, or the old value would win.
      if (isTheirs) refreshShown({ ...currentParams(), alertFollowMsg: false });
      return [getSummary()];
    },
  ],

  [MESSAGE_TYPE.NEW_FEED, newFollowedItem],
  [MESSAGE_TYPE.SHARE_FEED_ITEM, newFollowedItem],
  [MESSAGE_TYPE.GROUP_WIDE_FEED_ITEM_CREATED, () => [count.addNewMainFeedItemNumber()]],
  [
    MESSAGE_TYPE.GROUP_FEED,
    () => [
      count.addNewFollowFeedItemNumber(),
      count.addBellAlertNewNum(),
      count.getBellAlerts({ take: 10, skip: 0, isNews: true }),
    ],
  ],
  [MESSAGE_TYPE.LIKE_COMMENT_FEED_ITEM, () => [count.getNewBellAlertsNumber(), count.addNewFollowFeedItemNumber()]],
  [MESSAGE_TYPE.REPLY_COMMENT, newAlert],
  [MESSAGE_TYPE.REPLY_INSTITUTION_COMMENT, newAlert],
  [MESSAGE_TYPE.DELETE_COMMENT, newAlert],

  [MESSAGE_TYPE.VERIFY_PASSED, verified],
  [MESSAGE_TYPE.SERVICE_VERIFY_PASSED, verified],
  [MESSAGE_TYPE.VERIFICATION_DECLINED, declined],
  [MESSAGE_TYPE.SERVICE_VERIFICATION_DECLINED, declined],

  [MESSAGE_TYPE.DECLINE_REP, answered(count.addOutboundUnreadNum)],
  [MESSAGE_TYPE.MAKE_OFFER, answered(count.addOutboundUnreadNum)],
  [MESSAGE_TYPE.ACCEPT_OFFER, answered(count.addInboundUnreadNum)],
  [MESSAGE_TYPE.DECLINE_OFFER, answered(count.addInboundUnreadNum)],
  [MESSAGE_TYPE.APPLICATION_SUBMITTED, () => [count.addInboundUnreadNum()]],
  [MESSAGE_TYPE.INBOUND_APPLICATION_COMMENT, commented(count.addInboundUnreadNum)],
  [MESSAGE_TYPE.OUTBOUND_APPLICATION_COMMENT, commented(count.addOutboundUnreadNum)],

  [
    MESSAGE_TYPE.REMOVE_MODERATOR,
    ({ RepGroupId }) => [noModeratorAuth(RepGroupId), count.getInstitutionNewBellAlertsNumber(), currentUser()],
  ],
  [
    MESSAGE_TYPE.MODERATOR_APPLICATION_APPROVED,
    ({ RepGroupId }) => [
      count.addBellAlertNewNum(),
      setModeratorAuth(RepGroupId),
      currentUser(),
      getMyRepGroups(),
      getUserInstitutionsSummary(),
    ],
  ],
  [MESSAGE_TYPE.MODERATOR_APPLICATION_DENIED, newAlert],
  [MESSAGE_TYPE.MEMBER_APPLICATION_APPROVED, membershipChanged],
  [MESSAGE_TYPE.MEMBER_APPLICATION_DENIED, membershipChanged],
  [MESSAGE_TYPE.REMOVE_ASSOCIATION_MEMBER, membershipChanged],
  [MESSAGE_TYPE.LIKE_COMMENT_INSTITUTION_FEEDITEM, () => [count.addInstitutionNewNum()]],
  [
    MESSAGE_TYPE.JOIN_ASSOCIATION,
    // The server does not say which association somebody wants to join.
    (_, { group: { pages } }) => [
      ...Object.keys(pages)
        .filter((id) => pages[id].groupDetail.CanDoList?.Maintain)
        .map(countJoinAssociationApplications),
      count.addInstitutionNewNum(),
    ],
  ],

  [
    MESSAGE_TYPE.CONSULTATION_WAITING_FOR_DOCTOR,
    (message, state) => [...countWaiting(), ...newConsultation(message, state)],
  ],
  [
    MESSAGE_TYPE.USER_CANCEL_ORDER,
    ({ ConsultationId: id }) => [...countWaiting(), ...(id ? [getConsultationDetail(id)] : [])],
  ],
  [MESSAGE_TYPE.PATIENT_REGISTER, () => [getPendingPatientNumber(), countTodayNewPatients()]],
  [MESSAGE_TYPE.PATIENT_CARE_ENABLED, careSwitched],
  [MESSAGE_TYPE.PATIENT_CARE_DISABLED, careSwitched],
  [
    MESSAGE_TYPE.RECOGNITION_RECEIVED,
    (message) => {
      // The module is loaded on demand and nothing waits for it, so the recognition appears after
      // the message has been handled. There is no action to dispatch, hence the empty array.
      void import('../initApp/PopManage').then(({ PopManage }) => PopManage.getInstance().showRecognition(message));
      return [];
    },
  ],
  [MESSAGE_TYPE.ACADEMY_SUBSCRIPTION, () => [count.getNewBellAlertsNumber()]],
]);

/**
 * Gives undefined for whatever is not JSON text with a Type of its own, so the caller needs one
 * check and no error handling.
 */
function parse(body: unknown): PushMessage | undefined {
  // A cheap test that spares parsing unrelated text. The leading quote keeps "MessageType": from
  // matching, and a space before the colon would make the test fail although the JSON is valid.
  if (typeof body !== 'string' || !body.includes('"Type":')) return undefined;
  try {
    const message = JSON.parse(body);
    // The text test also passes when Type sits deeper, as in [{"Type":"x"}]. Such a body is turned
    // away here, as is a Type that is not a string.
    return typeof message?.Type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}

/** Brings counters and lists up to date with what the server tells; a body that cannot be read changes nothing. */
export function processMessage({ dispatch, getState }: AppStore, body: unknown) {
  const message = parse(body);
  if (!message) return;
  // This stands before the lookup, so a message of another group is counted even if its Type has
  // no effect. Its ids do not reach the pages and lists of the current group.
  if (message.GroupId !== session.auth.currentGroupId) {
    dispatch(addMyOtherGroupsNum());
    return;
  }
  // The effect finishes before its first action is dispatched. For an unlisted Type the optional
  // call ends the whole chain, so forEach is not reached either.
  effects
    .get(message.Type)?.(message, getState())
    .forEach((action) => dispatch(quietly(action)));
}
