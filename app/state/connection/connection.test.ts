import { api } from '../../services/api';
import { CREATE_PERSONAL_FEED } from '../feeds/actions';
import { GET_FRIEND_AND_CHAT_NUMBER } from '../notifications/actions';
import { action } from '../requests';
import { settle, signedInStore } from '../testStore';
import { accept, GET_ACTIVITY, GET_REQUEST, GET_SUMMARY, ignore } from './actions';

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

test('an own post that was read before it was known to have arrived is listed once', () => {
  const store = signedInStore();
  const item = { FeedItemId: 'post' };
  store.dispatch(action(GET_ACTIVITY.SUCCESS, { rows: [item], skip: 0, isLast: true }));
  store.dispatch(action(CREATE_PERSONAL_FEED.SUCCESS, { item }));
  expect(store.getState().connection.activityList).toEqual([item]);
});
