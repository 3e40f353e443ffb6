import { PostMenu } from '../../components/ActionSheet/PostMenu';
import { ShowGuidePop } from '../../components/Guide/ShowGuidePop';
import { openScene } from '../../navigations/navigation';
import { Country } from '../../services/constants/locale';
import { APP_MODAL_TYPES } from '../../services/constants/popups';
import { strings } from '../../services/translations';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import type { RootState } from '../../state/rootReducer';
import { showRootToast } from '../../utils/rootToast';

/** Opens what the member may do: nothing before the account is verified, a post, or a post or an opportunity. */
export function startPost({ auth, users }: RootState) {
  const { CreatePost, ...may } = users.permissions ?? {};
  if (auth.appCountry === Country.USA && users.status === VerifyStatusEnums.Tentative) {
    showRootToast(strings('userInfo.tentative'));
  } else if (!CreatePost) {
    ShowGuidePop.show({ type: APP_MODAL_TYPES.AUTH });
  } else if (may.ManageOpportunity || may.ManageOpportunityGlobal || may.ManageAffiliationOpportunity) {
    PostMenu.onOpen();
  } else {
    openScene('addFeed');
  }
}
