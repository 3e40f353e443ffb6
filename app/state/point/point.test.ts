/*
 * Dispatches check-in requests to a signed-in store, chooses when the mocked server replies
 * arrive, and compares the days, the pending flag and the red dot that result. answerLater holds a
 * reply back so that requests can overlap, settle lets the store work on in between, and
 * storageAnswers waits where AsyncStorage takes part.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { api } from '../../services/api';
import { profileTabRedDotStatus } from '../accounts/actions';
import { settle, signedInStore } from '../testStore';
import { getCheckInPending, getCheckInStreakDays, getRewardPointTasks, profileCheckIn } from './actions';
import type { CheckInStreak, RewardTasks } from './pointTypes';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const streak = jest.mocked(api.getCheckInStreakDays);
const checkIn = jest.mocked(api.profileCheckIn);

/**
 * The promise runs its executor at once, so answer is set before the object is returned; the reply
 * stays open until the test calls it.
 */
function answerLater<Reply>() {
  let answer!: (reply: Reply) => void;
  return { reply: new Promise<Reply>((resolve) => (answer = resolve)), answer: (reply: Reply) => answer(reply) };
}

const storageAnswers = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(async () => {
  // Clears the recorded calls but not the implementations, so the lasting streak answer set
  // further down carries on into later tests, where a once answer goes first.
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

describe('the daily check-in', () => {
  const days = ({ getState }: ReturnType<typeof signedInStore>) => {
    const { cycleDay, checkInTotalDay, checkInPending } = getState().point;
    return { cycleDay, checkInTotalDay, checkInPending };
  };

  test.each([
    ['after', 3, { cycleDay: 4, checkInTotalDay: 11, checkInPending: false }],
    ['before', 4, { cycleDay: 4, checkInTotalDay: 11, checkInPending: false }],
  ])(
    'counts once when the server tells the days %s it, and drops those before a missed one',
    async (_when, CycleDay, expected) => {
      const store = signedInStore({ point: { cycleDay: 3, checkInTotalDay: 10, streakDaysIsSuccess: true } });
      const sent = answerLater<void>();
      checkIn.mockReturnValueOnce(sent.reply);
      const readAnew = answerLater<CheckInStreak>();
      // The first reply arrives while the check-in is under way and says 3 or 4 days; the stored 3
      // must end as 4 either way, not 5. The second is held until after the check-in: its 1
      // replaces the 4, while the total stays 11.
      streak.mockResolvedValueOnce({ CycleDay, TotalDay: CycleDay + 7 }).mockReturnValueOnce(readAnew.reply);
      store.dispatch(profileCheckIn());
      store.dispatch(getCheckInStreakDays());
      await settle();
      sent.answer();
      await settle();
      expect(days(store)).toEqual(expected);
      readAnew.answer({ CycleDay: 1, TotalDay: 11 });
      await settle();
      expect(days(store)).toEqual({ ...expected, cycleDay: 1 });
    },
  );

  test('is not open again when tasks arrive that were read before it', async () => {
    const store = signedInStore();
    const tasks = answerLater<RewardTasks>();
    jest.mocked(api.getRewardPointTasks).mockReturnValueOnce(tasks.reply);
    streak.mockResolvedValue({ CycleDay: 1, TotalDay: 1 });
    store.dispatch(getRewardPointTasks(true));
    store.dispatch(getCheckInStreakDays(true));
    await settle();
    // Asked for before the check-in, this reply is out of date when it calls the check-in open.
    tasks.answer({ UserCheckIn: { Pending: true } });
    await settle();
    expect(checkIn).toHaveBeenCalledTimes(1);
    expect(days(store).checkInPending).toBe(false);
  });

  test('begins a new cycle with the day, also when the application was left open', async () => {
    const store = signedInStore({ point: { cycleDay: 7, checkInPending: false, streakDaysIsSuccess: true } });
    jest.mocked(api.getCheckInPending).mockResolvedValueOnce({ Pending: true });
    // Only the pending flag is asked for here, so the 0 days expected below show that the streak
    // is read anew.
    streak.mockResolvedValueOnce({ CycleDay: 0, TotalDay: 7 });
    store.dispatch(getCheckInPending());
    await settle();
    expect(days(store)).toEqual({ cycleDay: 0, checkInTotalDay: 7, checkInPending: true });
  });

  test('is called for by a dot until the member touches the tab, once a day', async () => {
    const [store, next] = ['me', 'next'].map((userId) => signedInStore({ users: { userId } }));
    const hasDot = async ({ dispatch, getState } = store) => {
      jest.mocked(api.getCheckInPending).mockResolvedValueOnce({ Pending: true });
      dispatch(getCheckInPending());
      await storageAnswers();
      return getState().point.isShowCheckInRedDot;
    };
    expect(await hasDot()).toBe(true);
    store.dispatch(profileTabRedDotStatus(false));
    await storageAnswers();
    expect(store.getState().point.isShowCheckInRedDot).toBe(false);
    expect(await hasDot()).toBe(false);
    // The other member shares the storage but not the entry, whose key ends in the user id.
    expect(await hasDot(next)).toBe(true);
    // A touch on an earlier day no longer hides the dot.
    await AsyncStorage.setItem('lastClickProfileTabTime.me', '"2020-01-01"');
    expect(await hasDot()).toBe(true);
  });
});
