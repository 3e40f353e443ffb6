import type { Language } from '../../services/constants/locale';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import type { ChatMessage, ChatParticipant, ChatSession, SessionUser } from '../../state/chat/chatRecords';

/** Everybody in a chat but the member. */
export const othersIn = ({ users }: Pick<ChatSession, 'users'>, userId?: string | null): SessionUser[] =>
  users?.filter(({ uid }) => uid && uid !== userId) ?? [];

/** With whom a chat is: nobody may take a group's for that with one of its members. */
export const namesIn = (session: Pick<ChatSession, 'users'>, userId: string | null | undefined, language: Language) =>
  othersIn(session, userId)
    .map(({ displayName }) => inEitherLanguage(displayName, language))
    .filter(Boolean)
    .join(language === 'zh' ? '、' : ', ');

const SEVERAL = '消息';

/** What the bar of a room says: the other one's name, or that there are several, which is Chinese everywhere. */
export function roomTitle(session: ChatSession, userId: string | null | undefined, language: Language) {
  const others = othersIn(session, userId);
  return others.length === 1 ? inEitherLanguage(others[0].displayName, language) : SEVERAL;
}

/** The same for a chat that was looked for, which tells how many there are. */
export function foundRoomTitle(session: ChatSession, userId: string | null | undefined, language: Language) {
  const others = othersIn(session, userId);
  return others.length > 1 ? `群聊(${others.length})` : inEitherLanguage(others[0]?.displayName, language);
}

/** A notification names the author alone, also of what was written to a group: nobody may answer as if to that one. */
export function enteredRoomTitle(title: string | undefined, participants: readonly ChatParticipant[]) {
  const isOnesName = participants.some(({ displayName }) => title === displayName?.en || title === displayName?.zh);
  return participants.length > 2 && isOnesName ? SEVERAL : title;
}

/** Who has written a message. */
export const authorName = (
  { user: author }: ChatMessage,
  { participants, language }: { participants?: readonly ChatParticipant[]; language: Language },
) =>
  inEitherLanguage(author?.displayName ?? participants?.find(({ uid }) => uid === author?._id)?.displayName, language);

/** Whether a text stands in somebody's names, in whichever language. */
export const isNamed = (names: NameByLanguage | undefined, text: string) =>
  `${names?.en ?? ''}${names?.zh ?? ''}`.toLowerCase().includes(text.toLowerCase());
