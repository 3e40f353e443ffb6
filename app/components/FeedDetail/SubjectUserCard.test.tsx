import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { Language } from '../../services/constants/locale';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import type { UserProfile } from '../../state/profile/userProfile';
import { showError } from '../../utils/rootToast';
import { SubjectUserCard } from './SubjectUserCard';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');
beforeAll(() => translationsReady);

test('whoever could not be followed is not, and the member hears of it', async () => {
  jest.mocked(api.getProfile).mockResolvedValue({ UserId: 'expert' } as UserProfile);
  jest.mocked(api.follow).mockRejectedValue(new Error('offline'));
  session.auth.token = 'token';
  renderScreen(<SubjectUserCard memberId="expert" language={Language.EN} myUserId="me" />);
  await act(settle);
  fireEvent.press(screen.getByText('Follow'));
  await act(settle);
  screen.getByText('Follow');
  expect(showError).toHaveBeenCalledWith(new Error('offline'));
});
