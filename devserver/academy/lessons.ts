import type { CourseSummary } from '../../app/state/academy/courseSummary';
import type { GuideDetail, GuideSummary } from '../../app/state/academy/guideSummary';
import { collection } from '../records';

interface Tagged {
  tagIds: string[];
  /** The member who presents it. */
  expertId?: string;
}

export type Wanted = (lesson: Tagged) => boolean;
export const withTags =
  (ids: readonly (string | undefined)[]): Wanted =>
  ({ tagIds }) =>
    ids.every((id) => !id || tagIds.includes(id));
export const by =
  (memberId: string): Wanted =>
  ({ expertId }) =>
    expertId === memberId;

export interface StoredCourse extends Tagged {
  summary: CourseSummary;
  /** In the library for patients, and not among the courses of doctors. */
  isForPatients?: boolean;
}
export const courses = collection<StoredCourse>('course');

export interface StoredGuide extends Tagged {
  summary: GuideSummary;
  /** What its own page shows besides. */
  detail?: Pick<GuideDetail, 'Source' | 'Content' | 'PointCost' | 'FileName' | 'OriginalFileName' | 'FileSize'>;
  related?: string[];
}
export const guides = collection<StoredGuide>('guide');
