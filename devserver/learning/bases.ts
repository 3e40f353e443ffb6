/*
 * Works out figures for the hospitals that train residents: national totals, counts by province
 * and a ranking by learning time. Only the institution and its province are stored. The number of
 * residents and their minutes are derived from the learners' records on each call, so the results
 * follow those records without any update here.
 */
import type { GroupStanding, ProvinceSummary } from '../../app/state/uptodate/learningRecords';
import { institutionSummary } from '../groups/institutions';
import { collection } from '../records';
import { daysOf, groupedBy, learnersOf, sumOf } from './learners';

/** A hospital that trains residents. */
interface Base {
  institutionId: string;
  province: NonNullable<ProvinceSummary['State']>;
}

export const bases = collection<Base>('residency-base');

/**
 * Minutes are rounded for each base before they are added up, so the national total equals the sum
 * of the figures in the unfiltered ranking.
 */
const withFigures = ({ institutionId, province }: Base) => {
  const members = learnersOf(institutionId);
  return { institutionId, province, residents: members.length, minutes: Math.round(sumOf(daysOf(members)).minutes) };
};
/**
 * Starting from 0 makes the sum of an empty list 0.
 */
const sum = (numbers: number[]) => numbers.reduce((all, number) => all + number, 0);

export function nationalOverview() {
  const all = bases.all().map(withFigures);
  return {
    GroupNumber: all.length,
    TotalResidentNumber: sum(all.map(({ residents }) => residents)),
    AllGroupAllTimeTotalTime: sum(all.map(({ minutes }) => minutes)),
  };
}

/** The province with the most bases comes first. */
export function provinces(): ProvinceSummary[] {
  // Grouped by the Chinese name, the same key that baseStandings filters by. Each group has at
  // least one base, so its first entry can supply the State.
  const byName = groupedBy(bases.all().map(withFigures), ({ province }) => province.zh);
  return [...byName.values()]
    .map((all) => ({
      State: all[0].province,
      ProvinceGroupNumber: all.length,
      ProvinceResidentNumber: sum(all.map(({ residents }) => residents)),
    }))
    .sort((one, other) => other.ProvinceGroupNumber - one.ProvinceGroupNumber);
}

/** The ranking of all bases, or of those in the province with that Chinese name. */
export const baseStandings = (province?: string): GroupStanding[] =>
  bases
    .filter((base) => !province || base.province.zh === province)
    .map(withFigures)
    .sort((one, other) => other.minutes - one.minutes)
    .map(({ institutionId, residents, minutes }) => {
      // A base whose institution has no summary keeps its place in the ranking, without a name or
      // logo.
      const { Name, LogoFilename, LogoVersion } = institutionSummary(institutionId) ?? {};
      return {
        kqvId: institutionId,
        GroupName: Name,
        LogoFilename,
        LogoVersion,
        ResidentNumber: residents,
        AllTimeGroupTotalTime: minutes,
      };
    });
