import { buffers, eventChannel } from 'redux-saga';
import { actionChannel, call, delay, flush, put, race, select, take } from 'typed-redux-saga';
import { otherWindows } from '../../platform/otherWindows';
import { isDecided, NETWORK_ERROR, RequestError } from '../../services/api/http';
import { failAwaited, LOOK_WAIT } from '../../services/api/operations';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { ShownError } from '../../utils/shownError';
import { getCurrentUserId } from '../accounts/selectors';
import { takeAnew } from '../pagedList';
import { type Action, action, every, latest, type RequestTypes, type Watcher } from '../requests';
import type {
  ChatFamilies,
  MessageQuery,
  PictureToSend,
  Preview,
  Sending,
  Sent,
  SessionQuery,
  TextToSend,
  VoiceToSend,
} from './chatActions';
import { DefaultTake, DefaultTakeMsg } from './chatConstants';
import type { ChatState } from './chatHandlers';
import type { ChatMessageRecord, ChatSession, EnteredSession, NewMessage, OfSession } from './chatRecords';
import { present, type SessionEntry } from './entering';
import { keptUnsent } from './keptUnsent';
import { noteSeen, withUnseen } from './unseen';
import { arrivalsOf, isStored } from './unsent';

type Steps = Generator<unknown, void, never>;
type Reply<Record> = Promise<Record | null>;
type Told<Session> = Action<{ message: { Session?: Session } }>;

/** The server's operations behind one of the two chats. */
interface Calls<Session extends ChatSession> {
  sendText(message: TextToSend): Reply<NewMessage<Session>>;
  sendPicture(message: PictureToSend): Reply<NewMessage<Session>>;
  sendVoice?(message: VoiceToSend): Reply<NewMessage<Session>>;
  getSessions(params: SessionQuery): Reply<{ Sessions?: Session[]; Total?: number }>;
  /** The newest first. */
  getMessages(query: MessageQuery & { skip: number; take: number }): Reply<ChatMessageRecord[]>;
  clearHistory(session: OfSession): Promise<void>;
  mute(session: OfSession): Promise<void>;
  unmute(session: OfSession): Promise<void>;
}

/** What follows in one of the chats once the store shows a result. */
interface After<Session extends ChatSession> {
  sent?(newMsg: NewMessage<Session>): Steps;
  cleared(request: { sessionId: string; newMsgNum?: number }): Steps;
}

/** How many messages are looked through for one that may have arrived. */
const FARTHEST = 200;

/** The request workers that both chats share. */
export function sharedChatWorkers<Session extends ChatSession, Entered extends EnteredSession>(
  families: ChatFamilies<Session, Entered>,
  read: (state: never) => ChatState<Session>,
  entry: SessionEntry,
  { calls, after }: { calls: Calls<Session>; after: After<Session> },
): Watcher[] {
  const readChat = read as (state: unknown) => ChatState<Session>;

  const unsentMessages = keptUnsent(families, readChat);

  /** The ids of messages that were sent only while the phone was offline, so that they cannot have arrived. */
  const neverLeft = new Set<string>();

  /**
   * Waits until all earlier messages of the chat have arrived or failed, so that they go out in the order in which they
   * were written. Returns false if the message is no longer to be sent by then.
   */
  function* isItsTurn({ falureMsg: { SessionId }, preViewId }: Preview) {
    while (true) {
      const { unsent } = yield* select(readChat);
      const place = unsent.findIndex(({ _id }) => _id === preViewId);
      if (place < 0) return false;
      if (!unsent.slice(place + 1).some((held) => held.SessionId === SessionId && !held.failure)) return true;
      yield* take('*');
    }
  }

  /** Finds the message that a request without a response has left in the chat. */
  function* findAmong(messages: ChatMessageRecord[], { SessionId, _id }: ChatMessageRecord) {
    const unsent = (yield* select(readChat)).unsent.filter((held) => held.SessionId === SessionId);
    return arrivalsOf(unsent, messages).get(_id);
  }
  function* findArrived(message: ChatMessageRecord) {
    const { SessionId: sessionId = '', _id: id } = message;
    const { after } = (yield* select(readChat)).unsent.find(({ _id }) => _id === id) ?? {};
    const read: ChatMessageRecord[] = [];
    let page: ChatMessageRecord[];
    // Much can have been written since, so this reads back to what the chat held before.
    do {
      page = (yield* call(calls.getMessages, { sessionId, skip: read.length, take: DefaultTakeMsg })) ?? [];
      read.push(...page);
    } while (page.length === DefaultTakeMsg && read.length < FARTHEST && !page.some(({ _id }) => _id === after));
    return yield* findAmong(read, message);
  }
  /** The same for somebody who waits to hear of it. */
  function* findSoon(message: ChatMessageRecord) {
    const { arrived, isLate } = yield* race({ arrived: call(findArrived, message), isLate: delay(LOOK_WAIT) });
    if (isLate) throw new RequestError(NETWORK_ERROR);
    return arrived;
  }

  /** Looks for messages that seem to have failed, in chats that hold something newer than was there before them. */
  function* findFailed() {
    const { unsent, sessions } = yield* select(readChat);
    for (const message of unsent) {
      const { _id: preViewId, SessionId, after: newest } = message;
      const row = sessions.find((held) => held.SessionId === SessionId);
      if (!message.failure || !row?.last || row.last._id === newest) continue;
      try {
        const Message = yield* findArrived(message);
        if (Message) yield* put(action(families.ADD_MESSAGE.SUCCESS, { newMsg: { Message }, preViewId }));
      } catch {
        // Nobody waits for this. The chat looks again once it opens.
      }
    }
    yield* unsentMessages.keep();
  }

  function* sendNow<Message extends Preview>(message: Message, send: (message: Message) => Reply<NewMessage<Session>>) {
    let failure: unknown;
    const wasOffline = session.user.isOffline;
    if (!wasOffline) neverLeft.delete(message.preViewId);
    try {
      const reply = yield* call(send, message);
      if (reply) {
        unsentMessages.tellGone(message.preViewId);
        return reply;
      }
    } catch (error) {
      if (isDecided(error as RequestError)) throw error;
      if (wasOffline && session.user.isOffline && !message.resend) neverLeft.add(message.preViewId);
      failure = error;
    }
    // Only the response may have been lost, and the server confirms some messages without returning them. The message
    // may also have come into the chat by another way, such as a push.
    const held = yield* findAmong((yield* select(readChat)).messages, message.falureMsg);
    const Message = held ?? (yield* findSoon(message.falureMsg));
    if (!Message && failure) throw failure;
    return { Message: present(Message) };
  }

  /** Shows a message as sent, also in the list of chats, even if the member has left the chat meanwhile. */
  function* confirm(SUCCESS: RequestTypes<object, Sent<Session>>['SUCCESS'], sent: Sent<Session>) {
    yield* put(action(SUCCESS, sent));
    yield* unsentMessages.keep();
    yield* put(action(families.UPDATE_ACTIVE_SESSION.REQUEST, { message: sent.newMsg }));
    if (after.sent) yield* call(after.sent, sent.newMsg);
  }

  /** Sends a message. One that has failed before may have arrived all the same, so this looks for it first. */
  const sending = <Message extends Preview>(
    family: RequestTypes<Sending<Message>, Sent<Session>>,
    send: (message: Message) => Reply<NewMessage<Session>>,
  ) =>
    every(family, function* ({ message, isReceived }) {
      yield* unsentMessages.keep();
      if (!(yield* isItsTurn(message))) return;
      const arrived = message.resend ? yield* findArrived(message.falureMsg) : undefined;
      const newMsg = arrived ? { Message: arrived } : yield* sendNow(message, send);
      yield* confirm(family.SUCCESS, { newMsg, preViewId: message.preViewId, isReceived });
    });

  const finding = every(families.FIND_MESSAGE, function* ({ id }) {
    const message = (yield* select(readChat)).unsent.find(({ _id }) => _id === id);
    if (!message) return;
    const isElsewhere = yield* call(otherWindows.isSending, id);
    // A message is sent once its file is stored.
    if (!isElsewhere && !message.text && !message.stored) return;
    if (isElsewhere || !message.failure) failAwaited(new ShownError(strings('common.stillSending')));
    let Message: ChatMessageRecord | undefined;
    try {
      Message = yield* findSoon(message);
    } catch (error) {
      if (!isDecided(error as RequestError) && !neverLeft.has(id))
        failAwaited(new ShownError(strings('chat.may_have_arrived')));
    }
    if (Message) yield* confirm(families.ADD_MESSAGE.SUCCESS, { newMsg: { Message }, preViewId: id });
    else if (yield* call(otherWindows.isSending, id)) failAwaited(new ShownError(strings('common.stillSending')));
  });

  /** Drops what another window has sent or given up, unless it is being sent from here. */
  const goneElsewhere: Watcher = Object.assign(
    function* () {
      const gone = eventChannel<string>(otherWindows.onGone);
      try {
        while (true) {
          const id = yield* take(gone);
          const { unsent } = yield* select(readChat);
          if (unsent.some(({ _id, failure }) => _id === id && failure))
            yield* put(action(families.GIVE_UP_MESSAGE.REQUEST, { id }));
        }
      } finally {
        gone.close();
      }
    },
    { requestType: '' },
  );

  return [
    sending(families.ADD_MESSAGE, calls.sendText),
    sending(families.ADD_UPLOADED_IMAGE, calls.sendPicture),
    ...(families.ADD_AUDIO_MESSAGE && calls.sendVoice ? [sending(families.ADD_AUDIO_MESSAGE, calls.sendVoice)] : []),
    finding,
    goneElsewhere,
    every(families.GIVE_UP_MESSAGE, function* ({ id }) {
      yield* unsentMessages.keep();
      unsentMessages.tellGone(id);
    }),
    every({ ...families.PRE_ADD_IMAGE, REQUEST: families.PRE_ADD_IMAGE.SUCCESS }, () => unsentMessages.keep()),
    // Earlier messages can show that one has arrived.
    every({ ...families.GET_MESSAGES, REQUEST: families.GET_MESSAGES.SUCCESS }, () => unsentMessages.keep()),

    // These requests run side by side: one that hangs since the phone slept must not hold up the next.
    every(families.ENTER_SESSION, ({ ids }) => entry.enter(ids)),
    every(families.SHOW_ROOM, function* ({ isInSight }) {
      if (!isInSight) yield* entry.leave();
    }),
    latest(families.GET_SESSIONS, function* ({ data = {} }) {
      const told = yield* actionChannel(families.UPDATE_ACTIVE_SESSION.REQUEST, buffers.expanding<Told<Session>>());
      try {
        const { skip = 0, take = DefaultTake } = data;
        const held = (yield* select(readChat)).sessions.length;
        const page = skip ? data : { ...data, take: takeAnew(held, take) };
        const { Sessions, Total: total = 0 } = (yield* call(calls.getSessions, page)) ?? {};
        const list = yield* call(withUnseen<Session>, Sessions);
        const { sessions } = yield* select(readChat);
        yield* put(action(families.GET_SESSIONS.SUCCESS, { list, total, skip }));
        if (skip) return;
        yield* unsentMessages.find();
        // Repeats the events that came while the list was being read, where the response lacks them.
        const timeIn = (rows: readonly Session[], id?: string) =>
          rows.find(({ SessionId }) => SessionId === id)?.last?.createdAt ?? 0;
        for (const event of yield* flush(told)) {
          const { SessionId, last } = event.message.Session ?? {};
          const isDeleted = !sessions.some((held) => held.SessionId === SessionId);
          if (!isDeleted && timeIn(list, SessionId) < (last?.createdAt ?? 0)) yield* put(event);
        }
        yield* findFailed();
      } finally {
        told.close();
      }
    }),
    latest(families.GET_MESSAGES, function* (query) {
      const stored = (yield* select(readChat)).messages.filter(isStored);
      const page = { ...query, skip: stored.length, take: DefaultTakeMsg };
      return { list: (yield* call(calls.getMessages, page)) ?? [], sessionId: query.sessionId };
    }),

    every(families.CLEAN_HISTORY, function* (request) {
      const { sessionId: SessionId } = request;
      yield* call(calls.clearHistory, { SessionId });
      yield* unsentMessages.find();
      yield* put(action(families.CLEAN_HISTORY.SUCCESS, { SessionId }));
      yield* unsentMessages.keep();
      yield* call(noteSeen, { SessionId });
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
