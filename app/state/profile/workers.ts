import { call, put } from 'typed-redux-saga';
import { popToScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { CURRENT_USER, LOGIN_USER } from '../accounts/actions';
import { deviceIds } from '../accounts/requestBodies';
import { signedInFields } from '../accounts/signedIn';
import { action, latest } from '../requests';
import { RESET_USER_PASSWORD } from './actions';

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

export const profileWorkers = [resetUserPasswordWorker];
