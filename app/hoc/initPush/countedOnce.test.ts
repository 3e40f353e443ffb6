import { api } from '../../services/api';
import { session } from '../../services/session';
import { chatActions } from '../../state/messages/actions';
import { getSummary } from '../../state/connection/actions';
import type { AppStore } from '../../state/store';
import { settle, signedInStore } from '../../state/testStore';
import { showError } from '../../utils/rootToast';
import { processMessage } from './messages';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');
jest.mock('../../navigations/navigation');

const server = jest.mocked(api);

/** The server's word of a new message from a colleague. */
const told = (SessionId: string, at: number) => {
  const Message = { _id: `m${at}`, SessionId, createdAt: at };
  return { SessionId, Message, Session: { SessionId, NewMessageCounts: 1, last: Message } };
};

beforeEach(() => {
  jest.resetAllMocks();
  session.auth.currentGroupId = 'g1';
});

function openStore() {
  const store = signedInStore();
  return {
    store,
    async push(SessionId: string, ...times: number[]) {
      for (const at of times) {
        const message = { Type: 'NewChatMessage', GroupId: 'g1', ...told(SessionId, at) };
        processMessage(store as unknown as AppStore, JSON.stringify(message));
      }
      await settle();
      const { messages, notification } = store.getState();
      const rows = messages.sessions.map(({ SessionId: id, NewMessageCounts }) => `${id} ${NewMessageCounts}`);
      return [notification.messageCount, ...rows];
    },
  };
}

test('a colleague’s message counts once, however often and in whatever order the pushes come', async () => {
  const { push } = openStore();
  expect(await push('a', 2, 1, 2, 1)).toEqual([2, 'a 2']);
});

test('what was read in the open room does not count when its pushes come after the room was left', async () => {
  const { store, push } = openStore();
  server.enterSessionById.mockResolvedValue({ SessionId: 'a', LatestMessages: [told('a', 1).Message] });
  store.dispatch(chatActions.enterSession(['a']));
  await settle();
  for (const at of [2, 3]) {
    store.dispatch(chatActions.receiveMessgae(told('a', at)));
    store.dispatch(chatActions.updateActiveSession(told('a', at)));
  }
  store.dispatch(chatActions.cleanMessage(['a']));
  expect(await push('a', 1, 2, 3)).toEqual([0, 'a 0']);
  expect(await push('a', 4)).toEqual([1, 'a 1']);
});

test('nobody is told that something failed which a push had asked for', async () => {
  const { store, push } = openStore();
  server.getRecentContacts.mockRejectedValue(new Error('no answer'));
  server.getSummary.mockRejectedValue(new Error('no answer'));
  await push('a', 1);
  processMessage(store as unknown as AppStore, '{"Type":"FriendRequestAccepted","GroupId":"g1"}');
  await settle();
  expect([server.getRecentContacts, server.getSummary].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(showError).not.toHaveBeenCalled();
  store.dispatch(getSummary());
  await settle();
  expect(showError).toHaveBeenCalledTimes(1);
});
