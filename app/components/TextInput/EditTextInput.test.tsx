import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayHost } from '../Overlay/overlay';
import EditTextInput from './EditTextInput';

const mockClose = jest.fn();
jest.mock('../../navigations/navigation', () => ({ closeRoute: () => mockClose(), goBack: jest.fn() }));
afterEach(() => mockClose.mockClear());

const show = (onUpdate = jest.fn(), canEdit = true) =>
  render(
    <OverlayHost>
      <EditTextInput
        title="Expertise"
        defaultValue="pain"
        canEdit={canEdit}
        editType="expertise"
        onUpdateMyPracticeInfo={onUpdate}
      />
    </OverlayHost>,
  );
const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Expertise'), text);
const press = (testID: string) => act(() => void fireEvent.press(screen.getByTestId(testID)));

test('the text is handed on without outer blanks, after a confirmation', () => {
  const update = jest.fn();
  show(update);
  type('   ');
  press('nav_bar_right_btn');
  expect(screen.getByText('0/100')).toBeTruthy();
  expect(screen.queryByTestId('dialog_right_btn')).toBeNull();

  type(' chronic pain ');
  press('nav_bar_right_btn');
  expect(update).not.toHaveBeenCalled();
  press('dialog_right_btn');
  expect(update).toHaveBeenCalledWith('chronic pain', 'expertise');
  expect(mockClose).toHaveBeenCalledTimes(1);
});

test('leaving asks only when the text has changed', () => {
  show();
  type('chronic');
  press('nav_bar_left_btn');
  expect(mockClose).not.toHaveBeenCalled();
  press('dialog_left_btn');
  expect(mockClose).not.toHaveBeenCalled();
  screen.unmount();

  show();
  press('nav_bar_left_btn');
  expect(mockClose).toHaveBeenCalledTimes(1);
});
