import { act, fireEvent, screen } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { OverlayHost } from '../Overlay/overlay';
import EditTextInput from './EditTextInput';

const mockClose = jest.fn();
jest.mock('../../navigations/navigation', () => ({ closeRoute: () => mockClose(), goBack: jest.fn() }));
beforeAll(() => translationsReady);
beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => mockClose.mockClear());

const show = (onUpdate = jest.fn(), canEdit = true) =>
  renderScreen(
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
/** Answers the question that a form asks when it finds an earlier draft. */
const goOn = () => screen.findByText('Go On').then(() => press('dialog_right_btn'));
const press = (testID: string) => act(async () => void fireEvent.press(screen.getByTestId(testID)));

test('the text is handed on without outer blanks, after a confirmation, and kept until it is saved', async () => {
  const update = jest.fn().mockResolvedValueOnce('failed').mockResolvedValueOnce('done');
  show(update);
  type('   ');
  await press('nav_bar_right_btn');
  expect(screen.getByText('0/100')).toBeTruthy();
  expect(screen.queryByTestId('dialog_right_btn')).toBeNull();

  type(' chronic pain ');
  await press('nav_bar_right_btn');
  expect(update).not.toHaveBeenCalled();
  await press('dialog_right_btn');
  expect(update).toHaveBeenCalledWith('chronic pain', 'expertise');
  expect(mockClose).not.toHaveBeenCalled();
  screen.unmount();

  show(update);
  await goOn();
  await press('nav_bar_right_btn');
  await press('dialog_right_btn');
  expect(update).toHaveBeenCalledTimes(2);
  expect(update).toHaveBeenLastCalledWith('chronic pain', 'expertise');
  expect(mockClose).toHaveBeenCalledTimes(1);
});

test('leaving asks only when the text has changed', async () => {
  show();
  type('chronic');
  await press('nav_bar_left_btn');
  expect(mockClose).not.toHaveBeenCalled();
  await press('dialog_left_btn');
  expect(mockClose).not.toHaveBeenCalled();
  screen.unmount();

  show();
  await goOn();
  await press('nav_bar_left_btn');
  await press('dialog_right_btn');
  expect(mockClose).toHaveBeenCalledTimes(1);
  screen.unmount();

  show();
  await press('nav_bar_left_btn');
  expect(mockClose).toHaveBeenCalledTimes(2);
});
