import { api } from '..';
import { session } from '../../session';
import { inChats, withFriends } from './sharing';

jest.mock('..');

test('something is shared with friends once the member has sent it into the chat with each of them', async () => {
  session.auth.currentUserId = 'lin';
  const post = { _id: 'm1', MessageType: 'Post', entityId: 'post', createdAt: 5 } as const;
  const chen = { uid: 'chen', mid: 'chen' };
  jest.mocked(api.getSessions).mockResolvedValue({
    Sessions: [
      { SessionId: 'group', direct: false, users: [chen, { uid: 'gu', mid: 'gu' }] },
      { SessionId: 'chen', direct: true, users: [chen] },
    ],
  });
  jest
    .mocked(api.getMessages)
    .mockImplementation(async ({ sId }) => [{ ...post, user: { _id: sId === 'from li' ? 'li' : 'lin' } }]);
  const shared = { FeedItemId: 'post' };
  const isWith = (...MemberIds: string[]) => withFriends({ ...shared, MemberIds }, 1);
  expect([await isWith('chen'), await isWith('gu'), await isWith('chen', 'gu')]).toEqual([true, false, false]);
  expect(await inChats({ ...shared, SessionIds: ['from li'] }, 1)).toBe(false);
});
