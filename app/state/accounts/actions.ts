/*
 * Defines the messages of the account state: payload interfaces, request types built with
 * createRequestTypes, plain types built with actionType, and small creators that wrap both in
 * action. In createRequestTypes the first type argument describes what REQUEST carries and the
 * second what SUCCESS carries. A creator usually sends REQUEST; a worker such as those in
 * appUserWorkers.ts answers it with SUCCESS or FAILURE of the same group. Nothing here calls the
 * server or holds state, so the payload shapes are the contract between screens, workers and
 * whatever stores the results.
 */
import type { LinkedInProfile } from '../../utils/linkedInPayload';
import { action, actionType, createRequestTypes, quietly } from '../requests';
import type { LoginResult } from './loginResult';

/**
 * Payload of LOGIN_USER.SUCCESS. Only UserToken is certain to be present, so a reader has to cope
 * with each other field being undefined.
 */
export interface SignedIn {
  UserToken: string;
  RedirectName?: string;
  AppCountry?: string;
  UptodateEnabled?: boolean;
  CurrentGroupClassification?: string;
  CurrentGroupId?: string;
  CurrentUserId?: string;
  zirEzoEnabled?: boolean;
  IsVisitor?: boolean;
  ShowResidency?: boolean;
}

/**
 * One shape serves two kinds of sign-in, which is why every field is optional: login fills
 * username and password, visitorLogin fills isVisitor and callback.
 */
interface Credentials {
  username?: string;
  password?: string;
  isVisitor?: boolean;
  /** Run once the visitor is signed in. */
  callback?: () => void;
}

/**
 * Every field may be absent, so a worker can't count on a name or even an openid. wechatLogin
 * passes the object on untouched under the key params.
 */
export interface WeChatAuthorisation {
  accessToken?: string;
  openid?: string;
  unionid?: string;
  name?: string;
  gender?: string;
  city?: string;
  province?: string;
  country?: string;
  iconurl?: string;
}

/**
 * Some fields may be null as well as absent, so test for both. Apple hands over the name and email
 * only when a user first authorises the app; later sign-ins come without them.
 */
export interface AppleAuthorisation {
  deviceId?: string;
  identityToken?: string | null;
  authorizationCode?: string | null;
  user?: string;
  email?: string | null;
  familyName?: string | null;
  givenName?: string | null;
}

/** The verification that the server opened when it sent a code. */
export interface Verification {
  ActionTokenId?: string;
  TokenType?: string;
}

/**
 * Not interchangeable with Verification: both fields are required here, and the type is called
 * ActionTokenType instead of TokenType. Code that moves from one to the other has to rename the
 * field.
 */
export interface EmailVerification {
  ActionTokenId: string;
  ActionTokenType: string;
}

/**
 * Both entries of the password travel together and the creators don't compare them. The same shape
 * goes into three different requests, with the optional flags telling the situations apart.
 */
export interface NewPassword {
  Password1: string;
  Password2: string;
  /** A visitor resets the password of an account. */
  isReset?: boolean;
  /** A signed-in member changes the password from the settings. */
  isLogin?: boolean;
}

/**
 * requestAuthCode sends this object as the payload itself, not nested under a key, so renaming a
 * field here changes the action. The two times may be null or left out.
 */
export interface AuthCodeRequest {
  phone: string;
  prePhoneNumber?: string | null;
  lastTime?: number | null;
  firstTime?: number | null;
  imageCode?: string;
}

/**
 * BindedUser is unknown on purpose of typing: a reader must narrow it before using any field, and
 * must expect it to be missing.
 */
interface Bound {
  BindedUser?: unknown;
}

/**
 * SUCCESS does not always follow a REQUEST of this group. The worker for CURRENT_USER also puts
 * LOGIN_USER.SUCCESS when it refreshes the profile, so a handler must bear being run for somebody
 * who is already signed in.
 */
export const LOGIN_USER = createRequestTypes<Credentials, SignedIn>('LOGIN_USER');
/**
 * isExpired separates the two ways out: logout leaves it undefined, endExpiredSession sets it to
 * true.
 */
export const LOGOUT_USER = createRequestTypes<{ isExpired?: boolean }>('LOGOUT_USER');
export const WECHAT_LOGIN = createRequestTypes<{ params: WeChatAuthorisation }>('WECHAT_LOGIN');
/**
 * The payload type is looked up in LoginResult, so a change to the WeChat field there reaches this
 * action without an edit here.
 */
export const WECHAT_USER = createRequestTypes<object, { WeChat: LoginResult['WeChat'] }>('WECHAT_USER');
export const LINKEDIN_LOGIN = createRequestTypes<{ profile: LinkedInProfile }>('LINKEDIN_LOGIN');
export const LINKEDIN_USER = createRequestTypes<object, { LinkedIn: object }>('LINKEDIN_USER');
export const APPLE_LOGIN = createRequestTypes<{ payload: AppleAuthorisation }>('APPLE_LOGIN');
export const APPLE_USER = createRequestTypes<object, { AppleSignIn: object }>('APPLE_USER');
export const ONEPASS_LOGIN_USER = createRequestTypes<{ accessToken: string }>('ONEPASS_LOGIN_USER');
/**
 * SUCCESS carries the whole LoginResult, while LOGIN_USER.SUCCESS carries only the picked SignedIn
 * fields. The profile worker puts LOGIN_USER.SUCCESS first and this one after it.
 */
export const CURRENT_USER = createRequestTypes<object, { user: LoginResult }>('CURRENT_USER');
/**
 * The user may be null or missing even on SUCCESS, so a handler needs a branch for having no
 * visitor account.
 */
export const VISITOR_USER = createRequestTypes<object, { user?: LoginResult | null }>('VISITOR_USER');
export const RESET_USER = createRequestTypes('RESET_USER');
export const LOGIN_OR_REGISTER_BY_PHONE = createRequestTypes<{ phone: string; code: string }>(
  'LOGIN_OR_REGISTER_BY_PHONE',
);
export const LOGIN_OR_REGISTER_BY_EMAIL = createRequestTypes<{ email: string; password: string }>(
  'LOGIN_OR_REGISTER_BY_EMAIL',
);
/** Somebody without a name has registered with a number, and gives the base information first. */
export const BEGIN_REGISTRATION = actionType<{ userId?: string }>('BEGIN_REGISTRATION');
export const END_REGISTRATION = actionType('END_REGISTRATION');
/** A visitor becomes a member: what was read for the visitor is outdated. */
export const END_VISIT = actionType('END_VISIT');
/** The server could not be told of a sign-out. */
export const SIGN_OUT_UNHEARD = actionType('SIGN_OUT_UNHEARD');
export const LOGIN_BY_AUTH_CODE = createRequestTypes<{ code: string }>('LOGIN_BY_AUTH_CODE');

/**
 * Joins the verification with the number it belongs to. Unlike in AuthCodeRequest, lastTime must
 * be a real number here; null is allowed only for firstTime.
 */
export interface AskedCode extends Verification {
  phoneNumber: string;
  lastTime: number;
  firstTime?: number | null;
}
export const AUTH_CODE = createRequestTypes<AuthCodeRequest, AskedCode>('AUTH_CODE');
export const REQUEST_AUTH_CODE_PHONE_BIND = createRequestTypes<{ phone: string }, Verification>(
  'REQUEST_AUTH_CODE_PHONE_BIND',
);
export const REQUEST_RESET_PASSWORD_AUTH_CODE = createRequestTypes<object, Verification>(
  'REQUEST_RESET_PASSWORD_AUTH_CODE',
);
export const REQUEST_AUTHCODE_BY_EMAIL = createRequestTypes<{ email: string }, EmailVerification>(
  'REQUEST_AUTHCODE_BY_EMAIL',
);
/**
 * The verification sits under result here, whereas REQUEST_AUTH_CODE_PHONE_BIND and
 * REQUEST_RESET_PASSWORD_AUTH_CODE carry its fields at the top level of the payload.
 */
export const REQ_SELF_REG_BY_PHONE = createRequestTypes<{ phone: string }, { result: Verification }>(
  'REQ_SELF_REG_BY_PHONE',
);
export const CREATE_USER_EMAIL = createRequestTypes<
  { email: string },
  EmailVerification & { DeviceId: string; DeviceType: string }
>('CREATE_USER_EMAIL');
export const VERIFY_AUTH_CODE = createRequestTypes<{ code: string }, { result?: unknown }>('VERIFY_AUTH_CODE');

/**
 * This type and the two after it take the same payload, so the compiler won't notice if one is
 * dispatched in place of another; only the type decides which worker answers.
 */
export const SET_PASSWORD = createRequestTypes<{ password: NewPassword }>('SET_PASSWORD');
export const SET_EMAIL_PASSWORD = createRequestTypes<{ password: NewPassword }>('SET_EMAIL_PASSWORD');
export const EMAIL_RESET_PASSWORD = createRequestTypes<{ password: NewPassword }>('EMAIL_RESET_PASSWORD');
export const THIRD_PARTY_BIND_PHONE = createRequestTypes<{ code: string }, Bound>('THIRD_PARTY_BIND_PHONE');
export const THIRD_PARTY_BIND_EMAIL = createRequestTypes<{ email: string; password: string }, Bound>(
  'THIRD_PARTY_BIND_EMAIL',
);
/**
 * Has no request step among the creators: bindAndLogin dispatches SUCCESS directly, so a listener
 * on REQUEST would not hear it.
 */
export const BIND_AND_LOGIN = createRequestTypes('BIND_AND_LOGIN');

export const LOGIN_LOADING = createRequestTypes('LOGIN_LOADING');
export const START_LOADING = createRequestTypes('START_LOADING');
export const STOP_LOADING = createRequestTypes('STOP_LOADING');
export const CLEAR_LOGIN_ERROR = createRequestTypes('CLEAR_LOGIN_ERROR');

export const ZIREZO_CERT = createRequestTypes<{ reset?: boolean }, { data: string }>('ZIREZO_CERT');
export const APP_STATE = createRequestTypes<{ state: boolean }>('APP_STATE');
export const CHECK_APP_STATUS = createRequestTypes<object, { data: { AppReview: boolean } }>('CHECK_APP_STATUS');
/**
 * The flag is optional in the request but certain in SUCCESS, because the worker turns a missing
 * value into false before it calls the server.
 */
export const SET_BLOCK_PUSHER = createRequestTypes<{ blockPusher?: boolean }, { blockPusher: boolean }>(
  'SET_BLOCK_PUSHER',
);
export const RESEND_REGISTER_CONFIRM_EMAIL = createRequestTypes<{ userName: string }>('RESEND_REGISTER_CONFIRM_EMAIL');
export const FIND_USER = createRequestTypes<object, { user: unknown }>('FIND_USER');
export const UPDATE_WELCOME_POP = createRequestTypes('UPDATE_WELCOME_POP');
export const UPDATE_CHECK_IN_RED_DOT = createRequestTypes<{ isInit?: boolean }, { isShowCheckInRedDot: boolean }>(
  'UPDATE_CHECK_IN_RED_DOT',
);

export interface OtherGroup {
  GroupId: string;
}
export const MY_OTHER_GROUPS = createRequestTypes<object, { data: OtherGroup[] }>('MY_OTHER_GROUPS');
export const ADD_MY_OTHER_GROUPS_NUMBERS = createRequestTypes('ADD_MY_OTHER_GROUPS_NUMBERS');
/**
 * data maps string keys to counts and may be null or absent. otherGroupId is the id of the first
 * group in the stored list, and undefined when that list is empty.
 */
export const GET_MY_OTHER_GROUPS_OUTSTANDING_NUMBERS = createRequestTypes<
  object,
  { data?: Record<string, number> | null; otherGroupId?: string }
>('GET_MY_OTHER_GROUPS_OUTSTANDING_NUMBERS');

/**
 * The three local types work apart from the SEARCH_HISTORY ones below, whose workers call the
 * server. An entry is deleted here by its index, there by its term.
 */
export const SAVE_LOCAL_SEARCH = createRequestTypes<{ st: string }>('SAVE_LOCAL_SEARCH');
export const CLEAR_LOCAL_SEARCH = createRequestTypes('CLEAR_LOCAL_SEARCH');
export const DELETE_LOCAL_SEARCH = createRequestTypes<{ index: number }>('DELETE_LOCAL_SEARCH');

/**
 * The field names are those of the server request, since the delete worker spreads this object
 * straight into the request body.
 */
interface SearchTermFields {
  SearchTerm?: string;
  SearchType?: string;
}
export const SET_SEARCH_HISTORY = createRequestTypes<{ term: string }, { term?: string }>('SET_SEARCH_HISTORY');
export const DEL_SEARCH_HISTORY = createRequestTypes<{ params?: SearchTermFields }, { term?: string }>(
  'DEL_SEARCH_HISTORY',
);
export const GET_SEARCH_HISTORY = createRequestTypes<object, { list?: string[] }>('GET_SEARCH_HISTORY');

/**
 * A plain actionType has no REQUEST, SUCCESS or FAILURE. The creator passes the type itself to
 * action, and there is no payload.
 */
export const ENABLE_IMPORT_CONTACT = actionType('ENABLE_IMPORT_CONTACT');
export const DISABLED_INIT_GUIDE_VIEW = actionType('DISABLED_INIT_GUIDE_VIEW');
export const SAVE_VERSION = actionType('SAVE_VERSION');

export const login = (username: string, password: string) => action(LOGIN_USER.REQUEST, { username, password });
/**
 * callback is a function inside an action, so this action can't be serialised or replayed from a
 * log like the others.
 */
export const visitorLogin = (callback?: () => void) => action(LOGIN_USER.REQUEST, { isVisitor: true, callback });
export const logout = () => action(LOGOUT_USER.REQUEST);
/** The server has ended the session. */
export const endExpiredSession = () => action(LOGOUT_USER.REQUEST, { isExpired: true });
export const wechatLogin = (params: WeChatAuthorisation) => action(WECHAT_LOGIN.REQUEST, { params });
export const linkedInLogin = (profile: LinkedInProfile) => action(LINKEDIN_LOGIN.REQUEST, { profile });
export const appleLogin = (payload: AppleAuthorisation) => action(APPLE_LOGIN.REQUEST, { payload });
export const onePassLogin = (accessToken: string) => action(ONEPASS_LOGIN_USER.REQUEST, { accessToken });
export const currentUser = () => quietly(action(CURRENT_USER.REQUEST));
export const resetUser = () => action(RESET_USER.REQUEST);
export const loginOrRegisterByPhone = (phone: string, code: string) =>
  action(LOGIN_OR_REGISTER_BY_PHONE.REQUEST, { phone, code });
export const loginOrRegisterByEmail = (email: string, password: string) =>
  action(LOGIN_OR_REGISTER_BY_EMAIL.REQUEST, { email, password });
/**
 * Sends the code alone, without a phone number, unlike loginOrRegisterByPhone, which sends both.
 */
export const loginByAuthCode = (code: string) => action(LOGIN_BY_AUTH_CODE.REQUEST, { code });

export const requestAuthCode = (request: AuthCodeRequest) => action(AUTH_CODE.REQUEST, request);
export const requestAuthCodePhoneBind = (phone: string) => action(REQUEST_AUTH_CODE_PHONE_BIND.REQUEST, { phone });
/**
 * Carries no phone or email, so the worker has to learn from elsewhere whose password is being
 * reset.
 */
export const requestResetPasswordAuthCode = () => action(REQUEST_RESET_PASSWORD_AUTH_CODE.REQUEST);
export const requestAuthCodeByEmail = (email: string) => action(REQUEST_AUTHCODE_BY_EMAIL.REQUEST, { email });
export const reqSelfRegByPhone = (phone: string) => action(REQ_SELF_REG_BY_PHONE.REQUEST, { phone });
export const createUserEmail = (email: string) => action(CREATE_USER_EMAIL.REQUEST, { email });
export const verifyAuthCode = (code: string) => action(VERIFY_AUTH_CODE.REQUEST, { code });

export const setPassword = (password: NewPassword) => action(SET_PASSWORD.REQUEST, { password });
export const setEmailPassword = (password: NewPassword) => action(SET_EMAIL_PASSWORD.REQUEST, { password });
export const emailResetPassword = (password: NewPassword) => action(EMAIL_RESET_PASSWORD.REQUEST, { password });
export const thirdPartyBindPhone = (code: string) => action(THIRD_PARTY_BIND_PHONE.REQUEST, { code });
export const thirdPartyBindEmail = (email: string, password: string) =>
  action(THIRD_PARTY_BIND_EMAIL.REQUEST, { email, password });
export const bindAndLogin = () => action(BIND_AND_LOGIN.SUCCESS);

export const startLoading = () => action(START_LOADING.REQUEST);
export const stopLoading = () => action(STOP_LOADING.REQUEST);
export const clearLoginError = () => action(CLEAR_LOGIN_ERROR.REQUEST);

/**
 * Without reset the worker skips the call while the stored credential is under a day old. With
 * reset true it fetches regardless and shows a toast on success.
 */
export const requestZirEzoCert = (reset?: boolean) => action(ZIREZO_CERT.REQUEST, { reset });
export const updateAppState = (state: boolean) => action(APP_STATE.REQUEST, { state });
export const checkAppStatus = () => quietly(action(CHECK_APP_STATUS.REQUEST));
export const setBlockPusher = (blockPusher?: boolean) => action(SET_BLOCK_PUSHER.REQUEST, { blockPusher });
export const resendRegisterConfirmEmail = (userName: string) =>
  action(RESEND_REGISTER_CONFIRM_EMAIL.REQUEST, { userName });
export const endRegistration = () => action(END_REGISTRATION);
export const updateWelcomePop = () => action(UPDATE_WELCOME_POP.REQUEST);
export const profileTabRedDotStatus = (isInit?: boolean) => action(UPDATE_CHECK_IN_RED_DOT.REQUEST, { isInit });

export const getMyOtherGroups = () => action(MY_OTHER_GROUPS.REQUEST);
export const addMyOtherGroupsNum = () => action(ADD_MY_OTHER_GROUPS_NUMBERS.REQUEST);
export const getMyOtherGroupsOutstandingNumbers = () => action(GET_MY_OTHER_GROUPS_OUTSTANDING_NUMBERS.REQUEST);

export const saveLocalSearch = (st: string) => action(SAVE_LOCAL_SEARCH.REQUEST, { st });
export const clearLocalSearch = () => action(CLEAR_LOCAL_SEARCH.REQUEST);
export const deleteLocalSearch = (index: number) => action(DELETE_LOCAL_SEARCH.REQUEST, { index });
export const setSearchHistory = (term: string) => action(SET_SEARCH_HISTORY.REQUEST, { term });
/**
 * Called without params, the worker sends only its own SearchType to the server, and SUCCESS then
 * carries an undefined term.
 */
export const delSearchHistory = (params?: SearchTermFields) => action(DEL_SEARCH_HISTORY.REQUEST, { params });
export const getSearchHistory = () => action(GET_SEARCH_HISTORY.REQUEST);

export const enableImportContact = () => action(ENABLE_IMPORT_CONTACT);
export const disabledShowInitGuideView = () => action(DISABLED_INIT_GUIDE_VIEW);
export const saveVersion = () => action(SAVE_VERSION);
