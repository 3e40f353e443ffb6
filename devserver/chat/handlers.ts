/*
 * Answers the requests about chats between members, and joins them with the handlers for sharing
 * and for patient chats into one object. A chat is found by its id or by its members; reading then
 * goes through `messagesFor` and writing through `addMessage`. What goes back to the application
 * is shaped in `memberChats`, and the rules for text, muting and clearing come from `chatRules`.
 */
import { DefaultTakeMsg } from '../../app/state/chat/chatConstants';
import { type Account, accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { memberSummary, nameOfMember } from '../people/members';
import { matcher } from '../search/matching';
import { careHandlers } from './careHandlers';
import { addMessage, chatMessage, enteredSession, entryFor } from './memberChats';
import * as chat from './sessions';
import { clearHistory, setMuted, writtenText } from './chatRules';
import { shareHandlers } from './shareHandlers';

/** Whoever looks after the members' questions. */
const ASSISTANT = 'bai-lu';

const memberSessions = ({ id }: Account) => chat.sessionsOf(id, ['Members']);

/** Lists of ids come as JSON in a query. */
const idsOf = (ids: string | string[]): string[] =>
  typeof ids === 'string' && ids.startsWith('[') ? JSON.parse(ids) : [ids].flat();

/**
 * The spreads come first, so a handler written out below would replace one of the same name from
 * either of them.
 */
export const chatHandlers: Handlers = {
  ...shareHandlers,
  ...careHandlers,
  getSessions({ st, ...paging }, { account }) {
    const matches = matcher(st ?? '');
    const others = ({ memberIds }: chat.StoredSession) => memberIds.filter((id) => id !== account.id).map(nameOfMember);
    // The search looks at the names of the other members only; otherwise the asker's own name
    // would match every chat. `Total` is counted before paging.
    const found = memberSessions(account).filter((session) => !st || matches(...others(session)));
    return { Sessions: pageOf(found, paging).map((session) => entryFor(account.id, session)), Total: found.length };
  },
  enterSessionById({ SessionId, Take }, { account }) {
    const session = chat.sessionFor(account, SessionId[0]);
    // The view has to be built before `markRead`, because it contains the number of unread
    // messages.
    const entered = enteredSession(account, session, Take);
    chat.markRead(account.id, chat.messagesFor(account.id, session));
    return entered;
  },
  /** Finds the chat of these members. Its messages are read in the room, which enters it by its id. */
  enterSessionByMemberIds({ MemberIds = [], Take = DefaultTakeMsg }, asker) {
    const member = acting(asker);
    // The asker's own id and ids without an account are dropped. Of the asker, a missing member
    // and b, the chat of the asker and b is left; the request is refused only if nobody remains.
    const others = MemberIds.filter((id) => id !== member.id && accounts.get(id));
    if (!others.length) throw new Refusal('This member does not exist any more.', '该用户已不存在。');
    return enteredSession(member, chat.sessionOfMembers([member.id, ...others]), Take);
  },
  getMessages: ({ sId, ...paging }, { account }) =>
    pageOf(chat.messagesFor(account.id, chat.sessionFor(account, sId)), paging, DefaultTakeMsg).map(chatMessage),

  createMessage({ SessionId, Content }, asker) {
    const member = acting(asker);
    const content = { text: writtenText(Content) };
    return addMessage(chat.sessionFor(member, SessionId), { authorId: member.id, content });
  },
  postUploadedImageMessage({ SessionId, MessageId, Extension, Original }, asker) {
    const member = acting(asker);
    // Just the file name is stored: id m1 with extension jpg gives m1.jpg. It has to match the
    // name under which the picture was uploaded.
    const content = { image: `${MessageId}.${Extension}`, original: Boolean(Original) };
    return addMessage(chat.sessionFor(member, SessionId), { authorId: member.id, content });
  },

  clearNewMessageNumberInSession({ sId }, { account }) {
    // `idsOf` takes a single id, a list, or a list written as JSON text, which it knows by the
    // opening bracket. Each chat is looked up for the asker before its messages are marked.
    for (const id of idsOf(sId)) chat.markRead(account.id, chat.messagesFor(account.id, chat.sessionFor(account, id)));
  },
  clearHistory,
  muteSession: setMuted(true),
  unmuteSession: setMuted(false),

  /** Whom the member has last written with. */
  getRecentContacts(paging, { account }) {
    // The order of the chats carries over to the contacts. Somebody met in several chats is listed
    // several times here, and the set below keeps the first place.
    const ids = memberSessions(account).flatMap(({ memberIds }) => memberIds.filter((id) => id !== account.id));
    // Members without an account give an empty list, which `flatMap` drops.
    const found = [...new Set(ids)].flatMap((id) => accounts.get(id) ?? []);
    return {
      Contacts: pageOf(found, paging, DefaultTakeMsg).map((member) => ({ Id: member.id, ...memberSummary(member) })),
    };
  },
  getEnquiryAssistant: () => ({
    AssistantMemberId: ASSISTANT,
    AssistantName: { en: 'Halvora Service', zh: 'Halvora客服' },
  }),
};
