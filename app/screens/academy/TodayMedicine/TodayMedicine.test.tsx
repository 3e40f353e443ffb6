/*
 * Checks that a refresh leaves the rows mounted: the page loads once, is pulled to refresh, and
 * must still show the very same text element.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { api } from '../../../services/api';
import { translationsReady } from '../../../services/translations';
import { renderScreen } from '../../../state/renderScreen';
import { settle } from '../../../state/testStore';
import TodayMedicine from './TodayMedicine';

jest.mock('../../../services/api');

test('the events stay in their place while they are read again', async () => {
  await translationsReady;
  const Events = [{ EventId: 'stethoscope', Date: '1816-01-01', Title: 'A paper tube' }];
  // The second answer never settles, so the page is still loading when the last checks run.
  jest
    .mocked(api.getMedicalEvents)
    .mockResolvedValueOnce({ Events })
    .mockReturnValueOnce(new Promise(() => undefined));
  renderScreen(<TodayMedicine date="2027-01-01" />);
  const row = await screen.findByText('A paper tube');
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await act(settle);
  expect(api.getMedicalEvents).toHaveBeenCalledTimes(2);
  // `toBe` compares instances, so a row unmounted and drawn anew would fail here.
  expect(screen.getByText('A paper tube')).toBe(row);
});
