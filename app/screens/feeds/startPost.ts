import { PostMenu } from '../../components/ActionSheet/PostMenu';
import { ShowGuidePop } from '../../components/Guide/ShowGuidePop';
import { openScene } from '../../navigations/navigation';
import { Country } from '../../services/constants/locale';
import { APP_MODAL_TYPES } from '../../services/constants/popups';
import { strings } from '../../services/translations';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import type { RootState } from '../../state/rootReducer';
import { showRootToast } from '../../utils/rootToast';

/** Whether the member may post and pass on posts. Whoever may not learns what comes first. */
export function mayPost({ auth, users }: RootState) {
  if (auth.appCountry === Country.USA && users.status === VerifyStatusEnums.Tentative) {
    showRootToast(strings('userInfo.tentative'));
    return false;
  }
  const isVerified = Boolean(users.permissions?.CreatePost);
  if (!isVerified) ShowGuidePop.show({ type: APP_MODAL_TYPES.AUTH });
  return isVerified;
}

/** Opens what the member may do: nothing before the account is verified, a post, or a post or an opportunity. */
export function startPost(state: RootState) {
  if (!mayPost(state)) return;
  const { ManageOpportunity, ManageOpportunityGlobal, ManageAffiliationOpportunity } = state.users.permissions ?? {};
  if (ManageOpportunity || ManageOpportunityGlobal || ManageAffiliationOpportunity) PostMenu.onOpen();
  else openScene('addFeed');
}
