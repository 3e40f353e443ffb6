import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { setfollowSummary } from '../connection/actions';
import { latestPer } from '../requests';
import { FOLLOW_GROUP, UNFOLLOW_GROUP } from './actions';

const group = ({ gId }: { gId: string }) => gId;

export const groupWorkers = [
  latestPer(FOLLOW_GROUP, group, function* ({ gId }) {
    yield* call(api.followGroup, { GroupIdToFollow: gId });
    yield* put(setfollowSummary({ deltaFolloweeNum: 1 }));
    return {};
  }),
  latestPer(UNFOLLOW_GROUP, group, function* ({ gId }) {
    yield* call(api.unFollowGroup, { GroupIdToUnfollow: gId });
    yield* put(setfollowSummary({ deltaFolloweeNum: -1 }));
    return {};
  }),
];
