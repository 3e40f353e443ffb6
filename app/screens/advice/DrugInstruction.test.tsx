/*
 * Fills in the instruction page as a user would and checks the line handed to `actionHandler`. The
 * dose and the quantity are each set once in full and then changed in one half only, which shows
 * that the other half is kept and that the two units are not mixed up.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ShowConfirmDialog } from '../../components/ConfirmDialog/ShowConfirmDialog';
import { translationsReady } from '../../services/translations';
import DrugInstruction from './DrugInstruction';

jest.mock('../../navigations/navigation');

let now = 0;
// Each reading of the clock is 2000 ms after the last, so presses never look like quick repeats.
jest.spyOn(performance, 'now').mockImplementation(() => (now += 2000));
beforeAll(() => translationsReady);

const press = (text: string) => fireEvent.press(screen.getByText(text));
/** Opens the wheels of a row and chooses entries. The row's label may already end in a value. */
const turn = (row: string, ...entries: string[]) => {
  fireEvent.press(screen.getByLabelText(new RegExp(`^${row}`)));
  entries.forEach(press);
  fireEvent.press(screen.getByTestId('picker_confirm'));
};

test('the pharmacy gets each number with its own unit, also when only one of the two is chosen anew', () => {
  const dialog = jest.spyOn(ShowConfirmDialog, 'show').mockImplementation();
  const actionHandler = jest.fn();
  render(<DrugInstruction drug={{ kqvId: 'a', MedicineName: { en: 'Aspirin' } }} actionHandler={actionHandler} />);
  fireEvent.press(screen.getByLabelText(/^Frequency/));
  press('每日3次');
  turn('Dose', '2', '粒');
  turn('Quantity', '3', '瓶');
  turn('Dose', '喷');
  turn('Quantity', '4');
  fireEvent.changeText(screen.getByLabelText(/^Days/), '7');
  fireEvent.press(screen.getByTestId('add_drug'));
  // The dialog is mocked and draws nothing, so its confirming button is called by hand.
  act(() => dialog.mock.lastCall?.[0].onRightPress?.());
  expect(actionHandler).toHaveBeenCalledWith(
    expect.objectContaining({
      Frequency: '每日3次',
      Dosage: '2',
      DosageUnit: '喷',
      Total: '4',
      TotalUnit: '瓶',
      Days: '7',
    }),
  );
});
