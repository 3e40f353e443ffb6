import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { getAcademy } from '../../state/customAcademy/actions';
import { renderScreen } from '../../state/renderScreen';
import { ask } from '../../state/requests';
import CustomAcademy from './CustomAcademy';

jest.mock('../../services/api');

test('an academy that could not be read is offered again, and stays when it cannot be read anew', async () => {
  await translationsReady;
  const lost = new Error('Network Error');
  jest.mocked(api.getMySubscription).mockResolvedValue([]);
  jest
    .mocked(api.getAcademy)
    .mockRejectedValueOnce(lost)
    .mockResolvedValueOnce({
      kqvId: 'pain',
      Name: { en: 'Pain Academy' },
      Bookmark: { Title: { en: 'My Pain Shelf' } },
    })
    .mockRejectedValueOnce(lost);
  const { dispatch } = renderScreen(<CustomAcademy aId="pain" />, { settings: { isConnected: true } });
  fireEvent.press(await screen.findByText('Loading failed'));
  await screen.findByText('My Pain Shelf');
  expect(screen.queryByText('Loading failed')).toBeNull();

  const refresh = getAcademy({ aId: 'pain', gc: true });
  await act(async () => expect(await ask(dispatch, refresh)).toBe('failed'));
  screen.getByText('My Pain Shelf');
});
