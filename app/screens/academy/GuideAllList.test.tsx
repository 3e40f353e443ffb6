/*
 * Makes the first read of the departments fail and later ones give an empty list, then checks that
 * pressing the failure notice reads again and ends in the notice for no content.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import GuideAllList from './GuideAllList';

jest.mock('../../services/api');

test('departments that could not be read are offered again, and do not pass for none', async () => {
  await translationsReady;
  // The order matters: the single rejection is used up by the first read, and the empty list
  // answers whatever follows.
  jest.mocked(api.getEventsBySpotCode).mockRejectedValueOnce(new Error('Network Error')).mockResolvedValue([]);
  renderScreen(<GuideAllList />, { settings: { isConnected: true } });
  fireEvent.press(await screen.findByText('Loading failed'));
  await screen.findByText('No Content To Display');
});
