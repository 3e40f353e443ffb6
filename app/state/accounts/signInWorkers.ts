import { call, put, select } from 'typed-redux-saga';
import { sharedGroupStore } from '../../platform/sharedGroupStore';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { appGroupIdentifier } from '../../services/constants/contact';
import { session } from '../../services/session';
import { setAppBadge } from '../../platform/appBadge';
import { getPayloadByLinkedIn } from '../../utils/linkedInPayload';
import '../../utils/storedTexts';
import { action, latest } from '../requests';
import type { RootState } from '../rootReducer';
import { getActionTokenId, getVisitorUser } from './selectors';
import { clearMemberData, endMembersWork } from '../signOut';
import * as account from './actions';
import { askedCode } from './askedCode';
import { endSession } from './endedSessions';
import { acquireChannel, advertId, appCountry, deviceIds, deviceRecord, signInDevice } from './requestBodies';
import type { PhoneSignIn } from './serverRequests';
import { askForAccount, handleLoginSuccess } from './signedIn';
import { tellIfUnanswered } from './tellIfUnanswered';

const loginWorker = latest(account.LOGIN_USER, function* ({ username, password, isVisitor, callback }) {
  yield* put(action(account.LOGIN_LOADING.REQUEST));
  const device = yield* call(signInDevice);
  const result = isVisitor
    ? yield* askForAccount(api.visitorSignin, device)
    : yield* askForAccount(api.signin, { UserName: username ?? '', Password: password ?? '', ...device });
  yield* put(action(account.LOGIN_LOADING.SUCCESS));
  yield* handleLoginSuccess(result, false, callback);
  if (isVisitor) yield* put(action(account.VISITOR_USER.SUCCESS, { user: result }));
});

/** If the response to a sign-in gets lost, the code is used up all the same. */
const signInByCode = (request: PhoneSignIn) =>
  api.loginOrRegisterByPhone(request).catch(tellIfUnanswered('login.code_unanswered'));

const loginOrRegisterByPhoneWorker = latest(account.LOGIN_OR_REGISTER_BY_PHONE, function* ({ phone, code }) {
  yield* put(action(account.LOGIN_LOADING.REQUEST));
  const result = yield* askForAccount(signInByCode, {
    PhoneNumber: phone,
    AuthCode: code,
    ActionTokenId: yield* select(getActionTokenId),
    ...advertId(),
    ...(yield* call(signInDevice)),
  });
  yield* put(action(account.LOGIN_LOADING.SUCCESS));
  void askedCode.forget();
  yield* handleLoginSuccess(result);
});

const loginOrRegisterByEmailWorker = latest(account.LOGIN_OR_REGISTER_BY_EMAIL, function* ({ email, password }) {
  yield* put(action(account.LOGIN_LOADING.REQUEST));
  const result = yield* askForAccount(api.loginOrRegisterByEmail, {
    UserName: email,
    Password: password,
    ...advertId(),
    ...(yield* call(signInDevice)),
  });
  yield* put(action(account.LOGIN_LOADING.SUCCESS));
  yield* handleLoginSuccess(result);
});

const loginByAuthCodeWorker = latest(account.LOGIN_BY_AUTH_CODE, function* ({ code }) {
  const result = yield* askForAccount(api.loginByAuthCode, {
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
    const result = yield* askForAccount(api.onePassLogin, {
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
  const result = yield* askForAccount(api.wechatLogin, {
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
  const result = yield* askForAccount(api.linkedInLogin, {
    ...getPayloadByLinkedIn(profile),
    ...appCountry(),
    ...(yield* call(deviceRecord)),
  });
  yield* put(action(account.LINKEDIN_LOGIN.SUCCESS));
  yield* handleLoginSuccess(result);
});

const appleLoginWorker = latest(account.APPLE_LOGIN, function* ({ payload }) {
  yield* put(account.startLoading());
  const result = yield* askForAccount(api.appleLogin, { ...payload, ...appCountry(), ...(yield* call(deviceRecord)) });
  yield* put(action(account.APPLE_LOGIN.SUCCESS));
  yield* handleLoginSuccess(result);
});

/** The binding of an unfinished account was left: a visitor from before comes back, or nobody is there. */
const resetUserWorker = latest(account.RESET_USER, function* () {
  const { auth } = yield* select((state: RootState) => state);
  // It was completed.
  if (auth.token && !auth.isVisitor) return;
  const visitor = yield* select(getVisitorUser);
  if (visitor) {
    yield* handleLoginSuccess(visitor, true);
  } else if (!auth.token) {
    session.signOut();
  }
});

/** Clears everything that must not stay on the phone, or go out with the next sign-in. */
function forgetMember(isExpired: boolean) {
  const { currentUserId: userId } = session.auth;
  session.signOut();
  endMembersWork();
  // Work that the sign-out cuts short first notes how far it came.
  queueMicrotask(() => clearMemberData({ userId, isExpired }));
  analytics.profileSignOff();
  void sharedGroupStore.resetData(appGroupIdentifier).catch(() => undefined);
  void setAppBadge(0);
}

/** The store has forgotten the member already. The session is cleared even if the server cannot be reached. */
const logoutWorker = latest(account.LOGOUT_USER, function* ({ isExpired = false }) {
  const token = session.auth.token || session.user.accessToken;
  const told = endSession(token);
  forgetMember(isExpired);
  const error = yield* call(() => told);
  if (error) yield* put(action(account.SIGN_OUT_UNHEARD));
  // Somebody signed in while the server took its time: that session is not ours to end.
  if (session.auth.token) return;
  yield* put(error ? action(account.LOGOUT_USER.FAILURE, { error }) : action(account.LOGOUT_USER.SUCCESS));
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
