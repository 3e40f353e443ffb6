/*
 * Checks that accepting applications raises the number of members at once and that failures take
 * it back. Both pages are rendered on one store: one shows the group with its count, the other has
 * the buttons.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { failChange } from '../../services/api/operations';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import GroupDetail from './GroupDetail/GroupDetail';
import ManageGroupMembers from './ManageGroupMembers';

jest.mock('../../services/api');
beforeAll(() => translationsReady);

test('two acceptances that fail leave the number of members as it was', async () => {
  session.auth.token = 'token';
  const Petitions = ['one', 'two'].map((kqvId) => ({ kqvId, Status: 'Pending' as const }));
  jest.mocked(api.getAssociationMemberApplications).mockResolvedValue({ Total: 2, Petitions });
  jest.mocked(api.getGroup).mockResolvedValue({ kqvId: 'network', CanDoList: { Maintain: true }, CountMembers: 7 });
  // Each approval waits on a resolver kept here, so both are open together and the test decides
  // when each one fails.
  const refusals: (() => void)[] = [];
  jest.mocked(api.approveAssociationMemberApplication).mockImplementation(async () => {
    await new Promise<void>((resolve) => refusals.push(resolve));
    return failChange(new Error('lost'));
  });
  const store = renderScreen(
    <>
      <GroupDetail gId="network" />
      <ManageGroupMembers gId="network" />
    </>,
  );
  await act(settle);
  for (const button of screen.getAllByTestId('application_accept')) fireEvent.press(button);
  const members = () => store.getState().group.pages.network.groupDetail.CountMembers;
  // Neither request has been answered yet: 7 and the two acceptances make 9.
  expect(members()).toBe(9);
  // One at a time, so the count goes from 9 by way of 8 to 7. If each failure put back the number
  // it had seen before, the second would restore 8.
  for (const refuse of refusals) {
    await act(async () => {
      refuse();
      await settle();
    });
  }
  expect(members()).toBe(7);
});
