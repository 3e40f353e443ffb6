import { waitFor } from '@testing-library/react-native';
import { api } from '../../services/api';
import { setAppBadge } from '../../platform/appBadge';
import { otherWindows } from '../../platform/otherWindows';
import { CURRENT_USER } from '../accounts/actions';
import type { LoginResult } from '../accounts/loginResult';
import { action } from '../requests';
import { addMessageNumber, getFriendAndChatNumber } from '../notifications/actions';
import { settle, signedInStore } from '../testStore';
import { chatActions } from './actions';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');
jest.mock('../../platform/appBadge', () => ({ setAppBadge: jest.fn() }));

const server = jest.mocked(api);
const NONE = { FriendRequestNumber: 0, NotViewedFriendRequestNumber: 0 };

/** Nine unread messages, of which the list of chats knows those of its first page. */
async function storeWithNine() {
  const store = signedInStore({
    notification: { messageCount: 9 },
    messages: {
      sessions: [
        { SessionId: 'a', NewMessageCounts: 2 },
        { SessionId: 'b', NewMessageCounts: 1 },
      ],
      sessionSkip: 10,
    },
  });
  store.dispatch(action(CURRENT_USER.SUCCESS, { user: { kqvId: 'me' } as LoginResult }));
  const after = async (...actions: Parameters<typeof store.dispatch>[0][]) => {
    actions.forEach(store.dispatch);
    await settle();
    const { messages, notification } = store.getState();
    return {
      total: notification.messageCount,
      rows: messages.sessions.map(({ SessionId, NewMessageCounts }) => `${SessionId}${NewMessageCounts}`).join(' '),
      muted: messages.sessions.filter(({ MutedUsersById }) => MutedUsersById?.me).map(({ SessionId }) => SessionId),
    };
  };
  return after;
}

beforeEach(() => {
  jest.clearAllMocks();
  server.enterSessionById.mockImplementation(async ({ SessionId: [SessionId] }) => ({
    SessionId,
    // The server knows of more than the row of "b", and of a chat on a later page.
    NewMessageNumberInSession: { a: 2, b: 4, later: 3 }[SessionId],
  }));
});

test('a chat that is read or deleted takes its messages out of the total, the list and the badge alike', async () => {
  const after = await storeWithNine();
  expect(await after(chatActions.enterSession(['b']))).toMatchObject({ total: 5, rows: 'a2 b0' });
  // What came to the open room while the line was down was never counted.
  expect(await after(chatActions.enterSession(['b']))).toMatchObject({ total: 5 });
  expect(await after(chatActions.cleanMessage(), chatActions.enterSession(['later']))).toMatchObject({ total: 2 });
  expect(await after(chatActions.clearHistory('a', 2))).toMatchObject({ total: 0, rows: 'b0' });
  expect(setAppBadge).toHaveBeenLastCalledWith(0);
});

test('what comes counts unless its room is in sight, where it is read before anybody asks for the numbers', async () => {
  const after = await storeWithNine();
  const event = { SessionId: 'a', Message: { _id: 'm1' }, Session: { SessionId: 'a', NewMessageCounts: 1 } };
  const [shown, told] = [chatActions.receiveMessgae(event), chatActions.updateActiveSession(event)];
  await after(chatActions.enterSession(['a']));
  expect(await after(shown, told)).toMatchObject({ total: 7, rows: 'a0 b1' });
  expect(server.clearNewMessageNumberInSession).not.toHaveBeenCalled();
  await after(getFriendAndChatNumber(), chatActions.showRoom(['a'], false));
  expect(server.clearNewMessageNumberInSession.mock.calls).toEqual([[{ sId: 'a' }]]);

  // Below another scene it counts, as the pushes have it, until the room is back.
  expect(await after(shown, told, addMessageNumber())).toMatchObject({ total: 8, rows: 'a1 b1' });
  await after(getFriendAndChatNumber(), chatActions.cleanMessage(['a']));
  expect(server.clearNewMessageNumberInSession).toHaveBeenCalledTimes(1);
  server.enterSessionById.mockResolvedValueOnce({ SessionId: 'a', NewMessageNumberInSession: 1 });
  expect(await after(chatActions.enterSession(['a']))).toMatchObject({ total: 7, rows: 'a0 b1' });
});

test('the server hears soon what was read in the open room, and once more if that got lost', async () => {
  const after = await storeWithNine();
  const event = { SessionId: 'a', Message: { _id: 'm1' }, Session: { SessionId: 'a', NewMessageCounts: 1 } };
  server.clearNewMessageNumberInSession.mockRejectedValueOnce(new Error('offline'));
  await after(chatActions.enterSession(['a']), chatActions.receiveMessgae(event));
  await after(chatActions.receiveMessgae(event));
  await waitFor(() => expect(server.clearNewMessageNumberInSession).toHaveBeenCalledTimes(1), { timeout: 3000 });
  await after(chatActions.showRoom(['a'], false));
  expect(server.clearNewMessageNumberInSession).toHaveBeenCalledTimes(2);
});

test('a slow chat that is left before it shows stays unread', async () => {
  const after = await storeWithNine();
  await after(chatActions.enterSession(['b']), chatActions.cleanMessage(['b']));
  // The server takes its four messages for read.
  server.getFriendAndChatNumber.mockResolvedValue({ ...NONE, NewChatNumber: 5 });
  server.getSessions.mockResolvedValue({ Sessions: [{ SessionId: 'b', NewMessageCounts: 0 }], Total: 1 });
  expect(await after(getFriendAndChatNumber())).toMatchObject({ total: 9, rows: 'b4' });
  server.enterSessionById.mockResolvedValueOnce({ SessionId: 'b', NewMessageNumberInSession: 0 });
  expect(await after(chatActions.enterSession(['b']))).toMatchObject({ total: 5, rows: 'b0' });
});

test('a chat is muted in the list at once, and not when the server refuses', async () => {
  const after = await storeWithNine();
  expect(await after(chatActions.muteSession('a'))).toMatchObject({ muted: ['a'], total: 9 });
  server.unmuteSession.mockRejectedValueOnce(new Error('refused'));
  expect(await after(chatActions.unmuteSession('a'))).toMatchObject({ muted: ['a'] });
});

test('other windows are told, and read again what they are told of', async () => {
  const tell = jest.spyOn(otherWindows, 'tell');
  let hear = () => {};
  jest.spyOn(otherWindows, 'onTold').mockImplementation((handle) => {
    hear = handle;
    return () => undefined;
  });
  const after = await storeWithNine();
  await after(chatActions.clearHistory('a', 2));
  expect(tell).toHaveBeenCalledTimes(1);

  server.getFriendAndChatNumber.mockResolvedValue({ ...NONE, NewChatNumber: 1 });
  server.getSessions.mockResolvedValue({ Sessions: [{ SessionId: 'b', NewMessageCounts: 1 }], Total: 1 });
  hear();
  await settle();
  expect(await after()).toMatchObject({ total: 1, rows: 'b1' });
  expect(tell).toHaveBeenCalledTimes(1);
});
