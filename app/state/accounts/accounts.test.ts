/*
 * Runs the account workers and reducers against a mocked server and checks what the store and the
 * session hold afterwards. Both keep a copy of the token, so many tests compare the two. The usual
 * course is to queue a reply, dispatch an action, wait with `settle` and look at the state. Where
 * order matters, `answerByHand` holds a reply back until something else has happened. The session
 * is shared by the whole file, unlike the stores, and is therefore signed out before each test.
 */
import { sharedGroupStore } from '../../platform/sharedGroupStore';
import { api } from '../../services/api';
import { ERROR_MESSAGE } from '../../services/constants/errors';
import { jsonStorage } from '../../services/jsonStorage';
import { session } from '../../services/session';
import { RequestError } from '../../services/api/http';
import { getFeeds, getHomeTabNews } from '../feeds/actions';
import { showRootToast } from '../../utils/rootToast';
import { GET_ALL_INIT_NUMBERS } from '../notifications/actions';
import { GET_COUNT_CONSULTATION_MESSAGES, GET_PENDING_PATIENT_NUMBER } from '../patientCare/actions';
import { action } from '../requests';
import { onSignOut, untilSignOut } from '../signOut';
import { settle, signedInStore } from '../testStore';
import * as account from './actions';
import { deleteAccount } from './deleteAccount';
import type { LoginResult } from './loginResult';
import { USER_NAME_KEY } from './signedIn';
import { TokenType, UserStatus } from './userEnums';

jest.mock('../../services/api');
/**
 * Jest moves `jest.mock` calls above the other code and lets their factories refer only to outer
 * variables whose names begin with `mock`. The map is touched when a method is called, by which
 * time it exists.
 */
const mockProtected = new Map<string, string>();
jest.mock('expo-secure-store', () => ({
  // The real store answers null for a key it lacks, so undefined from the map is turned into null.
  getItemAsync: async (key: string) => mockProtected.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockProtected.set(key, value),
  deleteItemAsync: async (key: string) => void mockProtected.delete(key),
}));
jest.mock('../../services/analytics', () => ({
  analytics: { profileSignOff: jest.fn(), profileSignInWithPUID: jest.fn() },
}));
// Keeps nothing, so a verification asked for in one test cannot turn up in the next.
jest.mock('./askedCode', () => ({ askedCode: { keep: () => undefined, forget: () => undefined } }));
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const PHONE = '13800000001';
/**
 * `other` is spread last and can replace the user name too, as the tests of outside accounts do
 * with `wx-1`.
 */
const memberOf = (UserToken: string, other?: Partial<LoginResult>): LoginResult => ({
  UserToken,
  UserName: PHONE,
  ...other,
});

/** A request whose reply the test gives when it likes. */
function answerByHand<Params extends unknown[], Reply>(operation: jest.MockInstance<Promise<Reply>, Params>) {
  // Assigned inside the promise's executor, which runs at once, so both functions are there before
  // the helper returns.
  let answer: { resolve(reply: Reply): void; reject(error: Error): void };
  operation.mockReturnValueOnce(new Promise((resolve, reject) => (answer = { resolve, reject })));
  return {
    // The comma settles the reply first and then returns the promise of `settle`, so one `await`
    // covers the reply and what follows from it.
    reply: (reply: Reply) => (answer.resolve(reply), settle()),
    fail: (error: Error) => (answer.reject(error), settle()),
  };
}

/**
 * Signs in through the real login action instead of writing a state, so the session, the store and
 * everything started by a sign-in are as the app would have them.
 */
async function signedIn(UserToken = 'member', other?: Partial<LoginResult>) {
  const store = signedInStore();
  // Queued before the dispatch, since the worker calls the server as soon as it receives the
  // action.
  jest.mocked(api.signin).mockResolvedValueOnce(memberOf(UserToken, other));
  store.dispatch(account.login(PHONE, 'Halvora#1'));
  await settle();
  // The store's first member has left by then.
  await settle();
  return store;
}

beforeEach(() => {
  // Also discards replies that a test queued with `Once` and never used; merely clearing the calls
  // would hand them on to the next test.
  jest.resetAllMocks();
  session.signOut();
});

describe('a refreshed member', () => {
  test.each([
    ['of somebody who has signed out', account.logout(), null],
    ['of an account that another has followed', account.login(PHONE, 'other'), 'next'],
  ])('%s is dropped', async (_of, next, token) => {
    const store = await signedIn();
    // Holds the profile back, so that the account can change while the request is under way.
    const landing = answerByHand(jest.mocked(api.getLandingProfile) as never);
    store.dispatch(account.currentUser());
    await settle();
    // Used only by the row that signs in again; the row that signs out leaves it in the queue.
    jest.mocked(api.signin).mockResolvedValueOnce(memberOf('next'));
    store.dispatch(next);
    await settle();
    // The late reply still carries the token `member`. If it were taken, it would bring back an
    // account that has already left.
    await landing.reply(memberOf('member') as never);
    expect([store.getState().auth.token, session.auth.token]).toEqual([token, token]);
  });

  test('without a token keeps the present one', async () => {
    const store = await signedIn();
    // An empty token must not sign the member out, while the other fields of the same reply are
    // still taken: the country changes and the token stays.
    jest.mocked(api.getLandingProfile).mockResolvedValueOnce(memberOf('', { AppCountry: 'USA' }));
    store.dispatch(account.currentUser());
    await settle();
    expect(store.getState().auth).toMatchObject({ token: 'member', appCountry: 'USA' });
  });
});

describe('an account that arrives late is dropped', () => {
  // Both fields are equal, as the form would send them; the server's answer is what these cases
  // are about.
  const password = { Password1: 'Halvora#2', Password2: 'Halvora#2' };
  const next = account.login(PHONE, 'Halvora#1');
  test.each([
    ['a reset password, after a sign-in', 'emailResetPassword', account.emailResetPassword(password), next, 'next'],
    [
      'a reset password, after a sign-out',
      'emailResetPassword',
      account.emailResetPassword(password),
      account.logout(),
      null,
    ],
    ['an unfinished account, after a sign-in', 'wechatLogin', account.wechatLogin({ openid: '1' }), next, 'next'],
  ] as const)('%s', async (_what, operation, ask, meanwhile, token) => {
    const store = await signedIn('member', { kqvId: 'member' });
    // The operation differs by row, but each is asked for first and answered last, after the
    // sign-in or sign-out in between.
    const late = answerByHand(jest.mocked(api[operation]) as never);
    store.dispatch(ask);
    jest.mocked(api.signin).mockResolvedValueOnce(memberOf('next', { kqvId: 'next' }));
    store.dispatch(meanwhile);
    await settle();
    await late.reply(memberOf('late', { kqvId: 'late', UserName: 'wx-1' }) as never);
    expect([store.getState().auth.token, session.auth.token]).toEqual([token, token]);
    // A dropped reply has to end the loading all the same, or the sign-in form would stay blocked.
    expect(store.getState().users.loginLoading).toBe(false);
  });
});

describe('signing out', () => {
  test('takes the token away before the server has answered', async () => {
    const store = await signedIn();
    const tokens: unknown[] = [];
    // Records the token at the moment of the call, then returns a promise that never settles. What
    // is cleared below is thus cleared without any answer.
    jest.mocked(api.logout).mockImplementationOnce(() => {
      tokens.push(session.auth.token);
      return new Promise(() => {});
    });
    store.dispatch(account.logout());
    // There is no `settle` before this check: the request still had the token `member`, and right
    // after the dispatch both copies in the session are empty.
    expect([...tokens, session.auth.token, session.user.accessToken]).toEqual(['member', null, '']);
  });

  test.each([
    ['by hand', account.logout(), false],
    ['by the server', account.endExpiredSession(), true],
  ])('%s ends what the member began, and tells whether that was meant', async (_by, end, isExpired) => {
    const store = await signedIn('member', { kqvId: 'lin' });
    const [clear, follow] = [jest.fn(), jest.fn()];
    // Stands for code elsewhere that has to clear its own data when a member leaves.
    onSignOut(clear);
    // The inner promise does settle during the test, but the sign-out comes first, so `follow`
    // must not run.
    void untilSignOut(settle()).then(follow);
    store.dispatch(end);
    await settle();
    // Comparing all calls shows that the listener ran exactly once, and `isExpired` tells the two
    // ways of ending apart.
    expect(clear.mock.calls).toEqual([[{ userId: 'lin', isExpired }]]);
    expect(follow).not.toHaveBeenCalled();
  });

  test('without a connection is told to the server later, once', async () => {
    const store = await signedIn();
    jest.mocked(api.logout).mockRejectedValueOnce(new RequestError('Network Error'));
    // The first attempt to end the session later fails and the following one succeeds, which is
    // why two calls are expected from three sign-outs.
    jest.mocked(api.endSession).mockRejectedValueOnce(new RequestError('Network Error')).mockResolvedValue(null);
    // Each sign-out tries again at once what otherwise waits for a minute.
    for (let signOut = 0; signOut < 3; signOut++) {
      store.dispatch(account.logout());
      await settle();
      await settle();
    }
    // Both attempts name the token of the session that was left, although the member is long
    // signed out.
    expect(jest.mocked(api.endSession).mock.calls).toEqual([['member'], ['member']]);
  });

  test.each([
    ['the server knows no longer', new RequestError(ERROR_MESSAGE.invalidUserToken), account.LOGOUT_USER.SUCCESS],
    ['the server cannot be told', new RequestError('Network Error'), account.LOGOUT_USER.FAILURE],
  ])('empties the session once when %s', async (_when, error, type) => {
    const store = await signedIn();
    // Rejects every call, not just the first, so that a repeated sign-out would show in the count
    // below.
    jest.mocked(api.logout).mockRejectedValue(error);
    store.dispatch(account.logout());
    await settle();
    expect(api.logout).toHaveBeenCalledTimes(1);
    // A token that the server no longer knows counts as a successful sign-out, as there is nothing
    // left to end; a missing connection counts as a failure. The session is empty in both cases.
    expect(store.types()).toContain(type);
    expect([session.auth.token, session.user.accessToken, store.getState().auth.token]).toEqual([null, '', null]);
  });

  test('leaves alone whoever has signed in meanwhile', async () => {
    const store = await signedIn('former');
    // The answer to the sign-out stays open until the next member is in, so its failure arrives in
    // a session that is not its own.
    const logout = answerByHand(jest.mocked(api.logout) as never);
    jest.mocked(api.endSession).mockResolvedValue(null);
    store.dispatch(account.logout());
    jest.mocked(api.signin).mockResolvedValueOnce(memberOf('next'));
    store.dispatch(account.login(PHONE, 'Halvora#1'));
    await settle();
    await logout.fail(new RequestError('Network Error'));
    // Neither copy may be emptied by the former member's failed sign-out.
    expect([store.getState().auth.token, session.auth.token]).toEqual(['next', 'next']);
    // The former session still has to end.
    expect(api.endSession).toHaveBeenCalledWith('former');
  });
});

describe('an account of an outside service', () => {
  // The user name is the one the outside service gave, not a number, which makes the account one
  // that still has to be bound.
  const unfinished = memberOf('outside', { UserName: 'wx-1' });

  // Takes the store of whoever was there before, as the result of giving up the binding depends on
  // that.
  async function binding(before: ReturnType<typeof signedInStore>) {
    jest.mocked(api.wechatLogin).mockResolvedValueOnce(unfinished);
    before.dispatch(account.wechatLogin({ openid: '1' }));
    await settle();
    // During the binding the session already uses the outside token, so that requests are sent
    // with it.
    expect(session.auth.token).toBe('outside');
    return before;
  }
  async function signedOut() {
    const store = await signedIn();
    store.dispatch(account.logout());
    await settle();
    return store;
  }

  test('leaves nothing behind when its binding is given up', async () => {
    const store = await binding(await signedOut());
    // Stands for a member who leaves the binding without finishing it. With nobody there before,
    // all copies of the token have to be empty again.
    store.dispatch(account.resetUser());
    await settle();
    expect([session.auth.token, session.user.accessToken, store.getState().auth.token]).toEqual([null, '', null]);
  });

  test('gives way to the visitor from before', async () => {
    const store = await signedOut();
    jest.mocked(api.visitorSignin).mockResolvedValueOnce(memberOf('visitor', { IsVisitor: true, UserName: 'v' }));
    store.dispatch(account.visitorLogin());
    await settle();
    await binding(store);
    // The store still holds the visitor while the session has the token `outside`; the two differ
    // on purpose until the account is bound.
    expect(store.getState().auth.token).toBe('visitor');
    store.dispatch(account.resetUser());
    await settle();
    // The session goes back to the visitor that the store has kept, including the mark that it is
    // one.
    expect(session.auth).toMatchObject({ token: 'visitor', isVisitor: true });
  });

  test('can be bound again after an answer that says nothing', async () => {
    const store = await binding(await signedOut());
    // Neither `BoundSuccess` nor `BoundOld` is set, so `bind` reaches its last branch and throws.
    jest.mocked(api.thirdPartyBindPhone).mockResolvedValueOnce({} as never);
    store.dispatch(account.thirdPartyBindPhone('1234'));
    await settle();
    expect(store.types()).toContain(account.THIRD_PARTY_BIND_PHONE.FAILURE);
    expect(store.getState().users.loginLoading).toBe(false);

    // The second attempt in the same store proves that the failure left the outside account ready
    // to be bound, without a new sign-in.
    jest.mocked(api.thirdPartyBindPhone).mockResolvedValueOnce({ BoundSuccess: true, CurrentUser: memberOf('bound') });
    store.dispatch(account.thirdPartyBindPhone('1234'));
    await settle();
    expect(store.getState()).toMatchObject({ auth: { token: 'bound' }, users: { loginLoading: false } });
  });
});

test.each([
  ['a visitor', { IsVisitor: true }, false],
  ['the same member', { kqvId: 'next' }, false],
  ['another member', { kqvId: 'first' }, true],
])('signing in above the scenes of %s ends another session only', async (_whose, first, isEnded) => {
  const store = await signedIn('first', first);
  // A credential that belongs to the first session; whether it is still there at the end shows if
  // that session was ended.
  store.dispatch(action(account.ZIREZO_CERT.SUCCESS, { data: 'credential' }));
  const tokens: unknown[] = [];
  // Notes whose token the session holds when the server is told, which must be the first account's
  // and not that of the one signing in.
  jest.mocked(api.logout).mockImplementationOnce(async () => void tokens.push(session.auth.token));
  jest.mocked(api.signin).mockResolvedValueOnce(memberOf('next', { kqvId: 'next' }));
  store.dispatch(account.login(PHONE, 'Halvora#1'));
  await settle();
  await settle();
  expect([store.getState().auth.token, session.auth.token]).toEqual(['next', 'next']);
  // For another member the server is told once, with `first`, and the credential is gone. For a
  // visitor or the same member no sign-out is sent and the credential stays.
  expect([tokens, store.getState().users.zirEzoToken]).toEqual(isEnded ? [['first'], ''] : [[], 'credential']);
});

test('nothing that was read for a visitor reaches the member, also when it comes late', async () => {
  const store = await signedIn('visitor', { IsVisitor: true });
  jest.mocked(api.getTaggedNewsFeed).mockResolvedValueOnce([{ FeedItemId: 'read' }]);
  store.dispatch(getHomeTabNews({ TagId: 'tab' }));
  await settle();
  // Makes sure that something was read for the visitor; otherwise the empty object expected later
  // would prove nothing.
  expect(Object.keys(store.getState().feeds.newsDataListObj)).toEqual(['tab']);

  // A second read stays under way during the sign-in, to cover replies that arrive after the state
  // was emptied.
  const feed = answerByHand(jest.mocked(api.getMainFeed));
  store.dispatch(getFeeds({ skip: 0 }));
  jest.mocked(api.signin).mockResolvedValueOnce(memberOf('member'));
  jest.mocked(api.getMyPoints).mockResolvedValueOnce({ Balance: 5 });
  store.dispatch(account.login(PHONE, 'Halvora#1'));
  await settle();
  await feed.reply([{ FeedItemId: 'late' }]);
  // The points were read for the new member and have to be there, which shows that only the
  // visitor's data is dropped.
  expect(store.getState()).toMatchObject({
    auth: { token: 'member' },
    feeds: { newsDataListObj: {}, dataList: [] },
    profile: { myPoints: 5 },
  });
});

test('a reply without an account signs nobody in and asks for nothing more', async () => {
  const store = signedInStore();
  jest.mocked(api.signin).mockResolvedValueOnce({} as never);
  store.dispatch(account.login(PHONE, 'Halvora#1'));
  await settle();
  // FAILURE is the very last action, so none of the reads that follow a sign-in were started.
  expect(store.types().at(-1)).toBe(account.LOGIN_USER.FAILURE);
  expect(store.getState().users.loginLoading).toBe(false);
});

test('a sign-in that breaks off leaves the session as it was', async () => {
  const store = await signedIn();
  // Breaks the sign-in after the server has already answered with an account, at the point where
  // the token is written to the shared store.
  jest.spyOn(sharedGroupStore, 'setTokenAndBaseUrl').mockRejectedValueOnce(new Error('no store'));
  jest.mocked(api.signin).mockResolvedValueOnce(memberOf('broken'));
  store.dispatch(account.login(PHONE, 'Halvora#1'));
  await settle();
  // All three places still hold the earlier token: a sign-in that stops halfway must not leave the
  // copies at odds.
  expect([store.getState().auth.token, session.auth.token, session.user.accessToken]).toEqual([
    'member',
    'member',
    'member',
  ]);
});

test('a number is sent one code a minute, and one at once when the clock was set back', async () => {
  const store = await signedIn();
  jest.mocked(api.requestAuthCodeV2).mockResolvedValue({ ActionTokenId: 'first', TokenType: 'Login' });
  // Returns the number of calls so far, not those of this request alone, so an unchanged number
  // means that no code was sent.
  const ask = async (lastTime: number | null) => {
    store.dispatch(account.requestAuthCode({ phone: PHONE, prePhoneNumber: PHONE, lastTime, firstTime: lastTime }));
    await settle();
    return jest.mocked(api.requestAuthCodeV2).mock.calls.length;
  };
  const now = Date.now();
  // The requests run one after another. Null sends the first code; 30 seconds later none is sent;
  // after 60.001 seconds the second goes out. A time one hour ahead can come only from a changed
  // clock and must not block the member, so a third is sent.
  expect([await ask(null), await ask(now - 30_000), await ask(now - 60_001), await ask(now + 3_600_000)]).toEqual([
    1, 1, 2, 3,
  ]);
  expect(store.getState().users.actionTokenId).toBe('first');
});

test('a code may be used up by a sign-in that gets no answer, which the member is told', async () => {
  const store = signedInStore();
  // Both failures are collected in the same store, hence the search from the end: it finds the
  // newest one.
  const signInFailing = async (error: Error) => {
    jest.mocked(api.loginOrRegisterByPhone).mockRejectedValueOnce(error);
    store.dispatch(account.loginOrRegisterByPhone(PHONE, '1234'));
    await settle();
    return (
      store.given.findLast(({ type }) => type === account.LOGIN_OR_REGISTER_BY_PHONE.FAILURE) as { error?: Error }
    ).error;
  };
  // Made with a status, as an answer of the server; such an error reaches the member as the same
  // object. The one without a status gets a text that explains that a new code is needed.
  const refusal = new RequestError('Wrong code', 200);
  expect(await signInFailing(refusal)).toBe(refusal);
  expect((await signInFailing(new RequestError('Network Error')))?.message).toMatch(/a new one signs you in/);
});

test('the name of a deleted account is gone before the sign-in form can offer it, and back if the account stays', async () => {
  const store = await signedIn('member', { kqvId: 'lin' });
  const forget = jest.spyOn(jsonStorage, 'delete').mockResolvedValue(undefined);
  // The check runs inside the mocked request, so it proves that the name was removed before the
  // server was asked, not just at some time.
  jest.mocked(api.forbidUser).mockImplementation(async () => expect(forget).toHaveBeenCalledWith(USER_NAME_KEY));
  await deleteAccount(store.dispatch, 'lin');
  // One check runs inside the first mocked request and two at the end. If that request were never
  // made, its check would be missing silently; the count of three catches this.
  expect.assertions(3);

  await signedIn('member', { kqvId: 'lin' });
  // Set up after the sign-in, so that a name saved during it cannot be mistaken for the one put
  // back after the refusal.
  const remember = jest.spyOn(jsonStorage, 'save').mockClear().mockResolvedValue(undefined);
  jest.mocked(api.forbidUser).mockRejectedValue(new RequestError('Try again later', 200));
  await expect(deleteAccount(store.dispatch, 'lin')).rejects.toThrow();
  expect(remember).toHaveBeenCalledWith(USER_NAME_KEY, PHONE);
});

test('a verified code registers a number without an account', async () => {
  const store = signedInStore();
  store.dispatch(account.logout());
  jest
    .mocked(api.requestAuthCodeV2)
    .mockResolvedValueOnce({ ActionTokenId: '1', TokenType: TokenType.TentativeUserRegister });
  // The queued reply has the purpose `TentativeUserRegister`, which makes the verification below
  // register the number instead of opening the password scene.
  store.dispatch(account.requestAuthCode({ phone: PHONE }));
  await settle();
  jest.mocked(api.registerNewUser).mockResolvedValueOnce(memberOf('new', { kqvId: 'new', IncompleteInfo: true }));
  store.dispatch(account.verifyAuthCode('1234'));
  await settle();
  await settle();
  // Takes the first argument of the only call apart: the generated password is checked by itself,
  // the remaining fields together.
  const [[{ Password1, ...sent }]] = jest.mocked(api.registerNewUser).mock.calls;
  expect(sent).toMatchObject({ UserName: PHONE, ActionTokenId: '1', Password2: Password1 });
  // Exactly 16 hexadecimal digits, so the hyphens of the UUID are gone and the rest is cut off.
  expect(Password1).toMatch(/^[\da-f]{16}$/);
  // The verification is removed along with the sign-in, as it has served its purpose and must not
  // be sent again.
  expect(store.getState()).toMatchObject({
    auth: { token: 'new' },
    users: { newcomerId: 'new', actionTokenId: null, tokenType: null },
  });
  expect(session.auth.status).toBe(UserStatus.NEW_CHINA_USER);
  store.dispatch(account.logout());
  // Checked without waiting, since the status of a new user must not outlast the account it
  // belongs to.
  expect(session.auth.status).toBe('');
});

test('a used-up verification does not decide on the next password change', async () => {
  const store = await signedIn();
  jest
    .mocked(api.requestResetPasswordAuthCode)
    .mockResolvedValueOnce({ ActionTokenId: '1', TokenType: 'PhoneResetPassword' });
  jest.mocked(api.emailResetPassword).mockResolvedValueOnce(memberOf('changed'));
  store.dispatch(account.requestResetPasswordAuthCode());
  await settle();
  store.dispatch(account.emailResetPassword({ Password1: 'Halvora#2', Password2: 'Halvora#2' }));
  await settle();
  // Token and type are both back to null after the password has changed. A type left behind would
  // steer the next verification down the wrong branch.
  expect(store.getState()).toMatchObject({
    auth: { token: 'changed' },
    users: { actionTokenId: null, tokenType: null },
  });
});

test('an address or a number that registers opens a verification, which the password then uses', async () => {
  const store = signedInStore();
  jest
    .mocked(api.createNewUserByEmail)
    .mockResolvedValueOnce({ ActionTokenId: 'mail', ActionTokenType: TokenType.EmailRegisterConfirm });
  store.dispatch(account.createUserEmail('lin@example.org'));
  await settle();
  // The address is remembered besides the verification, because the password is set for that owner
  // in the next step.
  expect(store.getState().users).toMatchObject({
    actionTokenId: 'mail',
    tokenType: TokenType.EmailRegisterConfirm,
    codeSentTo: 'lin@example.org',
  });
  // The reply lacks most fields, as only the token matters here; it takes the place of the one
  // from the address.
  jest.mocked(api.reqSelfRegByPhone).mockResolvedValueOnce({ ActionTokenId: 'phone' } as never);
  store.dispatch(account.reqSelfRegByPhone(PHONE));
  await settle();
  expect(store.getState().users.actionTokenId).toBe('phone');
});

test('a bound account is signed in with the token of the outside service’s sign-in', () => {
  const store = signedInStore();
  // Puts a token into the session alone, which is the situation after an outside sign-in; the
  // action then has to copy it to the store without a request.
  session.globalStore('bound');
  store.dispatch(account.bindAndLogin());
  expect(store.getState().auth.token).toBe('bound');
});

test('what waits in the first other group is counted, and a push counts one more', async () => {
  jest.mocked(api.getMyOtherGroups).mockResolvedValue([{ GroupId: 'first' }, { GroupId: 'second' }]);
  const counts = jest.mocked(api.getMyOtherGroupsOutstandingNumbers).mockResolvedValue({ first: 4, second: 9 });
  const store = signedInStore();
  store.dispatch(account.getMyOtherGroups());
  await settle();
  const count = async () => {
    store.dispatch(account.getMyOtherGroupsOutstandingNumbers());
    await settle();
    return store.getState().users.myOtherGroupOutstandingNum;
  };
  // Only the first group counts: 4, and neither the 9 of the second nor the sum of 13.
  expect(await count()).toBe(4);
  store.dispatch(account.addMyOtherGroupsNum());
  expect(store.getState().users.myOtherGroupOutstandingNum).toBe(5);
  // A reply without counts means that nothing waits, so the number falls back from 5 to 0 instead
  // of keeping its old value.
  counts.mockResolvedValue(null as never);
  expect(await count()).toBe(0);
});

test('a confirmation that could not be sent again is told by nobody else', async () => {
  const store = signedInStore();
  const resend = jest.mocked(api.resendRegisterConfirmEmail).mockRejectedValueOnce(new Error('Try again later'));
  store.dispatch(account.resendRegisterConfirmEmail('lin@example.org'));
  await settle();
  expect(resend).toHaveBeenCalledWith({ UserName: 'lin@example.org' });
  // The FAILURE carries no error, which leaves it to the screen that asked to tell the member. The
  // check below makes sure that no general message appears as well.
  expect(store.given.at(-1)).toEqual({ type: account.RESEND_REGISTER_CONFIRM_EMAIL.FAILURE });
  expect(showRootToast).not.toHaveBeenCalled();
});

test('what waits for a member is counted once after the sign-in, and nothing for a visitor', async () => {
  const counts = [GET_ALL_INIT_NUMBERS, GET_PENDING_PATIENT_NUMBER, GET_COUNT_CONSULTATION_MESSAGES].map(
    ({ REQUEST }) => REQUEST,
  );
  const asked = (store: ReturnType<typeof signedInStore>) => store.types().filter((type) => counts.includes(type));
  // Comparing with the whole list checks three things at once: each count is asked for, none
  // twice, and in this order.
  expect(asked(await signedIn('member', { PatientCareEnabled: true }))).toEqual(counts);

  const visited = signedInStore();
  jest.mocked(api.visitorSignin).mockResolvedValueOnce(memberOf('visitor', { IsVisitor: true }));
  visited.dispatch(account.visitorLogin());
  await settle();
  await settle();
  // Confirms that the visitor is really signed in; without this the empty list below would also
  // fit a sign-in that failed.
  expect(visited.getState().auth.isVisitor).toBe(true);
  expect(asked(visited)).toEqual([]);
});
