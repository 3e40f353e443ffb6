/*
 * Reads a member and holds the result for one page, along with medals and featured kinds.
 * Relationship changes are applied to the held copy at once, friend and follower numbers included,
 * without a new reading. Only lifting a block reads the member again.
 */
import { useStore } from 'react-redux';
import type { ShownRelationship } from '../../../components/Connection/relationshipButtons';
import { useFeaturedKinds } from '../../../components/Kol/useFeaturedKinds';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { api } from '../../../services/api';
import type { RootState } from '../../../state/rootReducer';
import { useBeforePaint } from '../../../utils/useBeforePaint';

const TAKE = 10;

/**
 * The profile has to come first, since educations and professions are asked for by its `UserId`.
 * The other four run side by side, and if one fails the whole reading fails.
 */
async function readMember(mId: string) {
  const profile = await api.getProfile({ mId });
  const uId = profile.UserId;
  const [summary, activities, educations, professions] = await Promise.all([
    api.getSummary({ mId }),
    api.getActivities({ mId, take: TAKE }),
    api.getUserEducations({ uId, take: TAKE }),
    api.getUserProfessions({ uId, take: TAKE }),
  ]);
  return { profile, summary, activities, educations, professions };
}
type Member = Awaited<ReturnType<typeof readMember>>;

/** The member with these changes applied, including the numbers of friends and followers. */
function changedBy(changes: ShownRelationship, { profile: before, summary, ...rest }: Member): Member {
  const profile = { ...before, ...changes };
  // Adds the difference between the new flag and the old one. With 5 followers, a new follow gives
  // 5 + 1 - 0 = 6, and repeating it gives 5 + 1 - 1 = 5. A missing number counts as 0 and the
  // result never drops below it.
  const count = (name: 'FriendNum' | 'FollowerNum', flag: 'AreFriends' | 'FollowedByMe') =>
    Math.max(0, (summary[name] ?? 0) + Number(Boolean(profile[flag])) - Number(Boolean(before[flag])));
  const counted = { FriendNum: count('FriendNum', 'AreFriends'), FollowerNum: count('FollowerNum', 'FollowedByMe') };
  return { ...rest, profile, summary: { ...summary, ...counted } };
}

/** What one page shows of a member. Each page holds its own. */
export function useMember(id: string) {
  const { getState } = useStore<RootState>();
  const { data: member, loading, run, change } = useApiRequest(() => readMember(id), id, { staysCurrent: true });
  const medals = useApiRequest(async () => (await api.getBadgesByMemberId({ mId: id })).Badges ?? [], id);
  const [isFeatured, askForFeatured] = useFeaturedKinds(id);
  useBeforePaint(() => void askForFeatured(), id);

  // `isSelf` is false until the member is there. It reads the store without subscribing, so it is
  // worked out anew only when the page renders.
  return {
    member,
    loading,
    run,
    change(changes: ShownRelationship) {
      change((held) => changedBy(changes, held));
      // The numbers and activities that were read are those left by the block.
      if (changes.Blocked === false) void run();
    },
    isFeatured,
    medals: medals.data ?? [],
    isSelf: Boolean(member && member.profile.UserId === getState().users.userId),
  };
}
