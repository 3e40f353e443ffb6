import { call, put, select } from 'typed-redux-saga';
import { getCurrentUserId } from '../accounts/selectors';
import { action, every, latest, type Watcher } from '../requests';
import type { ChatFamilies, MessageQuery, PictureToSend, SessionQuery, TextToSend } from './chatActions';
import { DefaultTakeMsg } from './chatConstants';
import type { ChatState } from './chatHandlers';
import type { ChatMessage, ChatSession, EnteredSession, NewMessage, OfSession } from './chatRecords';
import { keptUnsent } from './keptUnsent';
import { arrivalOf } from './unsent';

type Steps = Generator<unknown, void, never>;
type Reply<Record> = Promise<Record | null>;

/** The server's operations behind one of the two chats. */
interface Calls<Session extends ChatSession, Entered extends EnteredSession> {
  sendText(message: TextToSend): Reply<NewMessage<Session>>;
  sendPicture(message: PictureToSend): Reply<NewMessage<Session>>;
  enter(params: { SessionId: string[]; Take: number }): Reply<Entered>;
  getSessions(params: SessionQuery): Reply<{ Sessions?: Session[]; Total?: number }>;
  /** The newest first. */
  getMessages(query: MessageQuery & { skip: number; take: number }): Reply<ChatMessage[]>;
  clearHistory(session: OfSession): Promise<void>;
  mute(session: OfSession): Promise<void>;
  unmute(session: OfSession): Promise<void>;
}

/** What follows in one of the chats once the store shows a result. */
interface After<Session extends ChatSession, Entered extends EnteredSession> {
  sent?(newMsg: NewMessage<Session>): Steps;
  /** With the session's entry in the list as it was before, if it had one, and how many messages were read by that. */
  entered(session: Entered, held: Session | undefined, read: number): Steps;
  cleared(request: { sessionId: string; newMsgNum?: number }): Steps;
}

/** What a server says without its record is no answer. */
export function present<Record>(reply: Record | null | undefined): Record {
  if (!reply) throw new Error('The reply holds no record');
  return reply;
}

/** The request workers that both chats share. */
export function chatWorkers<Session extends ChatSession, Entered extends EnteredSession>(
  families: ChatFamilies<Session, Entered>,
  read: (state: never) => ChatState<Session>,
  { calls, after }: { calls: Calls<Session, Entered>; after: After<Session, Entered> },
): Watcher[] {
  const readChat = read as (state: unknown) => ChatState<Session>;

  const unsentTexts = keptUnsent(families, readChat);

  function* findArrived({ SessionId: sessionId, preViewId }: TextToSend) {
    const { messages, unsent } = yield* select(readChat);
    const preview = [...messages, ...unsent].find(({ _id }) => _id === preViewId);
    const newest = (yield* call(calls.getMessages, { sessionId, skip: 0, take: DefaultTakeMsg })) ?? [];
    return preview && arrivalOf(preview, newest);
  }

  /** The session's entry follows wherever the member has gone meanwhile. */
  function* follow(newMsg: NewMessage<Session>) {
    yield* put(action(families.UPDATE_ACTIVE_SESSION.REQUEST, { message: newMsg }));
    if (after.sent) yield* call(after.sent, newMsg);
  }

  return [
    every(families.ADD_MESSAGE, function* ({ message, isReceived }) {
      yield* unsentTexts.keep();
      const arrived = message.resend ? yield* findArrived(message) : undefined;
      const newMsg = arrived ? { Message: arrived } : present(yield* call(calls.sendText, message));
      yield* put(action(families.ADD_MESSAGE.SUCCESS, { newMsg, preViewId: message.preViewId, isReceived }));
      yield* unsentTexts.keep();
      yield* follow(newMsg);
    }),
    every(families.ADD_UPLOADED_IMAGE, function* ({ message, isReceived }) {
      const newMsg = present(yield* call(calls.sendPicture, message));
      yield* put(action(families.ADD_UPLOADED_IMAGE.SUCCESS, { newMsg, preViewId: message.preViewId, isReceived }));
      yield* follow(newMsg);
    }),

    latest(families.ENTER_SESSION, function* ({ ids }) {
      const session = present(yield* call(calls.enter, { SessionId: ids, Take: DefaultTakeMsg }));
      const { sessions, currentSessionId } = yield* select(readChat);
      const held = sessions.find(({ SessionId }) => SessionId === session.SessionId);
      // Those that came to the open room were never counted. Of others the list may know too few, and the server only
      // those that were not read on another device.
      const isOpen = currentSessionId === session.SessionId;
      const read = isOpen ? 0 : Math.max(session.NewMessageNumberInSession ?? 0, held?.NewMessageCounts ?? 0);
      yield* unsentTexts.find();
      yield* put(action(families.ENTER_SESSION.SUCCESS, { session }));
      yield* unsentTexts.keep();
      yield* call(after.entered, session, held, read);
    }),
    latest(families.GET_SESSIONS, function* ({ data = {} }) {
      const { Sessions, Total } = (yield* call(calls.getSessions, data)) ?? {};
      return { list: Sessions ?? [], total: Total ?? 0, skip: data.skip ?? 0 };
    }),
    latest(families.GET_MESSAGES, function* (query) {
      const stored = (yield* select(readChat)).messages.filter(({ preView }) => !preView);
      const { sessionId, skip = stored.length, take = DefaultTakeMsg } = query;
      return { list: (yield* call(calls.getMessages, { ...query, skip, take })) ?? [], sessionId };
    }),

    every(families.CLEAN_HISTORY, function* (request) {
      const { sessionId: SessionId } = request;
      yield* call(calls.clearHistory, { SessionId });
      yield* unsentTexts.find();
      yield* put(action(families.CLEAN_HISTORY.SUCCESS, { SessionId }));
      yield* unsentTexts.keep();
      yield* call(after.cleared, request);
    }),
    every(families.MUTE_SESSION, function* ({ sessionId }) {
      yield* call(calls.mute, { SessionId: sessionId });
      return { sessionId, userId: yield* select(getCurrentUserId) };
    }),
    every(families.UN_MUTE_SESSION, function* ({ sessionId }) {
      yield* call(calls.unmute, { SessionId: sessionId });
      return { sessionId, userId: yield* select(getCurrentUserId) };
    }),
  ];
}
