import { isDecided, type RequestError } from '../../services/api/http';
import { createReducer, on } from '../requests';
import { familiesOf, keepError } from '../sliceHandlers';
import * as reference from './actions';
import type { PendingSummary } from './learningRecords';

export interface UptodateState {
  /** Reading time is being counted. Nobody knows after a lost answer. */
  status?: boolean;
  reminders: PendingSummary[];
  summaries: PendingSummary[];
  /** Two counters that each load lowers by what it brought: the tab notices the change. */
  utdSummary: number;
  utdReminder: number;
  /** The day of the last load, as the phone writes it. */
  lastSummaryDate: string;
  utdIsClosed: boolean;
  /** The site knows the member. */
  isLogin: boolean;
  isHardLogin: boolean;
  /** The hidden page has loaded, and when. */
  loadStatus: boolean;
  loadEndTime?: number;
  /** What reading, summaries, reminders or shares last failed with. */
  error?: unknown;
}

const INITIAL_STATE: UptodateState = {
  status: false,
  reminders: [],
  summaries: [],
  utdSummary: 0,
  utdReminder: 0,
  lastSummaryDate: '',
  utdIsClosed: true,
  isLogin: true,
  isHardLogin: false,
  loadStatus: false,
};

export const uptodate = createReducer<UptodateState>(INITIAL_STATE, [
  on(reference.UTD_HARD_LOGIN.REQUEST, (state, { isLogin }) => {
    state.isHardLogin = isLogin;
  }),
  on(reference.START_UPTODATE.SUCCESS, (state) => {
    state.status = true;
  }),
  on(reference.STOP_UPTODATE.SUCCESS, (state) => {
    state.status = false;
  }),
  on([reference.START_UPTODATE.FAILURE, reference.STOP_UPTODATE.FAILURE], (state, { error }) => {
    if (!isDecided(error as RequestError)) state.status = undefined;
  }),
  on(reference.GET_PENDING_REMINDERS.SUCCESS, (state, { list, lastSummaryDate }) => {
    state.reminders = list;
    state.utdReminder -= list.length;
    state.lastSummaryDate = lastSummaryDate;
  }),
  on(reference.GET_PENDING_SUMMARIES.SUCCESS, (state, { list, lastSummaryDate }) => {
    state.summaries = list;
    state.utdSummary -= list.length;
    state.lastSummaryDate = lastSummaryDate;
    state.utdIsClosed = false;
  }),
  on(reference.SET_UPTODATE_POP_CLOSED.REQUEST, (state) => {
    state.utdIsClosed = true;
  }),
  on(reference.LOAD_DONE.SUCCESS, (state, { loadStatus }) => {
    state.loadStatus = loadStatus;
    state.loadEndTime = loadStatus ? Date.now() : undefined;
  }),
  on(reference.LOGIN_STATUS_DONE.SUCCESS, (state, { isLogin }) => {
    state.isLogin = isLogin;
  }),
  keepError(familiesOf(reference, reference.UPTODATE_LOGIN)),
]);
