import { UPDATE_NAME } from '../profile/actions';
import { createReducer, on } from '../requests';
import { RESTORE_STATE } from '../restore';
import { keepError } from '../sliceHandlers';
import { SET_UTD_EXPIRED, UPTODATE_LOGIN, UPTODATE_LOGIN_KEPT } from '../uptodate/actions';
import * as account from './actions';
import { THIRD_PARTY_TYPE } from './userEnums';
import { initialState, memberOf, type UsersState } from './usersState';

const MOST_LOCAL_SEARCHES = 10;
const MOST_SEARCH_TERMS = 10;

const noPendingCode = { phoneNumber: null, lastTime: null, firstTime: null };
const noVerification = { actionTokenId: null, tokenType: null };

function withNewSearch(searches: string[], text: string) {
  const kept = searches.length < MOST_LOCAL_SEARCHES ? searches : searches.slice(0, -1);
  return [text, ...kept.filter((earlier) => earlier !== text)];
}

const loadingEndsWithFailureOf = [
  account.LOGIN_USER,
  account.ONEPASS_LOGIN_USER,
  account.WECHAT_LOGIN,
  account.LINKEDIN_LOGIN,
  account.APPLE_LOGIN,
  account.THIRD_PARTY_BIND_PHONE,
  account.THIRD_PARTY_BIND_EMAIL,
  account.LOGIN_OR_REGISTER_BY_PHONE,
  account.LOGIN_OR_REGISTER_BY_EMAIL,
  account.CURRENT_USER,
];
const errorKeptOf = [
  ...loadingEndsWithFailureOf,
  account.AUTH_CODE,
  account.VERIFY_AUTH_CODE,
  account.CREATE_USER_EMAIL,
  account.REQUEST_RESET_PASSWORD_AUTH_CODE,
  account.REQUEST_AUTH_CODE_PHONE_BIND,
  account.REQ_SELF_REG_BY_PHONE,
  account.REQUEST_AUTHCODE_BY_EMAIL,
  account.LOGOUT_USER,
  account.GET_MY_OTHER_GROUPS_OUTSTANDING_NUMBERS,
  account.MY_OTHER_GROUPS,
  account.SET_SEARCH_HISTORY,
  account.DEL_SEARCH_HISTORY,
  account.GET_SEARCH_HISTORY,
];

export const users = createReducer<UsersState>(initialState, [
  on(RESTORE_STATE, (state, { saved }) => ({ ...state, ...saved.users })),

  // The sign-in forms and the pending verification
  on([account.START_LOADING.REQUEST, account.LOGIN_LOADING.REQUEST], (state) => {
    state.loginLoading = true;
  }),
  on(
    [
      account.STOP_LOADING.REQUEST,
      account.LOGIN_LOADING.SUCCESS,
      account.ONEPASS_LOGIN_USER.SUCCESS,
      account.THIRD_PARTY_BIND_PHONE.SUCCESS,
      account.THIRD_PARTY_BIND_EMAIL.SUCCESS,
      ...loadingEndsWithFailureOf.map((family) => family.FAILURE),
    ],
    (state) => {
      state.loginLoading = false;
    },
  ),
  keepError(errorKeptOf),
  on([account.CURRENT_USER.SUCCESS, account.CLEAR_LOGIN_ERROR.REQUEST], (state) => {
    state.error = null;
  }),

  on(account.AUTH_CODE.REQUEST, (state, { phone }) => {
    state.codeSentTo = phone;
  }),
  on([account.REQUEST_AUTHCODE_BY_EMAIL.REQUEST, account.CREATE_USER_EMAIL.REQUEST], (state, { email }) => {
    state.codeSentTo = email;
  }),
  on(account.AUTH_CODE.SUCCESS, (state, { phoneNumber, lastTime, firstTime, ActionTokenId, TokenType }) => {
    Object.assign(state, { phoneNumber, lastTime, firstTime, error: null });
    // A repeated request within the minute sent no new code: the one already sent can still be entered.
    if (ActionTokenId) Object.assign(state, { actionTokenId: ActionTokenId, tokenType: TokenType });
  }),
  on(
    [account.REQUEST_AUTH_CODE_PHONE_BIND.SUCCESS, account.REQUEST_RESET_PASSWORD_AUTH_CODE.SUCCESS],
    (state, { ActionTokenId, TokenType }) => {
      Object.assign(state, { actionTokenId: ActionTokenId, tokenType: TokenType });
    },
  ),
  on(
    [account.REQUEST_AUTHCODE_BY_EMAIL.SUCCESS, account.CREATE_USER_EMAIL.SUCCESS],
    (state, { ActionTokenId, ActionTokenType }) => {
      Object.assign(state, { actionTokenId: ActionTokenId, tokenType: ActionTokenType });
    },
  ),
  on(account.REQ_SELF_REG_BY_PHONE.SUCCESS, (state, { result }) => {
    state.actionTokenId = result.ActionTokenId;
  }),
  on(account.VERIFY_AUTH_CODE.SUCCESS, (state) => {
    Object.assign(state, noPendingCode, { error: null });
  }),
  on(account.LOGIN_LOADING.SUCCESS, (state) => {
    Object.assign(state, { lastTime: null, firstTime: null });
  }),
  // A used-up verification must not be sent again with the next password change.
  on(
    [account.EMAIL_RESET_PASSWORD.SUCCESS, account.SET_PASSWORD.SUCCESS, account.SET_EMAIL_PASSWORD.SUCCESS],
    (state) => {
      Object.assign(state, noVerification);
    },
  ),

  // Accounts of outside services
  ...(
    [
      [account.WECHAT_LOGIN, THIRD_PARTY_TYPE.WeChat],
      [account.LINKEDIN_LOGIN, THIRD_PARTY_TYPE.LinkedIn],
      [account.APPLE_LOGIN, THIRD_PARTY_TYPE.AppleSignIn],
    ] as const
  ).map(([family, thirdPartyType]) =>
    on<UsersState, typeof family.SUCCESS>(family.SUCCESS, (state) => {
      Object.assign(state, { thirdPartyType, lastTime: null, firstTime: null, loginLoading: false });
    }),
  ),
  on([account.WECHAT_USER.SUCCESS, account.LINKEDIN_USER.SUCCESS, account.APPLE_USER.SUCCESS], (state) => {
    Object.assign(state, noPendingCode, { tokenType: null, thirdPartyType: '', loginLoading: false });
  }),
  on(account.WECHAT_USER.SUCCESS, (state, { WeChat }) => {
    Object.assign(state, { unionId: WeChat?.UnionId ?? null, openId: WeChat?.OpenId ?? null });
  }),
  on(account.LINKEDIN_USER.SUCCESS, (state, { LinkedIn }) => {
    state.linkedIn = LinkedIn;
  }),
  on(account.APPLE_USER.SUCCESS, (state, { AppleSignIn }) => {
    state.appleUser = AppleSignIn;
  }),
  on(account.VISITOR_USER.SUCCESS, (state, { user }) => {
    state.visitorUser = user;
  }),

  // The member
  on(account.CURRENT_USER.SUCCESS, (state, { user }) => {
    Object.assign(state, memberOf(user));
  }),
  on(account.BEGIN_REGISTRATION, (state, { userId }) => {
    state.newcomerId = userId;
  }),
  on(account.END_REGISTRATION, (state) => {
    state.newcomerId = null;
  }),
  on([account.SET_BLOCK_PUSHER.REQUEST, account.SET_BLOCK_PUSHER.SUCCESS], (state, { blockPusher }) => {
    state.blockPusher = Boolean(blockPusher);
  }),
  on(account.ENABLE_IMPORT_CONTACT, (state) => {
    state.contactImported = true;
  }),
  on(UPDATE_NAME.SUCCESS, (state) => {
    state.IncompleteInfo = false;
  }),
  on(account.MY_OTHER_GROUPS.SUCCESS, (state, { data }) => {
    state.myOtherGroups = data;
  }),
  on(account.GET_MY_OTHER_GROUPS_OUTSTANDING_NUMBERS.SUCCESS, (state, { data, otherGroupId }) => {
    state.myOtherGroupOutstandingNum = data ? (data[otherGroupId ?? ''] ?? null) : 0;
  }),
  on(account.ADD_MY_OTHER_GROUPS_NUMBERS.REQUEST, (state) => {
    state.myOtherGroupOutstandingNum = (state.myOtherGroupOutstandingNum ?? 0) + 1;
  }),

  // Credentials of outside services
  on(UPTODATE_LOGIN.REQUEST, (state) => {
    state.updResetLoading = true;
  }),
  on(UPTODATE_LOGIN.SUCCESS, (state, { data }) => {
    state.updUserName = data.UpdUserName;
    state.updPassword = data.UpdPassword;
    state.updCookies = data.cookie;
    state.updCookieCreateTime = Date.now();
    state.updResetLoading = false;
  }),
  on(UPTODATE_LOGIN.FAILURE, (state) => {
    Object.assign(state, {
      updUserName: '',
      updPassword: '',
      updCookies: '',
      updCookieCreateTime: 0,
      updResetLoading: false,
    });
  }),
  on(UPTODATE_LOGIN_KEPT, (state) => {
    state.updResetLoading = false;
  }),
  on(SET_UTD_EXPIRED, (state, { isExpireAccount }) => {
    state.updIsExpired = isExpireAccount;
  }),
  on(account.ZIREZO_CERT.SUCCESS, (state, { data }) => {
    state.zirEzoToken = data;
    state.zirEzoCreateTime = Date.now();
  }),

  // Searches
  on(account.SAVE_LOCAL_SEARCH.REQUEST, (state, { st }) => {
    state.localSearchList = withNewSearch(state.localSearchList, st);
  }),
  on(account.DELETE_LOCAL_SEARCH.REQUEST, (state, { index }) => {
    state.localSearchList.splice(index, 1);
  }),
  on(account.CLEAR_LOCAL_SEARCH.REQUEST, (state) => {
    state.localSearchList = [];
  }),
  on(account.SET_SEARCH_HISTORY.REQUEST, (state) => {
    state.savingUptodateSearch = true;
  }),
  on(account.SET_SEARCH_HISTORY.FAILURE, (state) => {
    state.savingUptodateSearch = false;
  }),
  on(account.SET_SEARCH_HISTORY.SUCCESS, (state, { term }) => {
    if (!term) return;
    state.updHistory = [term, ...state.updHistory.filter((earlier) => earlier !== term)].slice(0, MOST_SEARCH_TERMS);
    state.savingUptodateSearch = false;
  }),
  on(account.DEL_SEARCH_HISTORY.SUCCESS, (state, { term }) => {
    state.updHistory = term ? state.updHistory.filter((earlier) => earlier !== term) : [];
  }),
  on(account.GET_SEARCH_HISTORY.SUCCESS, (state, { list }) => {
    state.updHistory = list ?? [];
  }),

  // The application
  on(account.APP_STATE.REQUEST, (state, { state: inFront }) => {
    state.appState = inFront;
  }),
  on(account.CHECK_APP_STATUS.SUCCESS, (state, { data }) => {
    state.appInReview = data.AppReview;
  }),
]);
