/*
 * Carries out the steps of signing up, resetting a password and binding an outside account. A
 * first request sends a code and yields an `ActionTokenId`, which the store keeps; later steps
 * read it back with selectors and send it along with the code or the new password. Replies that
 * hold an account go through `askForAccount` and then `handleLoginSuccess`. Workers that return a
 * value leave the SUCCESS to `latest`; those that must do something after the SUCCESS put it
 * themselves.
 */
import { call, put, select, spawn } from 'typed-redux-saga';
import { shownScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { failAwaited } from '../../services/api/operations';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { action, latest } from '../requests';
import { getActionTokenId, getPasswordOwner, getThirdPartyType, getTokenType } from './selectors';
import * as account from './actions';
import { askedCode } from './askedCode';
import type { BindReply } from './bindReply';
import { deviceIds, deviceRecord, signInDevice } from './requestBodies';
import { isWithinMinute } from './resendRule';
import { askForAccount, closeSignInScenes, handleLoginSuccess } from './signedIn';
import { tellIfUnanswered } from './tellIfUnanswered';
import { THIRD_PARTY_BOUND_LOGIN_ERROR, type ThirdPartyType, TokenType, UserStatus } from './userEnums';
import { ShownError } from '../../utils/shownError';

const RETURN_DELAY = 350;
const THROW_AWAY_LENGTH = 16;

/** Opens the next scene, unless the member has left the present form by the time the server answers. */
const stepsFromHere = () => shownScene().open;

/**
 * The number is shown with the message, so the member can notice a mistyped one.
 */
const tellCodeSent = (phone: string) => showRootToast(`${strings('register.has_send_code')} ${phone}`);

/** Nobody ever types this password: the account signs in by codes. */
async function throwAwayPassword() {
  const { generateUUID } = await import('../../utils/uuid');
  // A UUID without its hyphens has 32 hexadecimal digits, of which the first 16 are kept.
  return generateUUID().replaceAll('-', '').slice(0, THROW_AWAY_LENGTH);
}

/** A code belongs to a verification that only the answer names. */
const askForCode = <Reply>(answer: Promise<Reply>) => answer.catch(tellIfUnanswered('login.code_request_unanswered'));

const authCodeWorker = latest(account.AUTH_CODE, function* ({ phone, prePhoneNumber, lastTime, firstTime, imageCode }) {
  const now = Date.now();
  // For the same number within a minute no second code is requested. The answer then holds no
  // verification, only the number and the times, and `firstTime` stays that of the first request.
  // A different number is asked for at once.
  if (prePhoneNumber === phone && isWithinMinute(lastTime)) return { phoneNumber: phone, lastTime: now, firstTime };
  const verification = yield* call(() => askForCode(api.requestAuthCodeV2({ PhoneNumber: phone, Code: imageCode })));
  tellCodeSent(phone);
  const asked = { ...verification, phoneNumber: phone, lastTime: now, firstTime: now };
  // Not awaited, so the form goes on without waiting until the verification has been kept.
  void askedCode.keep(asked);
  return asked;
});

/**
 * Unlike the sign-in code, this one has no check of the minute here: each request reaches the
 * server.
 */
const phoneBindCodeWorker = latest(account.REQUEST_AUTH_CODE_PHONE_BIND, function* ({ phone }) {
  const verification = yield* call(() => askForCode(api.requestAuthCodePhoneBind({ PhoneNumber: phone })));
  tellCodeSent(phone);
  return verification;
});

const resetPasswordCodeWorker = latest(account.REQUEST_RESET_PASSWORD_AUTH_CODE, function* () {
  return yield* call(() => askForCode(api.requestResetPasswordAuthCode()));
});

const emailCodeWorker = latest(account.REQUEST_AUTHCODE_BY_EMAIL, function* ({ email }) {
  // Taken before the request on purpose. Read after it, this would be the `open` of whatever scene
  // is shown by then.
  const goOn = stepsFromHere();
  const { ActionTokenId, ActionTokenType } = yield* call(() =>
    askForCode(api.requestAuthCodeByEmail({ Email: email })),
  );
  // Put before the next scene opens, so that the form for the code finds its verification in the
  // store.
  yield* put(action(account.REQUEST_AUTHCODE_BY_EMAIL.SUCCESS, { ActionTokenId, ActionTokenType }));
  goOn('authCodeEmail');
});

/** Registers the member right after the code of a new number was verified; no password is asked for. */
function* autoRegisterWorker(ActionTokenId?: string | null) {
  const password = yield* call(throwAwayPassword);
  // The server wants the password twice, and both fields get the same generated value. The user
  // name is the owner recorded in the store when the code was asked for.
  const result = yield* askForAccount(api.registerNewUser, {
    UserName: yield* select(getPasswordOwner),
    ActionTokenId,
    Password1: password,
    Password2: password,
    ...(yield* call(signInDevice)),
  });
  yield* handleLoginSuccess(result);
  yield* put(action(account.SET_PASSWORD.SUCCESS));
}

const verifyAuthCodeWorker = latest(account.VERIFY_AUTH_CODE, function* ({ code }) {
  const goOn = stepsFromHere();
  const ActionTokenId = yield* select(getActionTokenId);
  // Token and purpose are read before the SUCCESS below is put, so that no change it makes to the
  // store can alter the request or the branch that follows.
  const purpose = yield* select(getTokenType);
  const result = yield* call(() => api.verifyActionToken({ ActionTokenId, AuthCode: code }).catch(failAwaited));
  yield* put(action(account.VERIFY_AUTH_CODE.SUCCESS, { result }));
  // A number without an account carries the purpose `TentativeUserRegister` and is registered at
  // once. For any other purpose the member goes on to choose a password.
  if (purpose === TokenType.TentativeUserRegister) yield* autoRegisterWorker(ActionTokenId);
  else goOn('setPassword');
});

/** A password for whoever has entered the code. */
function* passwordByCode({ Password1, Password2 }: account.NewPassword) {
  const UserName = yield* select(getPasswordOwner);
  // The code itself is not sent again: the token stands for the verification, and has to belong to
  // the same user name.
  return { UserName, ActionTokenId: yield* select(getActionTokenId), Password1, Password2, ...deviceIds() };
}

const setPasswordWorker = latest(account.SET_PASSWORD, function* ({ password }) {
  const result = yield* askForAccount(api.registerNewUser, {
    ...(yield* passwordByCode(password)),
    ...(yield* call(deviceRecord)),
  });
  yield* handleLoginSuccess(result);
  return {};
});

const setEmailPasswordWorker = latest(account.SET_EMAIL_PASSWORD, function* ({ password }) {
  const result = yield* askForAccount(api.setPassword, yield* passwordByCode(password));
  // Set before the SUCCESS and the sign-in steps, so that both already find the status of a new
  // user.
  session.auth.status = UserStatus.NEWUSER;
  yield* put(action(account.SET_EMAIL_PASSWORD.SUCCESS));
  yield* handleLoginSuccess(result);
});

const emailResetPasswordWorker = latest(account.EMAIL_RESET_PASSWORD, function* ({ password }) {
  const result = yield* askForAccount(api.emailResetPassword, yield* passwordByCode(password));
  yield* put(action(account.EMAIL_RESET_PASSWORD.SUCCESS));
  yield* handleLoginSuccess(result, true);
  showRootToast(strings('common.reset_password_success'));
  // Spawned detached, so the scenes still close after this worker has ended. It happens only for a
  // reset, not for every change of password that comes through here.
  if (password.isReset) yield* spawn(closeSignInScenes, RETURN_DELAY);
});

type BindFamily = typeof account.THIRD_PARTY_BIND_PHONE | typeof account.THIRD_PARTY_BIND_EMAIL;

/** Completes an account that an outside service made with a number or an address of its own. */
function* bind(family: BindFamily, request: (type: ThirdPartyType) => Promise<BindReply>) {
  // The type is read once and used for both the request and the message, which therefore speak of
  // the same service.
  const type = (yield* select(getThirdPartyType)) as ThirdPartyType;
  yield* put(action(account.LOGIN_LOADING.REQUEST));
  const reply = yield* askForAccount(request, type);
  if (reply.BoundSuccess) {
    yield* put(action(account.LOGIN_LOADING.SUCCESS));
    // Empties the visitor before the bound account is signed in, so that the two are not held side
    // by side.
    yield* put(action(account.VISITOR_USER.SUCCESS, { user: null }));
    yield* handleLoginSuccess(reply.CurrentUser);
  } else if (reply.BoundOld) {
    // The number or address already belongs to another account. Nobody is signed in; the SUCCESS
    // carries that account and a message names the case.
    yield* put(action(family.SUCCESS, { BindedUser: reply.BindedUser }));
    showRootToast(strings(THIRD_PARTY_BOUND_LOGIN_ERROR[type]));
  } else {
    // Reached by an empty reply such as `{}`. Throwing turns it into a FAILURE, after which the
    // member can try again.
    throw new ShownError(strings('login.login_failed'));
  }
}

const bindPhoneWorker = latest(account.THIRD_PARTY_BIND_PHONE, function* ({ code }) {
  // Only binding by number needs the token, because a code was sent for it; binding by address
  // proves itself with a password.
  const ActionTokenId = yield* select(getActionTokenId);
  yield* bind(account.THIRD_PARTY_BIND_PHONE, (ThirdPartyType) =>
    api.thirdPartyBindPhone({ ActionTokenId, AuthCode: code, ThirdPartyType, ...deviceIds() }),
  );
});

const bindEmailWorker = latest(account.THIRD_PARTY_BIND_EMAIL, function* ({ email, password }) {
  yield* bind(account.THIRD_PARTY_BIND_EMAIL, (ThirdPartyType) =>
    api.thirdPartyBindEmail({ Email: email, Password: password, ThirdPartyType, ...deviceIds() }),
  );
});

const createUserEmailWorker = latest(account.CREATE_USER_EMAIL, function* ({ email }) {
  const goOn = stepsFromHere();
  const { ActionTokenId, ActionTokenType } = yield* call(api.createNewUserByEmail, { Email: email });
  // Stores the verification of the new address, which `passwordByCode` reads when the password
  // scene opened next is submitted.
  yield* put(action(account.CREATE_USER_EMAIL.SUCCESS, { ActionTokenId, ActionTokenType, ...deviceIds() }));
  goOn('setPassword');
});

const selfRegByPhoneWorker = latest(account.REQ_SELF_REG_BY_PHONE, function* ({ phone }) {
  return { result: yield* call(api.reqSelfRegByPhone, { PhoneNumber: phone }) };
});

export const accountWorkers = [
  authCodeWorker,
  phoneBindCodeWorker,
  resetPasswordCodeWorker,
  emailCodeWorker,
  verifyAuthCodeWorker,
  setPasswordWorker,
  setEmailPasswordWorker,
  emailResetPasswordWorker,
  bindPhoneWorker,
  bindEmailWorker,
  createUserEmailWorker,
  selfRegByPhoneWorker,
];
