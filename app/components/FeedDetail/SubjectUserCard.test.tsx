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

test.each([
  ['could not be followed is not, and the member hears of it', new Error('offline'), 'Follow', 0],
  ['is followed counts among the own numbers', undefined, 'Following', 1],
])('whoever %s', async (_what, failure, button, counted) => {
  jest.clearAllMocks();
  jest.mocked(api.getProfile).mockResolvedValue({ UserId: 'expert' } as UserProfile);
  jest.mocked(api.getSummary).mockResolvedValue({ FriendNum: 0 } as never);
  jest.mocked(api.follow).mockImplementation(async () => {
    if (failure) throw failure;
  });
  session.auth.token = 'token';
  renderScreen(<SubjectUserCard memberId="expert" language={Language.EN} myUserId="me" />);
  await act(settle);
  fireEvent.press(screen.getByText('Follow'));
  await act(settle);
  screen.getByText(button);
  expect(jest.mocked(showError).mock.calls).toEqual(failure ? [[failure]] : []);
  expect(api.getSummary).toHaveBeenCalledTimes(counted);
});
