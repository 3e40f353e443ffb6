/*
 * Shows the applications to the member's own opportunities under status tabs with unread numbers.
 * The rows come through getInbounds and the numbers through getInboundUnreadNumber, each with its
 * own place in the store. StatusTabPage asks for both when it loads the first rows, and leaving by
 * the bar asks for the numbers once more. Opening an application adjusts the numbers in the store
 * without waiting for that request.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useLanguage } from '../../../context/useLanguage';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { openScene } from '../../../navigations/navigation';
import { useScene } from '../../../navigations/useScene';
import { strings } from '../../../services/translations';
import {
  getInbounds,
  getInboundUnreadNumber,
  setReceivedNewUnreadNum,
  setReceivedUnreadNum,
} from '../../../state/opportunity/actions';
import type { Application } from '../../../state/opportunity/application';
import { ApplyStatus, FROM_RECEIVED, ReceivedTabStatus } from '../../../state/opportunity/opportunityTypes';
import type { RootState } from '../../../state/rootReducer';
import { ReceivedItem } from './ReceivedItem';
import { StatusTabPage } from './StatusTabPage';

/**
 * The order must follow ReceivedTabStatus, since the index is all that joins a label to its
 * status. Each text is looked up on render.
 */
const labels = [
  () => strings('control.all'),
  () => strings('control.new'),
  () => strings('control.inProgress'),
  () => strings('control.invite'),
  () => strings('control.accepted'),
];

/** The applications to what the member offers. */
function Received() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const { close } = useScene();
  const applications = useSelector(({ opportunity }: RootState) => opportunity.receivedList);
  const listStatus = useSelector(({ opportunity }: RootState) => opportunity.receivedListStatus);
  const unread = useSelector(({ opportunity }: RootState) => opportunity.receivedUnreadNum);

  const loadUnread = () => void dispatch(getInboundUnreadNumber());
  const open = (application: Application) => {
    // Passes on where the application was opened from; the page of sent applications opens the
    // same scene without this mark.
    openScene('applyDetail', { applicantId: application.kqvId, from: FROM_RECEIVED });
    // This check and the next are independent, because unread items and new applications are
    // counted apart. A new application with an UnreadNum of 2 dispatches both actions, one in
    // progress with an UnreadNum of 0 dispatches neither.
    if (application.UnreadNum) dispatch(setReceivedUnreadNum(application));
    if (application.Status?.Name === ApplyStatus.New) dispatch(setReceivedNewUnreadNum(application));
  };
  return (
    <StatusTabPage
      title={strings('control.received')}
      tabs={ReceivedTabStatus.map((status, index) => ({ label: labels[index](), status, unread: unread[status] }))}
      data={applications}
      status={listStatus}
      load={(query) => void dispatch(getInbounds(query))}
      loadMore={loadUnread}
      onPressLeft={() => {
        loadUnread();
        close();
      }}
      renderItem={(item) => <ReceivedItem item={item} language={language} onPressItem={open} />}
    />
  );
}

export default withNoInternet(Received);
