/*
 * Checks that the page shows neither the call to check in nor any figures until the answers about
 * check-ins have arrived.
 */
import { act, screen } from '@testing-library/react-native';
import { api } from '../../../services/api';
import { translationsReady } from '../../../services/translations';
import { getCheckedInInfo } from '../../../state/medicalEnglish/actions';
import { renderScreen } from '../../../state/renderScreen';
import { ask } from '../../../state/requests';
import MedicalEnglish from './MedicalEnglish';

jest.mock('../../../services/api');

test('nobody is called to check in before it is known that they have not', async () => {
  // The queries look for translated labels, so the translations must be loaded before rendering.
  await translationsReady;
  const { dispatch } = renderScreen(<MedicalEnglish />, { settings: { isConnected: true } });
  await screen.findByText('Learn');
  expect(screen.queryByText('Check In')).toBeNull();
  expect(screen.getAllByText('--')).toHaveLength(2);

  jest.mocked(api.getTotalCheckInDays).mockResolvedValue({ Total: 17 });
  // Zero is a known figure and must appear as 0, not as dashes.
  jest.mocked(api.getLearnedWordsNumber).mockResolvedValue(0);
  jest.mocked(api.getCheckedInToday).mockResolvedValue(false);
  // Inside act, the store updates reach the screen before the immediate getByText queries, which
  // throw when nothing matches.
  await act(() => ask(dispatch, getCheckedInInfo()));
  screen.getByText('Check In');
  screen.getByText('17');
  screen.getByText('0');
});
