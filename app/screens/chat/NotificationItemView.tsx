/*
 * Draws one alert and decides where a tap on it leads. NotifyItem gets a handler for each kind of
 * alert, and most are built from two wrappers: viewing marks the alert as viewed, and counting
 * adds to its hit number, before the scene opens. Both hand the alert on, so they can be nested.
 * The list that owns the row says how marking is done, since one keeps its alerts in the store and
 * another in its own list.
 */
import { memo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { incrementHitNumber } from '../../components/Notification/incrementHitNumber';
import { type AlertHandlers, NotifyItem } from '../../components/Notification/NotifyItem';
import { openApplicationOf } from '../../components/Notification/openApplicationOf';
import { jumpToScene, openScene } from '../../navigations/navigation';
import { MESSAGE_TYPE } from '../../services/constants/push';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { BellAlert } from '../../state/notifications/bellAlert';
import type { RootState } from '../../state/rootReducer';
import { getPendingSummaries, setUptodatePopClosed } from '../../state/uptodate/actions';
import { UTDRouter } from '../../state/uptodate/utdConstants';

/**
 * onPressFolded and onPressRight go through to NotifyItem untouched. Only changeNewStatus is taken
 * out, for use in the wrappers below.
 */
interface Props extends Pick<AlertHandlers, 'onPressFolded' | 'onPressRight'> {
  item: BellAlert;
  language: keyof NameByLanguage;
  /** Marks the alert as viewed, when it is new. */
  changeNewStatus: (alert: BellAlert) => void;
}

/**
 * Sets of unknown accept a type name that may be missing, and has(undefined) is simply false. An
 * alert in this set opens the first tab of the authentication scene, and any other user alert the
 * second.
 */
const ABOUT_SERVICE = new Set<unknown>([
  MESSAGE_TYPE.SERVICE_VERIFICATION_DECLINED,
  MESSAGE_TYPE.SERVICE_VERIFY_PASSED,
]);
const ABOUT_CARE = new Set<unknown>([MESSAGE_TYPE.PATIENT_CARE_DISABLED, MESSAGE_TYPE.PATIENT_CARE_ENABLED]);

/** An alert in a list: a tap opens what it is about. */
export const NotificationItemView = memo(function NotificationItemView({ changeNewStatus, ...props }: Props) {
  const dispatch = useDispatch();
  // Needed only for permission alerts that carry no group id of their own.
  const profile = useSelector((state: RootState) => state.profile.currentProfile);

  // Returns a new handler and does nothing until the tap. viewing(counting(open)) runs
  // changeNewStatus, then incrementHitNumber, then open, all with the same alert.
  const viewing = (open: (alert: BellAlert) => void) => (alert: BellAlert) => {
    changeNewStatus(alert);
    open(alert);
  };
  // Has the same shape as viewing, so either can wrap the other or stand alone.
  const counting = (open: (alert: BellAlert) => void) => (alert: BellAlert) => {
    incrementHitNumber(alert);
    open(alert);
  };

  return (
    <NotifyItem
      {...props}
      pressApplicationItem={viewing(openApplicationOf)}
      pressFeedItem={viewing(counting(({ EntityId }) => openScene('feedItemDetail', { FeedItemId: EntityId ?? '' })))}
      pressUserItem={viewing(({ NotificationTypeName }) =>
        openScene('authentication', { tabIndex: ABOUT_SERVICE.has(NotificationTypeName) ? 0 : 1 }),
      )}
      pressPermission={viewing(({ EntityId, NotificationTypeName }) => {
        // Care alerts lead to the studio and all others to a group. The group is the first id that
        // is not empty: the alert's, then RepGroupId, then the affiliation's. Because || also
        // passes over '', an EntityId of '' with a RepGroupId of 'g1' opens 'g1'.
        if (ABOUT_CARE.has(NotificationTypeName)) jumpToScene('chronicPainStudio');
        else openScene('groupDetail', { gId: EntityId || profile?.RepGroupId || profile?.Affiliation?.Id || '' });
      })}
      pressOpportunity={counting(({ EntityId }) => openScene('opportunityDetail', { oId: EntityId ?? '' }))}
      pressSystem={viewing(() => openScene('editBaseInfo'))}
      pressReminder={viewing(() => openScene('myStudy'))}
      pressSummary={viewing(({ EntityId, CreatedDate }) => {
        // The scene opens first, with the alert's creation date as ts. The pending summaries are
        // asked for after that, so opening does not wait for them. The action gets a callback that
        // dispatches setUptodatePopClosed.
        openScene(UTDRouter.Summary, { sId: EntityId ?? '', ts: CreatedDate });
        dispatch(getPendingSummaries({ setUptodatePopClosed: () => dispatch(setUptodatePopClosed()) }));
      })}
      pressCourse={viewing(counting(({ EntityId }) => openScene('courseDetail', { cId: EntityId ?? '' })))}
      pressGuide={viewing(counting(({ EntityId }) => openScene('guideDetail', { GuideId: EntityId ?? '' })))}
      pressMedWord={viewing(counting(({ EntityId }) => openScene('medWordDetail', { mId: EntityId })))}
      pressLiveVideo={viewing(({ EntityId }) => openScene('courseDetail', { cId: EntityId ?? '' }))}
    />
  );
});
