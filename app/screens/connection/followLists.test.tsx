import { act, fireEvent, screen } from '@testing-library/react-native';
import MoreHotTopicsList from '../feeds/MoreHotTopicsList';
import TagPageList from '../feeds/TagPageList';
import { api } from '../../services/api';
import { failChange } from '../../services/api/operations';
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

test('a row is as the server has it after two presses that got lost', async () => {
  jest.mocked(api.getFollowers).mockImplementation(async () => {
    await settle();
    return [{ Id: 'cao', FollowedByMe: false }] as never;
  });
  const losses: (() => void)[] = [];
  for (const change of [api.follow, api.unfollow]) {
    jest.mocked(change).mockImplementationOnce(async () => {
      await new Promise<void>((resolve) => losses.push(resolve));
      return failChange(new Error('lost'));
    });
  }
  renderScreen(<FollowsFetch mId="lin" followType={FollowType.GetFollowers} />);
  const now = jest.spyOn(performance, 'now');
  for (const [press, label] of ['Follow', 'Following'].entries()) {
    now.mockReturnValue(press * 5000);
    fireEvent.press(await screen.findByText(label));
  }
  for (const lose of losses) {
    await act(async () => {
      lose();
      await settle();
    });
  }
  await act(settle);
  expect(losses).toHaveLength(2);
  screen.getByText('Follow');
});

test('the page of a topic no longer says that it is followed once that got lost', async () => {
  const Tag = { kqvId: 'pain', Name: { en: 'Pain' } };
  jest.mocked(api.getTagDetails).mockResolvedValue({ Tag, FollowingTag: false } as never);
  jest.mocked(api.countRelevantDataByTagId).mockResolvedValue({} as never);
  let lose = () => {};
  jest.mocked(api.followTag).mockReturnValue(new Promise((_, reject) => (lose = () => reject(new Error('lost')))));
  renderScreen(<TagPageList TagId="pain" />);
  fireEvent.press(await screen.findByText('Follow'));
  await screen.findByText('Following');
  await act(async () => lose());
  await screen.findByText('Follow');
});
