import { action, createRequestTypes } from '../requests';
import type { CheckInStreak, GiftItem, RewardTasks } from './pointTypes';

/** `isAuto`: the points centre was opened to check in at once. */
type Opened = { isAuto?: boolean };

export const GET_REWARD_POINT_TASKS = createRequestTypes<Opened, { data: RewardTasks; checkInPending: boolean }>(
  'GET_REWARD_POINT_TASKS',
);
export const GET_CHECK_IN_PENDING = createRequestTypes<object, { checkInPending: boolean }>('GET_CHECK_IN_PENDING');
export const GET_CHECK_IN_STREAK_DAYS = createRequestTypes<Opened, { data: CheckInStreak; cycleDay: number }>(
  'GET_CHECK_IN_STREAK_DAYS',
);
export const UPDATE_CHECK_IN = createRequestTypes('UPDATE_CHECK_IN');
export const GET_STORE_DATA = createRequestTypes<object, { storeItems: GiftItem[] }>('GET_STORE_DATA');

export const getRewardPointTasks = (isAuto?: boolean) => action(GET_REWARD_POINT_TASKS.REQUEST, { isAuto });
export const getCheckInPending = () => action(GET_CHECK_IN_PENDING.REQUEST);
export const getCheckInStreakDays = (isAuto?: boolean) => action(GET_CHECK_IN_STREAK_DAYS.REQUEST, { isAuto });
export const profileCheckIn = () => action(UPDATE_CHECK_IN.REQUEST);
export const getAvailableStoreItems = () => action(GET_STORE_DATA.REQUEST);
