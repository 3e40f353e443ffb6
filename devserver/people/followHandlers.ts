import type { Paging } from '../../app/state/paging';
import { type Account, accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { feedItems } from '../feeds/feedItems';
import { newestFirst } from '../feeds/feedLists';
import { previewOf, senderOf } from '../feeds/news';
import { institutions, institutionSummary, theInstitution } from '../groups/institutions';
import type { Handlers, MemberAsker } from '../handlers';
import { addAlert } from '../notifications/alerts';
import { pageOf } from '../paging';
import { tagRecord, tags } from '../tags/tags';
import { addFollows, type Followed, followsOf, removeFollows } from './follows';
import { isShown, memberSummary, summaryOf, theMember } from './members';
import { areApart, followeesOf, followersOf, refuseApart } from './relations';

const TAGS_TAKE = 20;

/** Members whom the asker does not follow yet: colleagues of the same department first. */
function suggestsFor(member: Account, take = 5, without: readonly string[] = []) {
  const { members, skipped } = followsOf(member.id);
  const left = new Set([member.id, ...members, ...skipped, ...without]);
  const isNear = ({ about }: Account) => Number(about?.Department?.Name?.en === member.about?.Department?.Name?.en);
  const known = accounts.filter(
    (account) => isShown(account) && !left.has(account.id) && !areApart(member.id, account.id),
  );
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

/** An alert about a follower has no scene of its own. It opens what the follower wrote last, if there is anything. */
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

/** Members in a follow list, each with the relation to the reader. */
function listedFor(reader: Account, ids: readonly string[], paging: Paging) {
  const own = followsOf(reader.id).members;
  return pageOf(
    ids.filter((id) => !areApart(reader.id, id)),
    paging,
  ).flatMap((id) => {
    const member = summaryOf(id);
    return member ? { ...member, Id: id, FollowedByMe: own.includes(id) } : [];
  });
}

/** Whom members follow: people, institutions and topics. */
export const followHandlers: Handlers = {
  isFollowedByMe: ({ mId }, { account }) => followsOf(account.id).members.includes(mId),
  follow({ MemberIdToFollow }, asker) {
    const member = acting(asker);
    const followed = theMember(MemberIdToFollow);
    refuseApart(member.id, followed.id);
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

  getGroupSuggests: ({ take = 3 }, { account }) => institutionSuggestsFor(account, Number(take)),

  followGroup: ({ GroupIdToFollow }, asker) =>
    following(asker, 'institutions', [theInstitution(GroupIdToFollow).summary.Id]),
  unFollowGroup: ({ GroupIdToUnfollow }, asker) => unfollowing(asker, 'institutions', [GroupIdToUnfollow]),

  followTag: ({ TagId }, asker) => following(asker, 'tags', [TagId]),
  unFollowTag: ({ TagId }, asker) => unfollowing(asker, 'tags', [TagId]),
  followTags: ({ TagIds }, asker) => following(asker, 'tags', TagIds),
  unfollowTags: ({ TagIds }, asker) => unfollowing(asker, 'tags', TagIds),

  getFollowers: ({ mId, ...paging }, { account }) =>
    listedFor(account, followersOf(theMember(mId || account.id).id), paging),
  getFollowees: ({ mId, ...paging }, { account }) =>
    listedFor(account, followeesOf(theMember(mId || account.id).id), paging),
  getFollowedGroups({ mId, ...paging }, { account }) {
    const own = followsOf(account.id).institutions;
    return pageOf(followsOf(mId || account.id).institutions, paging).flatMap((Id) => {
      const Institution = institutionSummary(Id);
      return Institution ? { Id, Institution, FollowedByMe: own.includes(Id) } : [];
    });
  },
  getFollowedTags({ mId, ...paging }, { account }) {
    const own = followsOf(account.id).tags;
    return pageOf(followsOf(mId || account.id).tags, paging, TAGS_TAKE).flatMap((id) => {
      const tag = tags.get(id);
      return tag ? { FollowedByMe: own.includes(id), Type: 'Followee', Tag: tagRecord(tag) } : [];
    });
  },
};
