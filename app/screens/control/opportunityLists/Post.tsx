/*
 * Lists the member's own opportunities under one tab per status, with a button in the bar for
 * creating another. StatusTabPage sends its query to getMyOpportunities, and the rows return
 * through myList and myListStatus. There are no unread numbers here, so neither loadMore nor a
 * badge is passed.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useLanguage } from '../../../context/useLanguage';
import { withNoInternet } from '../../../hoc/withNoInternet';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import { getMyOpportunities } from '../../../state/opportunity/actions';
import type { PostedOpportunity } from '../../../state/opportunity/opportunitySummary';
import { StatusMap, StatusType } from '../../../state/opportunity/opportunityTypes';
import type { RootState } from '../../../state/rootReducer';
import { OpportunityPictures } from '../../../theme/opportunityPictures';
import { MyOpportunityItem } from './MyOpportunityItem';
import { StatusTabPage } from './StatusTabPage';

/**
 * Matched by index with StatusMap: the first label belongs to its first status. A status added
 * there needs a label here, or the call in the tabs fails.
 */
const labels = [() => strings('control.posted'), () => strings('control.draft_recycle')];

/**
 * Only an active opportunity opens its details; every other status leads to the creation scene
 * with its id, so that the draft is taken up again. The bar's button opens the same scene without
 * an oId. Standing outside the component, the function stays the same between renders and does not
 * defeat the memo of MyOpportunityItem.
 */
const open = ({ kqvId: oId, Status }: PostedOpportunity) =>
  openScene(Status === StatusType.Active ? 'opportunityDetail' : 'createOpportunity', { oId });

/** What the member offers, published or still a draft. */
function Post() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const opportunities = useSelector(({ opportunity }: RootState) => opportunity.myList);
  const listStatus = useSelector(({ opportunity }: RootState) => opportunity.myListStatus);
  return (
    <StatusTabPage
      title={strings('control.post')}
      imageSourceRight={OpportunityPictures.nav_release}
      rightLabel={strings('control.create_opportunity')}
      onPressRight={() => openScene('createOpportunity', {})}
      tabs={StatusMap.map((status, index) => ({ label: labels[index](), status }))}
      data={opportunities}
      status={listStatus}
      load={(query) => void dispatch(getMyOpportunities(query))}
      renderItem={(item) => <MyOpportunityItem item={item} language={language} onPressCard={open} />}
    />
  );
}

export default withNoInternet(Post);
