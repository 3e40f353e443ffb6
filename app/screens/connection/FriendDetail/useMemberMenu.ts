/*
 * Builds the menu of a member's page and returns the function that opens it, or undefined while
 * there is no profile. The choices depend on whether the page is one's own, on a block and on
 * friendship. Blocking and deleting ask for confirmation first and then close the page, while
 * unblocking acts at once and reports through `change`.
 */
import { useDispatch } from 'react-redux';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import type { ShownRelationship } from '../../../components/Connection/relationshipButtons';
import { useRelationshipActions } from '../../../components/Connection/useRelationshipActions';
import { copyProfileUrl } from '../../../components/Profile/copyProfileUrl';
import { share } from '../../../components/ShareAction/ShareAction';
import { useLanguage } from '../../../context/useLanguage';
import { authDecorator } from '../../../navigations/authDecorator';
import { useScene } from '../../../navigations/useScene';
import { SHARE_TYPE } from '../../../services/constants/share';
import { strings } from '../../../services/translations';
import { block, delFriend, shareSocialProfile, unFollowUser } from '../../../state/connection/actions';
import type { UserProfile } from '../../../state/profile/userProfile';

export function useMemberMenu(
  profile: UserProfile | null,
  isSelf: boolean,
  change: (changed: ShownRelationship) => void,
) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const scene = useScene();
  // Hooks must run in the same order on every render, so this one stands before the early return
  // and makes do with an empty object when there is no profile.
  const { unblock } = useRelationshipActions(profile ?? {}, change);
  if (!profile) return undefined;
  const { MemberId } = profile;

  const shareProfile = () =>
    void share(profile, {
      isSelf: true,
      shareType: SHARE_TYPE.Profile,
      // `MemberId` comes after the spread and so wins over one in the report.
      shareSocial: (report) => dispatch(shareSocialProfile({ ...report, MemberId })),
    });
  const askToBlock = authDecorator(() =>
    ShowConfirmDialog.show({
      title: `${strings('contact.confirm_block')}?`,
      message: strings('contact.sheild_note'),
      buttonRightName: strings('contact.block'),
      onRightPress() {
        // The page closes right after the dispatch, without waiting for an outcome.
        dispatch(block(MemberId));
        scene.close();
      },
    }),
  );
  const askToDelete = () =>
    ShowConfirmDialog.show({
      title: strings('contact.confirm_del'),
      message: strings('contact.del_msg'),
      onRightPress() {
        // A friend who is deleted is unfollowed as well; these are two separate actions.
        dispatch(unFollowUser(MemberId));
        dispatch(delFriend(MemberId));
        scene.close();
      },
    });

  // Title and action stay paired here, so the two arrays split off below keep the same order and
  // each title runs its own action.
  const choices: [title: string, choose: () => void][] = [[strings('contact.share'), shareProfile]];
  if (isSelf) choices.push([strings('common.copy_url'), () => void copyProfileUrl(MemberId, language)]);
  else if (profile.Blocked) choices.push([strings('contact.unblock'), () => void unblock()]);
  else choices.push([strings('contact.block'), askToBlock]);
  // Independent of the branches above: a friend who is not blocked gets share, block and delete, a
  // stranger only the first two.
  if (profile.AreFriends) choices.push([strings('common.del'), askToDelete]);
  return () =>
    ActionSheet.show({
      itemTitles: choices.map(([title]) => title),
      selectionCallbacks: choices.map(([, choose]) => choose),
    });
}
