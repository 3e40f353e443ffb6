import { call, put, select } from 'typed-redux-saga';
import { popToScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { CURRENT_USER, LOGIN_USER } from '../accounts/actions';
import { deviceIds } from '../accounts/requestBodies';
import { signedInFields } from '../accounts/signedIn';
import { action, latest, latestPer } from '../requests';
import { getFilterSuggestMemberIds } from '../selectors';
import { GET_FILTER_SUGGESTS, GET_SUGGESTS, RESET_USER_PASSWORD } from './actions';

const SUGGESTS_TAKE = 5;

/** The server answers a changed password with a fresh sign-in, whose token replaces the old one. */
const resetUserPasswordWorker = latest(RESET_USER_PASSWORD, function* ({ password }) {
  const { OldPassword, Password1, Password2 } = password;
  const reply = yield* call(api.resetUserPassword, { OldPassword, Password1, Password2, ...deviceIds() });
  // The residency features wait for the next refresh of the member.
  const user = { ...reply, UserContext: { ...reply.UserContext, ShowResidency: undefined } };
  session.UserData = reply;
  session.globalStore(reply.UserToken);
  session.setAuthInfo(user);
  yield* put(action(LOGIN_USER.SUCCESS, signedInFields(user)));
  yield* put(action(CURRENT_USER.SUCCESS, { user: reply }));
  yield* put(action(RESET_USER_PASSWORD.SUCCESS, { resetPasswordLoading: false }));
  showRootToast(strings('common.reset_password_success'));
  popToScene('accountSetting');
});

const suggestsWorker = latest(GET_SUGGESTS, function* () {
  return { result: (yield* call(api.getFollowSuggests, { Take: SUGGESTS_TAKE })) ?? [] };
});

const filterSuggestsWorker = latestPer(
  GET_FILTER_SUGGESTS,
  ({ UserId }) => UserId,
  function* ({ UserId }) {
    const ExistingUserIds = yield* select(getFilterSuggestMemberIds);
    const filterList = (yield* call(api.getFollowSuggests, { Take: SUGGESTS_TAKE, ExistingUserIds })) ?? [];
    return { params: { UserId, filterList } };
  },
);

export const profileWorkers = [resetUserPasswordWorker, suggestsWorker, filterSuggestsWorker];
