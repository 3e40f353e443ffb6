import type { Language } from '../../services/constants/locale';
import { inEitherLanguage, type NameByLanguage } from '../../services/translations/byLanguage';
import type { ChatMessageRecord, ChatParticipant, ChatSession, SessionUser } from '../../state/chat/chatRecords';

/** Everybody in a chat but the member. */
export const othersIn = ({ users }: Pick<ChatSession, 'users'>, userId?: string | null): SessionUser[] =>
  users?.filter(({ uid }) => uid && uid !== userId) ?? [];

/** Whose face a chat has in a list: the other member's, or nobody's for a group. */
export const faceOf = (session: Pick<ChatSession, 'direct' | 'users'>, userId?: string | null) =>
  session.direct ? othersIn(session, userId)[0] : undefined;

/**
 * The names of everybody else in a chat. All are listed, so that nobody takes a group for the chat with one of its
 * members.
 */
export const namesIn = (session: Pick<ChatSession, 'users'>, userId: string | null | undefined, language: Language) =>
  othersIn(session, userId)
    .map(({ displayName }) => inEitherLanguage(displayName, language))
    .filter(Boolean)
    .join(language === 'zh' ? '、' : ', ');

const SEVERAL = '消息';

/** The title of a room: the other member's name, or a text for groups, which is Chinese in every language. */
export function roomTitle(session: ChatSession, userId: string | null | undefined, language: Language) {
  const others = othersIn(session, userId);
  return others.length === 1 ? inEitherLanguage(others[0].displayName, language) : SEVERAL;
}

/** The title of a room that was found by a search. For a group it also tells how many others are in it. */
export function foundRoomTitle(session: ChatSession, userId: string | null | undefined, language: Language) {
  const others = othersIn(session, userId);
  return others.length > 1 ? `群聊(${others.length})` : inEitherLanguage(others[0]?.displayName, language);
}

/**
 * The title of a room that a notification opens. Notifications name only the author. For a group, the title of groups
 * takes the place of that name, so that nobody answers as if to the author alone.
 */
export function enteredRoomTitle(title: string | undefined, participants: readonly ChatParticipant[]) {
  const isOnesName = participants.some(({ displayName }) => title === displayName?.en || title === displayName?.zh);
  return participants.length > 2 && isOnesName ? SEVERAL : title;
}

/** Who has written a message. */
export const authorName = (
  { user: author }: ChatMessageRecord,
  { participants, language }: { participants?: readonly ChatParticipant[]; language: Language },
) =>
  inEitherLanguage(author?.displayName ?? participants?.find(({ uid }) => uid === author?._id)?.displayName, language);

/** Whether one of somebody's names contains a text, in either language. */
export const isNamed = (names: NameByLanguage | undefined, text: string) =>
  `${names?.en ?? ''}${names?.zh ?? ''}`.toLowerCase().includes(text.toLowerCase());
