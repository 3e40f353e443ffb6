import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { isDecided, type RequestError } from '../../services/api/http';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { ShownError } from '../../utils/shownError';
import { CURRENT_USER, LOGIN_USER } from '../accounts/actions';
import { deviceIds } from '../accounts/requestBodies';
import { getPasswordOwner } from '../accounts/selectors';
import { signedInFields } from '../accounts/signedIn';
import { action, latest, latestPer } from '../requests';
import type { RootState } from '../rootReducer';
import { getFilterSuggestMemberIds } from './selectors';
import { shareWorker } from '../shares';
import * as own from './actions';
import { profileChangeWorkers } from './changeWorkers';
import { registrationWorkers } from './registrationWorkers';

const SUGGESTS_TAKE = 5;

/**
 * Without a response the old password may be gone. The text tells the member that the new one may then be needed to
 * sign in.
 */
function tellUnanswered(error: RequestError): never {
  throw isDecided(error) ? error : new ShownError(strings('settings.password_unanswered'));
}

/** The server answers a changed password with a fresh sign-in, whose token replaces the old one. */
const resetUserPasswordWorker = latest(own.RESET_USER_PASSWORD, function* ({ password }) {
  const { OldPassword, Password1, Password2 } = password;
  const change = {
    UserName: yield* select(getPasswordOwner),
    OldPassword,
    Password1,
    Password2,
    ...deviceIds(),
  };
  const reply = yield* call(() => api.resetUserPassword(change).catch(tellUnanswered));
  // Keeps the present set of tabs: another one would close the open scenes.
  const ShowResidency = yield* select(({ auth }: RootState) => auth.showResidency);
  const user = { ...reply, UserContext: { ...reply.UserContext, ShowResidency } };
  session.UserData = reply;
  session.globalStore(reply.UserToken);
  session.setAuthInfo(user);
  yield* put(action(LOGIN_USER.SUCCESS, signedInFields(user)));
  yield* put(action(CURRENT_USER.SUCCESS, { user: reply }));
  yield* put(action(own.RESET_USER_PASSWORD.SUCCESS, { resetPasswordLoading: false }));
  showRootToast(strings('common.reset_password_success'));
});

const suggestsWorker = latest(own.GET_SUGGESTS, function* () {
  return { result: yield* call(api.getFollowSuggests, { Take: SUGGESTS_TAKE }) };
});

const filterSuggestsWorker = latestPer(
  own.GET_FILTER_SUGGESTS,
  ({ UserId }) => UserId,
  function* ({ UserId }) {
    const ExistingUserIds = yield* select(getFilterSuggestMemberIds);
    const filterList = yield* call(api.getFollowSuggests, { Take: SUGGESTS_TAKE, ExistingUserIds });
    return { params: { UserId, filterList } };
  },
);

/** A summary for one member does not drop the one that another page waits for. */
const owner = ({ uId, isSelf }: { uId?: string; isSelf?: boolean }) => (isSelf ? undefined : uId);

export const profileWorkers = [
  ...profileChangeWorkers,
  ...registrationWorkers,
  latest(own.GET_PROFILE, function* ({ id }) {
    const data = yield* call(api.getProfileAndCompleteness, id ? { mId: id } : {});
    if (!data) return;
    yield* put(action(own.GET_PROFILE.SUCCESS, { data }));
    if (data.Percent) yield* put(action(own.GET_USERINFO_COMPLETENESS.SUCCESS, { profileCompleteness: data.Percent }));
  }),
  latest(own.GET_USERINFO_COMPLETENESS, function* () {
    const profileCompleteness = yield* call(api.getUserInfoCompleteness);
    if (profileCompleteness) return { profileCompleteness };
  }),
  latestPer(own.GET_AWARD_SUMMARY, owner, function* ({ uId, isSelf }) {
    return { data: yield* call(api.getAwardSummary, uId ? { uId } : {}), uId, isSelf };
  }),
  latestPer(own.GET_PUBLICATION_SUMMARY, owner, function* ({ uId, isSelf }) {
    return { data: yield* call(api.getPublicationSummary, uId ? { uId } : {}), uId, isSelf };
  }),
  latest(own.GET_MY_POINTS, function* () {
    const pointsData = yield* call(api.getMyPoints);
    if (pointsData) return { pointsData };
  }),
  shareWorker(own.SHARE_PROFILE_TO_CHAT_SESSION, api.shareProfileToChatSessions),
  shareWorker(own.SHARE_PROFILE_WITH_FRIENDS, api.shareProfileWithFriends),
  resetUserPasswordWorker,
  suggestsWorker,
  filterSuggestsWorker,
];
