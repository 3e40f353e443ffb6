/*
 * Holds the rules that member chats and patient chats share: muting, clearing the history and
 * checking written text. Muting and clearing find the session by the asker's account and change
 * only that member's own entry in it.
 */
import { type MemberAsker, Refusal } from '../handlers';
import * as chat from './sessions';

/** What members may do in chats of both kinds. */

const LONGEST_TEXT = 5000;

export const setMuted =
  (isMuted: boolean) =>
  ({ SessionId }: { SessionId: string }, { account }: MemberAsker) => {
    const { id, mutedBy } = chat.sessionFor(account, SessionId);
    // The asker is taken out first, so muting twice does not list the same id twice.
    const others = mutedBy.filter((memberId) => memberId !== account.id);
    chat.chatSessions.change(id, { mutedBy: isMuted ? [...others, account.id] : others });
  };

/** Deletes the messages of a chat for the asker alone. */
export function clearHistory({ SessionId }: { SessionId: string }, { account }: MemberAsker) {
  const session = chat.sessionFor(account, SessionId);
  const messages = chat.messagesFor(account.id, session);
  chat.markRead(account.id, messages);
  // The time of the newest message is the limit; an empty chat takes the present.
  const clearedAt = messages[0]?.at ?? Date.now();
  chat.chatSessions.change(session.id, { clearedAt: { ...session.clearedAt, [account.id]: clearedAt } });
}

export function writtenText(text: string | undefined) {
  if (!text?.trim()) throw new Refusal('Write something first.', '请先输入内容。');
  if (text.length > LONGEST_TEXT) throw new Refusal('This text is too long.', '内容过长。');
  return text;
}
