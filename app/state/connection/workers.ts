import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { DELETE_FEEDS_BY_MEMBERID } from '../feeds/actions';
import { action, latest, latestPer } from '../requests';
import * as connections from './actions';

const member = ({ id }: { id: string }) => id;

export const connectionWorkers = [
  latest(connections.FOLLOWED_BY_ME, function* ({ mId }) {
    return { data: yield* call(api.isFollowedByMe, { mId }), mId };
  }),
  latestPer(connections.FOLLOW_USER, member, function* ({ id }) {
    yield* call(api.follow, { MemberIdToFollow: id });
    return { id };
  }),
  latestPer(connections.UNFOLLOW_USER, member, function* ({ id }) {
    yield* call(api.unfollow, { MemberIdToUnfollow: id });
    yield* put(action(connections.UNFOLLOW_USER.SUCCESS, { id }));
    yield* put(action(DELETE_FEEDS_BY_MEMBERID.SUCCESS, { memberId: id }));
  }),
  latestPer(connections.SKIP_FRIENDS, member, function* ({ id }) {
    yield* call(api.skipFriends, { MemberIdToSkip: id });
    return { id };
  }),
];
