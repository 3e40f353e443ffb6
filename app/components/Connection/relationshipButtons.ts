import type { Relationship } from '../../state/connection/memberSummary';

/** How two members are connected. `Blocked` and `ignored` tell what the viewing member has done. */
export type ShownRelationship = Relationship & { Blocked?: boolean; ignored?: boolean };

export type RelationshipButton =
  | 'message'
  | 'follow'
  | 'unfollow'
  | 'add'
  | 'accept'
  | 'ignore'
  | 'unblock'
  /** These two say how things stand, and cannot be pressed. */
  | 'waiting'
  | 'ignored';

/** What can be done on the page of another member. */
export function relationshipButtons(member: ShownRelationship): RelationshipButton[] {
  if (member.Blocked) return ['unblock'];
  if (member.ignored) return ['ignored'];
  if (member.AreFriends) return member.FollowedByMe ? ['message'] : ['message', 'follow'];
  if (member.RequesterPending) return ['waiting'];
  if (member.RequesteedPending) return ['accept', 'ignore'];
  return ['add', member.FollowedByMe ? 'unfollow' : 'follow'];
}
