/*
 * Checks that the loading cover stays up while a chosen region is being saved, and that the row
 * shows the new country once the cover is gone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../../components/Overlay/overlay';
import { api } from '../../../services/api';
import { translationsReady } from '../../../services/translations';
import { renderScreen } from '../../../state/renderScreen';
import { settle } from '../../../state/testStore';
import { OtherRows } from './OtherRows';

jest.mock('../../../services/api');
const mockOpen = jest.fn();
// Jest lifts this call above the imports. The wrapping function reads mockOpen at the time of a
// call, when the constant has its value.
jest.mock('../../../navigations/navigation', () => ({
  openScene: (...given: unknown[]) => mockOpen(...given),
  popToScene: jest.fn(),
}));

test('the rows are covered as long as they do not show what was chosen', async () => {
  await translationsReady;
  // Replaced at once by the promise below, so the test decides when the server answers.
  let answer = () => {};
  jest.mocked(api.updateMyProfile).mockReturnValue(new Promise((resolve) => (answer = () => resolve(null))));
  renderScreen(
    <OverlayHost>
      <OtherRows />
    </OverlayHost>,
  );
  fireEvent.press(screen.getByTestId('base_info_region'));
  // The region row passes the scene's name first and its parameters second; calling the callback
  // stands in for the choice on that page.
  const [, { getFinalSelectedData }] = mockOpen.mock.lastCall;
  act(() => getFinalSelectedData({ Country: { en: 'Chile' }, State: {}, City: {} }));
  await screen.findByTestId('loading_modal');
  await act(async () => {
    answer();
    await settle();
  });
  expect(screen.queryByTestId('loading_modal')).toBeNull();
  screen.getByText('Chile');
});
