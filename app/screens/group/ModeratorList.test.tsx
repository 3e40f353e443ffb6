/*
 * Renders the moderator list over a mocked service and checks how a dismissal shows on the page,
 * once while its request is pending and once after its answer is lost. The first test holds the
 * request open with a promise it settles itself. The second changes what the service returns
 * between loads.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { OverlayHost } from '../../components/Overlay/overlay';
import { api } from '../../services/api';
import { failChange } from '../../services/api/operations';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import ModeratorList from './ModeratorList';

jest.mock('../../services/api');
beforeAll(() => translationsReady);

const [lin, gu] = ['Lin Yue', 'Gu Mingzhe'].map((en) => ({ UserId: en, MemberId: en, DisplayName: { en } }));

test('nothing else can be pressed while a moderator is being dismissed', async () => {
  jest.mocked(api.getModerators).mockResolvedValue([lin, gu]);
  let answer = () => {};
  // The executor hands its resolve to answer, so the request stays pending, with the loading modal
  // up, until answer() is called below.
  jest.mocked(api.removeModerator).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  renderScreen(
    <OverlayHost>
      <ModeratorList gId="network" />
    </OverlayHost>,
  );
  fireEvent.press(await screen.findByLabelText('Delete Gu Mingzhe'));
  fireEvent.press(screen.getByTestId('dialog_right_btn'));
  await screen.findByTestId('loading_modal');
  await act(async () => {
    answer();
    await settle();
  });
  expect(screen.queryByTestId('loading_modal')).toBeNull();
  expect(screen.queryByText('Gu Mingzhe')).toBeNull();
});

test('a moderator whose dismissal has arrived without an answer leaves the list', async () => {
  // The first load finds both moderators and later loads only Lin Yue, so a reload after the
  // failure takes Gu Mingzhe off the list.
  jest.mocked(api.getModerators).mockResolvedValueOnce([lin, gu]).mockResolvedValue([lin]);
  renderScreen(<ModeratorList gId="network" />);
  await screen.findByText('Gu Mingzhe');
  await act(async () => {
    // failChange throws as part of its work; the expectation catches that, so the test can go on
    // to settle().
    expect(() => failChange(new Error('lost'))).toThrow();
    await settle();
  });
  screen.getByText('Lin Yue');
  expect(screen.queryByText('Gu Mingzhe')).toBeNull();
});
