import { call, put, select, take } from 'typed-redux-saga';
import type { Action } from '../requests';
import type { ChatFamilies } from './chatActions';
import type { ChatState } from './chatHandlers';
import type { ChatMessageRecord, ChatSession, EnteredSession } from './chatRecords';
import { keptUnsent } from './keptUnsent';
import { noteSeen, noteUnseen } from './unseen';

export function present<Record>(reply: Record | null | undefined): Record {
  if (!reply) throw new Error('The reply holds no record');
  return reply;
}

/** Whether one of these sessions is in sight. While it is being entered, this waits for the outcome. */
export function* isEntered(readChat: (state: never) => ChatState, ids: (string | undefined)[]) {
  while (true) {
    const { currentSessionId, roomIds, hasEntryFailed } = yield* select(readChat as (state: unknown) => ChatState);
    if (!roomIds.some((id) => ids.includes(id))) return false;
    if (roomIds.includes(currentSessionId)) return true;
    if (hasEntryFailed) return false;
    yield* take('*');
  }
}

/** What follows an entry. */
interface AfterEntry<Session extends ChatSession, Entered extends EnteredSession> {
  /**
   * `held`: the session's entry in the list before it was entered, if there was one. `read`: how many counted messages
   * were read by entering.
   */
  entered(session: Entered, held: Session | undefined, read: number): Generator<unknown, void, never>;
  /** The room is out of sight, but the server has marked its messages as read. */
  unseen(session: Entered): Generator<unknown, void, never>;
}

export type SessionEntry<Session extends ChatSession, Entered extends EnteredSession> = ReturnType<
  typeof sessionEntry<Session, Entered>
>;

/** Enters the sessions of one of the two chats. `ask` is the request, which can name a session or a consultation. */
export function sessionEntry<Session extends ChatSession, Entered extends EnteredSession>(
  families: ChatFamilies<Session, Entered>,
  readChat: (state: unknown) => ChatState<Session>,
  after: AfterEntry<Session, Entered>,
) {
  const unsentMessages = keptUnsent(families, readChat);
  let asked = 0;
  let answered = 0;
  return function* (
    ask: () => Promise<Entered | null>,
    show: (session: Entered, before: ChatMessageRecord[]) => Action,
    follow = after.entered,
  ) {
    const number = ++asked;
    const { messages: before } = yield* select(readChat);
    let session: Entered;
    try {
      session = present(yield* call(ask));
    } catch (error) {
      // A later request has been answered already, so this failure does not matter.
      if (number < answered) return;
      throw error;
    }
    answered = Math.max(answered, number);
    const { SessionId, NewMessageNumberInSession: news = 0 } = session;
    const { sessions, currentSessionId } = yield* select(readChat);
    const held = sessions.find((entry) => entry.SessionId === SessionId);
    yield* unsentMessages.find();
    yield* put(show(session, before));
    yield* unsentMessages.keep();
    if (!(yield* select(readChat)).roomIds.includes(SessionId)) {
      if (!news) return;
      yield* call(noteUnseen, session);
      return yield* call(after.unseen, session);
    }
    // Messages that come into the session in sight are never counted. For other sessions the larger of two numbers
    // counts: the list may know too few, and the server leaves out what was read on another device.
    const left = yield* call(noteSeen, SessionId);
    const counted = SessionId === currentSessionId ? left : left + news;
    yield* call(follow, session, held, Math.max(counted, held?.NewMessageCounts ?? 0));
  };
}
