import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MemberSummary } from '../connection/memberSummary';
import type { InstitutionSummary } from '../group/institution';

/** A comment on a feed item, with the fields of the member who wrote it. */
export interface FeedComment extends MemberSummary {
  kqvId: string;
  /** Whether a member or an institution speaks. */
  CommentorType?: string;
  Institution?: InstitutionSummary;
  CreatedDate?: string;
  Text?: string;
  TextLang?: string;
  TextTranslate?: Record<string, string>;
  /** "Comment" when it answers another comment. */
  EntityType?: string;
  PreCommentor?: {
    MemberId?: string;
    DisplayName?: NameByLanguage;
    InstitutionId?: string;
    InstitutionName?: NameByLanguage;
  };
  CanDelete?: boolean;

  // Kept on the phone
  translating?: boolean;
  /** The translation is shown. */
  viewOriginal?: boolean;
  /** Written here since the comments were read, so no page of the server has brought it yet. */
  postedHere?: boolean;
  /** The server has not answered yet. */
  sending?: boolean;
  /** Out of sight until the server has deleted it or refused to. */
  deleting?: boolean;
}

export interface CommentPage {
  Comments?: FeedComment[];
  Total?: number;
}

/** Where the next page of comments starts: those written here meanwhile do not count. */
export const nextCommentSkip = (held: readonly FeedComment[] = []) =>
  held.filter(({ postedHere }) => !postedHere).length;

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
