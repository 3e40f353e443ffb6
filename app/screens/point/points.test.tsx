import { act, fireEvent, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../components/Overlay/overlay';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { loadAgain } from '../../utils/useReconnected';
import GiftStore from './GiftStore/GiftStore';
import PointCenter from './PointCenter/PointCenter';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');

beforeEach(async () => {
  await translationsReady;
  session.auth.token = 'token';
});

test('a gift whose price has risen since the store was read is only paid for once the member agrees to that', async () => {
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
