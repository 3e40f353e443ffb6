/*
 * Renders the `Me` screen against a mocked API and checks what it shows and how often it asks the
 * server. `showMe` fills the store, renders, and lets the pending work settle before a test looks
 * at the screen. The last test puts in a navigation context of its own, through which it can send
 * blur and focus to the screen.
 */
import { NavigationContext } from '@react-navigation/native';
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
  // The server answers with the number the store already holds. The first answer is therefore no
  // change and sets off no confirming request, which the count of one call further down relies on.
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
  // Forgets the recorded calls but not the answers that were set, so an answer given with
  // `mockResolvedValue` outlasts its test until another one replaces it.
  jest.clearAllMocks();
  session.auth.token = 'token';
});

test('new members see what their profile lacks, those who have applied only how much', async () => {
  await showMe(0);
  expect(screen.queryByTestId('complete_BaseInfo')).not.toBeNull();
  screen.unmount();
  // One application makes `Me` pass `dropMenuIsShow` as true: the percentage stays, and the rows
  // for the missing parts go.
  await showMe(1);
  expect(screen.queryByTestId('profile_percentage')).not.toBeNull();
  expect(screen.queryByTestId('complete_BaseInfo')).toBeNull();
});

test('the server confirms a number of applications that has changed', async () => {
  const store = await showMe(1);
  const asked = jest.mocked(api.getMySendApplicationNum);
  expect(asked).toHaveBeenCalledTimes(1);
  // Set before the action, so that the confirming request gets this answer. If it differed from
  // the number in the store by then, it would count as another change and bring a third call.
  asked.mockResolvedValue({ MySendApplicationNum: 2 });
  await act(async () => void store.dispatch(action(ADD_SEND_APPLICATION_NUM.REQUEST)));
  await act(settle);
  expect(asked).toHaveBeenCalledTimes(2);
});

test('numbers that got lost are no zeros, and are read again when the member comes back', async () => {
  const listeners: [event: string, listener: () => void][] = [];
  const scene = {
    isFocused: () => true,
    addListener: (...listener: (typeof listeners)[number]) => void listeners.push(listener),
  };
  // Calls just the listeners that were added for the event told, as a navigator would.
  const tell = (told: string) => listeners.forEach(([event, listener]) => event === told && listener());
  // Only the first request fails; the answers set further down serve the ones made on coming back.
  jest.mocked(api.getMySendApplicationNum).mockRejectedValueOnce(new Error('lost'));
  jest.mocked(api.getUserInstitutionsSummary).mockRejectedValueOnce(new Error('lost'));
  renderScreen(
    <NavigationContext.Provider value={scene as never}>
      <Me />
    </NavigationContext.Provider>,
    { users: { userId: 'me' } },
  );
  await act(settle);
  const entries = () => ['applied', 'groupListPage'].map((entry) => Boolean(screen.queryByTestId(entry)));
  expect(entries()).toEqual([false, false]);
  // A number that is not known shows as two dashes, so the member does not take a lost answer for
  // a zero.
  expect(screen.getAllByText('--')).toHaveLength(4);

  jest.mocked(api.getMySendApplicationNum).mockResolvedValue({ MySendApplicationNum: 2 });
  jest.mocked(api.getUserInstitutionsSummary).mockResolvedValue({ InstitutionsSum: 1 });
  jest.mocked(api.getSummary).mockResolvedValue({ FeedItemNum: 5 } as never);
  jest.mocked(api.getInstitutionNewBellAlertsNumber).mockResolvedValue(7);
  // Leaving comes before returning, as in real navigation. The work has to settle afterwards,
  // because the alerts are requested only once the answer about the institutions is in the store.
  await act(async () => ['blur', 'focus'].forEach(tell));
  await act(settle);
  expect(entries()).toEqual([true, true]);
  expect(screen.queryByText('--')).toBeNull();
  // What waits for the institutions is asked for as soon as they are known.
  expect(screen.queryByText('7')).not.toBeNull();
});
