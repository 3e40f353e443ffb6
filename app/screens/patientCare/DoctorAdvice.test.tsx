import { act, screen } from '@testing-library/react-native';
import { translationsReady } from '../../services/translations';
import { initSelectedMedicine, saveSelectedMedicine, selectMedicine } from '../../state/medicine/actions';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import DoctorAdvice from './DoctorAdvice';

let mockComeBack = () => {};
jest.mock('../../navigations/useReturn', () => ({
  useReturn: (handle: () => void) => {
    mockComeBack = handle;
  },
}));

test('medicines come into the conclusion that they were chosen for, and into no other', async () => {
  await translationsReady;
  jest.useFakeTimers({ advanceTimers: true });
  const store = renderScreen(<DoctorAdvice consultationId="li" status="InProgress" />);
  const choose = async (consultationId: string, name: string) => {
    store.dispatch(initSelectedMedicine({ consultationId, medicines: [] }));
    store.dispatch(selectMedicine(consultationId, { MedicineId: name, MedicineName: { en: name, zh: name } }));
    await settle();
    store.dispatch(saveSelectedMedicine(consultationId));
    act(() => mockComeBack());
  };
  await choose('li', 'Ibuprofen');
  screen.getByText('Ibuprofen');
  await choose('wang', 'Morphine');
  screen.getByText('Ibuprofen');
  expect(screen.queryByText('Morphine')).toBeNull();
});
