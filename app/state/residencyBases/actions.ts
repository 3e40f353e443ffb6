import { action, createRequestTypes } from '../requests';
import type { GroupStanding, ProvinceSummary } from '../uptodate/learningRecords';

export const GET_NATIONAL_OVERVIEW = createRequestTypes<
  object,
  { groupNumber: number; totalResidentNumber: number; allGroupAllTimeTotalTime: number }
>('GET_NATIONAL_OVERVIEW');
export const GET_GROUP_PROVINCES_SUMMARIES = createRequestTypes<object, { provinces: ProvinceSummary[] }>(
  'GET_GROUP_PROVINCES_SUMMARIES',
);
export const GET_GROUP_STANDING_BY_TOTAL_TIME = createRequestTypes<
  object,
  { groupStandingsByTotalTime: GroupStanding[] }
>('GET_GROUP_STANDING_BY_TOTAL_TIME');

export const getNationalOverview = () => action(GET_NATIONAL_OVERVIEW.REQUEST);
export const getGroupProvincesSummaries = () => action(GET_GROUP_PROVINCES_SUMMARIES.REQUEST);
export const getGroupStandingsByTotalTime = () => action(GET_GROUP_STANDING_BY_TOTAL_TIME.REQUEST);
