import type { DailySummary, LearningOverview, MonthlySummary } from '../../app/state/uptodate/learningRecords';
import type { Account } from '../accounts/accounts';
import { institutions } from '../groups/institutions';
import type { Handlers } from '../handlers';
import { pageOf } from '../paging';
import { type Department, departmentEntry } from '../people/departments';
import { baseStandings, nationalOverview, provinces } from './bases';
import {
  averageDay,
  averageOf,
  daysBack,
  daysOf,
  groupedBy,
  hasReachedGoal,
  institutionOf,
  learnedBy,
  learner,
  learnerFor,
  learnersOf,
  managed,
  standingsOf,
  startOf,
  sumOf,
} from './learners';
import { completionOf, countsOf, readingOn } from './readingTime';
import { termsOf } from './searchTerms';

type Whose = { gId?: string; dId?: string };
const membersFor = (asker: Account, { gId, dId }: Whose) => learnersOf(managed(asker, gId), dId);

/** Days are written without leading zeros, and come from yesterday back. */
const lastDays = (number: unknown, countsOn: (day: string) => Omit<DailySummary, 'DateBucket'>) =>
  Array.from({ length: Math.min(30, Number(number) || 7) }, (_, back): DailySummary => {
    const day = daysBack(back + 1);
    return { DateBucket: day.split('-').map(Number).join('-'), ...countsOn(day) };
  });

function institutionDays(institutionId: string | undefined, number: unknown) {
  const members = learnersOf(institutionId);
  const byDay = groupedBy(daysOf(members, daysBack(30)), ({ day }) => day);
  return lastDays(number, (day) => averageOf(byDay.get(day) ?? [], members.length));
}

function overviewOf(members: Account[]): LearningOverview {
  const learnedOn = (day: string) => daysOf(members, day, day).length;
  const [yesterday, before] = [learnedOn(daysBack(1)), learnedOn(daysBack(2))];
  return {
    TraineeNumber: members.length,
    UtdTraineeNumber: learnedBy(daysOf(members)).size,
    LearnedNumberYesterday: yesterday,
    ChangePercentage: before ? Math.round((100 * (yesterday - before)) / before) : yesterday && 100,
  };
}

/** Months in which nobody learned are left out. */
function lastYear(members: Account[]) {
  const months = groupedBy(daysOf(members, `${daysBack(334).slice(0, 7)}-01`), ({ day }) => day.slice(0, 7));
  return [...months.keys()].sort().map((month): MonthlySummary => {
    const [Year, Month] = month.split('-').map(Number);
    return { _id: { Year, Month }, ...countsOf(sumOf(months.get(month) ?? [])) };
  });
}

const completionFor = (members: Account[]) => ({
  TraineeNumber: members.length,
  Completion: completionOf(averageDay(members)),
});
const facesOf = (members: Account[], take: unknown) => ({
  Members: members.slice(0, Number(take) || 3).map(({ id, profile }) => ({
    UserId: id,
    AvatarVersion: profile.AvatarVersion,
  })),
});

function slackersOf(members: Account[], unit: string | undefined, paging: object) {
  const learned = learnedBy(daysOf(members, startOf(unit)));
  const others = members.filter(({ id }) => !learned.has(id));
  return { Members: pageOf(others, paging).map((member) => learner(member)) };
}

/** What members, their institutions and the training bases of the country learn. */
export const learningCentreHandlers: Handlers = {
  getMySummaries({ d, mId }, { account }) {
    const id = learnerFor(account, mId);
    return lastDays(d, (day) => countsOf(readingOn(id, day)));
  },
  getGroupSummaries: ({ d }, { account }) => institutionDays(institutionOf(account), d),
  getGroupSummariesByGroupId: ({ d, gId }, { account }) => institutionDays(managed(account, gId), d),
  getMySearchStatistics: (_params, { account }) => termsOf(account.id),
  getSearchStatisticsByMemberId: ({ mId }, { account }) => termsOf(learnerFor(account, mId)),

  /** Only who has reached today's goal has a place. */
  getLearnStandings: (paging, { account }) =>
    pageOf(standingsOf(learnersOf(institutionOf(account)), startOf('Today'), hasReachedGoal), paging),
  getLearnStandingsByTimeUnit: ({ tu, dId, ...paging }, { account }) =>
    pageOf(standingsOf(learnersOf(institutionOf(account), dId), startOf(tu)), paging),
  getLearnStandingsByTimeUnitByGroupId: ({ tu, gId, dId, ...paging }, { account }) =>
    pageOf(standingsOf(membersFor(account, { gId, dId }), startOf(tu)), paging),

  getGroupOverview: (_params, { account }) => overviewOf(membersFor(account, {})),
  getGroupOverviewByGroupId: (whose, { account }) => overviewOf(membersFor(account, whose)),
  getDeptOverview: (whose, { account }) => overviewOf(membersFor(account, whose)),
  getDeptOverviewByGroupId: (whose, { account }) => overviewOf(membersFor(account, whose)),
  getGroupAvgDaily: (_params, { account }) => [averageDay(membersFor(account, {}))],
  getGroupAvgDailyByGroupId: (whose, { account }) => [averageDay(membersFor(account, whose))],
  getDeptAvgDaily: (whose, { account }) => [averageDay(membersFor(account, whose))],
  getDeptAvgDailyGroupId: (whose, { account }) => [averageDay(membersFor(account, whose))],
  getOneYearChart: (whose, { account }) => lastYear(membersFor(account, whose)),
  GetOneYearChartByGroupId: (whose, { account }) => lastYear(membersFor(account, whose)),

  getDepartmentsByGroupId({ gId }) {
    const used = learnersOf(gId).flatMap(({ about }) => about?.Department?.kqvId ?? []);
    const departments = institutions.get(gId)?.departments ?? [...new Set(used)];
    return departments.map((id) => departmentEntry(id as Department));
  },
  getDepartmentCompletion: (whose, { account }) => completionFor(membersFor(account, whose)),
  getDepartmentCompletionByGroupId: (whose, { account }) => completionFor(membersFor(account, whose)),
  getDeptMembers: ({ take, ...whose }, { account }) => facesOf(membersFor(account, whose), take),
  getDeptMembersByGroupId: ({ take, ...whose }, { account }) => facesOf(membersFor(account, whose), take),
  getSlackersByTimeUnit: ({ tu, dId, ...paging }, { account }) => slackersOf(membersFor(account, { dId }), tu, paging),
  getSlackersByTimeUnitByGroupId: ({ tu, gId, dId, ...paging }, { account }) =>
    slackersOf(membersFor(account, { gId, dId }), tu, paging),

  getNationalOverview: nationalOverview,
  getGroupProvincesSummaries(paging) {
    const all = provinces();
    return pageOf(all, paging, all.length);
  },
  getGroupStandingsByTotalTime({ pn, ...paging }) {
    const all = baseStandings(pn);
    return pageOf(all, paging, all.length);
  },
};
