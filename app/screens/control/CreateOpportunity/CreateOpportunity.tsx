import { LoadedPage } from '../../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { Images } from '../../../theme/images';
import { OpportunityEditor } from './OpportunityEditor';

interface Props {
  /** The opportunity to edit; without it a new one is written. */
  oId?: string;
  /** The institution from whose page the editor was opened. */
  groupDetail?: Pick<GroupDetail, 'kqvId' | 'GroupName'>;
}

export default function CreateOpportunity({ oId, groupDetail }: Props) {
  return oId ? <StoredOpportunity oId={oId} /> : <OpportunityEditor draft={null} groupDetail={groupDetail} />;
}

/** Nothing can be written before the draft is there: an empty form would be saved in its place. */
function StoredOpportunity({ oId }: { oId: string }) {
  const request = useApiRequest(() => api.getDraftOpportunity({ oId }), oId);
  if (request.data) return <OpportunityEditor draft={request.data} oId={oId} />;
  return (
    <LoadedPage
      title={strings('control.create_opportunity')}
      imageSource={Images.nav.close}
      leftLabel={strings('common.close')}
      request={request}
      renderPage={() => null}
    />
  );
}
