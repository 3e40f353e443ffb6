import type { Learner, LearningCounts } from '../../app/state/uptodate/learningRecords';
import { type Account, accounts } from '../accounts/accounts';
import { Refusal } from '../handlers';
import { isShown, memberSummary, theMember } from '../people/members';
import { completionOf, countsOf, dayOf, type ReadingDay, readingDays } from './readingTime';

export const institutionOf = ({ about }: Account) => about?.Affiliation?.Id;

export const learnersOf = (institutionId: string | undefined, departmentId?: string) =>
  accounts.filter(
    (member) =>
      isShown(member) &&
      Boolean(institutionId) &&
      institutionOf(member) === institutionId &&
      (!departmentId || member.about?.Department?.kqvId === departmentId),
  );

const rightsOf = ({ profile }: Account) => profile.UserContext?.PermissionsHash ?? {};

/** The institution that is asked about, for those who may look after its learning. */
export function managed(asker: Account, gId?: string) {
  const own = institutionOf(asker);
  const { LearnCenter, NationWideLearnCenter } = rightsOf(asker);
  const may = !gId || gId === own ? LearnCenter || NationWideLearnCenter : NationWideLearnCenter;
  if (!may) throw new Refusal('You may not see the learning of this institution.', '您没有查看该机构学习情况的权限。');
  return gId || own;
}

/** The member whose learning is asked for: the asker, or somebody whom the asker looks after. */
export function learnerFor(asker: Account, mId?: string) {
  if (!mId || mId === asker.id) return asker.id;
  managed(asker, institutionOf(theMember(mId)) ?? '');
  return mId;
}

export const daysBack = (number: number) => {
  const day = new Date();
  day.setDate(day.getDate() - number);
  return dayOf(day);
};

/** The first day of a period that ends today. */
export function startOf(unit?: string) {
  const day = new Date();
  if (unit === 'Week') day.setDate(day.getDate() - ((day.getDay() + 6) % 7));
  if (unit === 'Month' || unit === 'Year') day.setDate(1);
  if (unit === 'Year') day.setMonth(0);
  return dayOf(day);
}

const NOTHING = { searches: 0, reads: 0, minutes: 0 };
type Sum = typeof NOTHING;
const add = (sum: Sum, { searches, reads, minutes }: Sum): Sum => ({
  searches: sum.searches + searches,
  reads: sum.reads + reads,
  minutes: sum.minutes + minutes,
});
export const sumOf = (days: readonly Sum[]) => days.reduce(add, NOTHING);

/** The days on which any of the members has learned. */
export function daysOf(members: readonly Account[], from = '', to = '9') {
  const ids = new Set(members.map(({ id }) => id));
  return readingDays.filter(
    ({ memberId, day, minutes }) => day >= from && day <= to && minutes > 0 && ids.has(memberId),
  );
}

export function groupedBy<Record>(records: readonly Record[], keyOf: (record: Record) => string | undefined) {
  const groups = new Map<string, Record[]>();
  for (const record of records) {
    const key = keyOf(record) ?? '';
    const group = groups.get(key);
    if (group) group.push(record);
    else groups.set(key, [record]);
  }
  return groups;
}

export function learnedBy(days: readonly ReadingDay[]) {
  const sums = [...groupedBy(days, ({ memberId }) => memberId)].map(([id, own]) => [id, sumOf(own)] as const);
  return new Map(sums);
}

export const averageOf = (days: readonly Sum[], parts: number): LearningCounts => {
  const { searches, reads, minutes } = sumOf(days);
  const part = (sum: number) => Math.round((10 * sum) / Math.max(1, parts)) / 10;
  return { SearchCounts: part(searches), ReadCounts: part(reads), TotalTime: part(minutes) };
};

/** The average of one member on one day of this month. */
export const averageDay = (members: readonly Account[]) =>
  averageOf(daysOf(members, startOf('Month')), members.length * new Date().getDate());

/** Those who have learned since a day, the longest first. */
export function standingsOf(members: readonly Account[], from: string, isRanked: (sum: Sum) => boolean = () => true) {
  const sums = learnedBy(daysOf(members, from));
  const ranked = members.flatMap((member) => {
    const sum = sums.get(member.id);
    return sum && isRanked(sum) ? { member, minutes: sum.minutes } : [];
  });
  return ranked
    .sort((one, other) => other.minutes - one.minutes)
    .map(({ member, minutes }, index): Learner => learner(member, minutes, index + 1));
}

export const learner = (member: Account, minutes = 0, Standing?: number): Learner => ({
  ...memberSummary(member),
  TotalTime: Math.round(minutes),
  Standing,
});

export const hasReachedGoal = (sum: Sum) => completionOf(countsOf(sum)) === 1;
