import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MemberSummary } from '../connection/memberSummary';
import type { InstitutionSummary } from '../group/institution';
import type { TagLabel } from '../tag/tagRecords';

export interface LinkPreview {
  title?: string;
  description?: string;
  image?: string;
}

/**
 * One row of a feed. `EntityType` and `ActivityType` say what it is; of the other fields a kind has only its own, and
 * older records lack some of those, so every field but the id may be missing.
 */
export interface FeedItem {
  FeedItemId: string;
  /** The guideline, course, opportunity, word or meetup that the row is about. */
  EntityId?: string;
  EntityType?: string;
  ActivityType?: string;
  ActivityId?: string;
  /** Who commented, liked or reposted, with the comment or the note. */
  ActivityUser?: MemberSummary;
  ActivityNote?: string;
  NoteLang?: string;
  NoteTranslate?: Record<string, string>;
  ActivityDate?: string;

  Creator?: MemberSummary;
  CreatorType?: string;
  Institution?: InstitutionSummary;
  CreatedDate?: string;
  PublishTime?: string;
  /** The member whom the item is about. */
  SubjectUser?: MemberSummary;
  CanDelete?: boolean;
  /** Only for the people of its institution: it is not passed on. */
  IsRestrictedToInstitution?: boolean;
  /** The member's own post until the server has answered: nothing can be done to it yet. */
  sending?: boolean;
  /** For a repost: the item that was reposted. */
  OriginalId?: string;

  ContentSummary?: string;
  ContentLang?: string;
  ContentTranslate?: Record<string, string>;
  PictureFileNames?: string[];
  /** The two folders under which the pictures are kept. */
  GroupId?: string;
  DateBucket?: string;
  Url?: string;
  UrlPreview?: LinkPreview;
  Tags?: TagLabel[];

  NewsFeedViewCount?: number;
  LikeCount?: number;
  CommentCount?: number;
  ShareCount?: number;
  ILiked?: boolean;
  BookmarkId?: string;
  PatientResourceBookmarkId?: string;

  // Articles
  Title?: string;
  ArticleType?: string;
  HtmlContent?: string;
  CoverImageFileName?: string;
  Author?: string;
  Source?: string;

  // Guidelines, courses, opportunities and meetups
  SyncTitle?: NameByLanguage;
  GuideSetter?: NameByLanguage;
  BroadCastType?: string;
  StartDate?: number | string;
  EndDate?: number | string;
  Protected?: boolean;
  HasFile?: boolean;
  OpportunityType?: string;
  HourMinuteSelected?: boolean;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  IsMainTagMeetup?: boolean;

  // Learning standings, medals and medical words
  HitTargetUserNumber?: number;
  HitTargetUsers?: MemberSummary[];
  Recognition?: {
    BadgeInfo?: { kqvId?: string; Name?: NameByLanguage; Level?: { IconFileName?: string } };
    Recipient?: Partial<MemberSummary>;
  };
  Word?: string;
  PhoneticAlphabet?: string;
  Translation?: string;
  Pronunciation?: string;
}

/** What the server keeps of a like. */
export interface LikeRecord {
  /** The id of the liked row. */
  EntityId: string;
  CreatedBy?: string;
}

/** The translation of an item's text, by language. */
export interface FeedTranslation {
  ContentTranslate?: Record<string, string>;
}

/** A member among those who like an item. */
export interface Liker extends MemberSummary {
  kqvId: string;
}
