import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { api } from '../../services/api';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import GroupMemberList from './GroupMemberList';

jest.mock('../../services/api');

test('a refresh that gets lost keeps the members, unless others were being searched for', async () => {
  await translationsReady;
  const lin = { UserId: 'lin', DisplayName: { en: 'Lin Yue', zh: '林悦' } };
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
  screen.getByLabelText('Delete Lin Yue');

  fireEvent.changeText(screen.getByPlaceholderText('Search for members'), 'wang');
  await waitFor(() => expect(api.getAssociationMembers).toHaveBeenCalledTimes(3));
  await refresh();
  expect(screen.queryByLabelText('Delete Lin Yue')).toBeNull();
});
