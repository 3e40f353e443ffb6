/*
 * Shows the sent applications from the store under status tabs and keeps the unread numbers on
 * those tabs up to date. StatusTabPage decides when to load; its query goes to getOutbounds, whose
 * result is read back through appliedList and appliedListStatus. The unread numbers are requested
 * along with the first rows and again on the way out, whether by the bar's left button or by the
 * back button. Pressing a card opens its details and, if it has unread items, adjusts the number
 * in the store.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useLanguage } from '../../../context/useLanguage';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { openScene } from '../../../navigations/navigation';
import { useScene } from '../../../navigations/useScene';
import { useBackPress } from '../../../platform/useBackPress';
import { strings } from '../../../services/translations';
import { getOutbounds, getOutboundUnreadNumber, setAppliedUnreadNum } from '../../../state/opportunity/actions';
import type { Application } from '../../../state/opportunity/application';
import { AppliedTabStatus } from '../../../state/opportunity/opportunityTypes';
import type { RootState } from '../../../state/rootReducer';
import { OpportunityItemCard } from './OpportunityItemCard';
import { StatusTabPage } from './StatusTabPage';

/**
 * Paired with AppliedTabStatus by index, so both need the same order and length: a status without
 * a label here would make labels[index]() throw. They are functions so that each render looks the
 * text up anew instead of keeping the one from import time.
 */
const labels = [
  () => strings('control.all'),
  () => strings('control.inProgress'),
  () => strings('control.invite'),
  () => strings('control.accepted'),
];

/** The applications that the member has sent. */
function Applied() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const { close } = useScene();
  const applications = useSelector(({ opportunity }: RootState) => opportunity.appliedList);
  const listStatus = useSelector(({ opportunity }: RootState) => opportunity.appliedListStatus);
  const unread = useSelector(({ opportunity }: RootState) => opportunity.appliedUnreadNum);

  const loadUnread = () => void dispatch(getOutboundUnreadNumber());
  const leave = () => {
    loadUnread();
    close();
  };
  // Goes the same way as the bar's left button. In React Native, true from a back handler means
  // that the press has been dealt with.
  useBackPress(() => {
    leave();
    return true;
  });
  const open = (application: Application) => {
    openScene('applyDetail', { applicantId: application.kqvId });
    // An UnreadNum of 0 or undefined changes nothing, so the action is skipped.
    if (application.UnreadNum) dispatch(setAppliedUnreadNum(application));
  };
  return (
    <StatusTabPage
      title={strings('control.applied')}
      tabs={AppliedTabStatus.map((status, index) => ({ label: labels[index](), status, unread: unread[status] }))}
      data={applications}
      status={listStatus}
      load={(query) => void dispatch(getOutbounds(query))}
      loadMore={loadUnread}
      onPressLeft={leave}
      renderItem={(item) => <OpportunityItemCard item={item} language={language} onPressCard={open} />}
    />
  );
}

export default withNoInternet(Applied);
