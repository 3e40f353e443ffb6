import type { CourseDetail } from '../../app/state/academy/courseDetail';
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

/** What only the course's own page shows, the same for every member. */
export type CoursePage = Pick<
  CourseDetail,
  'Files' | 'FileIndex' | 'HtmlContent' | 'Description' | 'LiveMeetingId' | 'RedirectTag' | 'RequireToast'
> & { password?: string };

export interface StoredCourse extends Tagged {
  summary: CourseSummary;
  page?: CoursePage;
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
