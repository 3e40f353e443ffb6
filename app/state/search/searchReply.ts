import type { CourseSummary } from '../academy/courseSummary';
import type { GuideSummary } from '../academy/guideSummary';
import type { FoundMember } from '../connection/memberSummary';
import type { FeedItem } from '../feeds/feedItem';
import type { InstitutionSummary } from '../group/institution';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';

export interface GlobalSearchQuery {
  st: string;
  skip: number;
  take: number;
  /** Without a kind every section is searched. */
  type?: string;
}

/** Each section also names the words that the server matched. */
type Section<Lists> = Partial<Lists> & { Highlight?: string[] };

export interface GlobalSearchReply {
  FeedItem?: Section<{ FeedItems: FeedItem[] }>;
  Opportunity?: Section<{ Opportunities: OpportunitySummary[] }>;
  Course?: Section<{ Courses: CourseSummary[] }>;
  Guide?: Section<{ Guides: GuideSummary[] }>;
  /** Members, and people who are known but have not joined. */
  User?: Section<{ Real: FoundMember[]; Staged: FoundMember[] }>;
  Organization?: Section<{ Organizations: InstitutionSummary[] }>;
}

export type SearchPrediction = { Text: string } | string;
