/*
 * Runs the whole page against a mocked api and checks which actions a member is offered. The sheet
 * and the confirm dialog are mocked too and draw nothing, so the tests take the callbacks out of
 * the last `show` call and run them by hand.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ActionSheet } from '../../../components/ActionSheet/ActionSheet';
import { ShowConfirmDialog } from '../../../components/ConfirmDialog/ShowConfirmDialog';
import { api } from '../../../services/api';
import { translationsReady } from '../../../services/translations';
import { renderScreen } from '../../../state/renderScreen';
import { settle } from '../../../state/testStore';
import OpportunityDetail from './OpportunityDetail';

jest.mock('../../../services/api');
jest.mock('../../../components/ActionSheet/ActionSheet', () => ({ ActionSheet: { show: jest.fn() } }));
jest.mock('../../../components/ConfirmDialog/ShowConfirmDialog', () => ({ ShowConfirmDialog: { show: jest.fn() } }));
// Returns the promise, so Jest waits for the translations before a test looks for words on the
// screen.
beforeAll(() => translationsReady);

test('whoever took an opportunity back can delete it from its page, and nobody else', async () => {
  const draft = { kqvId: 'talk', Status: 'Draft' as const };
  jest.mocked(api.getOpportunityDetails).mockResolvedValueOnce(draft);
  renderScreen(<OpportunityDetail oId="talk" />);
  await screen.findByText('Recycled');
  expect(screen.queryByLabelText('More')).toBeNull();
  // Takes the first page away, so that the queries below can only find the second one.
  screen.unmount();

  jest.mocked(api.getOpportunityDetails).mockResolvedValueOnce({ ...draft, IAmRep: true, CanDelete: true });
  renderScreen(<OpportunityDetail oId="talk" />);
  fireEvent.press(await screen.findByLabelText('More'));
  // The sheet has Delete as its single choice, so the first callback is the one that asks for
  // confirmation.
  jest.mocked(ActionSheet.show).mock.lastCall?.[0].selectionCallbacks?.[0]?.();
  await act(async () => void jest.mocked(ShowConfirmDialog.show).mock.lastCall?.[0].onRightPress?.());
  expect(api.closeOpportunity).toHaveBeenCalledWith({ OpportunityId: 'talk' });
});

test('an opportunity that could not be taken back is still a published one, also while the line is broken', async () => {
  const lost = new Error('lost');
  // Only the first read succeeds. Every later one fails, so the page cannot get the old flags from
  // a new read and has to put them back itself.
  jest
    .mocked(api.getOpportunityDetails)
    .mockResolvedValueOnce({ kqvId: 'talk', Status: 'Active', IAmRep: true, CanRecycle: true })
    .mockRejectedValue(lost);
  jest.mocked(api.recycleOpportunity).mockRejectedValueOnce(lost);
  renderScreen(<OpportunityDetail oId="talk" />);
  fireEvent.press(await screen.findByText('Recycle'));
  await act(async () => void jest.mocked(ShowConfirmDialog.show).mock.lastCall?.[0].onRightPress?.());
  await act(settle);
  screen.getByText('Recycle');
  expect(screen.queryByText('Edit')).toBeNull();
});
