/*
 * Builds what members see of their chats with each other, and delivers new messages. List entries
 * and entered chats are worked out for one reader at a time, since messages and unread counts are
 * looked up by member. `addMessage` stores a message first and then builds an entry for each
 * member, so that these entries already reflect it.
 */
import type { ChatMessageRecord, ChatParticipant, ChatSession, EnteredSession } from '../../app/state/chat/chatRecords';
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { type Account, accounts } from '../accounts/accounts';
import { nameOfMember, summaryOf } from '../people/members';
import { refuseApart } from '../people/relations';
import { push, send } from '../realtime/connections';
import * as chat from './sessions';

/** The chats between members, as the application reads them. */

export function participantOf(id: string): ChatParticipant {
  // A member without a summary still gives a participant, with the ids filled in and the name,
  // avatar version, status and type undefined.
  const { DisplayName, AvatarVersion, UserStatus, UserType } = summaryOf(id) ?? {};
  return {
    uid: id,
    UserId: id,
    MemberId: id,
    id,
    memberId: id,
    avatar: id,
    displayName: DisplayName,
    AvatarVersion,
    UserStatus,
    UserType,
    CurrentGroupId: accounts.get(id)?.profile.UserContext?.CurrentGroupId,
  };
}

export const chatMessage = (message: chat.StoredMessage): ChatMessageRecord =>
  chat.messageRecord(message, participantOf(message.authorId));

const userOf = (id: string) => {
  const { DisplayName, AvatarVersion, UserStatus, UserType, Identities } = summaryOf(id) ?? {};
  return { uid: id, mid: id, photo: id, displayName: DisplayName, AvatarVersion, UserStatus, UserType, Identities };
};

export function entryFor(memberId: string, session: chat.StoredSession): ChatSession {
  // The newest message comes first, so this is the last one that this reader has; in an empty chat
  // it is undefined.
  const [last] = chat.messagesFor(memberId, session);
  return {
    SessionId: session.id,
    direct: session.memberIds.length === 2,
    users: session.memberIds.map(userOf),
    last: last && chatMessage(last),
    NewMessageCounts: chat.unreadIn(memberId, session),
    MutedUsersById: Object.fromEntries(session.mutedBy.map((id) => [id, true])),
  };
}

export const enteredSession = ({ id }: Account, session: chat.StoredSession, take: number): EnteredSession => ({
  SessionId: session.id,
  LatestMessages: chat.messagesFor(id, session).slice(0, take).map(chatMessage),
  NewMessageNumberInSession: chat.unreadIn(id, session),
  Participants: session.memberIds.map(participantOf),
  Muted: session.mutedBy.includes(id),
});

/** Stores a message and tells everybody else who takes part; the reply to its author comes back. */
export function addMessage(session: chat.StoredSession, message: chat.NewMessage) {
  // Only a chat of exactly two members passes through `refuseApart`; with a, b and c, `third` is
  // set and the check is skipped. It comes before storing, so a refused message leaves nothing
  // behind.
  const [one, other, third] = session.memberIds;
  if (other && !third) refuseApart(one, other);
  const stored = chat.storeMessage(session, message);
  const Message = chatMessage(stored);
  for (const id of session.memberIds) {
    const reader = accounts.get(id);
    // A member whose account is gone is passed over, and the others still get the message.
    if (!reader) continue;
    // This is the increase, not the total: the application adds it to its own count.
    const Session = { ...entryFor(id, session), NewMessageCounts: Number(id !== message.authorId) };
    // The author gets this event too, with an increase of 0. The push below goes to the others
    // alone.
    send(id, 'newMessage', { SessionId: session.id, Message, Session });
    if (id === message.authorId) continue;
    const DisplayName = nameOfMember(message.authorId);
    push(reader, { Type: MESSAGE_TYPE.NEW_CHAT, SessionId: session.id, Session, DisplayName });
  }
  // An author's own message adds nothing to the author's count, hence the fixed 0 instead of the
  // total from `entryFor`.
  return { Message, Session: { ...entryFor(message.authorId, session), NewMessageCounts: 0 } };
}
