import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { FOLLOW_GROUP, UNFOLLOW_GROUP } from './actions';

interface GroupState {
  /** The institutions followed in this run, the latest last. */
  groupFollowList: string[];
  error: unknown;
}

const without = (list: string[], id: string) => list.filter((other) => other !== id);

/** A follow shows at once; when the server refuses, the list turns back. */
export const group = createReducer<GroupState>({ groupFollowList: [], error: null }, [
  on([FOLLOW_GROUP.REQUEST, UNFOLLOW_GROUP.FAILURE], (state, { gId }) => {
    if (gId) state.groupFollowList = [...without(state.groupFollowList, gId), gId];
  }),
  on([UNFOLLOW_GROUP.REQUEST, FOLLOW_GROUP.FAILURE], (state, { gId }) => {
    if (gId) state.groupFollowList = without(state.groupFollowList, gId);
  }),
  keepError([FOLLOW_GROUP, UNFOLLOW_GROUP]),
]);
