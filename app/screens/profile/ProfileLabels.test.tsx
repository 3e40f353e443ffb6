import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import ProfileLabels from './ProfileLabels';

jest.mock('../../services/api');

test('sections that could not be loaded are offered again', async () => {
  await translationsReady;
  jest.mocked(api.getAchievementLabel).mockRejectedValueOnce(new Error('offline'));
  renderScreen(<ProfileLabels />, { profile: { loadedProfile: true } });
  await act(settle);
  jest.mocked(api.getAchievementLabel).mockResolvedValue({ Education: { en: 'Education', zh: '教育' } });
  fireEvent.press(screen.getByText('Loading failed'));
  await act(settle);
  screen.getByText('Education');
});
