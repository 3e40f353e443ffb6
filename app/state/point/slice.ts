/*
 * Keeps what the app knows of reward tasks, daily check-ins and the points store, and changes it
 * in answer to request actions. The workers put replies into the SUCCESS actions, whose handlers
 * copy them here; loadingFlag gives three of the requests a flag, and keepError covers five. A
 * check-in is counted here as soon as it succeeds, before the streak days are read again, so both
 * paths write cycleDay and checkInTotalDay.
 */
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { UPDATE_CHECK_IN_RED_DOT } from '../accounts/actions';
import { createReducer, on } from '../requests';
import { keepError, loadingFlag } from '../sliceHandlers';
import {
  GET_CHECK_IN_PENDING,
  GET_CHECK_IN_STREAK_DAYS,
  GET_REWARD_POINT_TASKS,
  GET_STORE_DATA,
  UPDATE_CHECK_IN,
} from './actions';
import type { GiftItem, PointTask } from './pointTypes';

interface PointState {
  dailyTasks: PointTask[] | null;
  beginnerTasks: PointTask[] | null;
  loadingPoint: boolean;
  loadingStreakDays: boolean;
  /** Today's check-in is still open. */
  checkInPending: boolean;
  /** A check-in is on its way. */
  isCheckingIn: boolean;
  /** The server has told how many days there are. */
  streakDaysIsSuccess: boolean;
  /** Days checked in within the current seven, and in all. */
  cycleDay: number;
  checkInTotalDay: number;
  isShowCheckInRedDot: boolean;
  storeItems: GiftItem[];
  loadStoreStatus: ListPageStatus;
  error?: unknown;
}

const initialState: PointState = {
  dailyTasks: null,
  beginnerTasks: null,
  loadingPoint: false,
  loadingStreakDays: true,
  checkInPending: true,
  isCheckingIn: false,
  streakDaysIsSuccess: false,
  cycleDay: 0,
  checkInTotalDay: 0,
  isShowCheckInRedDot: false,
  storeItems: [],
  loadStoreStatus: LIST_PAGE_STATUS.LOADING,
};

export const point = createReducer<PointState>(initialState, [
  ...loadingFlag<PointState>(GET_REWARD_POINT_TASKS, 'loadingPoint'),
  on(GET_REWARD_POINT_TASKS.SUCCESS, (state, { data, checkInPending }) => {
    // A reply without a list stores an empty one, so null keeps meaning that no tasks were loaded
    // yet.
    state.dailyTasks = data.DailyTasks ?? [];
    state.beginnerTasks = data.BeginnerTasks ?? [];
    state.checkInPending = checkInPending;
  }),
  on(GET_CHECK_IN_PENDING.SUCCESS, (state, { checkInPending }) => {
    state.checkInPending = checkInPending;
  }),
  ...loadingFlag<PointState>(GET_CHECK_IN_STREAK_DAYS, 'loadingStreakDays'),
  on(GET_CHECK_IN_STREAK_DAYS.SUCCESS, (state, { data }) => {
    state.streakDaysIsSuccess = true;
    state.checkInTotalDay = data.TotalDay ?? 0;
    state.cycleDay = data.CycleDay ?? 0;
  }),
  ...loadingFlag<PointState>(UPDATE_CHECK_IN, 'isCheckingIn'),
  on(UPDATE_CHECK_IN.SUCCESS, (state, { cycleDayBefore }) => {
    state.checkInPending = false;
    // The server may have told the new count already.
    if (state.cycleDay > cycleDayBefore) return;
    // With cycleDayBefore 3 and cycleDay still 3, this gives 4; had a streak reply already stored
    // 4, the return above keeps the day from counting twice.
    state.cycleDay += 1;
    state.checkInTotalDay += 1;
  }),
  on(UPDATE_CHECK_IN_RED_DOT.SUCCESS, (state, { isShowCheckInRedDot }) => {
    state.isShowCheckInRedDot = isShowCheckInRedDot;
  }),
  on(GET_STORE_DATA.SUCCESS, (state, { storeItems }) => {
    state.storeItems = storeItems;
    state.loadStoreStatus = LIST_PAGE_STATUS.FINISH;
  }),
  on(GET_STORE_DATA.FAILURE, (state) => {
    // The store request is not in the keepError list, so this status is what tells of its failure.
    state.loadStoreStatus = LIST_PAGE_STATUS.FAILED;
  }),
  keepError([
    GET_REWARD_POINT_TASKS,
    GET_CHECK_IN_PENDING,
    GET_CHECK_IN_STREAK_DAYS,
    UPDATE_CHECK_IN,
    UPDATE_CHECK_IN_RED_DOT,
  ]),
  on(GET_REWARD_POINT_TASKS.REQUEST, (state) => {
    // A new task request clears the error, whichever of the listed requests left it.
    state.error = null;
  }),
]);
