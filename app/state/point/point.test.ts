import AsyncStorage from '@react-native-async-storage/async-storage';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { profileTabRedDotStatus } from '../accounts/actions';
import { showError } from '../../utils/rootToast';
import { settle, signedInStore } from '../testStore';
import { getCheckInPending, getCheckInStreakDays, getRewardPointTasks, profileCheckIn } from './actions';
import { orderGift } from './orderGift';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

const streak = jest.mocked(api.getCheckInStreakDays);
const checkIn = jest.mocked(api.profileCheckIn);
const lost = () => new RequestError('Network Error');

function answerLater<Reply>() {
  let answer!: (reply: Reply) => void;
  return { reply: new Promise<Reply>((resolve) => (answer = resolve)), answer: (reply: Reply) => answer(reply) };
}

const storageAnswers = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
});

describe('the daily check-in', () => {
  const days = ({ getState }: ReturnType<typeof signedInStore>) => {
    const { cycleDay, checkInTotalDay, checkInPending } = getState().point;
    return { cycleDay, checkInTotalDay, checkInPending };
  };

  test('counts once, whichever answers overtake one another', async () => {
    const store = signedInStore({ point: { cycleDay: 3, checkInTotalDay: 10, streakDaysIsSuccess: true } });
    const [sent, tasks, earlier] = [answerLater<void>(), answerLater<object>(), answerLater<object>()];
    checkIn.mockReturnValueOnce(sent.reply);
    jest.mocked(api.getRewardPointTasks).mockReturnValueOnce(tasks.reply);
    streak.mockReturnValueOnce(earlier.reply as never);
    store.dispatch(getRewardPointTasks());
    store.dispatch(getCheckInStreakDays());
    store.dispatch(profileCheckIn());
    sent.answer();
    await settle();
    expect(days(store)).toEqual({ cycleDay: 4, checkInTotalDay: 11, checkInPending: false });

    // Both were asked before the check-in, and know nothing of it.
    tasks.answer({ UserCheckIn: { Pending: true } });
    earlier.answer({ CycleDay: 3, TotalDay: 10 });
    await settle();
    expect(days(store)).toMatchObject({ cycleDay: 4, checkInPending: false });

    const [again, counted] = [answerLater<void>(), { CycleDay: 5, TotalDay: 12 }];
    checkIn.mockReturnValueOnce(again.reply);
    streak.mockResolvedValueOnce(counted);
    store.dispatch(profileCheckIn());
    store.dispatch(getCheckInStreakDays());
    await settle();
    again.answer();
    await settle();
    expect(days(store)).toEqual({ cycleDay: 5, checkInTotalDay: 12, checkInPending: false });
  });

  test('begins a new cycle with the day, also when the application was left open', async () => {
    const store = signedInStore({ point: { cycleDay: 7, checkInPending: false, streakDaysIsSuccess: true } });
    jest.mocked(api.getCheckInPending).mockResolvedValueOnce({ Pending: true });
    streak.mockResolvedValueOnce({ CycleDay: 0, TotalDay: 7 });
    store.dispatch(getCheckInPending());
    await settle();
    expect(days(store)).toEqual({ cycleDay: 0, checkInTotalDay: 7, checkInPending: true });
  });

  test('is no failure when only its answer was lost', async () => {
    const store = signedInStore();
    checkIn.mockRejectedValueOnce(lost());
    jest.mocked(api.getCheckInPending).mockResolvedValueOnce({ Pending: false });
    store.dispatch(profileCheckIn());
    await settle();
    expect(showError).not.toHaveBeenCalled();
    expect(days(store)).toEqual({ cycleDay: 1, checkInTotalDay: 1, checkInPending: false });
  });

  test('is called for by a dot until the tab is touched, once a day', async () => {
    const store = signedInStore();
    const hasDot = async () => {
      jest.mocked(api.getCheckInPending).mockResolvedValueOnce({ Pending: true });
      store.dispatch(getCheckInPending());
      await storageAnswers();
      return store.getState().point.isShowCheckInRedDot;
    };
    expect(await hasDot()).toBe(true);
    store.dispatch(profileTabRedDotStatus(false));
    await storageAnswers();
    expect(store.getState().point.isShowCheckInRedDot).toBe(false);
    expect(await hasDot()).toBe(false);
    await AsyncStorage.setItem('lastClickProfileTabTime', '"2020-01-01"');
    expect(await hasDot()).toBe(true);
  });
});

describe('an ordered gift', () => {
  const orders = jest.mocked(api.getMyOrders);
  const place = jest.mocked(api.placeOrder);
  const newestIs = (...ids: (string | Error)[]) =>
    ids.forEach((id) =>
      id instanceof Error
        ? orders.mockRejectedValueOnce(id)
        : orders.mockResolvedValueOnce({ Orders: [{ kqvId: id, CreatedDate: 0 }] }),
    );

  test('counts as ordered when only the answer was lost, at once or with the next try', async () => {
    newestIs('old', 'new');
    place.mockRejectedValueOnce(lost());
    await expect(orderGift('lamp')).resolves.toBeUndefined();

    newestIs('new', lost(), 'newer');
    place.mockRejectedValueOnce(lost());
    await expect(orderGift('lamp')).rejects.toThrow('Network Error');
    await expect(orderGift('lamp')).resolves.toBeUndefined();
    expect(place).toHaveBeenCalledTimes(2);
  });

  test('is ordered again when nothing had arrived, and so is another gift', async () => {
    newestIs('old', 'old', 'old');
    place.mockRejectedValueOnce(lost()).mockResolvedValue(undefined);
    await expect(orderGift('lamp')).rejects.toThrow('Network Error');
    await orderGift('lamp');
    newestIs('1', lost(), '2');
    place.mockRejectedValueOnce(lost());
    await expect(orderGift('lamp')).rejects.toThrow('Network Error');
    await orderGift('mug');
    // The lamp had arrived before the mug.
    newestIs('3');
    await orderGift('lamp');
    expect(place.mock.calls.map(([{ ItemId }]) => ItemId)).toEqual(['lamp', 'lamp', 'lamp', 'mug']);
  });
});
