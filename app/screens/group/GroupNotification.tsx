/*
 * Shows the alerts of one institution and opens what each is about. List and status lie in a
 * single place in the store, whichever institution they belong to, so the page compares
 * `groupAlertsOf` with its own `rgId` when it comes back into view. Pressing an alert opens its
 * target and, if it was new, reports it to the store. When the page goes, the number of new alerts
 * is asked for again.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { ActionSheet } from '../../components/ActionSheet/ActionSheet';
import { ProfilePlaceholder } from '../../components/CustomPlaceholder/ProfilePlaceholder';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { openApplicationOf } from '../../components/Notification/openApplicationOf';
import { NotifyItem } from '../../components/Notification/NotifyItem';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { useReturn } from '../../navigations/useReturn';
import { strings } from '../../services/translations';
import {
  archiveBellAlert,
  delGroupBellAlertsNumber,
  getInstitutionBellAlerts,
  getInstitutionNewBellAlertsNumber,
} from '../../state/notifications/actions';
import { type BellAlert, BellAlertStatus } from '../../state/notifications/bellAlert';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

/** What those who look after the page of an institution are told. */
export default function GroupNotification({ rgId }: { rgId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const alerts = useSelector(({ notification }: RootState) => notification.groupAlertList);
  const status = useSelector(({ notification }: RootState) => notification.groupAlertStatus);
  // The store itself and not a selector: the owner of the list matters at the moment of return,
  // and a change of it need not render this page.
  const { getState } = useStore<RootState>();

  // With 0 the list starts from the top, as on opening and refreshing. Without an argument, at the
  // end of the list, `skip` is undefined and the action has to find where to go on.
  const load = (skip?: number) => void dispatch(getInstitutionBellAlerts({ rgId, skip }));
  useBeforePaint(() => load(0), rgId);
  // A page above may have loaded the alerts of another institution.
  useReturn(() => {
    // If this page shows A and one above it has loaded B, the owner is B on return and A is loaded
    // from the top. If the owner is still A, nothing is asked for and the list stays as it was.
    if (getState().notification.groupAlertsOf !== rgId) load(0);
  });
  // The server takes all that it has handed out for seen.
  useEffect(() => () => void dispatch(getInstitutionNewBellAlertsNumber()), [dispatch]);
  // Wraps an opener so that the three kinds of press below share one rule. The status is checked
  // because an alert that is no longer new must not be reported as newly seen a second time.
  const viewing = (open: (alert: BellAlert) => void) => (alert: BellAlert) => {
    open(alert);
    if (alert.Status === BellAlertStatus.New) dispatch(delGroupBellAlertsNumber(alert.kqvId));
  };
  // Nothing is archived by opening the sheet; that waits for its one entry to be pressed.
  // `isInstitution` tells the shared action which kind of alert this is.
  const offerToDelete = ({ kqvId }: BellAlert) =>
    void ActionSheet.show({
      itemTitles: [strings('common.del')],
      selectionCallbacks: [() => dispatch(archiveBellAlert({ alertId: kqvId, isInstitution: true }))],
    });
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('notice.page_notice')} />
      <CustomFlatList
        skeleton={<ProfilePlaceholder animate="fade" itemCount={8} />}
        data={alerts}
        status={status}
        keyExtractor={({ kqvId }) => kqvId}
        onRefresh={() => load(0)}
        onEndReached={() => load()}
        renderItem={({ item }) => (
          <NotifyItem
            item={item}
            language={language}
            pressApplicationItem={viewing(openApplicationOf)}
            pressFeedItem={viewing(({ EntityId }) =>
              openScene('feedItemDetail', { FeedItemId: EntityId ?? '', gId: rgId }),
            )}
            pressUserItem={viewing(() => openScene('authentication'))}
            onPressRight={offerToDelete}
          />
        )}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
});
