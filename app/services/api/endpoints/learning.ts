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
import { get, nowhere, once, set, tell } from '../operations';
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
  getNationalOverview: get<object, NationalOverview | null>('/Learn/GetNationalOverview'),
  getGroupProvincesSummaries: get<Paging, ProvinceSummary[] | null>('/Learn/GetGroupProvincesSummaries'),
  getGroupStandingsByTotalTime: get<Paging & { pn?: string }, GroupStanding[] | null>(
    '/Learn/GetGroupStandingsByTotalTime',
  ),
  getPendingReminders: get<{ rt: string }, PendingSummary[] | null>('/Learn/GetPendingReminders'),
  getPendingSummaries: tell<{ st: string }, PendingSummary[] | null>('/Learn/GetPendingSummaries', 'GET'),
  getSummaryById: get<{ sId: string }, ReadingSummary | null>('/Learn/GetSummaryById'),
  getLearningTargets: get<object, LearningCounts | null>('/Learn/GetLearningTargets'),
  getUTDOneWeekSummaryByMId: get('/Learn/GetUTDOneWeekSummaryByMId'),
  getSummaryByMIdAndDateBucket: get<{ ts?: string | number; mId?: string }, LearningSummary | null>(
    '/Learn/GetSummaryByMIdAndDateBucket',
  ),
  getMySummaries: get<{ d: number; mId?: string }, DailySummary[] | null>('/Learn/GetMySummaries'),
  getGroupSummaries: get<{ d: number }, DailySummary[] | null>('/Learn/GetGroupSummaries'),
  getGroupSummariesByGroupId: get<{ d: number } & OfGroup, DailySummary[] | null>('/Learn/GetGroupSummariesByGroupId'),
  getMySearchStatistics: get<object, SearchStatistic[] | null>('/Learn/GetMySearchStatistics'),
  getSearchStatisticsByMemberId: get<{ mId: string }, SearchStatistic[] | null>('/Learn/GetSearchStatisticsByMemberId'),
  getLearnStandings: get<StandingsQuery, Learner[] | null>('/Learn/GetLearnStandings'),
  getLearnStandingsByTimeUnit: get<StandingsQuery, Learner[] | null>('/Learn/GetLearnStandingsByTimeUnit'),
  getLearnStandingsByTimeUnitByGroupId: get<StandingsQuery & OfGroup, Learner[] | null>(
    '/Learn/GetLearnStandingsByTimeUnitByGroupId',
  ),
  getDeptOverview: get<OfDepartment, LearningOverview | null>('/Learn/GetDeptOverview'),
  getDeptOverviewByGroupId: get<OfDepartment & OfGroup, LearningOverview | null>('/Learn/GetDeptOverviewByGroupId'),
  getGroupOverview: get<object, LearningOverview | null>('/Learn/GetGroupOverview'),
  getGroupOverviewByGroupId: get<OfGroup, LearningOverview | null>('/Learn/GetGroupOverviewByGroupId'),
  getGroupAvgDaily: get<object, LearningCounts[] | null>('/Learn/GetGroupAvgDaily'),
  getGroupAvgDailyByGroupId: get<OfGroup, LearningCounts[] | null>('/Learn/GetGroupAvgDailyByGroupId'),
  getDeptAvgDaily: get<OfDepartment, LearningCounts[] | null>('/Learn/GetDeptAvgDaily'),
  getDeptAvgDailyGroupId: get<OfDepartment & OfGroup, LearningCounts[] | null>('/Learn/GetDeptAvgDailyByGroupId'),
  getDepartmentCompletion: get<OfDepartment, DepartmentCompletion | null>('/Learn/GetDepartmentCompletion'),
  getDepartmentCompletionByGroupId: get<OfDepartment & OfGroup, DepartmentCompletion | null>(
    '/Learn/GetDepartmentCompletionByGroupId',
  ),
  getOneYearChart: get<OfDepartment, MonthlySummary[] | null>('/Learn/GetOneYearChart'),
  GetOneYearChartByGroupId: get<OfDepartment & OfGroup, MonthlySummary[] | null>('/Learn/GetOneYearChartByGroupId'),
  getSlackersByTimeUnit: get<StandingsQuery, { Members?: Learner[] } | null>('/Learn/GetSlackersByTimeUnit'),
  getSlackersByTimeUnitByGroupId: get<StandingsQuery & OfGroup, { Members?: Learner[] } | null>(
    '/Learn/GetSlackersByTimeUnitByGroupId',
  ),
  checkIn: set<ReadingPeriod, void>('/Learn/CheckIn'),
  checkOut: set<ReadingPeriod, void>('/Learn/CheckOut'),
  shareSummaryToChatSessions: intoChats<Summary>('/Learn/ShareToChatSessions'),
  shareSummaryWithFriends: toFriends<Summary>('/Learn/ShareWithFriends'),
  shareSummarySocial: tell<Summary & SocialShare, void>('/Learn/ShareSocial'),
  readUtd: once<{ Url: string }, void>('/Learn/ReadUtd', nowhere),
};
