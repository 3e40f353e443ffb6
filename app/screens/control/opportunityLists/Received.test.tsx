/*
 * Checks that an unread number whose first request fails still reaches the tab once loadAgain
 * runs. The API is mocked, while the screen is rendered with a connected store.
 */
import { act, screen } from '@testing-library/react-native';
import { api } from '../../../services/api';
import { RequestError } from '../../../services/api/http';
import { loadAgain } from '../../../services/api/losses';
import { renderScreen } from '../../../state/renderScreen';
import { settle } from '../../../state/testStore';
import Received from './Received';

jest.mock('../../../services/api');

test('numbers that got lost come with the next connection', async () => {
  jest.mocked(api.getInbounds).mockResolvedValue({});
  // Only the first call fails; later ones answer. Total and New differ, so the 4 looked for at the
  // end can only be the number of new ones.
  jest
    .mocked(api.getInboundUnreadNumber)
    .mockRejectedValueOnce(new RequestError('lost'))
    .mockResolvedValue({ Total: 7, New: 4 });
  renderScreen(<Received />, { settings: { isConnected: true } });
  // Lets the failed request finish before loadAgain, which would otherwise have no loss to make
  // good.
  await act(settle);
  act(loadAgain);
  await act(settle);
  screen.getByText('4');
});
