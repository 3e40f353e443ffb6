/*
 * Loads the alerts of one type and shows them under that type's title. The type picks the request
 * and the title from two maps. The rows live in CommonList and not in the store, so a viewed or
 * deleted alert is changed through the list's ref. The effect's cleanup dispatches correctNumbers
 * when the screen goes away, after the server has handed out the alerts.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ActionSheet } from '../../components/ActionSheet/ActionSheet';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { CommonList, type CommonListHandle } from '../../components/List/CommonList';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { api } from '../../services/api';
import { MESSAGE_TYPE } from '../../services/constants/push';
import { getLanguage, strings } from '../../services/translations';
import { correctNumbers } from '../../state/notifications/actions';
import { type BellAlert, BellAlertStatus } from '../../state/notifications/bellAlert';
import { createStyles } from '../../theme/styleSheet';
import { showError } from '../../utils/rootToast';
import { NotificationItemView } from './NotificationItemView';

/**
 * A type that is not a key here has no request, and the screen then shows the empty view in place
 * of a list.
 */
const requestFuncMap = new Map<string, typeof api.getFeaturedBellAlerts>([
  [MESSAGE_TYPE.SUMMARY_LEARN_UPTODATE, api.getSummaryLearnAlerts],
  [MESSAGE_TYPE.TRIGGER_BELL_ALERT, api.getFeaturedBellAlerts],
  [MESSAGE_TYPE.SUBSCRIPTION, api.getSubscriptionAlerts],
]);
/**
 * The titles are functions, so strings runs when the screen renders and not when the module loads.
 * TRIGGER_BELL_ALERT has no entry and takes the featured title, as any unknown type does.
 */
const titleMap = new Map<string, () => string>([
  [MESSAGE_TYPE.SUMMARY_LEARN_UPTODATE, () => strings('notice.learning_summary')],
  [MESSAGE_TYPE.SUBSCRIPTION, () => strings('notice.subscription_messages')],
]);

/**
 * One object for all renders. A literal in the JSX would be a new reference each time, and the
 * list would see changed parameters where there are none.
 */
const NO_PARAMS = {};
const keyOf = ({ kqvId }: BellAlert) => kqvId;

/** The alerts behind one folded group. What happens here changes only this list. */
export default function FoldedNotificationList({ notificationType }: { notificationType: string }) {
  useTheme();
  // getLanguage is passed and not called, so React runs it once on mount, and the language stays
  // the same while the screen is open.
  const [language] = useState(getLanguage);
  const list = useRef<CommonListHandle>(null);
  const dispatch = useDispatch();
  // The server takes all that it has handed out for seen.
  useEffect(() => () => void dispatch(correctNumbers()), [dispatch]);
  const requestFunc = requestFuncMap.get(notificationType);
  const title = titleMap.get(notificationType)?.() ?? strings('notice.featured');

  // An alert that is not New is left alone. For a new one, itemId names the field to compare,
  // changeId gives the value to look for, and params holds what changes in that row.
  const changeNewStatus = useCallback(({ kqvId, Status }: BellAlert) => {
    if (Status !== BellAlertStatus.New) return;
    list.current?.syncItemForDataList({ itemId: 'kqvId', changeId: kqvId, params: { Status: BellAlertStatus.Viewed } });
  }, []);
  const onPressRight = useCallback(({ kqvId }: BellAlert) => {
    // The row goes only after the server has archived the alert. If that fails, the row stays and
    // the error is shown. The answer can come after the list is gone, when the ref is null, and
    // the optional call then does nothing.
    const delAlert = () =>
      api
        .archiveBellAlert({ AlertId: kqvId })
        .then(() => list.current?.deleteItemForDataList({ itemId: 'kqvId', changeId: kqvId }))
        .catch(showError);
    ActionSheet.show({ itemTitles: [strings('common.del')], selectionCallbacks: [delAlert] });
  }, []);
  // Keeps its identity while its dependencies do. The rows are memoised, so stable handlers spare
  // them a render when only the screen renders again.
  const renderItem = useCallback(
    ({ item }: { item: BellAlert }) => (
      <NotificationItemView
        item={item}
        language={language}
        changeNewStatus={changeNewStatus}
        onPressRight={onPressRight}
      />
    ),
    [language, changeNewStatus, onPressRight],
  );

  return (
    <View style={styles.screen}>
      <CommonNavBar title={title} />
      {requestFunc ? (
        <CommonList
          ref={list}
          requestFunc={requestFunc}
          requestParams={NO_PARAMS}
          keyExtractor={keyOf}
          renderItem={renderItem}
          ListHeaderComponent={<View style={styles.separator} />}
        />
      ) : (
        <EmptyWithoutButton />
      )}
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  separator: { height: '$grid' },
});
