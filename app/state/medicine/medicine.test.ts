import { showRootToast } from '../../utils/rootToast';
import { settle, signedInStore } from '../testStore';
import * as medicines from './actions';
import { getSelectedMedicines } from './selectors';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

test('ten medicines at most, and only what was confirmed is kept, for each conclusion by itself', async () => {
  const { dispatch, getState } = signedInStore();
  const press = (id: number | string, consultation = 'li') =>
    dispatch(medicines.selectMedicine(consultation, { MedicineId: String(id) }));
  const chosen = (consultation = 'li') =>
    getSelectedMedicines(getState(), consultation)
      .map(({ MedicineId }) => MedicineId)
      .join(' ');
  await settle();
  for (let id = 1; id <= 11; id += 1) press(id);
  expect([chosen(), jest.mocked(showRootToast).mock.calls.length]).toEqual(['1 2 3 4 5 6 7 8 9 10', 1]);
  press(1);
  press(11);
  dispatch(medicines.saveSelectedMedicine('li'));
  press(2);

  // A notification leads to another conclusion, which is begun and left.
  dispatch(medicines.initSelectedMedicine({ consultationId: 'wang', medicines: [{ MedicineId: '2' }] }));
  press(3, 'wang');
  expect([chosen('wang'), chosen()]).toEqual(['2 3', '3 4 5 6 7 8 9 10 11']);
  dispatch(medicines.initSelectedMedicine({ consultationId: 'wang' }));
  expect(chosen('wang')).toBe('');

  dispatch(medicines.setSelectedMedicine('li'));
  expect(chosen()).toBe('2 3 4 5 6 7 8 9 10 11');
  expect(getState().medicine.choices.li.adviceMedicines).toHaveLength(10);
});
