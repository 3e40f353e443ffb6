import { showRootToast } from '../../utils/rootToast';
import { settle, signedInStore } from '../testStore';
import * as medicines from './actions';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

test('ten medicines at most, and only what was confirmed is kept', async () => {
  const { dispatch, getState } = signedInStore();
  const press = (id: number | string) => dispatch(medicines.selectMedicine({ MedicineId: String(id) }));
  const chosen = () => getState().medicine.selectedMedicineIds.join(' ');
  await settle();
  for (let id = 1; id <= 11; id += 1) press(id);
  expect([chosen(), jest.mocked(showRootToast).mock.calls.length]).toEqual(['1 2 3 4 5 6 7 8 9 10', 1]);
  press(1);
  press(11);
  dispatch(medicines.saveSelectedMedicine());
  press(2);
  expect(chosen()).toBe('3 4 5 6 7 8 9 10 11');

  dispatch(medicines.setSelectedMedicine());
  expect(chosen()).toBe('2 3 4 5 6 7 8 9 10 11');
  expect(getState().medicine.adviceMedicines).toHaveLength(10);
});
