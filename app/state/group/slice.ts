import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { FOLLOW_GROUP, GROUP_COMMENT_POST, UNFOLLOW_GROUP } from './actions';
import type { GroupDetail } from './groupDetail';

interface GroupState {
  /** The institution whose page was opened last; empty at first. */
  groupDetail: Partial<GroupDetail>;
  /** Readers that find it empty take the id of `groupDetail`. */
  currentGroupId: string;
  /** The institutions followed in this run, the latest last. */
  groupFollowList: string[];
  error: unknown;
}

const initialState: GroupState = { groupDetail: {}, currentGroupId: '', groupFollowList: [], error: null };

const without = (list: string[], id: string) => list.filter((other) => other !== id);

/** A follow shows at once; when the server refuses, the list turns back. */
export const group = createReducer<GroupState>(initialState, [
  on([FOLLOW_GROUP.REQUEST, UNFOLLOW_GROUP.FAILURE], (state, { gId }) => {
    if (gId) state.groupFollowList = [...without(state.groupFollowList, gId), gId];
  }),
  on([UNFOLLOW_GROUP.REQUEST, FOLLOW_GROUP.FAILURE], (state, { gId }) => {
    if (gId) state.groupFollowList = without(state.groupFollowList, gId);
  }),
  keepError([FOLLOW_GROUP, UNFOLLOW_GROUP, GROUP_COMMENT_POST]),
]);
