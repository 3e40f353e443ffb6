import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { CREATE_PERSONAL_FEED } from '../feeds/actions';
import { GET_FRIEND_AND_CHAT_NUMBER } from '../notifications/actions';
import { action } from '../requests';
import { settle, signedInStore } from '../testStore';
import {
  accept,
  acceptRequestNote,
  GET_ACTIVITY,
  GET_REQUEST,
  GET_SUMMARY,
  getFollowees,
  getFollowers,
  getFollowRequest,
  ignore,
  search,
} from './actions';

jest.mock('../../services/api');

test('a refused accept takes everything back, one that is agreed to counts once, an ignored one is no friend', async () => {
  const store = signedInStore();
  const rows = ['a', 'b', 'c'].map((RequestId) => ({ RequestId, Id: RequestId, UserId: '', MemberId: '' }));
  store.dispatch(action(GET_REQUEST.SUCCESS, { rows, skip: 0, isLast: true, total: 3 }));
  store.dispatch(
    action(GET_SUMMARY.SUCCESS, { data: { FriendNum: 7, FollowerNum: 0, FolloweeNum: 0, FeedItemNum: 0 } }),
  );
  store.dispatch(action(GET_FRIEND_AND_CHAT_NUMBER.SUCCESS, { FriendRequestNumber: 3, NewChatNumber: 0 }));
  const shown = () => {
    const { connection, notification } = store.getState();
    const ids = connection.requestList.map(({ RequestId }) => RequestId).join('');
    return [ids, connection.totalRequest, connection.summary.FriendNum, notification.friendRequestCount];
  };

  jest.mocked(api.accept).mockRejectedValueOnce(new Error('no')).mockResolvedValue();
  store.dispatch(accept('b'));
  store.dispatch(accept('c'));
  store.dispatch(accept('c'));
  expect(shown()).toEqual(['a', 1, 9, 3]);
  await settle();
  expect(shown()).toEqual(['ab', 2, 8, 2]);

  jest.mocked(api.ignore).mockResolvedValue();
  store.dispatch(ignore('a'));
  await settle();
  expect(shown()).toEqual(['b', 1, 8, 1]);
});

test('a request that was accepted on the page of its member counts like one of the list, but not as a press there', async () => {
  const onEvent = jest.spyOn(analytics, 'onEvent').mockReturnValue();
  const store = signedInStore();
  const rows = ['list', 'page'].map((RequestId) => ({ RequestId, Id: RequestId, UserId: '', MemberId: '' }));
  store.dispatch(action(GET_REQUEST.SUCCESS, { rows, skip: 0, isLast: true, total: 2 }));
  store.dispatch(action(GET_FRIEND_AND_CHAT_NUMBER.SUCCESS, { FriendRequestNumber: 2, NewChatNumber: 0 }));
  jest.mocked(api.accept).mockResolvedValue();
  store.dispatch(accept('list'));
  store.dispatch(acceptRequestNote('page'));
  await settle();
  const { connection, notification } = store.getState();
  expect(connection).toMatchObject({ requestList: [], totalRequest: 0, friendNum: 2, accepted: ['page', 'list'] });
  expect(notification.friendRequestCount).toBe(0);
  expect(onEvent.mock.calls).toEqual([['num_tap_accept_friend']]);
});

test('people are found by a text, also among followers', async () => {
  const store = signedInStore();
  const people = (name: string) => [{ Id: name, MemberId: name, UserId: name }];
  jest.mocked(api.searchConnection).mockResolvedValue(people('found'));
  jest.mocked(api.getFollowers).mockResolvedValue(people('follower') as never);
  jest.mocked(api.getFollowees).mockResolvedValue(people('followee') as never);
  jest.mocked(api.getFollowSuggests).mockResolvedValue(people('suggested'));
  for (const request of [
    search({ st: 'chen', skip: 0 }),
    getFollowers('chen'),
    getFollowees('chen'),
    getFollowRequest(),
  ])
    store.dispatch(request);
  await settle();
  const { searchList, followerList, followeeList, suggests } = store.getState().connection;
  expect([searchList, followerList, followeeList, suggests]).toEqual(
    ['found', 'follower', 'followee', 'suggested'].map(people),
  );

  // Without a text nobody is found, and nobody is asked.
  store.dispatch(search({ st: '', skip: 0 }));
  await settle();
  expect(store.getState().connection.searchList).toEqual([]);
  expect(api.searchConnection).toHaveBeenCalledTimes(1);
});

test('an own post that was read before it was known to have arrived is listed once', () => {
  const store = signedInStore();
  const item = { FeedItemId: 'post' };
  store.dispatch(action(GET_ACTIVITY.SUCCESS, { rows: [item], skip: 0, isLast: true }));
  store.dispatch(action(CREATE_PERSONAL_FEED.SUCCESS, { item }));
  expect(store.getState().connection.activityList).toEqual([item]);
});
