import { call, put, select, take } from 'typed-redux-saga';
import { isDecided, type RequestError } from '../../services/api/http';
import { type Action, action } from '../requests';
import type { ChatFamilies } from './chatActions';
import { DefaultTakeMsg } from './chatConstants';
import type { ChatState } from './chatHandlers';
import type { ChatMessageRecord, ChatSession, EnteredSession } from './chatRecords';
import { keptUnsent } from './keptUnsent';
import { type AskedSession, askNoted, type ListedRow, noteSeen, noteUnseen } from './unseen';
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

/** What differs between the two chats when a session is entered. */
interface Entry<Session extends ChatSession, Entered extends EnteredSession> {
  /** What a session is taken for until it has been entered. */
  kind?: AskedSession['SessionType'];
  ask(params: { SessionId: string[]; Take: number }): Promise<Entered | null>;
  /**
   * `held`: the session's entry in the list before it was entered, if there was one. `read`: how many counted messages
   * were read by entering.
   */
  entered(session: Entered, held: Session | undefined, read: number): Generator<unknown, void, never>;
  /** The room is out of sight, but the server has marked its messages as read, or may have. */
  unseen(session: AskedSession): Generator<unknown, void, never>;
}

export type SessionEntry = Pick<ReturnType<typeof sessionEntry>, 'enter' | 'leave'>;

/**
 * The requests for the room in sight. They end in any order: the room is as recent as the newest of them that has
 * ended.
 */
function roomRequests() {
  let sent = 0;
  let newest: { number: number; lacking?: AskedSession } = { number: 0 };
  return {
    send: () => ++sent,
    /** `lacking` names the session if it could not be entered. */
    end(number: number, lacking?: AskedSession) {
      if (number > newest.number) newest = { number, lacking };
    },
    /** The session of which the room may lack messages. */
    lacking: () => newest.lacking,
  };
}

/** Enters the sessions of one of the two chats. A room in sight tries again by itself after a failure. */
export function sessionEntry<Session extends ChatSession, Entered extends EnteredSession>(
  families: ChatFamilies<Session, Entered>,
  readChat: (state: unknown) => ChatState<Session>,
  entry: Entry<Session, Entered>,
) {
  const unsentMessages = keptUnsent(families, readChat);
  const requests = roomRequests();
  const isInSight = function* ({ SessionId = '', Consultation }: AskedSession) {
    const { roomIds } = yield* select(readChat);
    return [SessionId, Consultation?.ConsultationId].some((id) => id && roomIds.includes(id));
  };
  /** If this fails, too, the next look at the numbers brings them up to date. */
  function* countUnseen(session: AskedSession) {
    try {
      yield* call(entry.unseen, session);
    } catch {
      // The member has only left a room, and waits for nothing.
    }
  }

  /** `ask` is the request, which can name a session or a consultation. `row` is what a list shows of that. */
  function* enterBy(
    asking: AskedSession,
    row: ListedRow | undefined,
    ask: () => Promise<Entered | null>,
    show: (session: Entered, before: ChatMessageRecord[]) => Action,
    follow = entry.entered,
  ) {
    const number = requests.send();
    const { messages: before, currentSession, currentSessionId } = yield* select(readChat);
    const isOpen = Boolean(currentSessionId) && currentSessionId === asking.SessionId;
    const wanted = { SessionType: entry.kind, ...asking, ...(isOpen && currentSession) };
    const shown = isOpen ? { last: before.find(isStored) ?? { createdAt: 0 } } : row;
    let session: Entered;
    try {
      session = present(yield* call(askNoted<Entered | null>, wanted, shown, ask));
    } catch (error) {
      const isShown = yield* isInSight(wanted);
      if (isShown) {
        requests.end(number, wanted);
        // A newer request has been answered.
        if (!requests.lacking()) return void (yield* call(noteSeen, wanted));
      }
      // The room itself says that messages are missing. Only a refusal has more to tell.
      const refusal = isDecided(error as RequestError) ? { error } : {};
      yield* put(action(families.ENTER_SESSION.FAILURE, { isShown, ...refusal }));
      if (!isShown) yield* countUnseen(wanted);
      return;
    }
    const { SessionId, NewMessageNumberInSession: news = 0 } = session;
    const { sessions, ...chat } = yield* select(readChat);
    const held = sessions.find((one) => one.SessionId === SessionId);
    yield* unsentMessages.find();
    yield* put(show(session, before));
    yield* unsentMessages.keep();
    if (!(yield* isInSight({ SessionId }))) {
      yield* call(noteUnseen, session);
      yield* countUnseen(session);
      return;
    }
    requests.end(number);
    // A newer request has failed.
    if (requests.lacking() && chat.entryFailure) {
      yield* put(action(families.ENTER_SESSION.FAILURE, { isShown: true }));
      return;
    }
    // Messages that come into the session in sight are never counted. For other sessions the larger of two numbers
    // counts: the list may know too few, and the server leaves out what was read on another device.
    const left = yield* call(noteSeen, session);
    const counted = SessionId === chat.currentSessionId ? left : left + news;
    yield* call(follow, session, held, Math.max(counted, held?.NewMessageCounts ?? 0));
  }

  return {
    enterBy,
    /** Of several ids the first is that of the session. */
    *enter(ids: string[], follow?: typeof entry.entered) {
      const row = (yield* select(readChat)).sessions.find(({ SessionId }) => SessionId === ids[0]);
      yield* enterBy(
        { SessionId: ids[0] },
        row,
        () => entry.ask({ SessionId: ids, Take: DefaultTakeMsg }),
        (session, before) => action(families.ENTER_SESSION.SUCCESS, { session, before }),
        follow,
      );
    },
    /** The room goes out of sight. What it could not show is unread. */
    *leave() {
      const lacking = requests.lacking();
      if (lacking && (yield* select(readChat)).entryFailure) yield* countUnseen(lacking);
    },
  };
}
