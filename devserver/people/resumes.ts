/*
 * Stores one resume per member id and keeps its four lists in order. Writing goes through
 * saveResume, which merges the changed parts into the stored resume and sorts them, so readers can
 * take the lists as they are. resumePage cuts a page out of one list.
 */
import type { Award } from '../../app/state/achievement/award';
import type { Education, Profession, Publication } from '../../app/state/experience/records';
import type { Paging } from '../../app/state/paging';
import { pageOf } from '../paging';
import { collection } from '../records';

/** The resume of a member, with the newest entries first. */
export interface Resume {
  professions: Profession[];
  educations: Education[];
  publications: Publication[];
  awards: Award[];
}
export type ResumePart = keyof Resume;

const resumes = collection<Resume>('resume');

/**
 * Shared by the members without a resume, so callers must copy its lists before changing them.
 */
const EMPTY: Resume = { professions: [], educations: [], publications: [], awards: [] };

export const resumeOf = (id: string) => resumes.get(id) ?? EMPTY;

/**
 * Gives the start and the end to sort by. A missing date counts as 0 and goes last.
 */
const timeOf: { [Part in ResumePart]: (entry: Resume[Part][number]) => [number, number] } = {
  professions: ({ StartDate, EndDate }) => [StartDate ?? 0, EndDate ?? 0],
  educations: ({ StartDate, EndDate }) => [StartDate ?? 0, EndDate ?? 0],
  publications: ({ PublishDate }) => [PublishDate || 0, 0],
  awards: ({ AwardDate }) => [AwardDate ?? 0, 0],
};

export function saveResume(id: string, resume: Partial<Resume>) {
  const all = { ...resumeOf(id), ...resume };
  const sorted = Object.entries(all).map(([part, entries]) => {
    const time = timeOf[part as ResumePart] as (entry: object) => [number, number];
    const byTime = (one: object, other: object) => {
      const [[start, end], [otherStart, otherEnd]] = [time(one), time(other)];
      // The end decides only between equal starts: [5, 9] comes before [5, 7], and both before [4,
      // 10].
      return otherStart - start || otherEnd - end;
    };
    // Sorting a copy leaves the stored lists and those of EMPTY as they were.
    return [part, [...entries].sort(byTime)];
  });
  return resumes.put(id, Object.fromEntries(sorted) as Resume);
}

export const resumePage = <Part extends ResumePart>(id: string, part: Part, paging: Paging) =>
  pageOf(resumeOf(id)[part] as Resume[Part][number][], paging) as Resume[Part];
