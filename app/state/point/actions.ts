import { action, createRequestTypes, quietly } from '../requests';
import type { CheckInStreak, GiftItem, RewardTasks } from './pointTypes';

/** `isAuto`: the member is being checked in meanwhile. */
export const GET_REWARD_POINT_TASKS = createRequestTypes<
  { isAuto?: boolean },
  { data: RewardTasks; checkInPending: boolean }
>('GET_REWARD_POINT_TASKS');
export const GET_CHECK_IN_PENDING = createRequestTypes<object, { checkInPending: boolean }>('GET_CHECK_IN_PENDING');
/** `isAuto`: the member checks in as soon as the days are known. */
export const GET_CHECK_IN_STREAK_DAYS = createRequestTypes<{ isAuto?: boolean }, { data: CheckInStreak }>(
  'GET_CHECK_IN_STREAK_DAYS',
);
/** `cycleDayBefore`: the count when the check-in was sent. */
export const UPDATE_CHECK_IN = createRequestTypes<object, { cycleDayBefore: number }>('UPDATE_CHECK_IN');
export const GET_STORE_DATA = createRequestTypes<object, { storeItems: GiftItem[] }>('GET_STORE_DATA');

export const getRewardPointTasks = (isAuto?: boolean) => action(GET_REWARD_POINT_TASKS.REQUEST, { isAuto });
export const getCheckInPending = () => quietly(action(GET_CHECK_IN_PENDING.REQUEST));
export const getCheckInStreakDays = (isAuto?: boolean) => action(GET_CHECK_IN_STREAK_DAYS.REQUEST, { isAuto });
export const profileCheckIn = () => action(UPDATE_CHECK_IN.REQUEST);
export const getAvailableStoreItems = () => action(GET_STORE_DATA.REQUEST);
