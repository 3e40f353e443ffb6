import { randomUUID } from 'node:crypto';
import type { MessageContent } from '../../app/state/chat/messageContent';
import type { MessageType } from '../../app/state/messages/messageTypes';
import { type Account, accounts } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { areApart } from '../people/relations';
import { collection } from '../records';

/** A chat between members, or between a doctor and a patient. */
export interface StoredSession {
  id: string;
  kind: 'Members' | 'FollowUp' | 'Consultation';
  at: number;
  /** In a chat with a patient the doctor alone. */
  memberIds: string[];
  patientId?: string;
  consultationId?: string;
  mutedBy: string[];
  /** By member: the messages up to this time are deleted, for that member alone. */
  clearedAt: Record<string, number>;
}

export interface StoredMessage {
  id: string;
  sessionId: string;
  at: number;
  /** A member's id or a patient's. */
  authorId: string;
  kind?: MessageType;
  content: MessageContent;
  isRevoked?: boolean;
  /** The ids of members who have not read the message. */
  unreadBy: string[];
}

export const chatSessions = collection<StoredSession>('chat-session');
export const chatMessages = collection<StoredMessage>('chat-message');

type NewSession = Pick<StoredSession, 'kind' | 'memberIds'> & Partial<StoredSession>;

export function createSession(session: NewSession) {
  const id = session.id ?? randomUUID();
  return chatSessions.put(id, { at: Date.now(), mutedBy: [], clearedAt: {}, ...session, id });
}

const isSameSet = (one: string[], other: string[]) =>
  one.length === other.length && one.every((id) => other.includes(id));

/** The chat of exactly these members, who may be given more than once. */
export function sessionOfMembers(ids: string[]) {
  const memberIds = [...new Set(ids)];
  const known = chatSessions.find((session) => session.kind === 'Members' && isSameSet(session.memberIds, memberIds));
  return known ?? createSession({ kind: 'Members', memberIds });
}

/** The session, for one who takes part in it; anybody else learns no more than that it is not there. */
export function sessionFor({ id: memberId }: Account, id: string | undefined) {
  const session = chatSessions.get(id);
  if (!session?.memberIds.includes(memberId)) throw new Refusal('This chat does not exist.', '该聊天不存在。');
  return session;
}

/** What a member can read in a session, the newest first. */
export function messagesFor(memberId: string, { id, clearedAt }: StoredSession) {
  const since = clearedAt[memberId] ?? 0;
  return chatMessages
    .filter(({ sessionId, at }) => sessionId === id && at > since)
    .sort((one, other) => other.at - one.at);
}

const isUnread = (memberId: string, session: StoredSession) => (message: StoredMessage) =>
  message.unreadBy.includes(memberId) && message.at > (session.clearedAt[memberId] ?? 0);

export const unreadIn = (memberId: string, session: StoredSession) =>
  chatMessages.filter((message) => message.sessionId === session.id && isUnread(memberId, session)(message)).length;

/** The number of unread messages that a member has in chats of these kinds. */
export function unreadOf(memberId: string, kinds: StoredSession['kind'][]) {
  const sessions = new Map(sessionsOf(memberId, kinds).map((session) => [session.id, session]));
  return chatMessages.filter((message) => {
    const session = sessions.get(message.sessionId);
    return Boolean(session) && isUnread(memberId, session!)(message);
  }).length;
}

export function markRead(memberId: string, read: StoredMessage[]) {
  for (const { id, unreadBy } of read) {
    if (unreadBy.includes(memberId))
      chatMessages.change(id, { unreadBy: unreadBy.filter((other) => other !== memberId) });
  }
}

/** A chat of two members is hidden from both once one of them has blocked the other. */
const isShut = ({ kind, memberIds: [one, other, third] }: StoredSession) =>
  kind === 'Members' && Boolean(other) && !third && areApart(one, other);

/** A member's sessions that are not deleted, the latest active first. */
export function sessionsOf(memberId: string, kinds: StoredSession['kind'][]) {
  const sessions = chatSessions.filter(
    (session) => kinds.includes(session.kind) && session.memberIds.includes(memberId) && !isShut(session),
  );
  const latest = new Map<string, number>();
  for (const { sessionId, at } of chatMessages.all()) latest.set(sessionId, Math.max(at, latest.get(sessionId) ?? 0));
  // Members open many chats without writing anything. Such a chat is not listed.
  const activeAt = ({ id, kind, at }: StoredSession) => latest.get(id) ?? (kind === 'Members' ? 0 : at);
  return sessions
    .filter((session) => activeAt(session) > (session.clearedAt[memberId] ?? 0))
    .sort((one, other) => activeAt(other) - activeAt(one));
}

export type NewMessage = Pick<StoredMessage, 'authorId' | 'content'> &
  Partial<Pick<StoredMessage, 'kind' | 'at' | 'id' | 'unreadBy' | 'isRevoked'>>;

let lastTime = 0;
/** Always later than the last one, because messages are sorted by time. */
const nextTime = () => {
  lastTime = Math.max(Date.now(), lastTime + 1);
  return lastTime;
};

export function storeMessage(session: StoredSession, message: NewMessage) {
  const id = message.id ?? randomUUID();
  const unreadBy = session.memberIds.filter((memberId) => memberId !== message.authorId && accounts.get(memberId));
  return chatMessages.put(id, { at: nextTime(), unreadBy, ...message, id, sessionId: session.id });
}

/** How a message arrives at the application, with its author as the chat knows people. */
export const messageRecord = <Author extends { uid: string }>(message: StoredMessage, author: Author) => ({
  ...(message.isRevoked ? { Status: 'Revoked' } : message.content),
  _id: message.id,
  SessionId: message.sessionId,
  createdAt: message.at,
  MessageType: message.kind,
  user: { ...author, _id: author.uid },
});
