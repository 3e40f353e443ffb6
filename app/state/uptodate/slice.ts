import { isDecided, type RequestError } from '../../services/api/http';
import { createReducer, on } from '../requests';
import * as reference from './actions';

export interface UptodateState {
  /** Reading time is being counted. Nobody knows after a lost answer. */
  status?: boolean;
  /** The site knows the member. */
  isLogin: boolean;
  isHardLogin: boolean;
  /** The hidden page has loaded, and when. */
  loadStatus: boolean;
  loadEndTime?: number;
}

const INITIAL_STATE: UptodateState = {
  status: false,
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
  on(reference.LOAD_DONE.SUCCESS, (state, { loadStatus }) => {
    state.loadStatus = loadStatus;
    state.loadEndTime = loadStatus ? Date.now() : undefined;
  }),
  on(reference.LOGIN_STATUS_DONE.SUCCESS, (state, { isLogin }) => {
    state.isLogin = isLogin;
  }),
]);
