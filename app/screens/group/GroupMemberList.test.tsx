/*
 * Checks how the member list deals with lost and late answers. The mocked api hands out its queued
 * answers in the order of the calls, so each test relies on exactly which requests the page makes
 * and when.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import GroupMemberList from './GroupMemberList';

jest.mock('../../services/api');
beforeAll(() => translationsReady);

const lin = { UserId: 'lin', DisplayName: { en: 'Lin Yue', zh: '林悦' } };
const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search for members'), text);

test('a refresh that gets lost keeps the members, unless others were being searched for', async () => {
  // In turn: the first load, a refresh that fails, a search that is never answered, and a refresh
  // that fails during that search.
  jest
    .mocked(api.getAssociationMembers)
    .mockResolvedValueOnce({ Members: [lin], Total: 1 } as never)
    .mockRejectedValueOnce(new Error('Network Error'))
    .mockReturnValueOnce(new Promise(() => undefined))
    .mockRejectedValueOnce(new Error('Network Error'));
  renderScreen(<GroupMemberList gid="network" />);
  await screen.findByLabelText('Delete Lin Yue');
  const refresh = () => act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await refresh();
  expect(api.getAssociationMembers).toHaveBeenCalledTimes(2);
  // `getByLabelText` throws when nothing matches, so this line is itself the check that the member
  // is still there.
  screen.getByLabelText('Delete Lin Yue');

  search('wang');
  await waitFor(() => expect(api.getAssociationMembers).toHaveBeenCalledTimes(3));
  await refresh();
  expect(screen.queryByLabelText('Delete Lin Yue')).toBeNull();
});

test('the number of members is that of the newest search, also when an earlier one is answered last', async () => {
  // Keeps the resolver of the first load, so that the test can answer it after the search.
  let answer: (page: object) => void;
  jest
    .mocked(api.getAssociationMembers)
    .mockReturnValueOnce(new Promise<never>((resolve) => (answer = resolve as typeof answer)))
    .mockResolvedValueOnce({ Members: [lin], Total: 1 } as never);
  renderScreen(<GroupMemberList gid="network" />);
  search('lin');
  await screen.findByText('Members (1)');
  // The first load now reports 40, after the search has reported 1. The title has to stay at 1.
  await act(async () => answer({ Members: [lin], Total: 40 }));
  screen.getByText('Members (1)');
});
