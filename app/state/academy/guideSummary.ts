import type { NameByLanguage } from '../../services/translations/byLanguage';

/** A clinical guideline as every list of guidelines shows it. */
export interface GuideSummary {
  kqvId: string;
  Title?: NameByLanguage | string;
  /** The body that issued it. */
  Setter?: NameByLanguage | string;
  PublishDate?: string;
}

/** A guideline as its own page shows it. */
export interface GuideDetail extends GuideSummary {
  Source?: NameByLanguage | string;
  Content?: NameByLanguage | string;
  /** The expert who presents it. */
  SubjectUser?: { MemberId?: string };
  RelatedGuides?: GuideSummary[];
  BookmarkId?: string;
  /** The attachment has to be paid for with points first. */
  NeedRedeem?: boolean;
  PointCost?: number;
  /** The attachment, a PDF in the folder of the guidelines' documents. */
  FileName?: string;
  OriginalFileName?: string;
  /** In bytes. */
  FileSize?: number;
}
