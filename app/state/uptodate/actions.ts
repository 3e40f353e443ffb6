import { action, actionType, createRequestTypes } from '../requests';

export interface UptodateCredential {
  UpdUserName: string;
  UpdPassword: string;
  cookie: string[];
  bodyData?: unknown;
}

export const UPTODATE_LOGIN = createRequestTypes<{ reset?: boolean }, { data: UptodateCredential }>('UPTODATE_LOGIN');
export const SET_UTD_EXPIRED = actionType<{ isExpireAccount: boolean }>('SET_UTD_EXPIRED');
export const CLOSE_UPD_LOGIN_HELP_MODAL = actionType('CLOSE_UPD_LOGIN_HELP_MODAL');
export const STOP_UPTODATE = createRequestTypes<{ params: { ContentType: string } }>('STOP_UPTODATE');
export const GET_PENDING_SUMMARIES = createRequestTypes<
  { setUptodatePopClosed?: () => void },
  { list: object[]; lastSummaryDate: string }
>('GET_PENDING_SUMMARIES');

export const getUpToDataCookies = (reset?: boolean) => action(UPTODATE_LOGIN.REQUEST, { reset });
export const closeUpdLoginHelpModal = () => action(CLOSE_UPD_LOGIN_HELP_MODAL);
export const stopUpToDate = (params: { ContentType: string }) => action(STOP_UPTODATE.REQUEST, { params });
export const getPendingSummaries = (given?: { setUptodatePopClosed?: () => void }) =>
  action(GET_PENDING_SUMMARIES.REQUEST, { ...given });
