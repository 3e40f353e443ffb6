/*
 * Runs the real chat state for members and for patients against a mocked server, and checks what
 * the store holds when answers, pushes, sends and leaving a room overlap. A test opens a store,
 * holds back answers with `later`, dispatches through `give`, which resolves with the state, and
 * then releases the answers in the order under test. Answers set with a `Once` mock are used up in
 * the order of the requests, so the order of dispatches decides which request gets which answer.
 * Ids such as `m41` rise with time, and the expected lists run from the newest to the oldest.
 * Stored texts outlive a store, so a second `openStore` stands for a restart, and the setup before
 * each test has to clear them.
 */
import { waitFor } from '@testing-library/react-native';
import { api } from '../../services/api';
import { chatActions, checkMessage } from '../messages/actions';
import { addMessageNumber } from '../notifications/actions';
import { getCountConsultationMessages, getMyConsultations, SAVE_DOCTOR_ADVICE } from '../patientCare/actions';
import type { PatientFollowUpPlan } from '../patientCare/patientRecords';
import { patientChatActions as care } from '../patientMessages/actions';
import type { CareChatSession, CareChatSessionEntry } from '../patientMessages/careChat';
import { session as signedIn } from '../../services/session';
import { keptTexts } from '../../utils/keptTexts';
import { showError } from '../../utils/rootToast';
import { UNSEEN_MESSAGES } from '../../utils/storedTexts';
import { action } from '../requests';
import { clearMemberData } from '../signOut';
import { settle } from '../testStore';
import type { ChatSession, EnteredSession } from './chatRecords';
import { askNoted } from './unseen';
import { ids, later, message, messages, openStore, write } from './chatTestStore';

// What comes while something is read from the server is there afterwards, in its place.

jest.mock('../../services/api');
// Jest lifts these calls above the imports, so the modules under test already load the mocks. An
// automatically mocked function returns undefined until a test gives it an answer.
jest.mock('../../navigations/navigation');
jest.mock('../../utils/rootToast');
// The stub hands the text back as it came, so what the tests store does not depend on the
// platform.
jest.mock('../../platform/sealedText', () => ({ sealText: async (text: string) => text }));

const server = jest.mocked(api);
const me = { _id: 'me' };
/**
 * A row in the list of chats with one unread message, whose id carries the number `at`. `more` can
 * replace any of this, such as the count.
 */
const entry = (SessionId: string, at: number, more: Partial<CareChatSessionEntry> = {}) => ({
  SessionId,
  NewMessageCounts: 1,
  last: message(`m${at}`, SessionId),
  ...more,
});
/**
 * One event as it is pushed: the message, and the row that it makes in the list of chats. `more`
 * changes the message alone, so the `last` of the row keeps the default text even where a test
 * gives the message another one.
 */
const told = (SessionId: string, at: number, more = {}) => ({
  SessionId,
  Message: message(`m${at}`, SessionId, more),
  Session: entry(SessionId, at),
});

beforeEach(async () => {
  // This also drops the implementations and the unused `Once` answers of the test before, which is
  // why the default entry is set anew below.
  jest.resetAllMocks();
  clearMemberData({ userId: 'me', isExpired: false });
  // The notes on unread messages outlast `clearMemberData`, as the tests with patients expect of a
  // sign-out, so they are removed here by hand.
  keptTexts.keep(keptTexts.entryOf('me', UNSEEN_MESSAGES), undefined);
  signedIn.auth.currentUserId = 'me';
  await settle();
  // Unless a test says otherwise, any session can be entered and holds the twenty messages from
  // m40 down to m21. Of several ids, the first is taken as that of the session, as in `enter`.
  server.enterSessionById.mockImplementation(async ({ SessionId: [SessionId] }) => ({
    SessionId,
    LatestMessages: messages(40, 21, SessionId),
  }));
});

describe('between members', () => {
  test('a message that comes before its chat has opened is there once it has, and read', async () => {
    const { give } = openStore();
    const entered = later<EnteredSession>();
    server.enterSessionById.mockReturnValueOnce(entered.promise);
    // The push of m41 comes while the entry into "a" is still open, so there is no room yet that
    // could show it.
    await give(chatActions.enterSession(['a']), chatActions.receiveMessgae(told('a', 41)));
    // The message for "b" must not turn up in the room of "a". The update of the list gives "a" a
    // row with one unread message.
    await give(chatActions.receiveMessgae(told('b', 42)), chatActions.updateActiveSession(told('a', 41)));
    entered.keep({ SessionId: 'a', LatestMessages: messages(40, 21, 'a') });
    const { messages: open } = await give();
    expect(ids(open.messages.slice(0, 2))).toBe('m41 m40');
    // Entering has read the row's one message. The match also compares the length of the array, so
    // the message for "b" alone has made no row.
    expect(open.sessions).toMatchObject([{ SessionId: 'a', NewMessageCounts: 0 }]);
  });

  test('what came before the room had its line is read, or counted, once a push tells of it', async () => {
    const { give } = openStore();
    const slow = later<EnteredSession>();
    server.enterSessionById.mockReturnValueOnce(slow.promise);
    await give(chatActions.enterSession(['a']), chatActions.receiveMessgae(told('a', 41)));
    // The line brings the last one of "b".
    await give(addMessageNumber(), chatActions.updateActiveSession(told('b', 43)));
    // Each push tells of one message. The one for m41 repeats what the room was already given, and
    // the one for m43 what the list was.
    await give(...[told('a', 41), told('a', 42), told('b', 43), told('c', 44)].map(checkMessage));
    // No fake timers are set, so this lets 1.1 seconds really pass while the first entry still
    // hangs.
    await new Promise((resolve) => setTimeout(resolve, 1100));
    // The next entry brings m41 and m42. It is set before the slow answer is released, which ends
    // at m40 and so lacks what the pushes told of.
    server.enterSessionById.mockResolvedValueOnce({ SessionId: 'a', LatestMessages: messages(42, 23, 'a') });
    slow.keep({ SessionId: 'a', LatestMessages: messages(40, 21, 'a') });
    // The second entry starts in its own time, so this asks for the state again and again until
    // both messages are there.
    await waitFor(async () => expect(ids((await give()).messages.messages.slice(0, 2))).toBe('m42 m41'), {
      timeout: 3000,
    });
    // One entry for the room itself and one more for both pushes into "a". Those for "b" and "c"
    // enter nothing.
    expect(server.enterSessionById).toHaveBeenCalledTimes(2);
    const { messages: open, notification } = await give();
    const rows = open.sessions.map(({ SessionId, NewMessageCounts }) => `${SessionId} ${NewMessageCounts}`);
    // The room in sight counts nothing. "b" stays at 1 although both the line and a push told of
    // m43.
    expect(rows).toEqual(['a 0', 'c 1', 'b 1']);
    // One each for "b" and "c". A 3 would mean that m43 had been counted twice.
    expect(notification.messageCount).toBe(2);

    // Below another scene the chat waits until it is back in sight.
    const { messages: covered } = await give(
      chatActions.showRoom(['a'], false),
      chatActions.updateActiveSession(told('a', 45)),
    );
    expect(covered.news).toBe('unseen');
  });

  test('a chat that is entered again loses nothing that was sent or came meanwhile, however late the answers', async () => {
    const { give } = openStore();
    await give(chatActions.enterSession(['a']));
    // Both entries are open at the same time, and the later one is answered first.
    const [first, second] = [later<EnteredSession>(), later<EnteredSession>()];
    server.enterSessionById.mockReturnValueOnce(first.promise).mockReturnValueOnce(second.promise);
    // The answer to the own text "hello" gives it its place as m42, between the two pushes.
    server.createMessage.mockResolvedValueOnce({ Message: message('m42', 'a', { user: me }) });
    await give(chatActions.enterSession(['a']), chatActions.receiveMessgae(told('a', 41)), ...write('a', 'hello'));
    await give(chatActions.enterSession(['a']), chatActions.receiveMessgae(told('a', 44)));
    second.keep({ SessionId: 'a', LatestMessages: messages(43, 24, 'a') });
    await give();
    first.keep({ SessionId: 'a', LatestMessages: messages(40, 21, 'a') });
    // The later entry gives m43 to m24, the push m44, and m23 to m21 are left from the entry at
    // the start: 24 messages. The late answer, which ends at m40, may neither remove m41 to m44
    // nor add anything twice.
    expect(ids((await give()).messages.messages)).toBe(ids(messages(44, 21, 'a')));
  });

  test('a chat that is muted while it is entered again stays so', async () => {
    const { give } = openStore();
    await give(chatActions.enterSession(['a']));
    const again = later<EnteredSession>();
    server.enterSessionById.mockReturnValueOnce(again.promise);
    await give(chatActions.enterSession(['a']), chatActions.muteSession('a'));
    // The server wrote this answer before the chat was muted, so its `Muted: false` is out of date
    // and must not undo the newer choice.
    again.keep({ SessionId: 'a', LatestMessages: [], Muted: false });
    expect((await give()).messages.muted).toBe(true);
  });

  test('a chat that could not be entered says so, until it is tried again', async () => {
    const { give } = openStore();
    server.enterSessionById.mockRejectedValueOnce(new Error('offline'));
    // A lost request is not a refusal, so `enterBy` reports the failure without the error, and the
    // room can go on trying.
    expect((await give(chatActions.enterSession(['a']))).messages.entryFailure).toEqual({ times: 1, isRefused: false });
    const { messages: open } = await give(chatActions.enterSession(['a']));
    expect(open).toMatchObject({ entryFailure: undefined, currentSessionId: 'a' });

    // The phone has slept through the first: its end, long after the second, is no failure any more.
    const first = later<EnteredSession>();
    server.enterSessionById.mockReturnValueOnce(first.promise);
    // The first entry takes the hanging promise, the second the default answer. Requests are
    // numbered as they are sent, so the second counts as the newer one.
    await give(chatActions.enterSession(['a']), chatActions.enterSession(['a']));
    first.fail(new Error('offline'));
    // The failure belongs to a lower number than the entry that has already succeeded.
    // `requests.end` therefore ignores it, and `enterBy` returns without putting a failure.
    expect((await give()).messages.entryFailure).toBe(undefined);

    // An early answer does not make up for a later one that got lost.
    const early = later<EnteredSession>();
    server.enterSessionById.mockReturnValueOnce(early.promise).mockRejectedValueOnce(new Error('offline'));
    await give(chatActions.enterSession(['a']), chatActions.enterSession(['a']));
    early.keep({ SessionId: 'a', LatestMessages: messages(40, 21, 'a') });
    // Here the higher number has failed. The early answer still shows its messages, but `enterBy`
    // puts the failure once more after them, since the room may lack what the later request would
    // have brought.
    expect((await give()).messages.entryFailure).toBeTruthy();
  });

  test('own messages from elsewhere show, those being sent only once', async () => {
    const { give } = openStore();
    // The promise for the picture has the type `never` because it is only meant to fail.
    const [text, picture] = [later<{ Message: ReturnType<typeof message> }>(), later<never>()];
    server.createMessage.mockReturnValueOnce(text.promise);
    server.postUploadedImageMessage.mockReturnValueOnce(picture.promise);
    const preview = message('p-picture', 'a', { user: me, image: 'file://knee', preView: true });
    // Together these make the name p-picture.jpg, by which the pushed message m43 can be matched
    // with the preview.
    const stored = { messageId: 'p-picture', extension: 'jpg' };
    const falureMsg = { ...preview, stored };
    await give(chatActions.enterSession(['a']));
    await give(...write('a', 'hello'), chatActions.preAddImage(preview));
    await give(chatActions.addUploadedImage({ ...stored, sessionId: 'a', falureMsg, preViewId: 'p-picture' }));
    // The first of these was written elsewhere and matches nothing that is being sent. The other
    // two are the text and the picture whose sending is still open.
    const own = [
      told('a', 41, { text: 'shared from a profile', user: me }),
      told('a', 42, { text: 'hello', user: me }),
      told('a', 43, { text: undefined, image: 'p-picture.jpg', user: me }),
    ];
    const { messages: open } = await give(...own.map(chatActions.receiveMessgae));
    // Both previews have given way to the messages of the server, in the server's order, before
    // either request has ended.
    expect(ids(open.messages.slice(0, 4))).toBe('m43 m42 m41 m40');
    // The answer names the same m42 that the push has brought, so it must not add a second one.
    text.keep({ Message: own[1].Message });
    // The server had the picture: only the answer is lost.
    picture.fail(new Error('offline'));
    expect(ids((await give()).messages.messages.slice(0, 4))).toBe('m43 m42 m41 m40');
    // The picture is already in the chat, so the member must not be told that sending it failed.
    expect(showError).not.toHaveBeenCalled();
  });

  test('an own message whose answer was lost is no longer unsent once it comes, also after the list is read', async () => {
    const { give } = openStore();
    server.createMessage.mockRejectedValueOnce(new Error('lost'));
    // The row's last message is m41, the very one whose answer was lost.
    server.getSessions.mockResolvedValue({ Sessions: [entry('a', 41)], Total: 1 });
    await give(chatActions.enterSession(['a']));
    expect((await give(...write('a', 'hello'))).messages.unsent).toHaveLength(1);
    // The message arrives by a push, and the chat is left right after it.
    await give(chatActions.receiveMessgae(told('a', 41, { text: 'hello', user: me })), chatActions.cleanMessage(['a']));
    // Reading the list puts stored messages back as failed ones. An empty result therefore shows
    // that the arrival has cleared the stored copy, too, and not just the state.
    expect((await give(chatActions.getSessions())).messages.unsent).toEqual([]);
  });

  test('pictures and texts go out in the order in which they were written, and one that fails holds up no other', async () => {
    const { give } = openStore();
    // Records the name of a picture or the content of a text in the order in which the requests
    // reach the server. Its length also numbers the answers: the first message sent becomes m51.
    const sent: unknown[] = [];
    server.postUploadedImageMessage.mockImplementation(async ({ MessageId: messageId }) => {
      sent.push(messageId);
      return {
        Message: message(`m${50 + sent.length}`, 'a', { text: undefined, image: `${messageId}.jpg`, user: me }),
      };
    });
    server.createMessage.mockImplementation(async ({ Content, SessionId }) => {
      sent.push(Content);
      return { Message: message(`m${50 + sent.length}`, SessionId, { text: Content, user: me }) };
    });
    const picture = (name: string) => message(name, 'a', { text: undefined, image: name, user: me, preView: true });
    // Reports that the file of a picture has been stored, which is when its message can be sent.
    const store = (name: string) => {
      const stored = { messageId: name, extension: 'jpg' };
      const falureMsg = { ...picture(name), stored };
      return chatActions.addUploadedImage({ ...stored, sessionId: 'a', falureMsg, preViewId: name });
    };
    await give(chatActions.enterSession(['a']));
    // Three previews without stored files. They hold their places in the order of sending although
    // none of them can go out yet.
    await give(...['lost', 'before', 'after'].map((name) => chatActions.preAddImage(picture(name))));
    await give(...write('a', 'first before, then after'), ...write('b', 'elsewhere'), store('after'));
    // `isItsTurn` looks at earlier messages of the same session alone. "lost" and "before" hold up
    // the picture "after" and the text in "a", while "b" has nothing to wait for.
    expect(sent).toEqual(['elsewhere']);
    await give(chatActions.failImage(picture('lost')));
    // The failed picture no longer holds up the others, but "before" is still waiting for its
    // file.
    expect(sent).toEqual(['elsewhere']);
    const { messages: open } = await give(store('before'));
    // Once "before" can go, "after" and then the text follow by themselves. The text was written
    // last, so it also arrives last.
    expect(sent).toEqual(['elsewhere', 'before', 'after', 'first before, then after']);
    // "elsewhere" took m51 in the other chat, so the three here are m52 to m54. The failed picture
    // keeps its place below them, where it was written.
    expect(ids(open.messages.slice(0, 4))).toBe('m54 m53 m52 lost');
  });

  test('a picture whose answer was lost is found by its name; one that has not arrived needs no second upload', async () => {
    const { give } = openStore();
    const stored = { messageId: 'p', extension: 'jpg' };
    const falureMsg = message('p', 'a', { user: me, image: 'file://knee', preView: true, stored });
    const sending = { ...stored, sessionId: 'a', falureMsg, preViewId: 'p' };
    server.postUploadedImageMessage.mockRejectedValue(new Error('offline'));
    await give(chatActions.enterSession(['a']));
    // The preview is shown before its file is stored, so it starts without `stored`.
    await give(chatActions.preAddImage({ ...falureMsg, stored: undefined }));
    const { messages: failed } = await give(chatActions.addUploadedImage(sending));
    // The failed message keeps `stored`. Sending it again can thus name the same file without
    // another upload.
    expect(failed.messages[0]).toMatchObject({ failure: true, stored });

    // What a second try dispatches. With `resend` set, the worker first searches the server's
    // messages for the picture and sends it if the search finds nothing.
    const again = [chatActions.resendMessage(falureMsg), chatActions.addUploadedImage({ ...sending, resend: true })];
    // Nothing here has the name of the picture, so it has not arrived and is sent a second time,
    // which fails again.
    server.getMessages.mockResolvedValueOnce(messages(40, 21, 'a'));
    await give(...again);
    expect(server.postUploadedImageMessage).toHaveBeenCalledTimes(2);
    const arrived = message('m41', 'a', { text: undefined, image: 'p.jpg', user: me });
    // Now a message with the image p.jpg is there, which is `messageId` and `extension` joined.
    server.getMessages.mockResolvedValueOnce([arrived, ...messages(40, 22, 'a')]);
    const { messages: open } = await give(...again);
    // Still two: the third try has found the picture and sends nothing. It shows as m41, and the
    // preview is gone.
    expect(server.postUploadedImageMessage).toHaveBeenCalledTimes(2);
    expect(ids(open.messages.slice(0, 2))).toBe('m41 m40');
  });

  test('a text that the server refuses stands where it was written, and can be given up for good', async () => {
    const { give } = openStore();
    // Each attempt fails, not just the first, so the text stays unsent however often it is tried.
    server.createMessage.mockRejectedValue(new Error('too long'));
    await give(chatActions.enterSession(['a']), ...write('a', 'refused'), chatActions.cleanMessage(['a']));
    // While the chat was closed, ten newer messages came, from m41 to m50.
    server.enterSessionById.mockResolvedValue({ SessionId: 'a', LatestMessages: messages(50, 31, 'a') });
    const { messages: open } = await give(chatActions.enterSession(['a']));
    // The newest ten take the places 0 to 9, so m41 is at 9. The text stands at 10, right above
    // m40, which was the newest message when it was written.
    expect(ids(open.messages.slice(9, 12))).toBe('m41 p-refused m40');
    await give(chatActions.giveUpMessage('p-refused'), chatActions.cleanMessage(['a']));
    // The second round uses a new store, which has nothing but the stored texts to go by. It shows
    // that giving up a message also removes it from there, so that no later entry brings it back.
    for (const { give: giveAnew } of [{ give }, openStore()])
      expect(ids((await giveAnew(chatActions.enterSession(['a']))).messages.messages)).toBe(ids(messages(50, 31, 'a')));
  });

  test('the list of chats keeps what comes while it is read, counts it once, and brings no deleted chat back', async () => {
    const { give } = openStore();
    const list = later<{ Sessions: ChatSession[]; Total: number }>();
    server.getSessions.mockReturnValueOnce(list.promise);
    const events = [told('a', 41), told('b', 42), told('a', 43), told('new', 44), told('gone', 45)];
    // The list is requested first, so the five events come while its answer is open.
    await give(chatActions.getSessions({ skip: 0 }), ...events.map(chatActions.updateActiveSession));
    // "gone" is deleted after its event, but still before the list arrives.
    await give(chatActions.clearHistory('gone'));
    // It knows of the first two, and of four others in "a".
    list.keep({ Sessions: [entry('b', 42), entry('a', 41, { NewMessageCounts: 5 }), entry('c', 9)], Total: 3 });
    const { sessions } = (await give()).messages;
    // "new" is missing from the answer, so its event is repeated. For "a" the answer ends at m41
    // with 5 unread, so m43 alone is added, which makes 6. "b" is up to date at m42 and stays at
    // 1. "gone" has no row any more when the answer comes, so its event is dropped.
    expect(sessions.map((row) => `${row.SessionId} ${row.last?._id} ${row.NewMessageCounts}`)).toEqual([
      'new m44 1',
      'a m43 6',
      'b m42 1',
      'c m9 1',
    ]);
  });
});

describe('with patients', () => {
  const session = (SessionId: string, more: Partial<CareChatSession> = {}): CareChatSession => ({
    SessionId,
    SessionType: 'FollowUp',
    LatestMessages: [],
    Participants: [
      { uid: 'u-emma', pid: 'emma', role: 'Patient' },
      { uid: 'me', role: 'Doctor' },
    ],
    ...more,
  });
  // Emma's row as the server lists it: `at` numbers the last message, and `unread` is the server's
  // own count.
  const row = (at: number, unread: number) =>
    entry('emma', at, { sessionType: 'FollowUp', NewMessageCounts: unread, patient: { uid: 'u-emma', pid: 'emma' } });

  // Runs after the setup at the top, whose reset would otherwise wipe this answer. By default a
  // patient's session is entered without messages.
  beforeEach(() => {
    server.enterCareChatSessionById.mockImplementation(async ({ SessionId: [id] }) => session(id));
  });

  // Unlike the event of the same name above, this push names just the session. The message itself
  // has to be read from the server.
  const told = { SessionId: 'emma', SessionType: 'FollowUp' };
  // A session with all messages from m1 up to `newest`.
  const holds = (newest: number) => session('emma', { LatestMessages: messages(newest, 1, 'emma') });

  test('a pushed message waits for the entry of its chat, and is in its place among those written since', async () => {
    const { give } = openStore();
    const entered = later<CareChatSession>();
    // The first entry hangs. The second, which the push calls for, holds m2.
    server.enterCareChatSessionById.mockReturnValueOnce(entered.promise).mockResolvedValueOnce(holds(2));
    await give(care.enterSession(['emma']), care.receivePatientMessgae(told));
    entered.keep(holds(1));
    expect(ids((await give()).patientMessages.messages)).toBe('m2 m1');

    const question = later<CareChatSession>();
    server.enterCareChatSessionById.mockReturnValueOnce(question.promise);
    server.writeCareChatMessage.mockResolvedValueOnce({ Message: message('m4', 'emma') });
    // `createdAt` puts the preview after m3, which the server has but the chat does not know of
    // yet.
    const yes = message('p-yes', 'emma', { preView: true, createdAt: 4 });
    const sending = { SessionId: 'emma', Content: 'Yes', falureMsg: yes, preViewId: yes._id };
    await give(care.receivePatientMessgae(told), care.preAddMessage(yes), care.addMessage(sending));
    question.keep(holds(3));
    // The answer was written without m4. The text that was sent meanwhile must stay, and m3 must
    // go below it.
    expect(ids((await give()).patientMessages.messages)).toBe('m4 m3 m2 m1');
  });

  test('a single message is read for the chat in sight alone, and brings the cards there up to date', async () => {
    const { give } = openStore();
    // The survey and its result share the `entityId`, which ties the later message to the earlier
    // card.
    const survey = message('m1', 'emma', { MessageType: 'SurveyRequest', entityId: 's1', SurveyStatus: 'Pending' });
    server.enterCareChatSessionById.mockResolvedValueOnce(session('emma', { LatestMessages: [survey] }));
    const result = message('m2', 'emma', { MessageType: 'SurveyResult', entityId: 's1' });
    server.getPatientMessageById.mockResolvedValue({ Message: result });
    // Emma's chat is open, so a message for another patient must not be read.
    await give(care.enterSession(['emma']), care.getPatientChatMessageById('m2', 'john', 'me'));
    const { patientMessages } = await give(care.getPatientChatMessageById('m2', 'emma', 'me'));
    expect(patientMessages.messages).toMatchObject([{ _id: 'm2' }, { _id: 'm1', SurveyStatus: 'Submitted' }]);
    await give(care.showRoom(['emma'], false), care.getPatientChatMessageById('m3', 'emma', 'me'));
    // One call in all: the request for the other patient and the one for m3, made while the room
    // was out of sight, never reached the server.
    expect(server.getPatientMessageById.mock.calls).toEqual([[{ mId: 'm2' }]]);
  });

  // In both cases the client sees the same error. If the entry arrived, the server has marked
  // everything as read and counts 0 from then on. If it got lost, the server still counts as
  // before. `unreadOne` is the factor for this: 2 unread messages become 2 * 0 = 0 or 2 * 1 = 2.
  describe.each([
    ['arrived', 0],
    ['got lost', 1],
  ])('when an entry got no answer and had %s itself', (_what, unreadOne) => {
    /** What the server has: Emma's messages, of which so many are unread. */
    function serverHas(newest: number, unread: number) {
      // The messages come from the patient. Own messages would not count as unread.
      const Messages = messages(newest, 1, 'emma').map((held) => ({ ...held, user: { _id: 'u-emma' } }));
      server.getPatientSessions.mockImplementation(async () => ({ Sessions: [row(newest, unread)], Total: 1 }));
      server.getCareChatMessages.mockResolvedValue({ Messages });
      server.getCountConsultationMessages.mockResolvedValue({ NewFollowUpMessageCount: unread });
    }
    // Reads the total and the list anew and returns the number in Emma's row and the total, which
    // have to agree.
    const unread = async ({ give }: ReturnType<typeof openStore>) => {
      await give(getCountConsultationMessages(), care.getPatientSessions());
      await settle();
      const { patientMessages, patientCare } = await give();
      return [patientMessages.sessions[0].NewMessageCounts, patientCare.newFollowUpMessageCount];
    };
    // Leaving takes two steps: the room goes out of sight, which counts what it could not show,
    // and then it is emptied.
    const leave = [care.showRoom(['emma'], false), care.cleanMessage(['emma'])];

    test('what was unread before stays so until the chat shows, also after a sign-out', async () => {
      const store = openStore();
      serverHas(3, 2);
      expect(await unread(store)).toEqual([2, 2]);
      server.enterCareChatSessionById.mockRejectedValueOnce(new Error('offline'));
      await store.give(care.enterSession(['emma']));
      serverHas(3, 2 * unreadOne);
      // The look at the numbers that follows on leaving fails, too, so the count rests on what was
      // noted before the entry.
      server.getPatientSessions.mockRejectedValue(new Error('offline'));
      server.getCountConsultationMessages.mockRejectedValue(new Error('offline'));
      await store.give(...leave);
      // Whoever only leaves a chat reads of no error.
      expect(showError).not.toHaveBeenCalled();
      // This also replaces the two failing answers from above.
      serverHas(3, 2 * unreadOne);
      // If the server says 0, the noted 2 are restored. If it still says 2, they must not be added
      // to make 4.
      expect(await unread(store)).toEqual([2, 2]);
      // The list and the number were read at once.
      expect(server.getCareChatMessages).toHaveBeenCalledTimes(1);
      // After the sign-out a new store starts without any rows, so the 2 can only come from the
      // server and the stored notes.
      clearMemberData({ userId: 'me', isExpired: false });
      const restarted = openStore();
      expect(await unread(restarted)).toEqual([2, 2]);
      // The same happens once more.
      server.enterCareChatSessionById.mockRejectedValueOnce(new Error('offline'));
      await restarted.give(care.enterSession(['emma']), ...leave);
      expect(await unread(restarted)).toEqual([2, 2]);
      // This time the entry succeeds. The messages have been shown, so the notes must not bring
      // the 2 back.
      serverHas(3, 0);
      await restarted.give(care.enterSession(['emma']));
      expect(await unread(restarted)).toEqual([0, 0]);
    });

    // With 0, the lost entry must not make up unread messages. With 5, they must be found although
    // no row told of them beforehand.
    test.each([0, 5])('%i messages stay unread, too, of a chat that no list here has shown', async (count) => {
      const store = openStore();
      serverHas(6, count);
      // The server's count changes within the request itself, after `askNoted` has had its chance
      // to look at the earlier state.
      const lost = () => {
        serverHas(6, count * unreadOne);
        return Promise.reject(new Error('offline'));
      };
      // Called without a store, with `undefined` in place of a row. The error has to come through
      // to the caller.
      await expect(askNoted({ PatientId: 'emma', SessionType: 'FollowUp' }, undefined, lost)).rejects.toThrow();
      expect(await unread(store)).toEqual([count, count]);
      serverHas(2, 0);
      await store.give(care.clearHistory('emma'));
      // Clearing the history removes the note as well. Otherwise the 5 would still be added to the
      // server's 0.
      expect(await unread(store)).toEqual([0, 0]);
    });

    test('a reply that the open chat could not load is unread once the doctor leaves', async () => {
      const store = openStore();
      serverHas(1, 0);
      // The first entry opens the chat with m1, and the second, which the push calls for, is lost.
      server.enterCareChatSessionById.mockResolvedValueOnce(holds(1)).mockRejectedValueOnce(new Error('offline'));
      await unread(store);
      await store.give(care.enterSession(['emma']));
      serverHas(2, unreadOne);
      const { patientMessages: open } = await store.give(care.receivePatientMessgae(told));
      // As long as the chat is in sight it reports the failure itself, and its row counts nothing.
      expect([open.entryFailure?.times, open.sessions[0].NewMessageCounts]).toEqual([1, 0]);
      await store.give(...leave);
      await settle();
      // Leaving finds that the room still lacks a message and counts m2, whether the server has
      // marked it as read or not.
      expect((await store.give()).patientMessages.sessions[0].NewMessageCounts).toBe(1);
      expect(await unread(store)).toEqual([1, 1]);
      serverHas(2, 0);
      await store.give(care.clearHistory('emma'));
      expect(await unread(store)).toEqual([0, 0]);
    });
  });

  // The server counts 0 in both cases, so the last message has to decide. If it is the one that
  // the list showed before the entry, nothing is new. If it differs, one message is unread.
  test.each([
    ['How much of it?', 0],
    ['It hurts again', 1],
  ])('after a lost entry into a consultation that ends with "%s", %i messages are unread', async (Content, unread) => {
    const { give } = openStore();
    const tells = (text: string) =>
      server.getMyConsultations.mockResolvedValue({
        Consultations: [{ kqvId: 'c1', Status: 'InProgress', UnReadMessagCount: 0, LastMessage: { Content: text } }],
        Total: 1,
      });
    tells('How much of it?');
    server.getCountConsultationMessages.mockResolvedValue({ InProgressNewMessageCount: 0 });
    server.enterSessionByConsultationId.mockRejectedValueOnce(new Error('offline'));
    await give(getMyConsultations({ status: 'InProgress' }));
    // The text changes after the list was read and before the entry, as if the patient had written
    // in between.
    tells(Content);
    await give(care.enterSessionByConsultationId('c1'));
    await give(care.showRoom(['c1'], false), care.cleanMessage(['c1']));
    await settle();
    const { consultations, inProgressConsulMsgCount } = (await give(getCountConsultationMessages())).patientCare;
    expect([consultations.InProgress.rows[0].UnReadMessagCount, inProgressConsulMsgCount]).toEqual([unread, unread]);
  });

  test('a reply that comes after the chat was left counts, however late the answer to the own text', async () => {
    const { give } = openStore();
    server.getPatientSessions.mockResolvedValueOnce({ Sessions: [row(1, 0)], Total: 1 });
    const sent = later<{ Message: ReturnType<typeof message>; Session: CareChatSessionEntry }>();
    // The answer to the own text stays open until the chat has been left and the reply has been
    // counted.
    server.writeCareChatMessage.mockReturnValueOnce(sent.promise);
    const falureMsg = message('p', 'emma', { preView: true });
    await give(care.getPatientSessions(), care.enterSession(['emma']), care.preAddMessage(falureMsg));
    await give(care.addMessage({ SessionId: 'emma', Content: 'How are you?', falureMsg, preViewId: 'p' }));
    server.getPatientSessions.mockResolvedValueOnce({ Sessions: [row(3, 1)], Total: 1 });
    await give(care.cleanMessage(['emma']), care.receivePatientMessgae(told));
    // This row ends at m2 with 0 unread and is older than the list, which already knows m3. It
    // must not set the count back.
    sent.keep({ Message: message('m2', 'emma'), Session: row(2, 0) });
    expect((await give()).patientMessages.sessions).toMatchObject([{ NewMessageCounts: 1, last: { _id: 'm3' } }]);
  });

  test('what comes after the doctor has left its slow chat stays unread until the chat shows', async () => {
    const { give } = openStore();
    // Both mocks read this array when they are called, so replacing its one row changes the list
    // and the total together.
    const Sessions = [row(1, 2)];
    server.getPatientSessions.mockImplementation(async () => ({ Sessions, Total: 1 }));
    server.getCountConsultationMessages.mockImplementation(async () => ({
      NewFollowUpMessageCount: Sessions[0].NewMessageCounts,
    }));
    const unread = async () => {
      await settle();
      const { patientMessages, patientCare } = await give(getCountConsultationMessages(), care.getPatientSessions());
      return [patientMessages.sessions[0].NewMessageCounts, patientCare.newFollowUpMessageCount];
    };
    expect(await unread()).toEqual([2, 2]);
    const slow = later<CareChatSession>();
    server.enterCareChatSessionById.mockReturnValueOnce(slow.promise);
    // The doctor leaves before the entry is answered. The server will mark the messages as read
    // although no room has shown them.
    await give(care.enterSession(['emma']), care.cleanMessage(['emma']));
    Sessions[0] = row(1, 0);
    // The list is read before the answer tells what it holds.
    expect(await unread()).toEqual([0, 0]);
    const list = later<{ Sessions: CareChatSessionEntry[] }>();
    server.getPatientSessions.mockReturnValueOnce(list.promise);
    // The answer tells that entering has read 2 messages. The room is out of sight by now, so
    // `enterBy` notes them as unread.
    slow.keep(session('emma', { NewMessageNumberInSession: 2 }));
    await give();
    list.keep({ Sessions });
    const { patientMessages: chats, patientCare: counts } = await give();
    // The list that was still open says 0, but the 2 just noted have to be added to it.
    expect([chats.sessions[0].NewMessageCounts, counts.newFollowUpMessageCount]).toEqual([2, 2]);
    expect(await unread()).toEqual([2, 2]);

    await give(care.enterSession(['emma']));
    expect(await unread()).toEqual([0, 0]);
    const answer = later<CareChatSession>();
    server.enterCareChatSessionById.mockReturnValueOnce(answer.promise);
    // The push asks for another entry, and the room is closed before its answer tells of the one
    // new message.
    await give(care.receivePatientMessgae(told), care.cleanMessage(['emma']));
    answer.keep(session('emma', { NewMessageNumberInSession: 1 }));
    expect((await give()).patientMessages.sessions[0].NewMessageCounts).toBe(1);
    expect(await unread()).toEqual([1, 1]);
    // A session that has expired keeps the notes just like a sign-out does.
    clearMemberData({ userId: 'me', isExpired: true });
    expect(await unread()).toEqual([1, 1]);
    expect((await give(care.clearHistory('emma'))).patientCare.newFollowUpMessageCount).toBe(0);
  });

  test('a follow-up plan shows in the chat of its own patient alone', async () => {
    const { give } = openStore();
    const [sleep, slow] = [{ kqvId: 'sleep' }, later<PatientFollowUpPlan>()];
    // Answers for Emma, Li and Wang in this order. The second stays open until Wang's chat is in
    // sight.
    server.getPlanByPatientId
      .mockResolvedValueOnce(sleep)
      .mockReturnValueOnce(slow.promise)
      .mockResolvedValueOnce(null);
    const planIn = async (id: string) =>
      (await give(care.cleanMessage(), care.enterSession([id]))).patientMessages.patientPlan;
    // `undefined` means that the plan is not known yet, `null` that the patient has none.
    expect([await planIn('emma'), await planIn('li'), await planIn('wang')]).toEqual([sleep, undefined, null]);
    slow.keep({ kqvId: 'back' });
    // Li's plan arrives while Wang's chat is open, and must not replace the `null` there.
    expect((await give()).patientMessages.patientPlan).toBeNull();
  });

  test('a message that is taken back is so in the list of chats, too', async () => {
    const { give } = openStore();
    server.getPatientSessions.mockResolvedValueOnce({ Sessions: [row(1, 0)], Total: 1 });
    // The first attempt goes out together with the request for the list, before there is a row
    // that it could mark. The second one meets the row.
    const { patientMessages: chat } = await give(care.getPatientSessions(), care.revokePatientSessions('m1'));
    expect(chat.sessions[0].last?.Status).toBe(undefined);
    const { patientMessages: later } = await give(care.revokePatientSessions('m1'));
    expect(later.sessions[0].last?.Status).toBe('Revoked');
  });

  test('prescriptions and conclusions just sent give way to the messages of the server, which can be taken back', async () => {
    const { give } = openStore();
    const Consultation = { ConsultationId: 'c1' };
    server.enterSessionByConsultationId.mockResolvedValueOnce(session('emma', { Consultation }));
    await give(care.enterSessionByConsultationId('c1'));
    const card = { MessageType: 'Prescription', entityId: 'rx' } as const;
    const latest = [message('m1', 'emma', card)];
    // Sets what the next entry by session id will hold. The chat is read in this way again after
    // something has been sent.
    const tells = (...LatestMessages: ReturnType<typeof message>[]) =>
      server.enterCareChatSessionById.mockResolvedValueOnce(session('emma', { Consultation, LatestMessages }));
    tells(...latest);
    const { patientMessages: prescribed } = await give(care.addPrescription(message('local', 'emma', card)));
    // The card made here and m1 have the same `entityId`. Just the server's one stays, since its
    // id is needed to take it back.
    expect(ids(prescribed.messages)).toBe('m1');

    tells(message('m2', 'emma', { MessageType: 'ConsultationEnd' }), ...latest);
    // This action comes from outside the chat and names the consultation, not the session. The
    // open room has to recognise itself by that id and read its messages again.
    const saved = action(SAVE_DOCTOR_ADVICE.SUCCESS, { id: 'c1', data: {} as never, userId: 'me' });
    expect(ids((await give(saved)).patientMessages.messages)).toBe('m2 m1');
  });

  test('nobody says that a plan has ended before it is known, and a chat is read without it', async () => {
    const { give } = openStore();
    server.getPatientSessions.mockResolvedValueOnce({ Sessions: [row(1, 2)], Total: 1 });
    server.getCountConsultationMessages.mockResolvedValue({ NewFollowUpMessageCount: 5 });
    server.getPlanByPatientId.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce({ kqvId: 'plan' });
    await give(care.getPatientSessions());
    const { patientMessages: chats, patientCare: counts } = await give(care.enterSession(['emma']));
    // After the failure the plan stays unknown. A `null` would say that there is none.
    expect(chats.patientPlan).toBe(undefined);
    // The 2 messages in the row count as read although the plan could not be loaded. The total is
    // the server's 5 as it stands, without taking the 2 off once more.
    expect([chats.sessions[0].NewMessageCounts, counts.newFollowUpMessageCount]).toEqual([0, 5]);
    const { patientMessages: again } = await give(care.enterSession(['emma']));
    expect(again.patientPlan).toEqual({ kqvId: 'plan' });
  });
});
