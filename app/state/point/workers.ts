import { call, put, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { jsonStorage } from '../../services/jsonStorage';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { todayInChina } from '../../utils/chinaTime';
import { ShownError } from '../../utils/shownError';
import { UPDATE_CHECK_IN_RED_DOT } from '../accounts/actions';
import { getMyPoints } from '../profile/actions';
import { action, every, latest, quietly } from '../requests';
import type { RootState } from '../rootReducer';
import * as own from './actions';
import { getCheckInPendingValue, getCycleDays } from './selectors';

/** The storage key for the day on which this member last touched the own tab. */
const getTouchedKey = ({ users }: RootState) => `lastClickProfileTabTime.${users.userId}`;

const getPoint = ({ point }: RootState) => point;

/** A phone that cannot store anything forgets it. */
function* hasTouchedToday() {
  const key = yield* select(getTouchedKey);
  return (yield* call(() => jsonStorage.get(key).catch(() => null))) === todayInChina();
}

/** The dot calls for the check-in once a day. */
function* showDot(isCheckInOpen: boolean) {
  const isShowCheckInRedDot = isCheckInOpen && !(yield* hasTouchedToday());
  yield* put(action(UPDATE_CHECK_IN_RED_DOT.SUCCESS, { isShowCheckInRedDot }));
}

export const pointWorkers = [
  latest(own.GET_REWARD_POINT_TASKS, function* ({ isAuto }) {
    const reply = yield* call(api.getRewardPointTasks);
    // The answer may be older than the check-in.
    const checkInPending = isAuto ? yield* select(getCheckInPendingValue) : Boolean(reply?.UserCheckIn?.Pending);
    yield* put(action(own.GET_REWARD_POINT_TASKS.SUCCESS, { data: reply, checkInPending }));
    yield* showDot(checkInPending);
  }),

  latest(own.GET_CHECK_IN_PENDING, function* () {
    const checkInPending = Boolean((yield* call(api.getCheckInPending)).Pending);
    const { streakDaysIsSuccess } = yield* select(getPoint);
    yield* put(action(own.GET_CHECK_IN_PENDING.SUCCESS, { checkInPending }));
    // Another day may have begun, and with it another cycle.
    if (checkInPending && streakDaysIsSuccess) yield* put(quietly(own.getCheckInStreakDays()));
    yield* showDot(checkInPending);
  }),

  latest(own.GET_CHECK_IN_STREAK_DAYS, function* ({ isAuto }) {
    const data = yield* call(api.getCheckInStreakDays);
    yield* put(action(own.GET_CHECK_IN_STREAK_DAYS.SUCCESS, { data }));
    if (isAuto) yield* put(own.profileCheckIn());
  }),

  /** Whatever is asked for meanwhile, a check-in that was sent is never dropped. */
  every(own.UPDATE_CHECK_IN, function* () {
    const cycleDayBefore = yield* select(getCycleDays);
    yield* call(api.profileCheckIn);
    yield* put(action(own.UPDATE_CHECK_IN.SUCCESS, { cycleDayBefore }));
    // Days can have been missed since they were read.
    yield* put(quietly(own.getCheckInStreakDays()));
    yield* put(getMyPoints());
    yield* showDot(false);
  }),
  // It may have been made all the same, or on another phone.
  every({ ...own.UPDATE_CHECK_IN, REQUEST: own.UPDATE_CHECK_IN.FAILURE }, function* () {
    yield* put(own.getCheckInPending());
    yield* put(quietly(own.getCheckInStreakDays()));
  }),

  /** At a start the dot invites visitors once a day; a touch on the tab puts it out for everybody. */
  latest(UPDATE_CHECK_IN_RED_DOT, function* ({ isInit }) {
    if (isInit && !session.auth.isVisitor) return;
    const isNewDay = !(yield* hasTouchedToday());
    const key = yield* select(getTouchedKey);
    if (!isInit && isNewDay) yield* call(() => jsonStorage.save(key, todayInChina()).catch(() => undefined));
    return { isShowCheckInRedDot: Boolean(isInit) && isNewDay };
  }),

  latest(own.GET_STORE_DATA, function* () {
    const store = yield* call(api.getAvailableStoreItems);
    if (!store.StoreItems) throw new ShownError(strings('common.fetchError'));
    return { storeItems: store.StoreItems };
  }),
];
