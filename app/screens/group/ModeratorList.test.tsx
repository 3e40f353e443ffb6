import { act, screen } from '@testing-library/react-native';
import { api } from '../../services/api';
import { failChange } from '../../services/api/operations';
import { translationsReady } from '../../services/translations';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import ModeratorList from './ModeratorList';

jest.mock('../../services/api');
beforeAll(() => translationsReady);

test('a moderator whose dismissal has arrived without an answer leaves the list', async () => {
  const [lin, gu] = ['Lin Yue', 'Gu Mingzhe'].map((en) => ({ UserId: en, MemberId: en, DisplayName: { en } }));
  jest.mocked(api.getModerators).mockResolvedValueOnce([lin, gu]).mockResolvedValue([lin]);
  renderScreen(<ModeratorList gId="network" />);
  await screen.findByText('Gu Mingzhe');
  await act(async () => {
    expect(() => failChange(new Error('lost'))).toThrow();
    await settle();
  });
  screen.getByText('Lin Yue');
  expect(screen.queryByText('Gu Mingzhe')).toBeNull();
});
