/*
 * Answers the operations by which members sign in, join, change passwords and tie outside services
 * to an account. Codes go through three calls in a fixed order: `sendCode` gives an id, `verify`
 * marks it, and `useVerified` uses it up. Most ways in end in `signIn` or `signInAnew`, while a
 * refusal is thrown as a `Refusal` with an English and a Chinese text. Changes to stored accounts
 * replace the whole profile, so handlers spread the old one first. `openOperations` names what may
 * be asked without an account; the other handlers can count on `account`.
 */
import { EMAIL_REG, PHONE_REG } from '../../app/services/constants/patterns';
import { TokenType } from '../../app/state/accounts/userEnums';
import { endReading } from '../learning/readingTime';
import { type Handlers, Refusal } from '../handlers';
import {
  accounts,
  type Account,
  closeAccount,
  createAccount,
  findByName,
  hashPassword,
  isPassword,
  signIn,
  signInAnew,
  signOut,
} from './accounts';
import { sendConfirmation } from './confirmations';
import { checkPictureCode, drawPictureCode } from './pictureCodes';
import { latestCodes, sendCode, useVerified, verify } from './verifications';

/**
 * The order is English, then Chinese. `as const` keeps each pair a tuple, so that it can be spread
 * into the two arguments of `Refusal`.
 */
const WRONG_PASSWORD = ['The user name or the password is not correct.', '用户名或密码不正确。'] as const;
const NO_ADDRESS = ['There is no account with this email address.', '该邮箱尚未注册。'] as const;

/**
 * The key carries the service before a colon, as in `LinkedIn:test-7`. The first account that
 * holds the key is signed in, and without one a new account is made that holds it. `linked` is
 * merged into the profile at each sign-in, but `country` counts only when the account is made.
 */
const signInOutside = (key: string, linked: Partial<Account['profile']>, country?: string) => {
  const account = accounts.find(({ outside }) => outside.includes(key)) ?? createAccount({ outside: [key], country });
  return signIn(accounts.change(account.id, { profile: { ...account.profile, ...linked } }) ?? account);
};

/** Gives the account of an outside service a number or an address, unless that belongs to somebody already. */
function bind(account: Account, name: { phone: string } | { email: string; password: string }, type: string) {
  const known = findByName('phone' in name ? name.phone : name.email);
  // A name that the asker holds already counts as free and goes on to the last part.
  if (known && known.id !== account.id) {
    // Only the form with an address brings a password, which has to be that of the known account.
    // For a phone, the caller has checked a code before.
    if ('password' in name && !isPassword(known, name.password)) throw new Refusal(...WRONG_PASSWORD);
    // With the type `WeChat`, the key `WeChat:test-5` matches. The known account then keeps its
    // key and is signed in, and the asker's account stays as it is.
    const alreadyBound = known.outside.some((key) => key.startsWith(`${type}:`));
    if (alreadyBound)
      return { BoundOld: true, BindedUser: { UserName: known.profile.UserName }, CurrentUser: signIn(known) };
    // The two accounts become one: `LinkedIn:test-1` of the known account and `WeChat:test-2` of
    // the asker both lead to the known one afterwards. Both lists are joined before the asker's
    // account is deleted, and only its keys are carried over here.
    const outside = [...known.outside, ...account.outside];
    accounts.delete(account.id);
    return { BoundSuccess: true, CurrentUser: signIn(accounts.change(known.id, { outside }) ?? known) };
  }
  const UserName = 'phone' in name ? name.phone : name.email;
  const passwordHash = 'password' in name ? hashPassword(name.password) : account.passwordHash;
  // The order of the spreads matters. `...name` may bring in the password as plain text, and the
  // `undefined` after it wipes that out, so that only the hash is stored. With a phone, the
  // earlier hash stays.
  const changed = { ...account, ...name, password: undefined, passwordHash, profile: { ...account.profile, UserName } };
  return { BoundSuccess: true, CurrentUser: signIn(accounts.put(account.id, changed)) };
}

/**
 * Both ways of resetting a password end here. The code must have passed `verify` in an earlier
 * request, and the id works once. The account follows from where the code was sent, not from
 * anything else in the request.
 */
function changePassword(id: string | null | undefined, password: string) {
  const { sentTo } = useVerified(id);
  const account = findByName(sentTo);
  if (!account) throw new Refusal('There is no account of that name.', '该账号不存在。');
  return signInAnew(account, password);
}

export const accountHandlers: Handlers = {
  getVersionStatus: () => ({ AppReview: false, NeedUpdate: false, ForceUpdate: false }),
  getImgAuthCode: ({ PhoneNumber }) => ({ data: drawPictureCode(PhoneNumber) }),
  getCode: latestCodes,

  requestAuthCodeV2({ PhoneNumber, Code }) {
    if (!PHONE_REG.test(PhoneNumber)) throw new Refusal('Please enter correct phone number', '请输入正确的手机号码');
    checkPictureCode(PhoneNumber, Code);
    // The number decides the purpose: with an account it is a login, without one a registration.
    // The caller learns which from `TokenType`.
    const purpose = findByName(PhoneNumber) ? 'Login' : TokenType.TentativeUserRegister;
    return { ActionTokenId: sendCode(PhoneNumber, purpose), TokenType: purpose };
  },
  loginOrRegisterByPhone({ PhoneNumber, AuthCode, ActionTokenId }) {
    // The number in the request must be the one the code went to, or a code for one number would
    // open the account of another. A mismatch throws before `useVerified`, so the code is not used
    // up by it.
    if (verify(ActionTokenId, AuthCode).sentTo !== PhoneNumber)
      throw new Refusal('The code is not correct.', '验证码不正确。');
    useVerified(ActionTokenId);
    return signIn(findByName(PhoneNumber) ?? createAccount({ phone: PhoneNumber }));
  },
  signin({ UserName, Password }) {
    const account = findByName(UserName);
    // An unknown name and a wrong password get the same text, so the reply does not tell which it
    // was.
    if (!account || !isPassword(account, Password)) throw new Refusal(...WRONG_PASSWORD);
    return signIn(account);
  },
  // Serves both for joining and for coming back: a known address needs its password, and an
  // unknown one gets a new account. The country of a new account follows from the language of the
  // request.
  loginOrRegisterByEmail({ UserName, Password }, { host, language }) {
    if (!EMAIL_REG.test(UserName)) throw new Refusal('Please enter a valid email address.', '请输入有效的邮箱地址。');
    const account = findByName(UserName);
    if (account && !isPassword(account, Password)) throw new Refusal(...WRONG_PASSWORD);
    if (account) return signIn(account);
    const created = createAccount({
      email: UserName,
      password: Password,
      country: language === 'zh' ? 'China' : 'USA',
    });
    sendConfirmation(created, host);
    // The member is signed in at once, without waiting for the address to be confirmed.
    return signIn(created);
  },
  visitorSignin: () => signIn(createAccount({ isVisitor: true })),
  loginByAuthCode({ ActionTokenId, AuthCode }) {
    verify(ActionTokenId, AuthCode);
    // `verify` has thrown by now if the code was wrong. The name comes from the verification, so
    // the request need not repeat it.
    const account = findByName(useVerified(ActionTokenId).sentTo);
    if (!account) throw new Refusal('There is no account of that name.', '该账号不存在。');
    return signIn(account);
  },
  forbidUser({ UserId }, { account }) {
    if (UserId !== account.id) throw new Refusal('Only your own account can be deleted.', '只能注销自己的账号。');
    closeAccount(account);
  },
  logout(_params, { token, account }) {
    endReading(account.id);
    signOut(token);
  },

  // Test credentials of services that cannot be reached from here begin with "test-".
  onePassLogin({ AccessToken }) {
    if (!AccessToken.startsWith('test-'))
      throw new Refusal('The carrier does not know this token.', '运营商无法识别该凭证。');
    // `test-13800000001` stands for the number 13800000001.
    const phone = AccessToken.slice('test-'.length);
    return signIn(findByName(phone) ?? createAccount({ phone }));
  },
  wechatLogin(params) {
    const { OpenId = '', UnionId = '', AppCountry } = params as Record<string, string | undefined>;
    if (!OpenId.startsWith('test-')) throw new Refusal('WeChat does not know this account.', '微信无法识别该账号。');
    // A `UnionId` goes before the `OpenId`: `test-1` with the union `u9` gives `WeChat:u9`, and
    // without a union `WeChat:test-1`.
    return signInOutside(`WeChat:${UnionId || OpenId}`, { WeChat: { OpenId, UnionId } }, AppCountry);
  },
  appleLogin(params) {
    const { user = '', identityToken, AppCountry } = params as Record<string, string | undefined>;
    // With a missing token, `?.` yields `undefined`, and the negation turns that into a refusal
    // too.
    if (!identityToken?.startsWith('test-'))
      throw new Refusal('Apple does not know this account.', 'Apple 无法识别该账号。');
    // `bind` compares the part before the colon with `ThirdPartyType`, so the two spellings have
    // to agree.
    return signInOutside(`AppleSignIn:${user}`, { AppleSignIn: { User: user } }, AppCountry);
  },
  linkedInLogin(params) {
    const { Id = '', AppCountry } = params as Record<string, string | undefined>;
    if (!Id.startsWith('test-')) throw new Refusal('LinkedIn does not know this account.', 'LinkedIn 无法识别该账号。');
    return signInOutside(`LinkedIn:${Id}`, { LinkedIn: { Id } }, AppCountry);
  },
  requestAuthCodePhoneBind: ({ PhoneNumber }) => ({
    ActionTokenId: sendCode(PhoneNumber, TokenType.PhoneBind),
    TokenType: TokenType.PhoneBind,
  }),
  thirdPartyBindPhone({ ActionTokenId, AuthCode, ThirdPartyType }, { account }) {
    // The phone to bind is the one that the code was sent to. That is why `bind` asks for no
    // password in this case.
    const { sentTo } = verify(ActionTokenId, AuthCode);
    useVerified(ActionTokenId);
    return bind(account, { phone: sentTo }, ThirdPartyType);
  },
  thirdPartyBindEmail: ({ Email, Password, ThirdPartyType }, { account }) =>
    bind(account, { email: Email, password: Password }, ThirdPartyType),

  requestAuthCodeByEmail({ Email }) {
    if (!findByName(Email)) throw new Refusal(...NO_ADDRESS);
    return {
      ActionTokenId: sendCode(Email, TokenType.EmailResetPassword),
      ActionTokenType: TokenType.EmailResetPassword,
    };
  },
  requestResetPasswordAuthCode: (_params, { account }) => ({
    ActionTokenId: sendCode(account.profile.UserName, TokenType.PhoneResetPassword),
    TokenType: TokenType.PhoneResetPassword,
  }),
  verifyActionToken({ ActionTokenId, AuthCode }) {
    // The verification is left in place and marked, so that a later request can set the password
    // with the same id.
    verify(ActionTokenId, AuthCode);
  },
  emailResetPassword: ({ ActionTokenId, Password1 }) => changePassword(ActionTokenId, Password1),
  setPassword: ({ ActionTokenId, Password1 }) => changePassword(ActionTokenId, Password1),
  // A wrong password is an ordinary answer here, `false`, and not a refusal.
  verifyUserPassword: ({ Password }, { account }) => isPassword(account, Password),
  resetUserPassword({ OldPassword, Password1 }, { account }) {
    if (!isPassword(account, OldPassword)) throw new Refusal(...WRONG_PASSWORD);
    return signInAnew(account, Password1);
  },
  registerNewUser({ ActionTokenId, Password1 }) {
    // The code is used up even if the name turns out to be taken.
    const { sentTo } = useVerified(ActionTokenId);
    if (findByName(sentTo)) throw new Refusal('There is an account of that name already.', '该账号已存在。');
    return signIn(createAccount({ phone: sentTo, password: Password1 }));
  },

  getLandingProfile: (_params, { account, token }) => ({ ...account.profile, UserToken: token }),
  setInAppStatus: () => undefined,
  setBlockPusher({ BlockPusher }, { account }) {
    accounts.change(account.id, { profile: { ...account.profile, BlockPusher } });
  },
  updateMyAppLanguage: () => undefined,
  resendRegisterConfirmEmail({ UserName }, { host }) {
    const account = findByName(UserName);
    // An account without an address gets the same refusal as an unknown name.
    if (!account?.email) throw new Refusal(...NO_ADDRESS);
    sendConfirmation(account, host);
  },
  exception({ ErrorInfo }) {
    console.log(`Error report: ${ErrorInfo}`);
  },
};

/** What anybody may ask, signed in or not. */
export const openOperations: (keyof Handlers)[] = [
  'getVersionStatus',
  'getImgAuthCode',
  'getCode',
  'requestAuthCodeV2',
  'loginOrRegisterByPhone',
  'signin',
  'loginOrRegisterByEmail',
  'visitorSignin',
  'loginByAuthCode',
  'onePassLogin',
  'wechatLogin',
  'appleLogin',
  'linkedInLogin',
  'requestAuthCodeByEmail',
  'verifyActionToken',
  'emailResetPassword',
  'setPassword',
  'registerNewUser',
  'resendRegisterConfirmEmail',
  'exception',
];
