import { useDispatch, useStore } from 'react-redux';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { VerifyStatusEnums } from '../../state/accounts/userEnums';
import {
  acceptRequestNote,
  addFriend,
  addFriendNote,
  ignore,
  setfollowSummary,
  unblock,
} from '../../state/connection/actions';
import { getFilterSuggests, saveFilterMembers } from '../../state/profile/actions';
import type { UserProfile } from '../../state/profile/userProfile';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { showRootToast } from '../../utils/rootToast';
import { useOpening } from '../Control/useOpening';
import type { ShownRelationship } from './relationshipButtons';
import { showAtOnce } from './showAtOnce';

/** What the member can do about another one. `change` is called at once with what changes, and has to keep it. */
export function useRelationshipActions(
  data: Partial<UserProfile>,
  change: (changed: ShownRelationship) => void = () => undefined,
) {
  const language = useLanguage();
  const dispatch = useDispatch();
  const scene = useScene();
  const store = useStore<RootState>();
  const { MemberId = '', UserId = '', RequestId = '' } = data;
  /** Somebody whose account is not confirmed yet can try everything, but nothing changes. */
  const isTentative = () => store.getState().users.status === VerifyStatusEnums.Tentative;
  const showFollowed = (FollowedByMe: boolean) => change({ FollowedByMe });

  const message = useOpening(async () => {
    const { messages, users } = store.getState();
    const others = messages.participants.filter(({ uid }) => uid !== users.userId);
    const isTheirChat = others.length === 1 && others[0].MemberId === MemberId;
    if (messages.currentSessionId && isTheirChat) return () => scene.returnTo('chatRoom');
    const session = await api.enterSessionByMemberIds({ MemberIds: [MemberId], Take: 1 });
    if (!session) return undefined;
    const title = inEitherLanguage(data.DisplayName, language);
    return () => scene.open('chatRoom', { data: session.SessionId, title });
  });

  return {
    async add() {
      if (!store.getState().users.IncompleteInfo && !isTentative()) {
        change({ RequesterPending: true });
        dispatch(addFriendNote(MemberId));
      }
      // The request has reached nobody, so the button is offered again.
      if ((await ask(dispatch, addFriend(MemberId))) === 'failed') change({ RequesterPending: false });
    },
    async follow() {
      const known = store.getState().profile.filterSuggestMemberIds;
      if (!known.includes(UserId)) dispatch(saveFilterMembers(UserId));
      dispatch(getFilterSuggests(UserId));
      const send = () => api.follow({ MemberIdToFollow: MemberId });
      await (isTentative() ? send() : showAtOnce(showFollowed, true, send));
      if (!known.includes(MemberId)) dispatch(saveFilterMembers(MemberId));
      dispatch(setfollowSummary({ deltaFolloweeNum: 1, id: MemberId }));
    },
    async unfollow() {
      await showAtOnce(showFollowed, false, () => api.unfollow({ MemberIdToUnfollow: MemberId }));
      dispatch(setfollowSummary({ deltaFolloweeNum: -1, id: MemberId }));
    },
    async accept() {
      const showFriends = (AreFriends: boolean) => change({ AreFriends });
      await showAtOnce(showFriends, true, () => api.accept({ RequestId }));
      dispatch(acceptRequestNote(RequestId, MemberId));
    },
    async ignore() {
      const showIgnored = (ignored: boolean) => change({ ignored });
      await showAtOnce(showIgnored, true, () => ask(dispatch, ignore(RequestId)));
    },
    async unblock() {
      if ((await ask(dispatch, unblock(MemberId))) !== 'done') return;
      change({ Blocked: false });
      showRootToast(strings('contact.confirm_unblock'));
    },
    message,
  };
}
