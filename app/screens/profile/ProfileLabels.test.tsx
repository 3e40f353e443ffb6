/*
 * Checks how the page of sections recovers from failed requests, with the API mocked. One test
 * fails the labels and retries them; the other fails the profile while an older request is still
 * open.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { getProfile } from '../../state/profile/actions';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import ProfileLabels from './ProfileLabels';

jest.mock('../../services/api');

test('sections that could not be loaded are offered again', async () => {
  await translationsReady;
  jest.mocked(api.getAchievementLabel).mockRejectedValueOnce(new Error('offline'));
  // The profile is preset as loaded, so the failure on screen can come from the labels alone.
  renderScreen(<ProfileLabels />, { profile: { loadedProfile: true } });
  await act(settle);
  jest.mocked(api.getAchievementLabel).mockResolvedValue({ Education: { en: 'Education', zh: '教育' } });
  fireEvent.press(screen.getByText('Loading failed'));
  await act(settle);
  screen.getByText('Education');
});

test('the profile counts as lost once its newest request has failed, whoever sent it, and not before', async () => {
  await translationsReady;
  // This promise never settles, so the first request can neither load the profile nor fail it.
  const request = jest.mocked(api.getProfileAndCompleteness).mockReturnValue(new Promise(() => undefined));
  const store = renderScreen(<ProfileLabels />);
  await act(settle);
  let fail = () => undefined as void;
  // A promise runs its executor at once, so `fail` already rejects this promise before the
  // dispatch below.
  request.mockReturnValue(new Promise((_, reject) => (fail = () => reject(new Error('offline')))));
  await act(async () => store.dispatch(getProfile()));
  expect(screen.queryByText('Loading failed')).toBeNull();
  await act(async () => fail());
  screen.getByText('Loading failed');
});
