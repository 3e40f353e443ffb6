import { all, call, cancel, delay, put, select, spawn } from 'typed-redux-saga';
import { closeScenes, openScene } from '../../navigations/navigation';
import { sharedGroupStore } from '../../platform/sharedGroupStore';
import { config } from '../../services/config';
import { appGroupIdentifier } from '../../services/constants/contact';
import { EMAIL_REG, PHONE_REG } from '../../services/constants/patterns';
import { jsonStorage } from '../../services/jsonStorage';
import { session } from '../../services/session';
import { areasLoaded } from '../loadAreas';
import { countAll } from '../notifications/numbers';
import { getCheckInPending } from '../point/actions';
import { getMyPoints, getProfile } from '../profile/actions';
import { action, quietly } from '../requests';
import type { RootState } from '../rootReducer';
import { getToken } from './selectors';
import { getUpToDataCookies } from '../uptodate/actions';
import {
  APPLE_USER,
  BEGIN_REGISTRATION,
  CURRENT_USER,
  END_VISIT,
  LINKEDIN_USER,
  LOGIN_USER,
  logout,
  requestZirEzoCert,
  type SignedIn,
  stopLoading,
  WECHAT_USER,
} from './actions';
import { type LoginResult, soundAccount } from './loginResult';
import { UserStatus } from './userEnums';

const SIGN_IN_SCENES = new Set([
  'initLogin',
  'onboard',
  'phoneLogin',
  'emailLogin',
  'bindAccount',
  'authCode',
  'authCodeEmail',
  'setPassword',
  'resetPassword',
]);
const CLOSING_DELAY = 250;

export const USER_NAME_KEY = 'UserName';
/** The sign-in form offers the name next time. A full storage is no reason to fail the sign-in. */
export const rememberUserName = (name?: string) => jsonStorage.save(USER_NAME_KEY, name).catch(() => undefined);

export const signedInFields = (result: LoginResult): SignedIn => ({
  UserToken: result.UserToken,
  RedirectName: result.RedirectName,
  AppCountry: result.AppCountry,
  UptodateEnabled: result.UserContext?.UptodateEnabled,
  CurrentGroupClassification: result.UserContext?.CurrentGroupClassification,
  CurrentGroupId: result.UserContext?.CurrentGroupId,
  CurrentUserId: result.kqvId,
  zirEzoEnabled: result.UserContext?.PermissionsHash?.ZirEzo ?? false,
  IsVisitor: result.IsVisitor,
  ShowResidency: result.UserContext?.ShowResidency,
});

/** Accounts that an outside service made have another user name until a phone number or an address is bound. */
const isComplete = ({ UserName = '', IsVisitor }: LoginResult) =>
  IsVisitor || PHONE_REG.test(UserName) || EMAIL_REG.test(UserName);

/** Members abroad register with an address, and are invited to the base information later. */
const isNewcomer = ({ IncompleteInfo, UserName = '', IsVisitor }: LoginResult) =>
  !IsVisitor && Boolean(IncompleteInfo) && PHONE_REG.test(UserName);

function* beginRegistration({ kqvId }: LoginResult) {
  session.auth.status = UserStatus.NEW_CHINA_USER;
  yield* put(action(BEGIN_REGISTRATION, { userId: kqvId }));
}

/** Closes the sign-in scenes, so that a visitor who has signed in is back where the sign-in was asked for. */
export function* closeSignInScenes(time = CLOSING_DELAY) {
  yield* delay(time);
  closeScenes(SIGN_IN_SCENES);
}

/**
 * If another member is still signed in, ends that session first. Nothing of it may be seen, kept, or go on in the new
 * member's name.
 */
function* endOtherSession({ kqvId }: LoginResult) {
  const { token, isVisitor, currentUserId } = yield* select(({ auth }: RootState) => auth);
  if (!token || isVisitor || currentUserId === kqvId) return;
  yield* put(logout());
  // The scenes go before the next ones are drawn.
  yield* delay(0);
}

function* enter(result: LoginResult, replay: boolean, continuation?: () => void) {
  const { token: earlierToken, isVisitor: wasVisitor } = yield* select(({ auth }: RootState) => auth);
  session.globalStore(result.UserToken);
  session.UserData = result;
  yield* call(sharedGroupStore.setTokenAndBaseUrl, appGroupIdentifier, result.UserToken, config.baseUrl);
  session.setAuthInfo(result);

  // Before anything is asked for the member.
  if (wasVisitor && !result.IsVisitor && isComplete(result)) yield* put(action(END_VISIT));
  if (!result.IsVisitor) yield* all([put(quietly(getProfile())), put(getCheckInPending()), put(getMyPoints())]);
  if (!isComplete(result)) {
    // Whoever signs in is led on, wherever that was begun.
    // oxlint-disable-next-line scenes/later
    openScene('bindAccount');
    return;
  }

  const { WeChat, AppleSignIn, LinkedIn, UserContext } = result;
  if (WeChat) yield* put(action(WECHAT_USER.SUCCESS, { WeChat }));
  if (AppleSignIn) yield* put(action(APPLE_USER.SUCCESS, { AppleSignIn }));
  if (LinkedIn) yield* put(action(LINKEDIN_USER.SUCCESS, { LinkedIn }));
  if (UserContext?.UptodateEnabled) yield* put(quietly(getUpToDataCookies()));
  if (UserContext?.PermissionsHash?.ZirEzo) yield* put(requestZirEzoCert());

  // Before the account is in place, so that the scenes change once.
  if (!replay && isNewcomer(result)) yield* beginRegistration(result);
  yield* put(action(LOGIN_USER.SUCCESS, signedInFields(result)));
  continuation?.();
  yield* put(action(CURRENT_USER.SUCCESS, { user: result }));
  for (const request of countAll(yield* select())) yield* put(request);
  if (!replay && earlierToken) yield* spawn(closeSignInScenes);
  if (!result.IsVisitor) {
    session.user.userName = result.UserName;
    yield* call(rememberUserName, result.UserName);
  }
}

const accountOf = ({ auth }: RootState) => auth.token && (auth.currentUserId || auth.token);

/**
 * Asks the server for an account, and loads the areas meanwhile. If somebody signs in or out before the response comes,
 * it is ignored and the calling worker ends.
 */
export function* askForAccount<Params, Reply>(request: (params: Params) => Promise<Reply>, params: Params) {
  const before = yield* select(accountOf);
  const { reply } = yield* all({ reply: call(request, params), areas: call(areasLoaded) });
  if ((yield* select(accountOf)) !== before) {
    yield* put(stopLoading());
    yield* cancel();
  }
  return reply;
}

/**
 * Signs the member in with the server's response. Every way to sign in ends here.
 *
 * `replay`: the response is that of a stored visitor or of a changed password, and no scene closes. `continuation` runs
 * as soon as the account is in place.
 */
export function* handleLoginSuccess(reply: LoginResult, replay = false, continuation?: () => void) {
  const result = soundAccount(reply);
  if (!result.UserToken) throw new Error('The reply holds no account');
  yield* endOtherSession(result);
  const before = { user: { ...session.user }, auth: { ...session.auth }, UserData: session.UserData };
  try {
    yield* enter(result, replay, continuation);
  } catch (error) {
    // A half-made sign-in must not leave its token behind for the next requests.
    if ((yield* select(getToken)) !== result.UserToken) Object.assign(session, before);
    yield* put(action(LOGIN_USER.FAILURE, { error }));
  }
}
