import type { Store } from 'redux';
import type { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import type { MemberSummary } from '../../state/connection/memberSummary';
import { getFilterSuggests, saveFilterMembers } from '../../state/profile/actions';
import type { RootState } from '../../state/rootReducer';
import { showRootToast } from '../../utils/rootToast';

const textOf = (error: unknown) => (error instanceof Error ? error.message : error);

/** What can be done about a suggested member. Either way somebody else takes the place. */
export function suggestionActions({ dispatch, getState }: Store<RootState>, open: typeof openScene) {
  const replace = ({ UserId }: MemberSummary) => {
    if (!getState().profile.filterSuggestMemberIds.includes(UserId)) dispatch(saveFilterMembers(UserId));
    dispatch(getFilterSuggests(UserId));
  };
  return {
    async followFriend(member: MemberSummary) {
      replace(member);
      try {
        await api.follow({ MemberIdToFollow: member.MemberId });
        open('friendDetail', { user: member, id: member.MemberId, alertFollowMsg: true });
      } catch (error) {
        showRootToast(textOf(error), true);
      }
      analytics.onEvent('num_tap_feed_friends_follow');
    },

    async ignoreCard(member: MemberSummary) {
      replace(member);
      try {
        await api.skipFriends({ MemberIdToSkip: member.MemberId });
      } catch (error) {
        showRootToast(textOf(error));
      }
    },
  };
}
