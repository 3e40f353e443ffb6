import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { type Account, accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { writtenBy } from '../feeds/activities';
import { feedItems } from '../feeds/feedItems';
import { newestFirst } from '../feeds/feedLists';
import { previewOf, senderOf } from '../feeds/news';
import { institutions, theInstitution } from '../groups/institutions';
import type { Handlers, MemberAsker } from '../handlers';
import { addAlert } from '../notifications/alerts';
import { pageOf } from '../paging';
import { push } from '../realtime/connections';
import { matcher } from '../search/matching';
import { tagRecord, tags } from '../tags/tags';
import { departmentEntries, fieldEntries, specialtyEntries } from './departments';
import { addFollows, type Followed, followsOf, removeFollows } from './follows';
import { isShown, memberSummary, summaryOf, theMember } from './members';
import { completenessOf, profileFor } from './profiles';
import { textHandlers } from './textHandlers';
import { askToBeFriends, befriend, friendsOf, ignoreRequest, openRequestsTo, theRequest } from './relations';
import { resumeHandlers } from './resumeHandlers';

/** Members whom the asker does not follow yet: colleagues of the same department first. */
function suggestsFor(member: Account, take = 5, without: readonly string[] = []) {
  const { members, skipped } = followsOf(member.id);
  const left = new Set([member.id, ...members, ...skipped, ...without]);
  const isNear = ({ about }: Account) => Number(about?.Department?.Name?.en === member.about?.Department?.Name?.en);
  const known = accounts.filter((account) => isShown(account) && !left.has(account.id));
  return known
    .sort((one, other) => isNear(other) - isNear(one))
    .slice(0, take)
    .map(memberSummary);
}

function institutionSuggestsFor(member: Account, take: number) {
  const followed = new Set(followsOf(member.id).institutions);
  const others = institutions.filter(({ summary }) => !followed.has(summary.Id)).slice(0, take);
  return others.map(({ summary }) => Object.assign({ kqvId: summary.Id }, summary));
}

/** No scene belongs to a follower as such: the alert leads to what the follower wrote last, if there is anything. */
function tellOfFollower(follower: Account, followedId: string) {
  const [latest] = newestFirst(
    feedItems.filter(
      ({ memberId, institutionId, audience, repostOf }) =>
        memberId === follower.id && !institutionId && !audience && !repostOf,
    ),
  );
  const { en, zh } = follower.profile.UserPersonal?.DisplayName ?? {};
  if (!latest) return;
  addAlert(followedId, {
    EntityType: 'FeedItem',
    EntityId: latest.id,
    NotificationTypeName: 'FollowedByMember',
    Content: { en: `${en} follows you now`, zh: `${zh}关注了你` },
    LatestSender: senderOf({ memberId: follower.id }),
    ...previewOf(latest),
  });
}

const following = (asker: MemberAsker, kind: Followed, ids: readonly string[]) =>
  addFollows(acting(asker).id, kind, ids);
const unfollowing = (asker: MemberAsker, kind: Followed, ids: readonly string[]) =>
  removeFollows(acting(asker).id, kind, ids);

const FRIENDS_TAKE = 20;

const listedMember = (id: string) => {
  const summary = summaryOf(id);
  return summary && { ...summary, Id: id };
};

function connectionsOf(id: string, reader: Account) {
  const { members, institutions: followed, tags: topics } = followsOf(id);
  return {
    FriendNum: friendsOf(id).length,
    FollowerNum: accounts.filter((other) => followsOf(other.id).members.includes(id)).length,
    FolloweeNum: members.length + followed.length + topics.length,
    FeedItemNum: writtenBy(id, reader).length,
  };
}

export const peopleHandlers: Handlers = {
  ...resumeHandlers,
  ...textHandlers,
  getProfile: ({ mId }, { account }) => profileFor(account, theMember(mId || account.id)),
  getProfileAndCompleteness({ mId }, { account }) {
    const member = theMember(mId || account.id);
    return { ...profileFor(account, member), Percent: completenessOf(member) };
  },
  getUserInfoCompleteness: (_params, { account }) => completenessOf(account),
  getSummary: ({ mId }, { account }) => connectionsOf(theMember(mId || account.id).id, account),

  getAndSearchFriends({ mId, st = '', ...paging }, { account }) {
    const matches = matcher(st);
    const friends = friendsOf(mId || account.id).flatMap((id) => listedMember(id) ?? []);
    const found = friends.filter(({ DisplayName, Affiliation }) => matches(DisplayName, Affiliation?.Name));
    return pageOf(st.trim() ? found : friends, paging, FRIENDS_TAKE);
  },
  addFriend({ MemberIdToAdd }, asker) {
    const member = acting(asker);
    const asked = theMember(MemberIdToAdd);
    if (askToBeFriends(member.id, asked.id)) push(asked, { Type: MESSAGE_TYPE.FRIEND_REQUEST });
  },

  getMyFriendRequest(paging, { account }) {
    const open = openRequestsTo(account.id);
    const Friends = pageOf(open, paging).flatMap(({ id, from }) => {
      const member = listedMember(from);
      return member ? { ...member, RequestId: id } : [];
    });
    return { Friends, TotalNumber: open.length };
  },
  accept({ RequestId }, asker) {
    const { from, to } = theRequest(RequestId, acting(asker).id);
    befriend(from, to);
    push(theMember(from), { Type: MESSAGE_TYPE.ACCEPTED_FRIEND_REQUEST, RequesteeMId: to });
  },
  ignore({ RequestId }, asker) {
    ignoreRequest(theRequest(RequestId, acting(asker).id).id);
  },

  getDepartments: departmentEntries,
  getSubDepartments: ({ dId }) => fieldEntries(dId),
  getSpecialties: specialtyEntries,
  getSubSpecialties: ({ sId }) => fieldEntries(sId),

  isFollowedByMe: ({ mId }, { account }) => followsOf(account.id).members.includes(mId),
  follow({ MemberIdToFollow }, asker) {
    const member = acting(asker);
    const followed = theMember(MemberIdToFollow);
    if (followed.id === member.id || followsOf(member.id).members.includes(followed.id)) return;
    addFollows(member.id, 'members', [followed.id]);
    tellOfFollower(member, followed.id);
  },
  unfollow: ({ MemberIdToUnfollow }, asker) => unfollowing(asker, 'members', [MemberIdToUnfollow]),
  skipFriends: ({ MemberIdToSkip }, asker) => following(asker, 'skipped', [MemberIdToSkip]),
  getFollowSuggests: ({ Take, ExistingUserIds }, { account }) => suggestsFor(account, Take, ExistingUserIds),
  getMainFeedSuggests: ({ FollowTake, GroupTake }, { account }) => ({
    Connection: suggestsFor(account, Number(FollowTake)),
    Group: institutionSuggestsFor(account, Number(GroupTake)),
  }),

  followGroup: ({ GroupIdToFollow }, asker) =>
    following(asker, 'institutions', [theInstitution(GroupIdToFollow).summary.Id]),
  unFollowGroup: ({ GroupIdToUnfollow }, asker) => unfollowing(asker, 'institutions', [GroupIdToUnfollow]),

  followTag: ({ TagId }, asker) => following(asker, 'tags', [TagId]),
  unFollowTag: ({ TagId }, asker) => unfollowing(asker, 'tags', [TagId]),
  followTags: ({ TagIds }, asker) => following(asker, 'tags', TagIds),
  unfollowTags: ({ TagIds }, asker) => unfollowing(asker, 'tags', TagIds),
  getFollowHotTags: ({ take }, { account }) =>
    followsOf(account.id)
      .tags.slice(0, Number(take ?? Infinity))
      .flatMap((id) => {
        const tag = tags.get(id);
        return tag ? { FollowedByMe: true, Type: 'Followee', Tag: tagRecord(tag) } : [];
      }),
};
