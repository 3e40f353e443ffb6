import { createReducer, on } from '../requests';
import type { GroupStanding, ProvinceSummary } from '../uptodate/learningRecords';
import { GET_GROUP_PROVINCES_SUMMARIES, GET_GROUP_STANDING_BY_TOTAL_TIME, GET_NATIONAL_OVERVIEW } from './actions';

interface ResidencyBasesState {
  groupNumber: number;
  totalResidentNumber: number;
  /** In minutes. */
  allGroupAllTimeTotalTime: number;
  provinces: ProvinceSummary[];
  provincesLoading: boolean;
  groupStandingsByTotalTime: GroupStanding[];
}

const initialState: ResidencyBasesState = {
  groupNumber: 0,
  totalResidentNumber: 0,
  allGroupAllTimeTotalTime: 0,
  provinces: [],
  provincesLoading: true,
  groupStandingsByTotalTime: [],
};

export const residencyBases = createReducer<ResidencyBasesState>(initialState, [
  on(GET_NATIONAL_OVERVIEW.SUCCESS, (state, { groupNumber, totalResidentNumber, allGroupAllTimeTotalTime }) => {
    Object.assign(state, { groupNumber, totalResidentNumber, allGroupAllTimeTotalTime });
  }),
  on(GET_GROUP_PROVINCES_SUMMARIES.SUCCESS, (state, { provinces }) => {
    state.provinces = provinces;
    state.provincesLoading = false;
  }),
  on(GET_GROUP_STANDING_BY_TOTAL_TIME.SUCCESS, (state, { groupStandingsByTotalTime }) => {
    state.groupStandingsByTotalTime = groupStandingsByTotalTime;
  }),
]);
