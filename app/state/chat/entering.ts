import { call, put, select, take } from 'typed-redux-saga';
import type { Action } from '../requests';
import type { ChatFamilies } from './chatActions';
import type { ChatState } from './chatHandlers';
import type { ChatMessage, ChatSession, EnteredSession } from './chatRecords';
import { keptUnsent } from './keptUnsent';
import { noteSeen, noteUnseen } from './unseen';

/** What a server says without its record is no answer. */
export function present<Record>(reply: Record | null | undefined): Record {
  if (!reply) throw new Error('The reply holds no record');
  return reply;
}

/** Whether one of these sessions is in sight; where it is being entered, once that has ended. */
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
  /** With the session's entry in the list as it was before, if it had one, and how many counted messages were read by that. */
  entered(session: Entered, held: Session | undefined, read: number): Generator<unknown, void, never>;
  /** Its room is out of sight: what the server takes for read counts all the same. */
  unseen(session: Entered): Generator<unknown, void, never>;
}

export type SessionEntry<Session extends ChatSession, Entered extends EnteredSession> = ReturnType<
  typeof sessionEntry<Session, Entered>
>;

/** Enters the sessions of one of the two chats, whatever they are asked for by. */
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
    show: (session: Entered, before: ChatMessage[]) => Action,
    follow = after.entered,
  ) {
    const number = ++asked;
    const { messages: before } = yield* select(readChat);
    let session: Entered;
    try {
      session = present(yield* call(ask));
    } catch (error) {
      // What was asked for later is there already.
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
    // What comes into the session in sight is never counted. Of others the list may know too few, and the server only those
    // that were not read on another device.
    const left = yield* call(noteSeen, SessionId);
    const counted = SessionId === currentSessionId ? left : left + news;
    yield* call(follow, session, held, Math.max(counted, held?.NewMessageCounts ?? 0));
  };
}
