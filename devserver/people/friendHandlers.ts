import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { inEitherLanguage } from '../../app/services/translations/byLanguage';
import type { MatchedMember, PhoneContact } from '../../app/state/connection/serverRequests';
import { type Account, accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { clearHistory } from '../chat/chatRules';
import { sessionOfMembers } from '../chat/sessions';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { push } from '../realtime/connections';
import { matcher } from '../search/matching';
import { theStagedPerson } from '../search/stagedPeople';
import { followsOf } from './follows';
import { isShown, memberSummary, summaryOf, theMember } from './members';
import * as relations from './relations';

const FRIENDS_TAKE = 20;
const SUGGESTS_TAKE = 10;

const listedMember = (id: string) => {
  const summary = summaryOf(id);
  return summary && { ...summary, Id: id };
};

/** Members of the same department come first. A member without a workplace or school gets no suggestions. */
function friendSuggestsFor({ id, about }: Account, without: readonly string[]) {
  if (!about?.Affiliation && !about?.Education) return [];
  const left = new Set([id, ...followsOf(id).skipped, ...without]);
  const strangers = accounts.filter(
    (other) =>
      isShown(other) &&
      !left.has(other.id) &&
      !relations.areFriends(id, other.id) &&
      !relations.hasAsked(id, other.id) &&
      !relations.hasAsked(other.id, id) &&
      !relations.areApart(id, other.id),
  );
  const isFar = (other: Account) => Number(about.Department?.Name?.en !== other.about?.Department?.Name?.en);
  return strangers.sort((one, other) => isFar(one) - isFar(other)).map(memberSummary);
}

function matchedMember(viewer: string, { Number: number, FullName }: PhoneContact): MatchedMember | undefined {
  // Phone books name the country in front of the number, or leave it out.
  const account = accounts.find(({ id, phone }) => Boolean(phone && id !== viewer && number.endsWith(phone)));
  if (!account || !isShown(account) || relations.areApart(viewer, account.id)) return undefined;
  return {
    ...memberSummary(account),
    ContactFullName: FullName,
    ConnectionStatus: relations.connectionStatus(viewer, account.id),
    RequestId: relations.relationship(viewer, account.id).RequestId,
  };
}

function becomeFriends(asking: string, asked: string) {
  relations.befriend(asking, asked);
  push(theMember(asking), { Type: MESSAGE_TYPE.ACCEPTED_FRIEND_REQUEST, RequesteeMId: asked });
}

/** Friends, those who want to be, and those who might. */
export const friendHandlers: Handlers = {
  getFriendNumber: ({ mid }, { account }) => relations.friendsOf(mid || account.id).length,
  getAndSearchFriends({ mId, st = '', ...paging }, { account }) {
    const matches = matcher(st);
    const ids = relations.friendsOf(mId || account.id).filter((id) => !relations.areApart(account.id, id));
    const friends = ids.flatMap((id) => listedMember(id) ?? []);
    const found = friends.filter(({ DisplayName, Affiliation }) => matches(DisplayName, Affiliation?.Name));
    return pageOf(st.trim() ? found : friends, paging, FRIENDS_TAKE);
  },
  getFriendSuggests: ({ Take, ExistingUserIds = [] }, { account }) =>
    pageOf(friendSuggestsFor(account, ExistingUserIds), { take: Take }, SUGGESTS_TAKE),

  addFriend({ MemberIdToAdd }, asker) {
    const member = acting(asker);
    const asked = theMember(MemberIdToAdd);
    relations.refuseApart(member.id, asked.id);
    if (relations.hasAsked(asked.id, member.id)) {
      // Both want it, and neither has to answer.
      becomeFriends(asked.id, member.id);
      push(member, { Type: MESSAGE_TYPE.ACCEPTED_FRIEND_REQUEST, RequesteeMId: asked.id });
    } else if (relations.askToBeFriends(member.id, asked.id)) push(asked, { Type: MESSAGE_TYPE.FRIEND_REQUEST });
  },
  /** Also deletes the messages with that friend, for this member alone. */
  delFriend({ MemberIdToDefriend }, asker) {
    const { id } = acting(asker);
    relations.unfriend(id, MemberIdToDefriend);
    clearHistory({ SessionId: sessionOfMembers([id, MemberIdToDefriend]).id }, asker);
  },
  block({ MemberIdToBlock }, asker) {
    relations.addBlock(acting(asker).id, theMember(MemberIdToBlock).id);
  },
  unblock({ MemberIdToUnblock }, asker) {
    relations.removeBlock(acting(asker).id, MemberIdToUnblock);
  },

  getMyFriendRequest(paging, { account }) {
    const open = relations.openRequestsTo(account.id);
    for (const { id } of open) relations.viewRequest(id);
    const Friends = pageOf(open, paging).flatMap(({ id, from }) => {
      const member = listedMember(from);
      return member ? { ...member, RequestId: id } : [];
    });
    return { Friends, TotalNumber: open.length };
  },
  accept({ RequestId }, asker) {
    const { from, to } = relations.theRequest(RequestId, acting(asker).id);
    becomeFriends(from, to);
  },
  ignore({ RequestId }, asker) {
    relations.ignoreRequest(relations.theRequest(RequestId, acting(asker).id).id);
  },

  checkFriendsByPhoneContacts({ PhoneContacts }, { account }) {
    const entries = PhoneContacts.map((contact) => ({ contact, member: matchedMember(account.id, contact) }));
    return {
      Users: entries.flatMap(({ member }) => member ?? []),
      NonUser: entries
        .filter(({ member }) => !member)
        .map(({ contact }) => ({ ContactFullName: contact.FullName, PhoneNumber: contact.Number })),
    };
  },
  inviteByPhone({ PhoneNumber, ContactFullName }, asker) {
    acting(asker);
    console.log(`Invitation for ${PhoneNumber} from ${ContactFullName}`);
  },

  getStagedUserProfile({ Id }, { language }) {
    const { Affiliation, Department, classification, ...known } = theStagedPerson(Id);
    return {
      ...known,
      kqvId: Id,
      MemberId: Id,
      Specialty: Department,
      Affiliation: inEitherLanguage(Affiliation?.Name, language),
      ...(classification && { Taxonomy1: { Classification: classification } }),
    };
  },
  inviteUserByEmail({ Email, StagedUserId }, asker) {
    acting(asker);
    console.log(`Invitation for ${Email}, known as ${StagedUserId}`);
  },
};
