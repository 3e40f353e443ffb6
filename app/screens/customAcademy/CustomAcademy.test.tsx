/*
 * Renders the academy page with a mocked api and checks what stays on screen when requests fail.
 * One test takes the page through a failed, a good and again a failed read; the other loses the
 * answer to a subscription. Both wait for the translations first, because they find things by
 * their English texts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { RequestError } from '../../services/api/http';
import { failChange } from '../../services/api/operations';
import { session } from '../../services/session';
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
  // The answers are used up in this order: the opening read fails, the tap on "Loading failed"
  // succeeds, and the refresh below fails again.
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

  // Dispatched directly instead of by pulling the page down, so that its outcome can be checked
  // before looking at the screen.
  const refresh = getAcademy({ aId: 'pain', gc: true });
  await act(async () => expect(await ask(dispatch, refresh)).toBe('failed'));
  screen.getByText('My Pain Shelf');
});

test('a subscription whose answer got lost shows all the same', async () => {
  await translationsReady;
  const Subscription = { TagId: 'pain', Enabled: true };
  jest.mocked(api.getAcademy).mockResolvedValue({ kqvId: 'pain', Subscription });
  // The opening read finds no subscription, while later reads list 'pain', as if the server had
  // carried out the change whose answer failed.
  jest.mocked(api.getMySubscription).mockResolvedValueOnce([]).mockResolvedValue(['pain']);
  jest.mocked(api.subscribe).mockImplementation(async () => failChange(new RequestError('Network Error')));
  session.auth.token = 'token';
  renderScreen(<CustomAcademy aId="pain" />, { settings: { isConnected: true } });
  fireEvent.press(await screen.findByTestId('subscribe_btn'));
  await screen.findByText('Subscribed');
});
