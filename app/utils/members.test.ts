import { getChangeHotTagsInfo } from './hotTags';
import { mapListForSyncData, shuffle } from './lists';
import { getLocalUser, getUser, isKolUser } from './members';

test('only the first label makes an expert', () => {
  const expert = { Type: 'Expert', IconFileName: 'expert.png' };
  expect(isKolUser([expert])).toEqual({ isKOL: true, IconFileName: 'expert.png' });
  expect(isKolUser([{ Type: 'Default', IconFileName: 'x.png' }, expert])).toEqual({ isKOL: false, IconFileName: '' });
});

test('the two sides of a chat', () => {
  const participants = [{ uid: 'me', role: 'Doctor' }, { avatar: 'you' }];
  expect(getUser(participants, 'me')).toBe(participants[1]);
  expect(getLocalUser({ participants, user: { userId: 'me' } })).toEqual({ ...participants[0], _id: 'me' });
  expect(getLocalUser({ participants, user: { userId: 'you' } })).toEqual({ avatar: 'you', _id: 'you' });
  expect(getLocalUser({ participants, user: { userId: 'other' } })).toEqual({ _id: 'other' });
});

test('followed and unfollowed tags', () => {
  const before = [{ TagId: 'a', isFollow: true }, { TagId: 'b' }, { TagId: 'c', isFollow: true }];
  const after = [
    { TagId: 'a', isFollow: false },
    { TagId: 'b', isFollow: true },
    { TagId: 'c', isFollow: true },
  ];
  expect(getChangeHotTagsInfo(before, after)).toEqual({ followTagIds: ['b'], unFollowTagIds: ['a'] });
  expect(getChangeHotTagsInfo(before, after.slice(1))).toEqual({});
});

test('lists', () => {
  const list = [
    { id: 1, liked: false },
    { id: 2, liked: false },
  ];
  expect(mapListForSyncData(list, 'id', 2, { liked: true })).toEqual([list[0], { id: 2, liked: true }]);
  expect(mapListForSyncData(undefined as typeof list | undefined, 'id', 2, {})).toBeUndefined();
  const numbers = Array.from({ length: 50 }, (_, at) => at);
  const shuffled = shuffle([...numbers]);
  expect(shuffled).not.toEqual(numbers);
  expect([...shuffled].sort((a, b) => a - b)).toEqual(numbers);
});
