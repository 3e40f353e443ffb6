import type { Paging } from '../../../state/paging';
import type { SocialShare } from '../../../state/shares';
import type { ReadingPeriod } from '../../../state/uptodate/actions';
import type {
  DailySummary,
  GroupStanding,
  Learner,
  LearningCounts,
  LearningOverview,
  LearningSummary,
  MonthlySummary,
  NationalOverview,
  PendingSummary,
  ProvinceSummary,
  ReadingSummary,
  SearchStatistic,
} from '../../../state/uptodate/learningRecords';
import { get, getIfAny, set, tell } from '../operations';
import { nowhere, once } from '../once';
import { intoChats, toFriends } from './sharing';

type Summary = { SummaryId: string };
type OfGroup = { gId: string };
type OfDepartment = { dId?: string };
/** `tu` is one of `TIME_UNIT`. */
type StandingsQuery = Paging & OfDepartment & { tu?: string };
/** `Completion` runs from 0 to 1. */
type DepartmentCompletion = { TraineeNumber?: number; Completion?: number };

export const learning = {
  // Learn
  getNationalOverview: get<object, NationalOverview>('/Learn/GetNationalOverview'),
  getGroupProvincesSummaries: get<Paging, ProvinceSummary[]>('/Learn/GetGroupProvincesSummaries'),
  getGroupStandingsByTotalTime: get<Paging & { pn?: string }, GroupStanding[]>('/Learn/GetGroupStandingsByTotalTime'),
  getPendingReminders: getIfAny<{ rt: string }, PendingSummary[] | null>('/Learn/GetPendingReminders'),
  getPendingSummaries: tell<{ st: string }, PendingSummary[] | null>('/Learn/GetPendingSummaries', 'GET'),
  getSummaryById: get<{ sId: string }, ReadingSummary>('/Learn/GetSummaryById'),
  getLearningTargets: getIfAny<object, LearningCounts | null>('/Learn/GetLearningTargets'),
  getUTDOneWeekSummaryByMId: get('/Learn/GetUTDOneWeekSummaryByMId'),
  getSummaryByMIdAndDateBucket: getIfAny<{ ts?: string | number; mId?: string }, LearningSummary | null>(
    '/Learn/GetSummaryByMIdAndDateBucket',
  ),
  getMySummaries: get<{ d: number; mId?: string }, DailySummary[]>('/Learn/GetMySummaries'),
  getGroupSummaries: get<{ d: number }, DailySummary[]>('/Learn/GetGroupSummaries'),
  getGroupSummariesByGroupId: get<{ d: number } & OfGroup, DailySummary[]>('/Learn/GetGroupSummariesByGroupId'),
  getMySearchStatistics: get<object, SearchStatistic[]>('/Learn/GetMySearchStatistics'),
  getSearchStatisticsByMemberId: get<{ mId: string }, SearchStatistic[]>('/Learn/GetSearchStatisticsByMemberId'),
  getLearnStandings: get<StandingsQuery, Learner[]>('/Learn/GetLearnStandings'),
  getLearnStandingsByTimeUnit: get<StandingsQuery, Learner[]>('/Learn/GetLearnStandingsByTimeUnit'),
  getLearnStandingsByTimeUnitByGroupId: get<StandingsQuery & OfGroup, Learner[]>(
    '/Learn/GetLearnStandingsByTimeUnitByGroupId',
  ),
  getDeptOverview: get<OfDepartment, LearningOverview>('/Learn/GetDeptOverview'),
  getDeptOverviewByGroupId: get<OfDepartment & OfGroup, LearningOverview>('/Learn/GetDeptOverviewByGroupId'),
  getGroupOverview: get<object, LearningOverview>('/Learn/GetGroupOverview'),
  getGroupOverviewByGroupId: get<OfGroup, LearningOverview>('/Learn/GetGroupOverviewByGroupId'),
  getGroupAvgDaily: get<object, LearningCounts[]>('/Learn/GetGroupAvgDaily'),
  getGroupAvgDailyByGroupId: get<OfGroup, LearningCounts[]>('/Learn/GetGroupAvgDailyByGroupId'),
  getDeptAvgDaily: get<OfDepartment, LearningCounts[]>('/Learn/GetDeptAvgDaily'),
  getDeptAvgDailyGroupId: get<OfDepartment & OfGroup, LearningCounts[]>('/Learn/GetDeptAvgDailyByGroupId'),
  getDepartmentCompletion: get<OfDepartment, DepartmentCompletion>('/Learn/GetDepartmentCompletion'),
  getDepartmentCompletionByGroupId: get<OfDepartment & OfGroup, DepartmentCompletion>(
    '/Learn/GetDepartmentCompletionByGroupId',
  ),
  getOneYearChart: get<OfDepartment, MonthlySummary[]>('/Learn/GetOneYearChart'),
  GetOneYearChartByGroupId: get<OfDepartment & OfGroup, MonthlySummary[]>('/Learn/GetOneYearChartByGroupId'),
  getSlackersByTimeUnit: get<StandingsQuery, { Members?: Learner[] }>('/Learn/GetSlackersByTimeUnit'),
  getSlackersByTimeUnitByGroupId: get<StandingsQuery & OfGroup, { Members?: Learner[] }>(
    '/Learn/GetSlackersByTimeUnitByGroupId',
  ),
  checkIn: tell<ReadingPeriod, void>('/Learn/CheckIn'),
  checkOut: set<ReadingPeriod, void>('/Learn/CheckOut', 'POST', /^\/Learn\//),
  shareSummaryToChatSessions: intoChats<Summary>('/Learn/ShareToChatSessions'),
  shareSummaryWithFriends: toFriends<Summary>('/Learn/ShareWithFriends'),
  shareSummarySocial: tell<Summary & SocialShare, void>('/Learn/ShareSocial'),
  readUtd: once<{ Url: string }, void>('/Learn/ReadUtd', nowhere),
};
