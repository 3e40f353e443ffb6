import { act, fireEvent, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../components/Overlay/overlay';
import { api } from '../../services/api';
import { loadAgain } from '../../services/api/losses';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import GiftStore from './GiftStore/GiftStore';
import PointCenter from './PointCenter/PointCenter';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');

beforeEach(async () => {
  await translationsReady;
  session.auth.token = 'token';
});

test('a gift whose price rises is only paid for at a price that the member has agreed to', async () => {
  const offer = (PointCost: number) => ({ StoreItems: [{ kqvId: 'pen', Name: { en: 'Pen' }, PointCost }] }) as never;
  jest.mocked(api.getMyPoints).mockResolvedValue({ Balance: 200 });
  jest.mocked(api.getAvailableStoreItems).mockResolvedValueOnce(offer(15)).mockResolvedValue(offer(150));
  renderScreen(
    <>
      <GiftStore />
      <OverlayHost>{null}</OverlayHost>
    </>,
  );
  fireEvent.press(await screen.findByTestId('order_pen'));
  fireEvent.press(screen.getByTestId('dialog_right_btn'));
  await screen.findByText(/price has changed/);
  jest.mocked(api.getAvailableStoreItems).mockResolvedValue(offer(180));
  fireEvent.press(screen.getByTestId('dialog_right_btn'));
  await screen.findByLabelText(/^180 Points: The price/);
  expect(api.placeOrder).not.toHaveBeenCalled();
  await act(async () => fireEvent.press(screen.getByTestId('dialog_right_btn')));
  expect(api.placeOrder).toHaveBeenCalledTimes(1);
});

test('whoever comes to check in does so, once, also when the connection changes just then', async () => {
  jest.mocked(api.getCheckInStreakDays).mockReturnValueOnce(new Promise(() => undefined));
  jest.mocked(api.getCheckInStreakDays).mockResolvedValue({ CycleDay: 1, TotalDay: 1 });
  renderScreen(<PointCenter isAuto />);
  await act(async () => loadAgain());
  await act(async () => loadAgain());
  expect(api.profileCheckIn).toHaveBeenCalledTimes(1);
});

test('whoever has checked in by hand, since the days could not be read, does not do so again', async () => {
  jest.mocked(api.profileCheckIn).mockClear();
  jest.mocked(api.getCheckInStreakDays).mockRejectedValueOnce(new Error('Network Error'));
  jest.mocked(api.getRewardPointTasks).mockResolvedValue({ UserCheckIn: { Pending: true } });
  renderScreen(<PointCenter isAuto />, { point: { streakDaysIsSuccess: true } });
  fireEvent.press(await screen.findByTestId('check_in_day_1'));
  await act(settle);
  await act(async () => loadAgain());
  expect(api.profileCheckIn).toHaveBeenCalledTimes(1);
});

test('the balance counts a task that the server pays for when the tasks are read', async () => {
  let Balance = 10;
  jest.mocked(api.getRewardPointTasks).mockImplementation(async () => {
    await settle();
    Balance = 30;
    return { DailyTasks: [] };
  });
  jest.mocked(api.getMyPoints).mockImplementation(async () => ({ Balance }));
  renderScreen(<PointCenter />);
  await screen.findByText('30');
});

test.each([
  ['tasks', 'getRewardPointTasks', 'task_FirstLike', 'check_in_day_2'],
  ['days of the check-in', 'getCheckInStreakDays', 'check_in_day_2', 'task_FirstLike'],
] as const)('%s that could not be read are offered again, and the rest stands there', async (_, read, lost, rest) => {
  const task = { TaskName: 'FirstLike', Title: { en: 'Like' }, Description: { en: 'A post' }, Point: 5, Pending: true };
  jest.mocked(api.getRewardPointTasks).mockResolvedValue({ DailyTasks: [task] });
  jest.mocked(api.getCheckInStreakDays).mockResolvedValue({ CycleDay: 1, TotalDay: 1 });
  jest.mocked(api[read]).mockRejectedValueOnce(new Error('lost'));
  renderScreen(<PointCenter />);
  await screen.findByTestId(rest);
  expect(screen.queryByTestId(lost)).toBeNull();
  fireEvent.press(await screen.findByText('Loading failed'));
  await screen.findByTestId(lost);
  expect(screen.queryByText('Loading failed')).toBeNull();
});
