import { action, actionType, createRequestTypes } from '../requests';
import type { SocialShare, ToChatSessions } from '../shares';
import type { PendingSummary } from './learningRecords';

export interface UptodateSessionCredential {
  UpdUserName: string;
  UpdPassword: string;
  /** What the site's `Set-Cookie` headers would say. */
  cookie: string[];
  /** What the site has answered to the sign-in, as JSON. */
  bodyData?: string;
}
export interface ReadingPeriod {
  ContentType: string;
}
type Pending = { list: PendingSummary[]; lastSummaryDate: string };
type WithFriends = { SummaryId: string; MemberIds: string[] };
type Social = SocialShare & { SummaryId: string };

export const UPTODATE_LOGIN = createRequestTypes<{ reset?: boolean }, { data: UptodateSessionCredential }>(
  'UPTODATE_LOGIN',
);
/** The credential held is still good, or the member signs in by hand: nothing was fetched. */
export const UPTODATE_LOGIN_KEPT = actionType('UPTODATE_LOGIN_KEPT');
export const SET_UTD_EXPIRED = actionType<{ isExpireAccount: boolean }>('SET_UTD_EXPIRED');
export const CLOSE_UPD_LOGIN_HELP_MODAL = actionType('CLOSE_UPD_LOGIN_HELP_MODAL');
/** Time spent reading counts between the two. */
export const START_UPTODATE = createRequestTypes<{ params: ReadingPeriod }>('START_UPTODATE');
export const STOP_UPTODATE = createRequestTypes<{ params: ReadingPeriod }>('STOP_UPTODATE');
export const GET_PENDING_REMINDERS = createRequestTypes<object, Pending>('GET_PENDING_REMINDERS');
export const GET_PENDING_SUMMARIES = createRequestTypes<{ setUptodatePopClosed?: () => void }, Pending>(
  'GET_PENDING_SUMMARIES',
);
export const SET_UPTODATE_POP_CLOSED = createRequestTypes('SET_UPTODATE_POP_CLOSED');
export const SHARE_SUMMARY_TO_CHAT = createRequestTypes<{ params: ToChatSessions }>('SHARE_SUMMARY_TO_CHAT');
export const SHARE_SUMMARY_WITH_FRIEND = createRequestTypes<{ params: WithFriends }>('SHARE_SUMMARY_WITH_FRIEND');
export const SHARE_SOCIAL_UPTODATE = createRequestTypes<{ data: Social }>('SHARE_SOCIAL_UPTODATE');
/** The hidden page of the clinical reference has loaded. */
export const LOAD_DONE = createRequestTypes<object, { loadStatus: boolean }>('LOAD_DONE');
export const LOGIN_STATUS_DONE = createRequestTypes<object, { isLogin: boolean }>('LOGIN_STATUS_DONE');
/** The member is to sign in by hand. */
export const UTD_HARD_LOGIN = createRequestTypes<{ isLogin: boolean }>('UTD_HARD_LOGIN');

export const getUpToDataCookies = (reset?: boolean) => action(UPTODATE_LOGIN.REQUEST, { reset });
export const closeUpdLoginHelpModal = () => action(CLOSE_UPD_LOGIN_HELP_MODAL);
export const startUpToDate = (params: ReadingPeriod) => action(START_UPTODATE.REQUEST, { params });
export const stopUpToDate = (params: ReadingPeriod) => action(STOP_UPTODATE.REQUEST, { params });
export const getPendingReminders = () => action(GET_PENDING_REMINDERS.REQUEST);
export const getPendingSummaries = (given?: { setUptodatePopClosed?: () => void }) =>
  action(GET_PENDING_SUMMARIES.REQUEST, { ...given });
export const setUptodatePopClosed = () => action(SET_UPTODATE_POP_CLOSED.REQUEST);
export const shareSummaryToChatSession = (params: ToChatSessions) => action(SHARE_SUMMARY_TO_CHAT.REQUEST, { params });
/** The picker of chats knows it by this spelling. */
export const shareSummaryWithFrinds = (params: WithFriends) => action(SHARE_SUMMARY_WITH_FRIEND.REQUEST, { params });
export const shareSocial = (data: Social) => action(SHARE_SOCIAL_UPTODATE.REQUEST, { data });
export const setLoadStatus = (loadStatus: boolean) => action(LOAD_DONE.SUCCESS, { loadStatus });
export const setUTDLoginStatus = (isLogin: boolean) => action(LOGIN_STATUS_DONE.SUCCESS, { isLogin });
export const utdHardLogin = (isLogin: boolean) => action(UTD_HARD_LOGIN.REQUEST, { isLogin });
