import { call, put, select, take } from 'typed-redux-saga';
import type { Action } from '../requests';
import type { ChatFamilies } from './chatActions';
import type { ChatState } from './chatHandlers';
import type { ChatMessage, ChatSession, EnteredSession } from './chatRecords';
import { keptUnsent } from './keptUnsent';

/** What a server says without its record is no answer. */
export function present<Record>(reply: Record | null | undefined): Record {
  if (!reply) throw new Error('The reply holds no record');
  return reply;
}

/** Whether one of these sessions is open; where it is being entered, once that has ended. */
export function* isEntered(readChat: (state: never) => ChatState, ids: (string | undefined)[]) {
  while (true) {
    const { currentSessionId, awaitedIds, hasEntryFailed } = yield* select(readChat as (state: unknown) => ChatState);
    if (currentSessionId && ids.includes(currentSessionId)) return true;
    if (hasEntryFailed || !awaitedIds.some((id) => ids.includes(id))) return false;
    yield* take('*');
  }
}

/** Enters the sessions of one of the two chats, whatever they are asked for by. */
export function sessionEntry<Session extends ChatSession, Entered extends EnteredSession>(
  families: ChatFamilies<Session, Entered>,
  readChat: (state: unknown) => ChatState<Session>,
) {
  const unsentTexts = keptUnsent(families, readChat);
  let asked = 0;
  let answered = 0;
  return function* (
    ask: () => Promise<Entered | null>,
    show: (session: Entered, before: ChatMessage[]) => Action,
    /** With the session's entry in the list as it was before, if it had one, and how many messages were read by that. */
    follow: (session: Entered, held: Session | undefined, read: number) => Generator<unknown, void, never>,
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
    const { sessions, currentSessionId } = yield* select(readChat);
    const held = sessions.find(({ SessionId }) => SessionId === session.SessionId);
    const wasOpen = currentSessionId === session.SessionId;
    yield* unsentTexts.find();
    yield* put(show(session, before));
    yield* unsentTexts.keep();
    // Nobody has read what comes after its room was left, and what came to the open room was never counted. Of others the
    // list may know too few, and the server only those that were not read on another device.
    const isRead = !wasOpen && (yield* select(readChat)).currentSessionId === session.SessionId;
    const read = isRead ? Math.max(session.NewMessageNumberInSession ?? 0, held?.NewMessageCounts ?? 0) : 0;
    yield* call(follow, session, held, read);
  };
}
