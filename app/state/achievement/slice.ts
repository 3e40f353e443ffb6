import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { type NextPages, putRow, removeRow, resumeList } from '../profile/resumeRows';
import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import { GET_USER_AWARDS, REMOVE_AWARD, SAVE_AWARD } from './actions';
import type { Award } from './award';

interface AchievementState {
  /** The awards of the signed-in member, as far as they are loaded: those added last, then the server's order. */
  awardsList: Award[];
  awardsStatus: ListPageStatus;
  next: NextPages<'awardsList'>;
  /** The places of the awards that are being removed, by their ids. A refused removal puts the award back there. */
  places: Record<string, number>;
  error?: unknown;
}

const initialState: AchievementState = {
  awardsList: [],
  awardsStatus: LIST_PAGE_STATUS.LOADING,
  next: {},
  places: {},
};

export const achievement = createReducer<AchievementState>(initialState, [
  ...resumeList<AchievementState>(GET_USER_AWARDS, 'awardsList', 'awardsStatus'),
  on(SAVE_AWARD.SUCCESS, (state, { data }) => putRow(state.awardsList, data)),
  on(REMOVE_AWARD.REQUEST, (state, { id: { AwardId } }) => {
    state.places[AwardId] = removeRow(state, 'awardsList', AwardId);
  }),
  // It may have been saved meanwhile.
  on(REMOVE_AWARD.SUCCESS, (state, { id: { AwardId } }) => {
    removeRow(state, 'awardsList', AwardId);
  }),
  on(REMOVE_AWARD.FAILURE, (state, { data, id }) => {
    if (data && id) state.awardsList.splice(Math.max(state.places[id.AwardId], 0), 0, data);
  }),
  keepError([GET_USER_AWARDS, SAVE_AWARD, REMOVE_AWARD]),
]);
