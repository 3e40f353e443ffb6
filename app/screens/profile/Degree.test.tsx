/*
 * Checks how other degrees, kept in two languages, are edited and saved through the page. Each
 * test goes through save, which renders the page, types, presses the right button of the
 * navigation bar and returns what the store then holds. The API mock shows separately what was
 * sent.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import Degree from './Degree';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');

const OtherDegrees = { en: 'MPH', zh: '公共卫生硕士' };

/**
 * The texts are typed one after another, each in its own act, so the page renders in between. ['',
 * 'DrPH'] thus empties the field before filling it again, and zh has to survive the empty moment.
 */
async function save(texts: string[], currentProfile = { OtherDegrees }) {
  jest.mocked(api.getUSAMainDegrees).mockResolvedValue([]);
  jest.mocked(api.getProfileAndCompleteness).mockResolvedValue({ OtherDegrees } as never);
  const store = renderScreen(<Degree />, { profile: { currentProfile } });
  for (const text of texts) await act(async () => fireEvent.changeText(screen.getByTestId('degree_others'), text));
  await act(async () => void fireEvent.press(screen.getByTestId('nav_bar_right_btn')));
  await act(settle);
  return store.getState().profile.currentProfile.OtherDegrees;
}

beforeAll(() => translationsReady);
beforeEach(() => jest.clearAllMocks());

test.each([
  ['corrected in one language stay in the other', ['', 'DrPH'], { ...OtherDegrees, en: 'DrPH' }],
  ['emptied in one language are gone in both', [''], { en: '', zh: '' }],
])('other degrees that are %s', async (_what, texts, sent) => {
  expect(await save(texts)).toEqual(sent);
  expect(api.setMyDegrees).toHaveBeenCalledWith({ MainDegree: undefined, OtherDegrees: sent });
});

// The profile in the store starts empty here, so the zh text can only come from the mocked
// getProfileAndCompleteness.
test('other degrees are kept in the other language, also when it was not read before', async () => {
  expect(await save(['DrPH'], {} as never)).toEqual({ ...OtherDegrees, en: 'DrPH' });
});

test('degrees that could not be saved do not show as saved, and can be sent again', async () => {
  jest.mocked(api.setMyDegrees).mockRejectedValueOnce(new Error('lost'));
  expect(await save(['DrPH'])).toEqual(OtherDegrees);
  expect(screen.getByTestId('nav_bar_right_btn')).toBeEnabled();
});
