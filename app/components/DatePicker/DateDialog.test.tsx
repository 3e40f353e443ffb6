import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../state/renderScreen';
import { DateDialog } from './DateDialog';

test('a day long ago is confirmed as it was', () => {
  const confirm = jest.fn();
  renderScreen(<DateDialog day="1958-03-04" onConfirm={confirm} onClose={jest.fn()} />);
  fireEvent.press(screen.getByTestId('date_confirm'));
  expect(confirm).toHaveBeenCalledWith('1958-03-04');
});
