import { useState } from 'react';
import { useStore } from 'react-redux';
import type { ShownRelationship } from '../../../components/Connection/relationshipButtons';
import { useFeaturedKinds } from '../../../components/Kol/useFeaturedKinds';
import { useApiRequest } from '../../../components/LoadedPage/useApiRequest';
import { useReturn } from '../../../navigations/useReturn';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import type { ConnectionSummary } from '../../../state/connection/memberSummary';
import type { UserProfile } from '../../../state/profile/userProfile';
import type { RootState } from '../../../state/rootReducer';
import { ShownError } from '../../../utils/shownError';
import { useBeforePaint } from '../../../utils/useBeforePaint';

const TAKE = 10;

async function readMember(mId: string) {
  const profile = await api.getProfile({ mId });
  if (!profile) throw new ShownError(strings('common.fetchError'));
  const uId = profile.UserId;
  const [summary, activities, educations, professions] = await Promise.all([
    api.getSummary({ mId }),
    api.getActivities({ mId, take: TAKE }),
    api.getUserEducations({ uId, take: TAKE }),
    api.getUserProfessions({ uId, take: TAKE }),
  ]);
  return {
    profile,
    summary: summary ?? {},
    activities: activities ?? [],
    educations: educations ?? [],
    professions: professions ?? [],
  };
}
type Member = Awaited<ReturnType<typeof readMember>>;
type Changes = ShownRelationship & Pick<UserProfile, 'Blocked'>;

/** The member's numbers with what the signed-in member has just done. */
function countedWith(summary: Partial<ConnectionSummary>, before: UserProfile, after: UserProfile) {
  const count = (name: 'FriendNum' | 'FollowerNum', flag: 'AreFriends' | 'FollowedByMe') =>
    Math.max(0, (summary[name] ?? 0) + Number(Boolean(after[flag])) - Number(Boolean(before[flag])));
  return { ...summary, FriendNum: count('FriendNum', 'AreFriends'), FollowerNum: count('FollowerNum', 'FollowedByMe') };
}

/** What one page shows of a member. Each page holds its own. */
export function useMember(id: string) {
  const { getState } = useStore<RootState>();
  const { data, loading, run } = useApiRequest(() => readMember(id), id);
  const medals = useApiRequest(async () => (await api.getBadgesByMemberId({ mId: id }))?.Badges ?? [], id);
  const [isFeatured, askForFeatured] = useFeaturedKinds(id);
  useBeforePaint(() => void askForFeatured(), id);
  // The chat or the lists that were open above may have changed how the two stand to each other.
  useReturn(() => void run());

  /** What was pressed here, until the server tells anew. */
  const [changes, setChanges] = useState<{ of: Member | null; flags: Changes }>({ of: null, flags: {} });
  const flags = changes.of === data ? changes.flags : undefined;
  const change = (changed: Changes) =>
    setChanges((known) => ({ of: data, flags: { ...(known.of === data && known.flags), ...changed } }));

  const profile = data && { ...data.profile, ...flags };
  const member = data && profile && { ...data, profile, summary: countedWith(data.summary, data.profile, profile) };
  return {
    member,
    loading,
    run,
    change,
    isFeatured,
    medals: medals.data ?? [],
    isSelf: Boolean(profile && profile.UserId === getState().users.userId),
  };
}
