/*
 * Checks that a failed second page of today's patients can be loaded again by pressing the failure
 * text, and that the retry starts at the same offset.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import TodayPatientCheckInList from './TodayPatientCheckInList';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast', () => ({ showRootToast: jest.fn(), showError: jest.fn() }));

test('a page of new patients that got lost is asked for again', async () => {
  await translationsReady;
  // Ten patients, p0 to p9, make the first page.
  const page = { Patients: Array.from({ length: 10 }, (_, index) => ({ PatientId: `p${index}` })) };
  // A total of 12 is more than the 10 loaded, so reaching the end has to ask for more.
  jest.mocked(api.countTodayNewPatientsByDoctorId).mockResolvedValue({ Number: 12 });
  // The first call answers and every later one fails, the retry included.
  jest.mocked(api.getTodayNewPatientsByDoctorId).mockResolvedValueOnce(page).mockRejectedValue(new Error('busy'));
  renderScreen(<TodayPatientCheckInList />);
  await act(settle);
  // The event is fired again on each attempt until the failure text is there.
  await waitFor(() => {
    fireEvent(screen.getByTestId('patient_p9'), 'endReached');
    screen.getByText('Loading failed');
  });
  await act(async () => fireEvent.press(screen.getByText('Loading failed')));
  const asked = jest.mocked(api.getTodayNewPatientsByDoctorId).mock.calls.map(([paging]) => paging?.skip);
  // First page at 0, the lost page at 10, and the retry at 10 again, not at 0 or 20.
  expect(asked).toEqual([0, 10, 10]);
});
