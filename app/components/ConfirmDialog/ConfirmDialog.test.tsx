import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { analytics } from '../../services/analytics';
import { OverlayHost } from '../Overlay/overlay';
import { ConfirmDialog } from './ConfirmDialog';
import { ShowConfirmDialog } from './ShowConfirmDialog';

const preventDefault = jest.fn();
const pressMask = () => fireEvent(screen.getByTestId('modal_mask'), 'responderRelease', { preventDefault });

test('a choice closes the dialog for good, runs its callback once and is then reported', () => {
  const order: unknown[] = [];
  jest.spyOn(analytics, 'onEventWithAttributes').mockImplementation((...event) => void order.push(event));
  render(<OverlayHost>{null}</OverlayHost>);
  act(
    () =>
      void ShowConfirmDialog.show({
        message: 'Delete?',
        eventData: { Type: 'Survey' },
        onLeftPress: () => order.push('left'),
        onRightPress: () => order.push('right'),
      }),
  );
  pressMask();
  const left = screen.getByTestId('dialog_left_btn');
  fireEvent.press(left);
  expect(order).toEqual(['left', ['tap_dialog', { Type: 'Survey', BtnType: '取消' }]]);
  expect(screen.queryByText('Delete?')).toBeNull();
  expect(screen.toJSON()).toHaveProperty('children', null);
});

test('a screen reader hears what is asked, not the title alone', () => {
  render(<ConfirmDialog modalVisible title="Alert" message="Accept it?" />);
  expect(screen.getByLabelText('Alert: Accept it?')).toBeTruthy();
});

test('a tap beside a dialog closes it only where that is allowed, and reaches nothing below', () => {
  render(<OverlayHost>{null}</OverlayHost>);
  act(() => void ShowConfirmDialog.show({ message: 'free', canPressMaskToClose: true }));
  pressMask();
  expect(screen.queryByText('free')).toBeNull();
  expect(preventDefault).toHaveBeenCalledTimes(1);
  // Otherwise a tap there puts the keyboard away in phones' browsers.
  act(() => void ShowConfirmDialog.show({ message: 'bound' }));
  pressMask();
  screen.getByText('bound');
  expect(preventDefault).toHaveBeenCalledTimes(1);
});

test('a dialog that its owner drives stays until the owner closes it', () => {
  const dialog = (modalVisible: boolean) => (
    <ConfirmDialog message="Send?" modalVisible={modalVisible} disableDerivedState={false} />
  );
  const { rerender } = render(dialog(true));
  fireEvent.press(screen.getByTestId('dialog_right_btn'));
  expect(screen.getByText('Send?')).toBeTruthy();
  rerender(dialog(false));
  expect(screen.queryByText('Send?')).toBeNull();
  rerender(dialog(true));
  expect(screen.getByText('Send?')).toBeTruthy();
});
