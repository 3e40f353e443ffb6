import type { CourseSummary } from '../academy/courseSummary';
import type { GuideSummary } from '../academy/guideSummary';
import type { MedWord } from '../medicalEnglish/medWord';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';
import type { FeedItem } from './feedItem';

/** What a member has bookmarked, as lists of its kind show it. */
export interface Bookmark {
  kqvId: string;
  EntityId: string;
  /** Missing once the thing itself has been removed. */
  Preview?: FeedItem | CourseSummary | GuideSummary | OpportunitySummary | MedWord;
}
