import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { CourseSummary } from '../academy/courseSummary';
import type { GuideSummary } from '../academy/guideSummary';
import type { MemberSummary } from '../connection/memberSummary';
import type { InstitutionSummary } from '../group/institution';
import type { MedWord } from '../medicalEnglish/medWord';
import type { OpportunitySummary } from '../opportunity/opportunitySummary';
import type { Paging } from '../paging';
import type { FeedItem } from './feedItem';
import type { Tag } from '../tag/tagRecords';

export interface TaggedFeedQuery extends Paging {
  tagId?: string;
  entityType?: string;
  searchTerm?: string;
}

/** Asks for the articles that carry all of these tags. */
export interface AllTagsQuery {
  TagIds: string[];
  EntityType?: string;
  SortCol?: string;
  SearchTerm?: string;
  Skip?: number;
  Take?: number;
}

export interface SpotQuery extends Paging {
  code: string;
}

export interface CircleFeedsQuery extends Paging {
  cId?: string;
  rec?: boolean | null;
  rf?: boolean;
}

export interface DetailQuery {
  fId: string;
  /** The scene from which the item was opened. */
  prevScene?: string | false;
  source?: string;
}

export interface TagDetails {
  Tag?: Tag;
  FollowingTag?: boolean;
}
/** Of type "Icd" are the diseases. */
export interface TagSearch extends Paging {
  st?: string;
  type?: string;
  enableDiagnosisCode?: boolean;
}
export type TagCounts = Partial<Record<'Article' | 'Post' | 'Opportunity' | 'Course' | 'Guide', number>>;

export interface Liker extends MemberSummary {
  kqvId: string;
}

/** A comment in the list of all that a member wrote. */
export interface MemberComment {
  CommentId: string;
  CommentType?: string;
  CommentorId?: string;
  CommentorAvatarVersion?: string;
  CommentorStatus?: string;
  CommentorType?: string;
  CommentorDisplayName?: NameByLanguage;
  CreatedDate?: string;
  Text?: string;
  /** The comment that was answered. */
  RepComment?: {
    MemberId?: string;
    CommentorType?: string;
    Institution?: InstitutionSummary;
    CommentorDisplayName?: NameByLanguage;
  };
  FeedItemId: string;
  EntityType?: string;
  Title?: string;
  CoverImageFileName?: string;
  ContentSummary?: string;
  PictureFileNames?: string[];
  FeedItemGroupId?: string;
  DateBucket?: string;
}

export interface Report {
  EntityId: string;
  Reason: { zh: string; en: string };
  Comment: string;
}

export interface NewBookmark {
  EntityId: string;
  EntityType: string;
  /** Kept among the resources for patients. */
  PatientResource?: boolean;
}
/** What a member has bookmarked, as lists of its kind show it. */
export interface Bookmark {
  kqvId: string;
  EntityId: string;
  Preview: FeedItem | CourseSummary | GuideSummary | OpportunitySummary | MedWord;
}
export interface BookmarkRemoval {
  BookmarkId: string;
  PatientResource?: boolean;
}
