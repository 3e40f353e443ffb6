import type { CourseSummary } from '../academy/courseSummary';

/** An article for patients. */
export interface EduArticle {
  FeedItemId: string;
  Title?: string;
  CoverImageFileName?: string;
  GroupId?: string;
  DateBucket?: string;
}

/** A video for patients; the first of its files has its length in seconds. */
export type EduVideo = Pick<CourseSummary, 'kqvId' | 'Title' | 'PreviewFileName' | 'Files'>;
