import { act, fireEvent, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../components/Overlay/overlay';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { showRootToast } from '../../utils/rootToast';
import ServiceSetting from './ServiceSetting';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');

test('a coupon is not dearer than the consultation, whose price another phone may have lowered meanwhile', async () => {
  await translationsReady;
  const practice = { kqvId: 'p', CheckInEnabled: true, InquiryEnabled: true, CouponNumber: 3, CouponValue: 20 };
  jest.mocked(api.getPracticeInfo).mockResolvedValueOnce({ ...practice, InquiryRate: 100 } as never);
  jest.mocked(api.getPracticeInfo).mockResolvedValue({ ...practice, InquiryRate: 50 } as never);
  renderScreen(
    <>
      <ServiceSetting />
      <OverlayHost>{null}</OverlayHost>
    </>,
  );
  fireEvent.changeText(await screen.findByTestId('CouponValue'), '80');
  fireEvent.press(screen.getByTestId('nav_bar_right_btn'));
  await act(async () => fireEvent.press(screen.getByTestId('dialog_right_btn')));
  expect(showRootToast).toHaveBeenLastCalledWith(expect.stringContaining('greater than the discounted'), true);
  expect(api.updateMyPracticeInfo).not.toHaveBeenCalled();
  screen.getByDisplayValue('50');
});
