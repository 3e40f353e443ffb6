import { call, put, select } from 'typed-redux-saga';
import { sharedGroupStore } from '../../platform/sharedGroupStore';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { ERROR_MESSAGE } from '../../services/constants/errors';
import { session } from '../../services/session';
import { setAppBadge } from '../../platform/appBadge';
import { getPayloadByLinkedIn } from '../../utils/linkedInPayload';
import { getFriendAndChatNumber, getNewBellAlertsNumber, getNewOpportunityNumber } from '../notifications/actions';
import { action, latest } from '../requests';
import { getActionTokenId, getToken, getVisitorUser } from '../selectors';
import { clearMemberData } from '../signOut';
import * as account from './actions';
import { acquireChannel, advertId, appCountry, deviceIds, deviceRecord, signInDevice } from './requestBodies';
import { handleLoginSuccess } from './signedIn';

function* askForCounts() {
  yield* put(getNewBellAlertsNumber());
  yield* put(getFriendAndChatNumber());
  yield* put(getNewOpportunityNumber());
}

const loginWorker = latest(account.LOGIN_USER, function* ({ username, password, isVisitor, callback }) {
  yield* put(action(account.LOGIN_LOADING.REQUEST));
  const device = yield* call(signInDevice);
  const result = isVisitor
    ? yield* call(api.visitorSignin, device)
    : yield* call(api.signin, { UserName: username ?? '', Password: password ?? '', ...device });
  yield* put(action(account.LOGIN_LOADING.SUCCESS));
  yield* handleLoginSuccess(result, false, callback);
  if (isVisitor) yield* put(action(account.VISITOR_USER.SUCCESS, { user: result }));
  else yield* askForCounts();
});

const loginOrRegisterByPhoneWorker = latest(account.LOGIN_OR_REGISTER_BY_PHONE, function* ({ phone, code }) {
  yield* put(action(account.LOGIN_LOADING.REQUEST));
  const result = yield* call(api.loginOrRegisterByPhone, {
    PhoneNumber: phone,
    AuthCode: code,
    ActionTokenId: yield* select(getActionTokenId),
    ...advertId(),
    ...(yield* call(signInDevice)),
  });
  yield* put(action(account.LOGIN_LOADING.SUCCESS));
  yield* handleLoginSuccess(result);
  yield* askForCounts();
});

const loginOrRegisterByEmailWorker = latest(account.LOGIN_OR_REGISTER_BY_EMAIL, function* ({ email, password }) {
  yield* put(action(account.LOGIN_LOADING.REQUEST));
  const result = yield* call(api.loginOrRegisterByEmail, {
    UserName: email,
    Password: password,
    ...advertId(),
    ...(yield* call(signInDevice)),
  });
  yield* put(action(account.LOGIN_LOADING.SUCCESS));
  yield* handleLoginSuccess(result);
  yield* askForCounts();
});

const loginByAuthCodeWorker = latest(account.LOGIN_BY_AUTH_CODE, function* ({ code }) {
  const result = yield* call(api.loginByAuthCode, {
    ActionTokenId: yield* select(getActionTokenId),
    AuthCode: code,
    ...deviceIds(),
    ...acquireChannel(),
  });
  yield* put(action(account.VERIFY_AUTH_CODE.SUCCESS));
  yield* handleLoginSuccess(result);
  return {};
});

const onePassLoginWorker = latest(account.ONEPASS_LOGIN_USER, function* ({ accessToken }) {
  try {
    yield* put(account.startLoading());
    const result = yield* call(api.onePassLogin, {
      AccessToken: accessToken,
      ...appCountry(),
      ...advertId(),
      ...(yield* call(deviceRecord)),
    });
    yield* put(action(account.ONEPASS_LOGIN_USER.SUCCESS));
    yield* handleLoginSuccess(result);
  } catch (error) {
    yield* put(action(account.ONEPASS_LOGIN_USER.FAILURE, { error }));
  } finally {
    yield* put(account.stopLoading());
  }
});

const wechatLoginWorker = latest(account.WECHAT_LOGIN, function* ({ params }) {
  const result = yield* call(api.wechatLogin, {
    AccessToken: params.accessToken,
    OpenId: params.openid,
    UnionId: params.unionid,
    Name: params.name,
    Gender: params.gender,
    City: params.city,
    State: params.province,
    Country: params.country,
    ...appCountry(),
    IconUrl: params.iconurl,
    ...acquireChannel(),
    ...(yield* call(deviceRecord)),
  });
  yield* put(action(account.WECHAT_LOGIN.SUCCESS));
  yield* handleLoginSuccess(result);
});

const linkedInLoginWorker = latest(account.LINKEDIN_LOGIN, function* ({ profile }) {
  const result = yield* call(api.linkedInLogin, {
    ...getPayloadByLinkedIn(profile),
    ...appCountry(),
    ...(yield* call(deviceRecord)),
  });
  yield* put(action(account.LINKEDIN_LOGIN.SUCCESS));
  yield* handleLoginSuccess(result);
});

const appleLoginWorker = latest(account.APPLE_LOGIN, function* ({ payload }) {
  yield* put(account.startLoading());
  const result = yield* call(api.appleLogin, { ...payload, ...appCountry(), ...(yield* call(deviceRecord)) });
  yield* put(action(account.APPLE_LOGIN.SUCCESS));
  yield* handleLoginSuccess(result);
});

/** The member left the binding of an unfinished account: the visitor from before comes back, or nobody. */
const resetUserWorker = latest(account.RESET_USER, function* () {
  const visitor = yield* select(getVisitorUser);
  if (visitor) yield* handleLoginSuccess(visitor, true);
  else if (!(yield* select(getToken))) session.signOut();
});

function* forgetMember() {
  yield* call(sharedGroupStore.resetData);
  session.signOut();
  analytics.profileSignOff();
  yield* call(setAppBadge, 0);
}

/** The store has forgotten the member already; the session follows whether or not the server could be told. */
const logoutWorker = latest(account.LOGOUT_USER, function* ({ isExpired = false }) {
  const { token: ending, currentUserId: userId } = session.auth;
  clearMemberData({ userId, isExpired });
  let failure: unknown;
  try {
    yield* call(api.logout);
  } catch (error) {
    // A token that the server no longer knows is signed out.
    if ((error as Error).message !== ERROR_MESSAGE.invalidUserToken) failure = error;
  }
  // Somebody signed in while the server took its time: that session is not ours to end.
  if (session.auth.token !== ending) return;
  yield* put(failure ? action(account.LOGOUT_USER.FAILURE, { error: failure }) : action(account.LOGOUT_USER.SUCCESS));
  yield* forgetMember();
});

export const signInWorkers = [
  loginWorker,
  loginOrRegisterByPhoneWorker,
  loginOrRegisterByEmailWorker,
  loginByAuthCodeWorker,
  onePassLoginWorker,
  wechatLoginWorker,
  linkedInLoginWorker,
  appleLoginWorker,
  resetUserWorker,
  logoutWorker,
];
