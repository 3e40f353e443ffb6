import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { latest } from '../requests';
import { GET_GROUP_PROVINCES_SUMMARIES, GET_GROUP_STANDING_BY_TOTAL_TIME, GET_NATIONAL_OVERVIEW } from './actions';

export const residencyBasesWorkers = [
  latest(GET_NATIONAL_OVERVIEW, function* () {
    const overview = yield* call(api.getNationalOverview);
    return {
      groupNumber: overview.GroupNumber ?? 0,
      totalResidentNumber: overview.TotalResidentNumber ?? 0,
      allGroupAllTimeTotalTime: overview.AllGroupAllTimeTotalTime ?? 0,
    };
  }),
  latest(GET_GROUP_PROVINCES_SUMMARIES, function* () {
    return { provinces: yield* call(api.getGroupProvincesSummaries) };
  }),
  latest(GET_GROUP_STANDING_BY_TOTAL_TIME, function* () {
    return { groupStandingsByTotalTime: yield* call(api.getGroupStandingsByTotalTime) };
  }),
];
