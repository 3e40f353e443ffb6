/*
 * Shows the alerts from the store in one list and keeps them up to date. Mounting, a regained
 * connection, a changed alert count, a pull to refresh and the end of the list all dispatch
 * getBellAlerts, and the result comes back through the selectors. The rows get handlers that mark
 * an alert as viewed, open a folded group or offer to delete. The screen itself holds no alerts,
 * only the last alert count it has dealt with.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ActionSheet } from '../../components/ActionSheet/ActionSheet';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { withNoInternet } from '../../hoc/withNoInternet';
import { useGuardedPress } from '../../hoc/withPreventDoubleTap';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { LIST_PAGE_STATUS } from '../../services/constants/lists';
import { MESSAGE_TYPE } from '../../services/constants/push';
import { getLanguage, strings } from '../../services/translations';
import {
  archiveBellAlert,
  archiveBellAlertByType,
  delBellAlertsNumber,
  getBellAlerts,
  getNewBellAlertsNumber,
} from '../../state/notifications/actions';
import { type BellAlert, BellAlertStatus, EntityType } from '../../state/notifications/bellAlert';
import { getNotificationList } from '../../state/notifications/selectors';
import { quietly } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useReconnected } from '../../utils/useReconnected';
import { NotificationItemView } from './NotificationItemView';

interface Props {
  /** Given when the list is a scene of its own, and not a tab of the messages. */
  routeName?: string;
}

const { LOADING, FAILED } = LIST_PAGE_STATUS;
const keyOf = ({ kqvId }: BellAlert) => kqvId;

/** The member's alerts: the folded groups first, then one by one. */
function Notification({ routeName }: Props) {
  useTheme();
  const dispatch = useDispatch();
  const [language] = useState(getLanguage);
  const foldedData = useSelector(({ notification }: RootState) => notification.foldedData);
  const notificationList = useSelector(getNotificationList);
  const status = useSelector(({ notification }: RootState) => notification.notificationStatus);
  const bellAlertsNumber = useSelector(({ notification }: RootState) => notification.bellAlertsNumber);
  // Folded groups stand before single alerts. The memo keeps the same array until one of the two
  // lists changes.
  const alerts = useMemo(() => [...foldedData, ...notificationList], [foldedData, notificationList]);

  // A skip of 0 loads from the start. void makes the effect return undefined, since React would
  // take a returned function for a cleanup.
  useEffect(() => void dispatch(getBellAlerts({ skip: 0 })), [dispatch]);
  // Loads after a reconnect only if the last load failed or nothing is shown. A list that is
  // already filled stays as it is.
  useReconnected(() => {
    if (status === FAILED || !alerts.length) dispatch(getBellAlerts({ skip: 0 }));
  });

  // The last count that the effect below has seen. It starts with the count at mount, so the first
  // run asks for nothing beside the load on mount. With 3 at mount, the first run finds 3 again
  // and does nothing, and a later 4 loads the news.
  const seenNumber = useRef(bellAlertsNumber);
  useEffect(() => {
    // A load that runs already brings what is new.
    const isNews = bellAlertsNumber !== 0 && bellAlertsNumber !== seenNumber.current && status !== LOADING;
    // Loads from the start, with isNews telling the action why.
    if (isNews) dispatch(quietly(getBellAlerts({ skip: 0, isNews })));
    // Kept even when nothing was loaded. A count that arrives during a load is therefore not asked
    // about again when that load ends. A 0 is kept too, so after 4 and then 0, another 4 counts as
    // news.
    seenNumber.current = bellAlertsNumber;
    // oxlint-disable-next-line react/exhaustive-deps -- only another number asks
  }, [dispatch, bellAlertsNumber]);

  // The list and the count are asked for together, and neither request waits for the other.
  const refresh = useGuardedPress(() => {
    dispatch(getBellAlerts({ skip: 0 }));
    dispatch(getNewBellAlertsNumber());
  });

  const changeNewStatus = useCallback(
    ({ kqvId, Status }: BellAlert) => {
      // Only an alert that is still New is reported, so a tap on one already viewed dispatches
      // nothing.
      if (Status === BellAlertStatus.New) dispatch(delBellAlertsNumber(kqvId));
    },
    [dispatch],
  );
  const onPressFolded = useCallback(
    (group: BellAlert) => {
      // Marking comes first because the branches below leave early. A group without a type is
      // marked and opens nothing.
      changeNewStatus(group);
      const { NotificationTypeName: notificationType } = group;
      // This type has a scene of its own. The others open the folded list, which picks its request
      // by the type passed along.
      if (notificationType === MESSAGE_TYPE.REMIND_LEARN_UPTODATE) {
        openScene('myStudy');
        return;
      }
      if (notificationType === MESSAGE_TYPE.SUBSCRIPTION) analytics.onEvent('num_notification_folded');
      if (notificationType) openScene('foldedNotificationList', { notificationType });
    },
    [changeNewStatus],
  );
  const onPressRight = useCallback(
    ({ kqvId, EntityType: entity }: BellAlert) => {
      // Runs only when the entry in the action sheet is chosen. Alerts of the entity type
      // RemindLearnUpToDate are archived by type, without an id, and all others one by one by
      // their id.
      const delAlert = () =>
        dispatch(
          entity === EntityType.RemindLearnUpToDate
            ? archiveBellAlertByType({ EntityType: entity })
            : archiveBellAlert({ alertId: kqvId, EntityType: entity }),
        );
      ActionSheet.show({ itemTitles: [strings('common.del')], selectionCallbacks: [delAlert] });
    },
    [dispatch],
  );
  // The language is fixed at mount and the handlers are memoised, so this function stays the same
  // and the memoised rows need not render again.
  const renderItem = useCallback(
    ({ item }: { item: BellAlert }) => (
      <NotificationItemView
        item={item}
        language={language}
        changeNewStatus={changeNewStatus}
        onPressFolded={onPressFolded}
        onPressRight={onPressRight}
      />
    ),
    [language, changeNewStatus, onPressFolded, onPressRight],
  );

  // The navigation bar appears only with a routeName, when the list is not a tab. At the end of
  // the list getBellAlerts gets no skip, unlike the loads from the start, which pass 0.
  return (
    <View style={styles.screen}>
      {routeName && <CommonNavBar title={strings('notice.notice')} />}
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        data={alerts}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={<View style={styles.separator} />}
        status={status}
        onEndReached={() => dispatch(getBellAlerts())}
        onRefresh={refresh}
      />
    </View>
  );
}

export default withNoInternet(Notification);

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  separator: { height: '$grid' },
});
