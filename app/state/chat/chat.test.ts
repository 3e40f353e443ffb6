import { waitFor } from '@testing-library/react-native';
import { askYesOrNo } from '../../components/ConfirmDialog/askYesOrNo';
import { otherWindows } from '../../platform/otherWindows';
import { api } from '../../services/api';
import { chatActions } from '../messages/actions';
import { patientChatActions as care } from '../patientMessages/actions';
import type { CareChatSession } from '../patientMessages/careChat';
import { RequestError } from '../../services/api/http';
import { strings } from '../../services/translations';
import { showError } from '../../utils/rootToast';
import { ShownError } from '../../utils/shownError';
import { clearMemberData } from '../signOut';
import { settle } from '../testStore';
import type { ChatMessageRecord, ChatSession } from './chatRecords';
import { ids, later, message, messages, openStore, write } from './chatTestStore';

jest.mock('../../services/api');
jest.mock('../../utils/rootToast');
jest.mock('../../components/ConfirmDialog/askYesOrNo');
jest.mock('../../platform/sealedText', () => ({ sealText: async (text: string) => text }));

const server = jest.mocked(api);

beforeEach(async () => {
  jest.clearAllMocks();
  clearMemberData({ userId: 'me', isExpired: false });
  await settle();
  server.enterSessionById.mockImplementation(async ({ SessionId: [SessionId] }) => ({
    SessionId,
    LatestMessages: messages(40, 21, SessionId),
  }));
});

test('what belongs to another chat changes nothing in the open one', async () => {
  const { give } = openStore();
  const sent = later<never>();
  const page = later<ChatMessageRecord[]>();
  const entered = later<{ SessionId: string }>();
  server.createMessage.mockReturnValueOnce(sent.promise);
  server.getMessages.mockReturnValueOnce(page.promise);

  await give(chatActions.enterSession(['a']), ...write('a', 'hello'), chatActions.getMessages('a'));
  await give(chatActions.cleanMessage(['a']), chatActions.enterSession(['b']));
  sent.fail(new Error('offline'));
  page.keep(messages(20, 1, 'a'));
  const { messages: open } = await give();
  expect(open).toMatchObject({ currentSessionId: 'b', loadingMessages: false, loadEarlierMsg: true });
  expect(ids(open.messages)).toBe(ids(messages(40, 21, 'b')));

  // The room is left before its chat arrives.
  server.enterSessionById.mockReturnValueOnce(entered.promise);
  await give(chatActions.cleanMessage(), chatActions.enterSession(['c']), chatActions.cleanMessage(['c']));
  entered.keep({ SessionId: 'c' });
  expect((await give()).messages).toMatchObject({ currentSessionId: '', messages: [] });
});

test('each sending settles its own preview, and one that failed can be sent again without doubling it', async () => {
  const { give } = openStore();
  const first = later<never>();
  const second = later<{ Message: ChatMessageRecord }>();
  server.createMessage.mockReturnValueOnce(first.promise).mockReturnValueOnce(second.promise);
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'one'), ...write('a', 'two'));
  first.fail(new Error('offline'));
  second.keep({ Message: message('m42', 'a') });
  const { messages: open } = await give();
  expect(ids(open.messages.slice(0, 3))).toBe('m42 p-one m40');
  expect(open.messages[1]).toMatchObject({ failure: true, text: 'one' });

  // It had arrived: only the answer was lost.
  const arrived = message('m41', 'a', { text: 'one', user: { _id: 'me' } });
  server.getMessages.mockResolvedValueOnce([arrived, ...messages(40, 23, 'a')]);
  await give(...write('a', 'one', { resend: true }));
  expect(server.createMessage).toHaveBeenCalledTimes(2);
  expect(ids((await give()).messages.messages.slice(0, 3))).toBe('m42 m41 m40');
});

const picture = message('p43', 'a', { text: undefined, imagePath: 'knee.jpg', preView: true });
const voice = message('p44', 'a', { text: undefined, voice: 'cough.wav', preView: true });

test('what could not be sent waits in its own chat, also past the end of the application', async () => {
  const { give } = openStore();
  server.createMessage.mockRejectedValue(new Error('offline'));
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'lost answer'), ...write('a', 'still here', { at: 42 }));
  for (const file of [picture, voice]) await give(chatActions.preAddImage(file), chatActions.failImage(file));
  await give(chatActions.cleanMessage(['a']), chatActions.enterSession(['b']));
  expect(ids((await give()).messages.messages)).toBe(ids(messages(40, 21, 'b')));

  // The application starts anew. One of the two had arrived.
  const arrived = message('m41', 'a', { text: 'lost answer', user: { _id: 'me' } });
  server.enterSessionById.mockResolvedValue({ SessionId: 'a', LatestMessages: [arrived, ...messages(40, 22, 'a')] });
  for (const { give: giveAnew } of [{ give }, openStore()]) {
    const { messages: open } = await giveAnew(chatActions.cleanMessage(), chatActions.enterSession(['a']));
    expect(ids(open.messages.slice(0, 5))).toBe('p44 p43 p-still here m41 m40');
    expect(open.messages[2]).toMatchObject({ failure: true });
  }
});

test('a picture can go out together with its message, and who could join the chat is known', async () => {
  const { give } = openStore();
  const sending = { falureMsg: picture, preViewId: picture._id, form: new FormData() };
  const send = [chatActions.preAddImage(picture), chatActions.addImage(sending)];
  server.postImageMessage.mockRejectedValueOnce(new Error('offline'));
  await give(chatActions.enterSession(['a']));
  expect((await give(...send)).messages.messages[0]).toMatchObject({ _id: 'p43', failure: true });

  const Session = { SessionId: 'a', last: message('m43', 'a') };
  server.postImageMessage.mockResolvedValueOnce({ Message: message('m43', 'a', { image: 'knee.jpg' }), Session });
  server.getMembersToAdd.mockResolvedValueOnce([{ MemberId: 'chen' }]);
  const { messages: open } = await give(...send, chatActions.getMembersToAdd('a'));
  expect(open).toMatchObject({ unsent: [], sessions: [Session], members: [{ MemberId: 'chen' }] });
  expect(ids(open.messages.slice(0, 2))).toBe('m43 m40');

  // One that the server has already is only shown.
  const Message = message('m44', 'a', { image: 'hip.jpg' });
  await give(chatActions.addImage({ Message, preViewId: '' }, true));
  expect(ids((await give()).messages.messages.slice(0, 2))).toBe('m44 m43');
  expect(server.postImageMessage).toHaveBeenCalledTimes(2);
});

const mine = (id: string, text: string) => message(id, 'a', { text, user: { _id: 'me' } });
const latest = (...newest: ChatMessageRecord[]) => ({
  SessionId: 'a',
  LatestMessages: [...newest, ...messages(40, 22, 'a')],
});

test('a chat that opens shows once what is on its way, also when the answer to that gets lost', async () => {
  const { give } = openStore();
  const [first, second] = [later<{ Message: ChatMessageRecord }>(), later<never>()];
  server.createMessage.mockReturnValueOnce(first.promise).mockReturnValueOnce(second.promise);
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'one'), ...write('a', 'two'));
  server.enterSessionById.mockResolvedValueOnce(latest(mine('m42', 'two'), mine('m41', 'one')));
  const shown = async () => ids((await give()).messages.messages.slice(0, 3));
  await give(chatActions.cleanMessage(['a']), chatActions.enterSession(['a']));
  expect(await shown()).toBe('m42 m41 m40');
  first.keep({ Message: mine('m41', 'one') });
  second.fail(new Error('offline'));
  expect(await shown()).toBe('m42 m41 m40');
  expect(showError).not.toHaveBeenCalled();
});

test('a message keeps a row of its own when its answer tells that another one has passed for it', async () => {
  const { give } = openStore();
  const answer = later<{ Message: ChatMessageRecord }>();
  server.createMessage.mockRejectedValueOnce(new Error('offline')).mockReturnValueOnce(answer.promise);
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'OK', { id: 'p1' }), ...write('a', 'OK', { id: 'p2' }));
  server.enterSessionById.mockResolvedValueOnce(latest(mine('m42', 'OK'), mine('m41', 'OK')));
  await give(chatActions.enterSession(['a']));
  answer.keep({ Message: mine('m42', 'OK') });
  const [newest, before] = (await give()).messages.messages;
  expect([newest, before]).toMatchObject([
    { _id: 'm42', preViewId: 'p2' },
    { _id: 'm41', preViewId: 'p1' },
  ]);
});

test('of two texts that are the same, one that has arrived does not pass for the other', async () => {
  const { give } = openStore();
  server.createMessage.mockResolvedValueOnce({ Message: mine('m41', 'OK') }).mockRejectedValue(new Error('offline'));
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'OK', { id: 'p1' }), ...write('a', 'OK', { id: 'p2' }));
  server.enterSessionById.mockResolvedValueOnce(latest(mine('m41', 'OK')));
  const { messages: open } = await give(chatActions.cleanMessage(['a']), chatActions.enterSession(['a']));
  expect(ids(open.messages.slice(0, 3))).toBe('m41 p2 m40');

  server.getMessages.mockResolvedValueOnce([mine('m41', 'OK'), ...messages(40, 22, 'a')]);
  await give(...write('a', 'OK', { id: 'p2', resend: true }));
  expect(server.createMessage).toHaveBeenCalledTimes(3);
});

test('the same text in another chat, or from the other side, does not pass for one that has failed', async () => {
  const { give } = openStore();
  const answer = later<never>();
  server.createMessage.mockReturnValueOnce(answer.promise);
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'OK'));
  const inB = message('m41', 'b', { text: 'OK', user: { _id: 'me' } });
  server.enterSessionById.mockResolvedValueOnce({ SessionId: 'b', LatestMessages: [inB] });
  await give(chatActions.cleanMessage(['a']), chatActions.enterSession(['b']));
  answer.fail(new Error('offline'));
  await give();
  server.enterSessionById.mockResolvedValueOnce(latest(message('m41', 'a', { text: 'OK', user: { _id: 'li' } })));
  const { messages: open } = await give(chatActions.cleanMessage(['b']), chatActions.enterSession(['a']));
  expect(ids(open.messages.slice(0, 3))).toBe('m41 p-OK m40');
});

test.each([
  ['a text', write('a', 'hello'), 'p-hello'],
  ['a picture', [chatActions.preAddImage(picture)], 'p43'],
])('%s that is on its way when the application ends can be sent again', async (_what, sending, id) => {
  const { give } = openStore();
  server.createMessage.mockReturnValue(new Promise(() => {}));
  await give(chatActions.enterSession(['a']));
  await give(...sending);
  const { messages: open } = await openStore().give(chatActions.enterSession(['a']));
  expect(open.messages[0]).toMatchObject({ _id: id, failure: true });
});

test('of texts that are the same, each is sent until it has arrived, and none twice', async () => {
  const { give } = openStore();
  const OK = (id: string) => mine(id, 'OK');
  const shown = async () => ids((await give()).messages.messages.slice(0, 4));
  const resend = async (id: string, ...newest: ChatMessageRecord[]) => {
    server.getMessages.mockResolvedValueOnce([...newest, ...messages(40, 22, 'a')]);
    const row = (await give()).messages.messages.find(({ _id }) => _id === id)!;
    const again = { ...row, SessionId: 'a', failure: undefined, createdAt: undefined };
    const sending = { SessionId: 'a', Content: 'OK', falureMsg: again, resend: true, preViewId: id };
    await give(chatActions.resendMessage(again), chatActions.addMessage(sending));
  };
  await give(chatActions.enterSession(['a']));
  // The first arrives without an answer, and is written anew in place of being sent again.
  server.createMessage.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ Message: OK('m42') });
  await give(...write('a', 'OK', { id: 'p1' }));
  await give(...write('a', 'OK', { id: 'p2' }));
  await resend('p1', OK('m42'), OK('m41'));
  expect(await shown()).toBe('m42 m41 m40 m39');
  expect(server.createMessage).toHaveBeenCalledTimes(2);

  // The answer to the third is slow, the fourth never leaves: the chat knows of one.
  const answer = later<{ Message: ChatMessageRecord }>();
  server.createMessage.mockReturnValueOnce(answer.promise).mockRejectedValueOnce(new Error('offline'));
  await give(...write('a', 'OK', { id: 'p3' }), ...write('a', 'OK', { id: 'p4' }));
  server.enterSessionById.mockResolvedValueOnce(latest(OK('m43'), OK('m42'), OK('m41')));
  await give(chatActions.cleanMessage(['a']), chatActions.enterSession(['a']));
  answer.keep({ Message: OK('m43') });
  expect(await shown()).toBe('m43 p4 m42 m41');
  server.createMessage.mockResolvedValueOnce({ Message: OK('m44') });
  await resend('p4', OK('m43'), OK('m42'), OK('m41'));
  expect(await shown()).toBe('m44 m43 m42 m41');
});

test('a message whose answer got lost has failed only if the chat lacks it, or does not tell', async () => {
  const { give } = openStore();
  const withIt = [mine('m41', 'hello'), ...messages(40, 22, 'a')];
  const shown = async () => ids((await give()).messages.messages.slice(0, 2));
  server.createMessage.mockRejectedValue(new Error('offline'));
  server.getMessages.mockResolvedValueOnce(withIt);
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'hello'));
  expect(await shown()).toBe('m41 m40');
  expect(showError).not.toHaveBeenCalled();

  // Nobody knows until the chat can be read.
  server.getMessages.mockRejectedValueOnce(new Error('offline')).mockRejectedValueOnce(new Error('offline'));
  await give(...write('a', 'bye'));
  await give(chatActions.findMessage('p-bye'));
  expect(showError).toHaveBeenLastCalledWith(new ShownError(strings('chat.may_have_arrived')));
  server.getMessages.mockResolvedValueOnce(withIt);
  await give(chatActions.findMessage('p-bye'));
  expect(await shown()).toBe('p-bye m41');
  server.getMessages.mockResolvedValueOnce([mine('m42', 'bye'), ...withIt]);
  await give(chatActions.findMessage('p-bye'));
  expect(await shown()).toBe('m42 m41');
});

test('a message that has arrived is found however much has been written since', async () => {
  const { give } = openStore();
  const all = [...messages(90, 42, 'a'), mine('m41', 'hello'), ...messages(40, 21, 'a')];
  server.createMessage.mockRejectedValueOnce(new Error('offline'));
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'hello'));
  server.getMessages.mockImplementation(async ({ skip = 0 }) => all.slice(skip, skip + 20));
  await give(chatActions.findMessage('p-hello'));
  server.getMessages.mockReset();
  expect((await give()).messages.unsent).toEqual([]);
});

test('the list of chats looks for what seems to have failed, unless its chat has nothing new', async () => {
  const { give } = openStore();
  const arrived = message('m42', 'a', { text: 'arrived', user: { _id: 'me' } });
  const looks = () => server.getMessages.mock.calls.length;
  server.createMessage.mockRejectedValue(new Error('lost'));
  server.getMessages.mockRejectedValue(new Error('lost'));
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'arrived'));
  await give(chatActions.cleanMessage(['a']));
  const before = looks();
  server.getMessages.mockResolvedValue([arrived, ...messages(41, 21, 'a')]);
  for (const last of [message('m40', 'a'), arrived]) {
    server.getSessions.mockResolvedValueOnce({ Sessions: [{ SessionId: 'a', last }], Total: 1 });
    const { messages: chats } = await give(chatActions.getSessions());
    expect([chats.unsent.length, looks() - before]).toEqual(last === arrived ? [0, 1] : [1, 0]);
  }
});

test('a sending that is confirmed without its message has not failed', async () => {
  const { give } = openStore();
  server.createMessage.mockResolvedValueOnce(null);
  server.getMessages.mockResolvedValueOnce([mine('m41', 'hello'), ...messages(40, 22, 'a')]);
  await give(chatActions.enterSession(['a']));
  const { messages: open } = await give(...write('a', 'hello'));
  expect(open.messages[0]).toMatchObject({ _id: 'm41', preViewId: 'p-hello' });
  expect(showError).not.toHaveBeenCalled();
});

test('a text that has arrived after all, or whose chat is deleted, does not come back', async () => {
  const { give } = openStore();
  server.createMessage.mockRejectedValue(new Error('offline'));
  await give(chatActions.enterSession(['a']), ...write('a', 'lost answer'), chatActions.cleanMessage(['a']));
  const arrived = message('m41', 'a', { text: 'lost answer', user: { _id: 'me' } });
  server.enterSessionById.mockResolvedValueOnce({
    SessionId: 'a',
    LatestMessages: [arrived, ...messages(40, 22, 'a')],
  });
  await give(chatActions.enterSession(['a']), ...write('a', 'given up'), chatActions.cleanMessage(['a']));
  await give(chatActions.clearHistory('a'));

  await give(chatActions.enterSession(['b']), chatActions.cleanMessage(['b']));
  server.enterSessionById.mockResolvedValueOnce({ SessionId: 'a', LatestMessages: messages(90, 71, 'a') });
  const { messages: open } = await give(chatActions.enterSession(['a']));
  expect(ids(open.messages)).toBe(ids(messages(90, 71, 'a')));
});

test('a text that earlier messages show to have arrived does not come back after a restart', async () => {
  const { give } = openStore();
  server.createMessage.mockRejectedValueOnce(new Error('offline'));
  server.getMessages.mockRejectedValueOnce(new Error('offline'));
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'lost answer'));
  const enterLater = { SessionId: 'a', LatestMessages: messages(90, 71, 'a') };
  server.enterSessionById.mockResolvedValueOnce(enterLater).mockResolvedValueOnce(enterLater);
  expect((await give(chatActions.enterSession(['a']))).messages.unsent).toHaveLength(1);
  server.getMessages.mockResolvedValueOnce([mine('m70', 'lost answer'), ...messages(69, 51, 'a')]);
  await give(chatActions.getMessages('a'));
  expect((await openStore().give(chatActions.enterSession(['a']))).messages.unsent).toEqual([]);
});

test('what another window has sent or given up goes, unless it is being sent from here', async () => {
  const hearing = jest.spyOn(otherWindows, 'onGone');
  const tell = jest.spyOn(otherWindows, 'tellGone');
  const { give } = openStore();
  const hear = (id: string) => hearing.mock.calls.forEach(([handle]) => handle(id));
  const answer = later<never>();
  server.createMessage.mockRejectedValueOnce(new Error('offline')).mockReturnValueOnce(answer.promise);
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'failed'), ...write('a', 'on its way'));
  ['p-failed', 'p-on its way'].forEach(hear);
  expect(ids((await give()).messages.unsent)).toBe('p-on its way');
  answer.fail(new Error('offline'));
  expect((await give()).messages.unsent).toMatchObject([{ text: 'on its way', failure: true }]);

  // The same message is being sent from another window by the time that this one has looked for it.
  jest.spyOn(otherWindows, 'isSending').mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  server.getMessages.mockResolvedValueOnce([]);
  await give(chatActions.findMessage('p-on its way'));
  expect(showError).toHaveBeenLastCalledWith(new ShownError(strings('common.stillSending')));

  tell.mockClear();
  server.createMessage.mockResolvedValueOnce({ Message: mine('m41', 'sent') });
  await give(...write('a', 'sent'), chatActions.giveUpMessage('p-on its way'));
  expect(tell.mock.calls.map(([id]) => id).sort()).toEqual(['p-on its way', 'p-sent']);
});

test('a chat that is entered again keeps what is being sent and the earlier messages that the new ones reach', async () => {
  const { give } = openStore();
  server.getMessages.mockResolvedValueOnce(messages(23, 4, 'a'));
  server.createMessage.mockReturnValueOnce(new Promise(() => {}));
  await give(chatActions.enterSession(['a']));
  await give(...write('a', 'hello'), chatActions.getMessages('a'));
  expect(server.getMessages).toHaveBeenCalledWith(expect.objectContaining({ sId: 'a', skip: 20 }));
  server.enterSessionById.mockResolvedValueOnce({ SessionId: 'a', LatestMessages: messages(45, 26, 'a') });
  const { messages: open } = await give(chatActions.enterSession(['a']));
  expect(ids(open.messages)).toBe(`p-hello ${ids(messages(45, 4, 'a'))}`);

  server.enterSessionById.mockResolvedValueOnce({ SessionId: 'a', LatestMessages: messages(90, 71, 'a') });
  expect(ids((await give(chatActions.enterSession(['a']))).messages.messages)).toBe(
    `p-hello ${ids(messages(90, 71, 'a'))}`,
  );
});

test('a new message moves its chat to the top; unread ones add up, but not in the open chat', async () => {
  const { give } = openStore();
  const entry = (SessionId: string, NewMessageCounts: number, at: number) => ({
    SessionId,
    NewMessageCounts,
    last: message(`m${at}`, SessionId),
  });
  server.getSessions.mockResolvedValueOnce({ Sessions: [entry('a', 1, 9), entry('b', 2, 8)], Total: 25 });
  await give(chatActions.getSessions({ skip: 0 }), chatActions.enterSession(['a']));
  const told = [entry('b', 1, 10), entry('a', 1, 11), entry('c', 1, 12), entry('b', 1, 7)];
  const { messages: open } = await give(...told.map((Session) => chatActions.updateActiveSession({ Session })));
  expect(open.sessions.map((held) => [held.SessionId, held.NewMessageCounts, held.last?._id])).toEqual([
    ['b', 4, 'm10'],
    ['c', 1, 'm12'],
    ['a', 0, 'm11'],
  ]);
  expect(open.sessionSkip).toBe(3);
});

test('chats that are read anew keep those below them, whatever has moved up, come or gone meanwhile', async () => {
  const { give } = openStore();
  const chats = (from: number, to: number) =>
    Array.from({ length: to - from }, (_, at) => ({
      SessionId: `s${from + at}`,
      last: { createdAt: 100 - from - at },
    }));
  const read = async (Sessions: ChatSession[], Total: number, skip = 0) => {
    server.getSessions.mockResolvedValueOnce({ Sessions, Total });
    const { sessions, sessionSkip } = (await give(chatActions.getSessions({ take: 10, skip }))).messages;
    return [sessions.map(({ SessionId }) => SessionId).join(' '), sessionSkip];
  };
  const idsOf = (list: ChatSession[]) => list.map(({ SessionId }) => SessionId).join(' ');
  await read(chats(0, 10), 30);
  await read(chats(10, 20), 30, 10);

  const moved = { SessionId: 's15', last: { createdAt: 102 } };
  const fresh = { SessionId: 'new', last: { createdAt: 101 } };
  const first = [moved, fresh, ...chats(0, 3), ...chats(4, 9)];
  expect(await read(first, 30)).toEqual([idsOf([...first, ...chats(9, 15), ...chats(16, 20)]), 20]);
  expect(server.getSessions).toHaveBeenLastCalledWith(expect.objectContaining({ skip: 0, take: 20 }));
  // One that was deleted elsewhere may be among those below: the last one does not go in its place.
  expect(await read(first, 19)).toEqual([idsOf([...first, ...chats(9, 15), ...chats(16, 20)]), 20]);
  // Others can stand between these and the ones held.
  const busy = chats(0, 10).map((chat) => ({ ...chat, last: { createdAt: 200 } }));
  expect(await read(busy, 30)).toEqual([idsOf(busy), 10]);
  expect(await read(busy.slice(1), 9)).toEqual([idsOf(busy.slice(1)), 9]);
});

describe('with patients', () => {
  const chatWith = (pid: string, more: Partial<CareChatSession> = {}): CareChatSession => ({
    SessionId: `s-${pid}`,
    SessionType: 'FollowUp',
    LatestMessages: [],
    Participants: [
      { uid: `u-${pid}`, pid, role: 'Patient' },
      { uid: 'me', role: 'Doctor' },
    ],
    ...more,
  });
  const survey = { SessionId: 's-p1', EntityId: 't1', Type: 'SurveyRequest', preViewId: 'p1' } as const;
  const prescription = { MessageType: 'Prescription', entityId: 'rx', PrescriptionStatus: 'PendingVerify' } as const;

  beforeEach(() => {
    server.enterCareChatSessionById.mockImplementation(async ({ SessionId: [id] }) => chatWith(id.slice(2)));
    server.createCareChatMessage.mockImplementation(async ({ SessionId }) => ({ Message: message('m50', SessionId) }));
  });

  test('a message is shown in its own chat alone', async () => {
    const { give } = openStore();
    const read = later<CareChatSession>();
    await give(care.enterSession(['s-p1']));
    const entries = server.enterCareChatSessionById.mock.calls.length;
    // Another chat with the same patient.
    await give(care.receivePatientMessgae({ SessionId: 's-consultation', EntityId: 'c1' }));
    expect(server.enterCareChatSessionById).toHaveBeenCalledTimes(entries);

    server.enterCareChatSessionById.mockReturnValueOnce(read.promise);
    await give(care.receivePatientMessgae({ SessionId: 's-p1' }));
    await give(care.cleanMessage(), care.enterSession(['s-p2']));
    await give(care.addPrescription(message('m2', 's-p1')));
    read.keep(chatWith('p1', { LatestMessages: [message('m1', 's-p1')] }));
    expect((await give()).patientMessages).toMatchObject({ currentSession: { SessionId: 's-p2' }, messages: [] });
  });

  test('the chat of a consultation stays in sight while it is entered again', async () => {
    const { give } = openStore();
    const Consultation = { ConsultationId: 'c1' };
    server.enterSessionByConsultationId
      .mockResolvedValueOnce(chatWith('p1', { SessionType: 'Consultation', Consultation }))
      .mockRejectedValueOnce(new Error('No connection'));
    await give(care.enterSessionByConsultationId('c1'));
    const { patientMessages: open } = await give(care.enterSessionByConsultationId('c1'));
    expect(open.consultationSessionData).toMatchObject({ SessionId: 's-p1', Consultation });
  });

  test('a verdict and a survey result bring the cards on the same thing up to date', async () => {
    const { give } = openStore();
    const survey = { MessageType: 'SurveyRequest', entityId: 'pain', SurveyStatus: 'Pending' } as const;
    const tell = (...LatestMessages: ChatMessageRecord[]) => {
      server.enterCareChatSessionById.mockResolvedValueOnce(chatWith('p1', { LatestMessages }));
      return give(care.receivePatientMessgae({ SessionId: 's-p1' }));
    };
    await give(care.enterSession(['s-p1']));
    await tell(message('m2', 's-p1', prescription), message('m1', 's-p1', survey));
    const verdict = message('m3', 's-p1', { MessageType: 'PrescriptionPassVerify', entityId: 'rx' });
    // The order was cancelled after the verdict, which stays among the latest messages longer than the card.
    await tell(verdict, message('m2', 's-p1', { ...prescription, PrescriptionStatus: 'OrderCancel' }));
    await tell(message('m4', 's-p1', { MessageType: 'SurveyResult', entityId: 'pain' }), verdict);
    const { messages: shown } = (await give()).patientMessages;
    expect(shown.map(({ _id, SurveyStatus, PrescriptionStatus }) => [_id, SurveyStatus ?? PrescriptionStatus])).toEqual(
      [
        ['m4', undefined],
        ['m3', undefined],
        ['m2', 'OrderCancel'],
        ['m1', 'Submitted'],
      ],
    );

    // The answer to an editor can be slower than the pharmacist, and than the chat.
    await tell(message('m5', 's-p1', { MessageType: 'PrescriptionFailVerify', entityId: 'rx2' }), verdict);
    server.enterCareChatSessionById.mockReturnValue(new Promise(() => {}));
    const cards = ['rx2', 'rx'].map((entityId) =>
      message(`card of ${entityId}`, 's-p1', { ...prescription, entityId }),
    );
    const { patientMessages: late } = await give(...cards.map(care.addPrescription));
    expect(ids(late.messages)).toBe('m5 m3 card of rx2 m2 m1');
    expect(late.messages[2].PrescriptionStatus).toBe('FailedVerify');
  });

  test('a text that failed behind a card of the phone itself stays, although the chat has the same from earlier', async () => {
    const { give } = openStore();
    const text = 'Take it after meals.';
    const earlier = message('m1', 's-p1', { text, user: { _id: 'me' } });
    server.enterCareChatSessionById.mockResolvedValue(chatWith('p1', { LatestMessages: [earlier] }));
    await give(care.enterSession(['s-p1']));
    server.enterCareChatSessionById.mockRejectedValueOnce(new Error('offline'));
    await give(care.addPrescription({ ...message('card', 's-p1', prescription), preViewId: 'card', createdAt: 2 }));
    const falureMsg = message('p2', 's-p1', { text, user: { _id: 'me' }, preView: true, preViewId: 'p2' });
    server.writeCareChatMessage.mockRejectedValueOnce(new Error('offline'));
    await give(care.preAddMessage(falureMsg));
    await give(care.addMessage({ SessionId: 's-p1', Content: text, falureMsg, preViewId: 'p2' }));
    const { patientMessages: open } = await give(care.enterSession(['s-p1']));
    expect(open.messages).toMatchObject([{ _id: 'p2', failure: true }, { _id: 'm1' }]);
  });

  test('a survey is followed by its text in the chat that it was sent to', async () => {
    const { give } = openStore();
    await give(care.enterSession(['s-p1']), care.addSurvey({ ...survey, falureMsg: message('p1', 's-p1') }));
    await give(care.cleanMessage(), care.enterSession(['s-p2']));
    await waitFor(() => expect(server.writeCareChatMessage).toHaveBeenCalled());
    expect(server.createCareChatMessage).toHaveBeenCalledWith(expect.objectContaining({ SessionId: 's-p1' }));
    expect(server.writeCareChatMessage).toHaveBeenCalledWith(expect.objectContaining({ SessionId: 's-p1' }));
    expect((await give()).patientMessages.messages).toEqual([]);
  });

  test('the text after a survey that has arrived without an answer is not offered once more', async () => {
    const { give } = openStore();
    const text = strings('chat.surveySendTip');
    const mine = (id: string) => message(id, 's-p1', { text, user: { _id: 'me' } });
    server.createCareChatMessage.mockResolvedValueOnce({ Message: message('m41', 's-p1') });
    server.writeCareChatMessage.mockRejectedValueOnce(new Error('lost'));
    server.getCareChatMessages.mockResolvedValueOnce({ Messages: [mine('m42'), message('m41', 's-p1'), mine('m20')] });
    await give(care.enterSession(['s-p1']), care.addSurvey({ ...survey, falureMsg: message('p1', 's-p1') }));
    await give(care.cleanMessage(), care.enterSession(['s-p2']));
    await waitFor(() => expect(server.getCareChatMessages).toHaveBeenCalled());
    expect((await give()).patientMessages.unsent).toEqual([]);
  });

  test('a patient’s follow-ups have one row, also when they go on in another session, unless it hides something unread', async () => {
    const { give } = openStore();
    const entry = (SessionId: string, pid: string, createdAt: number, NewMessageCounts = 0) =>
      ({
        SessionId,
        sessionType: 'FollowUp',
        patient: { uid: `u-${pid}`, pid },
        doctor: { uid: 'me' },
        last: { createdAt },
        NewMessageCounts,
      }) as const;
    const rowsAfter = async (...told: ReturnType<typeof entry>[]) => {
      const { patientMessages } = await give(...told.map((Session) => care.updatePatientActiveSession({ Session })));
      return patientMessages.sessions.map((row) => `${row.SessionId} ${row.NewMessageCounts}`).join(', ');
    };
    expect(await rowsAfter(entry('s1', 'emma', 1), entry('s2', 'john', 2), entry('s3', 'emma', 3, 1))).toBe(
      's3 1, s2 0',
    );
    expect(await rowsAfter(entry('s1', 'emma', 1))).toBe('s3 1, s2 0');
    expect(await rowsAfter(entry('s4', 'emma', 4))).toBe('s4 0, s3 1, s2 0');
    // A message that comes late hides nothing, and each session with a row keeps to it.
    expect(await rowsAfter(entry('s1', 'emma', 2, 1))).toBe('s1 1, s4 0, s3 1, s2 0');
    expect(await rowsAfter(entry('s3', 'emma', 5))).toBe('s3 0, s1 1, s4 0, s2 0');
  });

  test('whatever is sent to a patient moves the chat to the top of the list', async () => {
    const { give } = openStore();
    const Sessions = ['s-p2', 's-p1'].map((SessionId) => ({ SessionId, sessionType: 'FollowUp' as const }));
    server.getPatientSessions.mockResolvedValue({ Sessions, Total: 2 });
    server.sendCouponByChat.mockResolvedValueOnce({ Message: message('m50', 's-p1') });
    for (const send of [
      care.addCouponMessage({ SessionId: 's-p1', Value: '5' }),
      care.addFollowUpPlanMessage({ SessionId: 's-p1', followUpPlan: { kqvId: 'sleep' } }),
      care.addPatientEduResourceMessage(message('m50', 's-p1')),
    ]) {
      const { patientMessages } = await give(care.getPatientSessions()).then(() => give(send));
      expect(patientMessages.sessions).toMatchObject([{ SessionId: 's-p1', last: { _id: 'm50' } }, {}]);
    }
  });

  test('what is confirmed without its record has been sent, and shows once its chat is read anew', async () => {
    server.getCountConsultationMessages.mockResolvedValue({});
    const { give } = openStore();
    await give(care.enterSession(['s-p1']));
    const entries = server.enterCareChatSessionById.mock.calls.length;
    server.sendCouponByChat.mockResolvedValueOnce(null);
    server.enterCareChatSessionById.mockResolvedValueOnce({
      SessionId: 's-p1',
      LatestMessages: [message('m2', 's-p1')],
    });
    await give(care.addCouponMessage({ SessionId: 's-p1', Value: '5' }));
    await waitFor(() => expect(server.enterCareChatSessionById).toHaveBeenCalledTimes(entries + 1));
    expect(ids((await give()).patientMessages.messages)).toBe('m2');
    expect(showError).not.toHaveBeenCalled();
  });

  test('a second coupon goes out only if the doctor wants it, once the chat has shown one that had got no answer', async () => {
    const { give } = openStore();
    const found = { Message: message('m2', 's-p1', { MessageType: 'ConsultationCouponGift' }) };
    const second = { Message: message('m3', 's-p1', { MessageType: 'ConsultationCouponGift' }) };
    const offer = care.addCouponMessage({ SessionId: 's-p1', Value: '5' });
    server.sendCouponByChat
      .mockResolvedValueOnce(found)
      .mockResolvedValueOnce(found)
      .mockResolvedValueOnce(found)
      .mockResolvedValueOnce(second);
    await give(care.enterSession(['s-p1']));
    await give(offer);
    await waitFor(async () => expect(ids((await give()).patientMessages.messages)).toBe('m2'));
    jest.mocked(askYesOrNo).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    await give(offer);
    await waitFor(async () => expect(ids((await give()).patientMessages.messages)).toBe('m2'));
    expect(server.sendCouponByChat).toHaveBeenCalledTimes(2);
    await give(offer);
    await waitFor(async () => expect(ids((await give()).patientMessages.messages)).toBe('m3 m2'));
  });

  test.each([
    ['Emma: It may have arrived.', new RequestError('It may have arrived.')],
    ['Emma: This patient has left.', new RequestError('This patient has left.', 400)],
    ['usr.aut.utm', new RequestError('usr.aut.utm', 401)],
  ])('what could not be sent names its patient, but an ended session does not: %s', async (told, error) => {
    const { give } = openStore();
    const answer = later<never>();
    const [patient, doctor] = chatWith('p1').Participants!;
    const Participants = [{ ...patient, displayName: { en: 'Emma', zh: '艾玛' } }, doctor];
    server.enterCareChatSessionById.mockResolvedValueOnce(chatWith('p1', { Participants }));
    server.sendCouponByChat.mockReturnValueOnce(answer.promise);
    await give(care.enterSession(['s-p1']));
    await give(care.addCouponMessage({ SessionId: 's-p1', Value: '5' }));
    await give(care.cleanMessage(), care.enterSession(['s-p2']));
    answer.fail(error);
    await give();
    expect(showError).toHaveBeenLastCalledWith(new RequestError(told));
  });

  test('a survey and a coupon show in their chat while they are sent, and go when that has failed', async () => {
    const { give } = openStore();
    const shown = async () =>
      (await give()).patientMessages.messages.map(({ MessageType, preView }) => [MessageType, preView]);
    await give(care.enterSession(['s-p1']));
    const preview = message('p1', 's-p1', { MessageType: 'SurveyRequest', preView: true });
    const survey = {
      SessionId: 's-p1',
      EntityId: 'pain',
      Type: 'SurveyRequest',
      falureMsg: preview,
      preViewId: 'p1',
    } as const;
    const [answer, coupon] = [later<{ Message: ChatMessageRecord }>(), later<{ Message: ChatMessageRecord }>()];
    server.createCareChatMessage.mockReturnValueOnce(answer.promise);
    server.sendCouponByChat.mockReturnValueOnce(coupon.promise);
    await give(care.addSurvey(survey), care.addCouponMessage({ SessionId: 's-p1', Value: '5' }));
    await waitFor(async () =>
      expect(await shown()).toEqual([
        ['ConsultationCouponGift', true],
        ['SurveyRequest', true],
      ]),
    );

    answer.fail(new Error('offline'));
    coupon.keep({ Message: message('m2', 's-p1', { MessageType: 'ConsultationCouponGift' }) });
    expect(await shown()).toEqual([['ConsultationCouponGift', undefined]]);
  });
});
