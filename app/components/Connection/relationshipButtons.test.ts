import { relationshipButtons, type ShownRelationship } from './relationshipButtons';

test.each<[ShownRelationship, string]>([
  [{}, 'add follow'],
  [{ FollowedByMe: true }, 'add unfollow'],
  [{ AreFriends: true }, 'message follow'],
  [{ AreFriends: true, FollowedByMe: true, RequesteedPending: true }, 'message'],
  [{ FollowedByMe: true, RequesterPending: true }, 'waiting'],
  [{ RequesteedPending: true, FollowedByMe: true }, 'accept ignore'],
  [{ RequesteedPending: true, ignored: true }, 'ignored'],
  [{ AreFriends: true, RequesteedPending: true, Blocked: true }, 'unblock'],
])('%j leaves: %s', (member, buttons) => expect(relationshipButtons(member).join(' ')).toBe(buttons));
