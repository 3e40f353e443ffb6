/*
 * Answers the account requests that concern a signed-in user: profile refresh, the assistant's
 * credential, app status, push blocking, search history and other groups. Each worker is bound to
 * a request group by latest, every or inTurn, and the exported array gathers them for whoever
 * starts the sagas. Most return the payload described by the group's second type argument; the
 * profile and credential workers put their SUCCESS actions themselves. A profile refresh can also
 * start the credential worker, and it updates both the store and the shared session object.
 */
import { call, fork, put, select } from 'typed-redux-saga';
import { appVersion } from '../../platform/appVersion';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { APP_NAME } from '../../services/constants/contact';
import { OS } from '../../services/constants/platform';
import { deviceInfoToServer, loadDeviceInfo } from '../../services/device';
import { setUserExtraContent } from '../../services/errorReporting';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { IsAndroid } from '../../platform/screen';
import { showRootToast } from '../../utils/rootToast';
import { action, every, inTurn, latest, quietly } from '../requests';
import { getOtherGroups, getToken, getZirEzoCookie, getZirEzoCookieCreateTime } from './selectors';
import { getUpToDataCookies } from '../uptodate/actions';
import * as account from './actions';
import { type LoginResult, soundAccount } from './loginResult';
import { deviceRecord } from './requestBodies';
import { signedInFields, rememberUserName } from './signedIn';

/**
 * In milliseconds, to match Date.now(): 24 × 60 × 60 × 1000 = 86,400,000, which is one day.
 */
const ZIREZO_CREDENTIAL_LIFE = 86_400_000;
/** The kind under which the server keeps searches of the clinical reference. */
const SearchType = 'UpToDateSearch';

/**
 * A missing credential or creation time counts as expired. The comparison is strict: at an age of
 * exactly 86,400,000 ms the credential still holds, one millisecond later it doesn't.
 */
function* isZirEzoCertExpired() {
  const credential = yield* select(getZirEzoCookie);
  const created = yield* select(getZirEzoCookieCreateTime);
  return !credential || !created || Date.now() - created > ZIREZO_CREDENTIAL_LIFE;
}

/** Fetches the assistant's credential when it is missing, old, or asked for anew. Failures stay unseen. */
function* zirEzoCertWorker(reset?: boolean) {
  try {
    // With reset true the first test fails at once, so the age is not even looked at.
    if (!reset && !(yield* isZirEzoCertExpired())) return;
    const reply = yield* call(api.getZirEzoAuthentication);
    // The reply may be the bare credential or an object holding it under data. If neither yields a
    // value, the worker stops without SUCCESS and without a toast.
    const data = typeof reply === 'string' ? reply : reply?.data;
    if (!data) return;
    yield* put(action(account.ZIREZO_CERT.SUCCESS, { data }));
    if (reset) showRootToast(strings('settings.reset_zirezo_success'));
  } catch {
    // The assistant's page offers to fetch it again.
  }
}

/**
 * Expects a user whose UserToken is already filled in, as currentUserWorker ensures.
 */
function* applyCurrentUser(user: LoginResult) {
  session.UserData = user;
  analytics.profileSignInWithPUID(user.UserName);
  if (user.UserContext?.UptodateEnabled) yield* put(quietly(getUpToDataCookies()));
  // fork doesn't wait, so a slow credential fetch can't hold up the sign-in steps below. It stays
  // attached, however: cancelling this worker cancels the fetch too.
  if (user.UserContext?.PermissionsHash?.ZirEzo) yield* fork(zirEzoCertWorker);
  session.setAuthInfo(user);
  yield* put(action(account.LOGIN_USER.SUCCESS, signedInFields(user)));
  yield* call(rememberUserName, user.UserName);
  yield* put(action(account.CURRENT_USER.SUCCESS, { user }));
  setUserExtraContent(user.kqvId);
}

const currentUserWorker = latest(account.CURRENT_USER, function* () {
  // Read before the request so that it can be compared afterwards with the token in the store and
  // the one in the session; a reply for an earlier account is then dropped.
  const token = yield* select(getToken);
  const reply = soundAccount(yield* call(api.getLandingProfile, yield* call(deviceRecord)));
  // A visitor has signed in while the reply was on its way, or an unfinished account asked.
  if (!token || token !== (yield* select(getToken)) || token !== session.auth.token) return;
  // A reply without a token of its own keeps the one the request began with, so a refresh doesn't
  // blank the token.
  yield* applyCurrentUser({ ...reply, UserToken: reply.UserToken || token });
});

/**
 * A failed report is swallowed, so it never surfaces as an error.
 */
const appStateWorker = latest(account.APP_STATE, async ({ state }) => {
  await api.setInAppStatus({ InApp: state }).catch(() => undefined);
});

const getCheckStatus = latest(account.CHECK_APP_STATUS, function* () {
  // Must finish first, because the brand and flavour sent below are read from the device
  // information.
  yield* call(loadDeviceInfo);
  const { DeviceBrand, Flavor } = deviceInfoToServer();
  const { AppReview } = yield* call(api.getVersionStatus, {
    n: APP_NAME,
    p: IsAndroid() ? OS.Android : OS.IOS,
    v: appVersion,
    b: DeviceBrand,
    flavor: Flavor,
  });
  return { data: { AppReview } };
});

const setBlockPusher = inTurn(account.SET_BLOCK_PUSHER, function* ({ blockPusher = false }) {
  yield* call(api.setBlockPusher, { BlockPusher: blockPusher });
  return { blockPusher };
});

const resendConfirmEmailWorker = latest(account.RESEND_REGISTER_CONFIRM_EMAIL, function* ({ userName }) {
  try {
    yield* call(api.resendRegisterConfirmEmail, { UserName: userName });
    showRootToast(strings('register.resend_success'));
    return {};
  } catch {
    // The error ends here: FAILURE goes out without details and nothing is returned.
    yield* put(action(account.RESEND_REGISTER_CONFIRM_EMAIL.FAILURE));
  }
});

const findUserWorker = latest(account.FIND_USER, function* () {
  try {
    return { user: yield* call(api.findUser) };
  } catch {
    yield* put(action(account.FIND_USER.FAILURE));
  }
});

const setSearchHistory = every(account.SET_SEARCH_HISTORY, function* ({ term }) {
  yield* call(api.saveSearchTerm, { SearchTerm: term, SearchType });
  return { term };
});

const delSearchHistory = every(account.DEL_SEARCH_HISTORY, function* ({ params = {} }) {
  // params comes last in the spread, so a SearchType given by the caller replaces the default one.
  yield* call(api.deleteSearchTerm, { SearchType, ...params });
  return { term: params.SearchTerm };
});

const getSearchHistory = latest(account.GET_SEARCH_HISTORY, function* () {
  return { list: yield* call(api.getSearchHistory, { SearchType }) };
});

const myOtherGroupsWorker = latest(account.MY_OTHER_GROUPS, function* () {
  return { data: yield* call(api.getMyOtherGroups) };
});

const otherGroupsNumbersWorker = latest(account.GET_MY_OTHER_GROUPS_OUTSTANDING_NUMBERS, function* () {
  // Taken before the request, so the id reflects the list as it stood then, even if the groups
  // change while the counts are loading.
  const [first] = yield* select(getOtherGroups);
  return { data: yield* call(api.getMyOtherGroupsOutstandingNumbers), otherGroupId: first?.GroupId };
});

export const appUserWorkers = [
  currentUserWorker,
  latest(account.ZIREZO_CERT, function* ({ reset }) {
    yield* zirEzoCertWorker(reset);
  }),
  appStateWorker,
  getCheckStatus,
  setBlockPusher,
  resendConfirmEmailWorker,
  findUserWorker,
  setSearchHistory,
  delSearchHistory,
  getSearchHistory,
  myOtherGroupsWorker,
  otherGroupsNumbersWorker,
];
