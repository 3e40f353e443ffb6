import { act, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { ADD_SEND_APPLICATION_NUM } from '../../state/opportunity/actions';
import { renderScreen } from '../../state/renderScreen';
import { action } from '../../state/requests';
import { settle } from '../../state/testStore';
import Me from './Me';

jest.mock('../../services/api');

const incomplete = { Total: 20, BaseInfo: 20, Certification: 0, JobExperience: 0, EducationExperience: 0 };
const showMe = async (applications: number) => {
  jest.mocked(api.getMySendApplicationNum).mockResolvedValue({ MySendApplicationNum: applications });
  const store = renderScreen(<Me />, {
    profile: { profileCompleteness: incomplete },
    opportunity: { mySendApplicationNum: applications },
  });
  await act(settle);
  return store;
};

beforeAll(() => translationsReady);
beforeEach(() => {
  jest.clearAllMocks();
  session.auth.token = 'token';
});

test('new members see what their profile lacks, those who have applied only how much', async () => {
  await showMe(0);
  expect(screen.queryByTestId('complete_BaseInfo')).not.toBeNull();
  screen.unmount();
  await showMe(1);
  expect(screen.queryByTestId('profile_percentage')).not.toBeNull();
  expect(screen.queryByTestId('complete_BaseInfo')).toBeNull();
});

test('the server confirms a number of applications that has changed', async () => {
  const store = await showMe(1);
  const asked = jest.mocked(api.getMySendApplicationNum);
  expect(asked).toHaveBeenCalledTimes(1);
  asked.mockResolvedValue({ MySendApplicationNum: 2 });
  await act(async () => void store.dispatch(action(ADD_SEND_APPLICATION_NUM.REQUEST)));
  await act(settle);
  expect(asked).toHaveBeenCalledTimes(2);
});
