/*
 * Takes the member from a notification to the page it concerns. processNotice turns away a notice
 * of another group, finds an opener by Type and hands it the notice and the store. The opener
 * starts any loading the page depends on and opens a scene, in many cases by way of openOrRefresh,
 * which rebuilds the scene if it is already shown. Small factories such as about and verification
 * make openers that differ in a field, a page or a tab. The fields come unchecked from the
 * delivery, so openers deal with absent ids themselves.
 */
import { closingPages, hasChangedPages } from '../../components/Form/useAskedLeave';
import { leaveQuestions } from '../../components/Overlay/overlay';
import { currentScene, jumpToScene, openScene } from '../../navigations/navigation';
import type { PushDelivery } from '../../platform/pushDelivery';
import { api } from '../../services/api';
import { serverTime } from '../../services/api/http';
import { consoleLogger } from '../../services/consoleLogger';
import { PATIENTTYPE } from '../../services/constants/content';
import { MESSAGE_TYPE } from '../../services/constants/push';
import { APP_PAGE } from '../../services/constants/scenes';
import { session } from '../../services/session';
import { getLanguage } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { currentUser } from '../../state/accounts/actions';
import { getSessions } from '../../state/messages/actions';
import { getFriendAndChatNumber } from '../../state/notifications/actions';
import type { ConsultationType } from '../../state/patientCare/careEnums';
import { CONSULTATION_PAYLOAD_MAP } from '../../state/patientCare/consultationPages';
import { getPatientSessions } from '../../state/patientMessages/actions';
import { getProfile } from '../../state/profile/actions';
import { quietly } from '../../state/requests';
import type { AppStore } from '../../state/store';
import { getPendingSummaries, setUptodatePopClosed } from '../../state/uptodate/actions';
import { UTDRouter } from '../../state/uptodate/utdConstants';
import { countWaiting } from './messages';
import { openOrRefresh, refreshShown } from './shownScene';
import { triggerNoticeMap } from './triggerNotices';

/** What a notification is about, in the server's fields. */
interface Notice {
  /**
   * The room to open. Without it openRoom does nothing, although the numbers and sessions asked
   * for before it are still loaded.
   */
  SessionId?: string;
  SessionType?: string;
  Type?: string;
  /** Names by language, or JSON text of them. */
  DisplayName?: unknown;
  RepGroupId?: string;
  ApplicationId?: string;
  RequesteeMId?: string;
  GroupId?: string;
  FeedItemId?: string;
  TriggerId?: string;
  EntityType?: string;
  /**
   * Its meaning depends on Type: a course for the broadcast kinds, the recommended item for an
   * editor's notice, and for a care chat possibly the consultation.
   */
  EntityId?: string;
  ReminderId?: string;
  ConsultationId?: string;
  ConsultationType?: string;
}
type Opener = (notice: Notice, store: AppStore) => void;

/** Ids and kinds: names and texts of patients have no place in a log. */
const LOGGED_FIELDS = [
  'SessionId',
  'Type',
  'RepGroupId',
  'ApplicationId',
  'RequesteeMId',
  'GroupId',
  'FeedItemId',
  'TriggerId',
  'EntityType',
  'EntityId',
  'ReminderId',
];

const isShown = (key: string) => currentScene() === key;

/**
 * A title is not worth failing for: names that cannot be parsed give an empty one, and the room
 * still opens.
 */
function titleOf({ DisplayName }: Notice): string {
  try {
    const names = typeof DisplayName === 'string' ? JSON.parse(DisplayName) : DisplayName;
    // This stands inside the try as well, so an error thrown over names of an unexpected shape
    // ends in the empty title, too.
    return inEitherLanguage(names, getLanguage());
  } catch {
    return '';
  }
}

/** Opens what a notification is about, unless its id is missing. */
const about =
  (field: Exclude<keyof Notice, 'DisplayName'>, open: (id: string, notice: Notice) => void): Opener =>
  (notice) => {
    const id = notice[field];
    if (id) open(id, notice);
  };

/**
 * The two SERVICE kinds open tab 0, the other two tab 1. The profile is requested first but not
 * waited for, so the page may open before the answer arrives.
 */
const verification =
  (tabIndex: 0 | 1): Opener =>
  (_notice, { dispatch }) => {
    dispatch(quietly(getProfile()));
    // Papers that the member has picked would be lost if their page was built anew.
    const open = hasChangedPages() ? openScene : openOrRefresh;
    open('authentication', { tabIndex });
  };
const institution = about('RepGroupId', (gId) => openOrRefresh('groupDetail', { gId }));
/**
 * The kind of notice travels along as notifyType, so the page can tell an offer made from an offer
 * accepted.
 */
const offer = about('ApplicationId', (applicantId, { Type: notifyType }) =>
  openOrRefresh('applyDetail', { applicantId, notifyType }),
);
const feedItem = about('FeedItemId', (FeedItemId) => openOrRefresh('feedItemDetail', { FeedItemId }));
const course = about('EntityId', (cId) => openScene('courseDetail', { cId }));
const openRoom = (
  key: 'chatRoom' | 'patientChatRoom',
  { SessionId: data }: Notice,
  more: { title?: string; consultationId?: string },
) => {
  // The shown scene is asked for while the parameters are built, before openOrRefresh can change
  // it. From another scene, room 'r1' gets data 'r1' and isSession. With the same kind of room in
  // front it gets isNoticeOpen as well, because spreading false adds nothing.
  if (data) openOrRefresh(key, { data, ...more, isSession: true, ...(isShown(key) && { isNoticeOpen: true }) });
};
const careSwitched: Opener = (_notice, { dispatch }) => {
  dispatch(currentUser());
  dispatch(quietly(getProfile()));
  // A studio in front is rebuilt in place, without parameters. Otherwise the jump is handed to
  // closingPages as a callback, which leaves it to that function when the jump happens.
  if (isShown(APP_PAGE.CHRONIC_PAIN_STUDIO)) refreshShown();
  else closingPages(() => jumpToScene(APP_PAGE.CHRONIC_PAIN_STUDIO));
};

/** What opens for each kind of notification; any other kind opens nothing. */
const openers = new Map<unknown, Opener>([
  [
    MESSAGE_TYPE.NEW_CHAT,
    (notice, { dispatch }) => {
      // The running application may have counted the message already, and it may have been read elsewhere.
      dispatch(getFriendAndChatNumber());
      // This check has to come before openRoom, which may itself bring the chat room to the front
      // and make the answer true for every notice.
      if (isShown(APP_PAGE.CHATROOM) || isShown(APP_PAGE.MESSAGE)) dispatch(quietly(getSessions()));
      openRoom('chatRoom', notice, { title: titleOf(notice) });
    },
  ],
  [
    MESSAGE_TYPE.NEW_CARE_CHAT_MESSAGE,
    (notice, { dispatch }) => {
      if (isShown(APP_PAGE.PATIENT_CHATROOM) || isShown(APP_PAGE.MESSAGE)) dispatch(quietly(getPatientSessions()));
      // The unread messages of a consultation are counted under its own id.
      const { SessionType, EntityId } = notice;
      // A notice of the consultation type with EntityId 'c7' passes consultationId 'c7'. Any other
      // type passes nothing more, so the room goes by its session alone.
      openRoom('patientChatRoom', notice, SessionType === PATIENTTYPE.CONSULATION ? { consultationId: EntityId } : {});
    },
  ],

  [MESSAGE_TYPE.ACCEPTED_FRIEND_REQUEST, about('RequesteeMId', (id) => openOrRefresh('friendDetail', { id }))],
  [MESSAGE_TYPE.FRIEND_REQUEST, () => openScene('connection')],

  [MESSAGE_TYPE.SERVICE_VERIFY_PASSED, verification(0)],
  [MESSAGE_TYPE.SERVICE_VERIFICATION_DECLINED, verification(0)],
  [MESSAGE_TYPE.VERIFY_PASSED, verification(1)],
  [MESSAGE_TYPE.VERIFICATION_DECLINED, verification(1)],

  [MESSAGE_TYPE.MEMBER_APPLICATION_APPROVED, institution],
  [MESSAGE_TYPE.MEMBER_APPLICATION_DENIED, institution],
  [MESSAGE_TYPE.REMOVE_MODERATOR, institution],
  [MESSAGE_TYPE.MODERATOR_APPLICATION_APPROVED, institution],
  [MESSAGE_TYPE.MODERATOR_APPLICATION_DENIED, institution],
  [MESSAGE_TYPE.MAKE_OFFER, offer],
  [MESSAGE_TYPE.ACCEPT_OFFER, offer],

  [MESSAGE_TYPE.GROUP_FEED, feedItem],
  [MESSAGE_TYPE.REPLY_COMMENT, feedItem],
  [MESSAGE_TYPE.REPLY_INSTITUTION_COMMENT, feedItem],
  [MESSAGE_TYPE.FEED_ITEM_RECOMMEND, feedItem],
  [
    MESSAGE_TYPE.TRIGGER_PUSHER_NOTICE,
    ({ TriggerId, EntityType, EntityId = '' }) => {
      // Counting the tap is a side matter: the page does not wait for it, and a failed request is
      // dropped without a message.
      void api.incrementHitNumber({ TriggerId }).catch(() => undefined);
      consoleLogger.log('triggerNoticeMap', EntityType, EntityId);
      // An EntityType that has no entry opens nothing, though the tap has been reported by then.
      triggerNoticeMap.get(EntityType)?.(EntityId);
    },
  ],

  [
    MESSAGE_TYPE.REMIND_LEARN_UPTODATE,
    (_notice, { getState }) => {
      if (getState().auth.uptodateEnabled) openScene('myStudy');
    },
  ],
  [
    MESSAGE_TYPE.SUMMARY_LEARN_UPTODATE,
    ({ ReminderId }, { dispatch, getState }) => {
      if (!getState().auth.uptodateEnabled) return;
      if (ReminderId) openScene(UTDRouter.Summary, { sId: ReminderId, ts: serverTime() });
      // Pending summaries are requested even when no ReminderId names one to open. The callback
      // lets that action dispatch setUptodatePopClosed at a moment of its own choosing.
      dispatch(getPendingSummaries({ setUptodatePopClosed: () => dispatch(setUptodatePopClosed()) }));
    },
  ],
  [MESSAGE_TYPE.BROAD_CAST_LIVE_BEGIN, course],
  [MESSAGE_TYPE.BROAD_CAST_RECORD_UPLOAD, course],

  [MESSAGE_TYPE.PATIENT_REGISTER, () => openOrRefresh('patientCheckInList')],
  [
    MESSAGE_TYPE.CONSULTATION_WAITING_FOR_DOCTOR,
    ({ ConsultationType }) => {
      // The cast has no effect at run time. A type that is absent or has no page gives undefined
      // here, and the next line then opens nothing.
      const page = CONSULTATION_PAYLOAD_MAP[ConsultationType as ConsultationType];
      if (page) openOrRefresh(page);
    },
  ],
  [
    MESSAGE_TYPE.USER_CANCEL_ORDER,
    ({ ConsultationId: id }, { dispatch }) => {
      if (!id) return;
      countWaiting().forEach(dispatch);
      openScene('consultationDetail', { id });
    },
  ],
  [MESSAGE_TYPE.NOTIFY_CARE_REPORT, () => openScene('dataReport', { initialIndex: 1 })],
  [MESSAGE_TYPE.PATIENT_CARE_ENABLED, careSwitched],
  [MESSAGE_TYPE.PATIENT_CARE_DISABLED, careSwitched],
]);

/** Opens what the notification that the member tapped is about. */
export function processNotice(store: AppStore, delivery: PushDelivery) {
  // A delivery without extras becomes an empty notice. Its GroupId is undefined, so it is dropped
  // below as soon as a current group is set.
  const notice: Notice = delivery.extras ?? {};
  consoleLogger.log('currentScene', currentScene());
  // The ids belong to a group, so a notice of another one opens nothing. Unlike processMessage,
  // this raises no counter.
  if (notice.GroupId !== session.auth.currentGroupId) return;
  // The array works as a list of permitted keys, so DisplayName is left out. A field added to
  // Notice stays out of the log until it is listed there, too.
  consoleLogger.log('notice', JSON.stringify(notice, LOGGED_FIELDS));
  const open = openers.get(notice.Type);
  // This comes before leaveQuestions, so that a notice which opens nothing leaves an open question
  // standing.
  if (!open) return;
  // A question about one patient must not stand above the chat of another.
  leaveQuestions();
  open(notice, store);
}
