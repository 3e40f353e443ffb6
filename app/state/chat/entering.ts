import { call, put, select, take } from 'typed-redux-saga';
import { isDecided, type RequestError } from '../../services/api/http';
import { type Action, action } from '../requests';
import type { ChatFamilies } from './chatActions';
import type { ChatState } from './chatHandlers';
import type { ChatMessageRecord, ChatSession, EnteredSession } from './chatRecords';
import { keptUnsent } from './keptUnsent';
import { type AskedSession, askNoted, knownOf, noteSeen, noteUnseen } from './unseen';
import { isStored } from './unsent';

export function present<Record>(reply: Record | null | undefined): Record {
  if (!reply) throw new Error('The reply holds no record');
  return reply;
}

/** Whether one of these sessions is in sight. As long as its room lacks messages, this waits. */
export function* isEntered(readChat: (state: never) => ChatState, ids: (string | undefined)[]) {
  while (true) {
    const { currentSessionId, roomIds, entryFailure } = yield* select(readChat as (state: unknown) => ChatState);
    if (!roomIds.some((id) => ids.includes(id))) return false;
    if (roomIds.includes(currentSessionId) && !entryFailure) return true;
    yield* take('*');
  }
}

/** What follows an entry. */
interface AfterEntry<Session extends ChatSession, Entered extends EnteredSession> {
  /** What a session is taken for until it has been entered. */
  kind?: AskedSession['SessionType'];
  /**
   * `held`: the session's entry in the list before it was entered, if there was one. `read`: how many counted messages
   * were read by entering.
   */
  entered(session: Entered, held: Session | undefined, read: number): Generator<unknown, void, never>;
  /** The room is out of sight, but the server has marked its messages as read, or may have. */
  unseen(session: AskedSession): Generator<unknown, void, never>;
}

export type SessionEntry<Session extends ChatSession, Entered extends EnteredSession> = ReturnType<
  typeof sessionEntry<Session, Entered>
>;

/**
 * Enters the sessions of one of the two chats. `ask` is the request, which can name a session or a consultation. A room
 * in sight tries again by itself after a failure.
 */
export function sessionEntry<Session extends ChatSession, Entered extends EnteredSession>(
  families: ChatFamilies<Session, Entered>,
  readChat: (state: unknown) => ChatState<Session>,
  after: AfterEntry<Session, Entered>,
) {
  const unsentMessages = keptUnsent(families, readChat);
  let asked = 0;
  let answered = 0;
  let lastFailure = 0;
  let failed: AskedSession = {};
  const isInSight = function* ({ SessionId = '', Consultation }: AskedSession) {
    const { roomIds } = yield* select(readChat);
    return [SessionId, Consultation?.ConsultationId].some((id) => id && roomIds.includes(id));
  };
  /** If this fails, too, the next look at the numbers brings them up to date. */
  function* countUnseen(session: AskedSession) {
    try {
      yield* call(after.unseen, session);
    } catch {
      // The member has only left a room, and waits for nothing.
    }
  }
  function* enter(
    asking: AskedSession,
    ask: () => Promise<Entered | null>,
    show: (session: Entered, before: ChatMessageRecord[]) => Action,
    follow = after.entered,
  ) {
    const number = ++asked;
    const { messages: before, currentSession, ...chat } = yield* select(readChat);
    const isOpen = Boolean(chat.currentSessionId) && chat.currentSessionId === asking.SessionId;
    const wanted = { SessionType: after.kind, ...asking, ...(isOpen && currentSession) };
    const known = isOpen
      ? { count: 0, since: before.find(isStored)?.createdAt ?? 0 }
      : knownOf(chat.sessions.find(({ SessionId }) => SessionId === asking.SessionId) ?? asking);
    let session: Entered;
    try {
      session = present(yield* call(askNoted<Entered | null>, wanted, known, ask));
    } catch (error) {
      const isShown = yield* isInSight(wanted);
      // A later request has been answered already, so this failure does not matter.
      if (number < answered) return void (isShown && (yield* call(noteSeen, wanted)));
      failed = wanted;
      lastFailure = number;
      // The room itself says that messages are missing. Only a refusal has more to tell.
      const refusal = isDecided(error as RequestError) ? { error } : {};
      yield* put(action(families.ENTER_SESSION.FAILURE, { isShown, ...refusal }));
      if (!isShown) yield* countUnseen(wanted);
      return;
    }
    answered = Math.max(answered, number);
    const { SessionId, NewMessageNumberInSession: news = 0 } = session;
    const { sessions, currentSessionId, entryFailure } = yield* select(readChat);
    const held = sessions.find((entry) => entry.SessionId === SessionId);
    yield* unsentMessages.find();
    yield* put(show(session, before));
    yield* unsentMessages.keep();
    if (!(yield* isInSight({ SessionId }))) {
      yield* call(noteUnseen, session);
      yield* countUnseen(session);
      return;
    }
    // A later request has failed, so the room may still lack newer messages.
    if (entryFailure && number < lastFailure) {
      yield* put(action(families.ENTER_SESSION.FAILURE, { isShown: true }));
      return;
    }
    // Messages that come into the session in sight are never counted. For other sessions the larger of two numbers
    // counts: the list may know too few, and the server leaves out what was read on another device.
    const left = yield* call(noteSeen, session);
    const counted = SessionId === currentSessionId ? left : left + news;
    yield* call(follow, session, held, Math.max(counted, held?.NewMessageCounts ?? 0));
  }
  return Object.assign(enter, {
    /** The room goes out of sight. What it could not show is unread. */
    *leave() {
      if ((yield* select(readChat)).entryFailure) yield* countUnseen(failed);
    },
  });
}
