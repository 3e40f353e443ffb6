import type { CourseSummary } from '../../app/state/academy/courseSummary';
import type { GuideSummary } from '../../app/state/academy/guideSummary';
import { collection } from '../records';

interface Tagged {
  tagIds: string[];
  /** The member who presents it. */
  expertId?: string;
}

export interface StoredCourse extends Tagged {
  summary: CourseSummary;
  /** In the library for patients, and not among the courses of doctors. */
  isForPatients?: boolean;
}
export const courses = collection<StoredCourse>('course');

export interface StoredGuide extends Tagged {
  summary: GuideSummary;
}
export const guides = collection<StoredGuide>('guide');
