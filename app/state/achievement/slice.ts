import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { pagedList } from '../pagedList';
import { putRow, withoutRow } from '../profile/resumeRows';
import { createReducer, on } from '../requests';
import { GET_USER_AWARDS, REMOVE_AWARD, SAVE_AWARD } from './actions';
import type { Award } from './award';

interface AchievementState {
  /** The awards of the signed-in member, as far as they are loaded: those added last, then the server's order. */
  awardsList: Award[];
  awardsStatus: ListPageStatus;
  added: string[];
  /** Where those stood that are being removed, by their ids. */
  places: Record<string, number>;
}

const initialState: AchievementState = {
  awardsList: [],
  awardsStatus: LIST_PAGE_STATUS.LOADING,
  added: [],
  places: {},
};

export const achievement = createReducer<AchievementState>(initialState, [
  ...pagedList<AchievementState>(GET_USER_AWARDS, 'awardsList', 'awardsStatus', ({ kqvId }: Award) => kqvId),
  on(SAVE_AWARD.SUCCESS, (state, { data }) => putRow(state, state.awardsList, data)),
  on(REMOVE_AWARD.REQUEST, (state, { id: { AwardId } }) => {
    state.places[AwardId] = state.awardsList.findIndex(({ kqvId }) => kqvId === AwardId);
    state.awardsList = withoutRow(state.awardsList, AwardId);
  }),
  on(REMOVE_AWARD.FAILURE, (state, { data, id }) => {
    if (data && id) state.awardsList.splice(Math.max(state.places[id.AwardId], 0), 0, data);
  }),
]);
