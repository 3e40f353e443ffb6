import { act, fireEvent, screen } from '@testing-library/react-native';
import MoreHotTopicsList from '../feeds/MoreHotTopicsList';
import { api } from '../../services/api';
import { session } from '../../services/session';
import { translationsReady } from '../../services/translations';
import { FollowType } from '../../state/connection/connectionEnums';
import { renderScreen } from '../../state/renderScreen';
import { settle } from '../../state/testStore';
import { FollowsFetch } from '../../components/Connection/FollowsFetch';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');
beforeAll(async () => {
  session.auth.token = 'token';
  await translationsReady;
});

test.each([
  [
    'a follower',
    () => jest.mocked(api.getFollowers).mockResolvedValue([{ Id: 'cao', FollowedByMe: false }] as never),
    () => api.follow,
    <FollowsFetch key="people" mId="lin" followType={FollowType.GetFollowers} />,
  ],
  [
    'a topic',
    () => jest.mocked(api.getHotTag).mockResolvedValue({ Tags: [{ TagId: 'pain', Following: false }] } as never),
    () => api.followTag,
    <MoreHotTopicsList key="topics" />,
  ],
])('%s shows as followed at once, and no longer if that got lost', async (_what, hold, follow, list) => {
  hold();
  let lose: (error: Error) => void = () => {};
  jest.mocked(follow()).mockReturnValue(new Promise((_, reject) => (lose = reject)) as never);
  const store = renderScreen(list, { connection: { summary: { FolloweeNum: 7 } } });
  const followed = () => store.getState().connection.summary.FolloweeNum;
  fireEvent.press(await screen.findByText('Follow'));
  expect([screen.queryByText('Following') !== null, followed()]).toEqual([true, 8]);
  await act(async () => {
    lose(new Error('lost'));
    await settle();
  });
  expect([screen.queryByText('Follow') !== null, followed()]).toEqual([true, 7]);
});
