import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { ValueOf } from '../../utils/valueOf';
import type { CourseSummary } from '../academy/courseSummary';
import type { GuideSummary } from '../academy/guideSummary';
import type { MemberSummary } from '../connection/memberSummary';
import type { FeedItem } from '../feeds/feedItem';
import type { SpotEvent } from '../feeds/spotEvent';

/** The modules of which the server composes an academy. */
export const ACADEMY_CONTENTS_TYPE = {
  AcademyBanner: 'AcademyBanner',
  AcademyBanner2: 'AcademyBanner2',
  Expert: 'Expert',
  OfficialUpdates: 'OfficialUpdates',
  FeaturedContent: 'FeaturedContent',
  Surgery: 'Surgery',
  MedicalCase: 'MedicalCase',
  Course: 'Course',
  Guideline: 'Guideline',
  MedicineFrontier: 'MedicineFrontier',
} as const;
type AcademyContentsType = ValueOf<typeof ACADEMY_CONTENTS_TYPE>;

/** A member of an academy's committee. */
export interface AcademyExpert extends Partial<MemberSummary> {
  kqvId: string;
  /** The honorary title. */
  Title?: NameByLanguage;
  Foreigner?: boolean;
  MainDegree?: NameByLanguage | string;
  MainDegree2?: NameByLanguage;
  /** The article that introduces the expert, and the one to take where it is missing. */
  FeedItemId?: NameByLanguage | string;
  FeedItemId2?: NameByLanguage;
}

/** An article in a module. */
export interface AcademyArticle extends FeedItem {
  kqvId?: string;
  /** Where an official update comes from. */
  OriginalDate?: string;
  ArticleSource?: string;
}

interface ItemOf {
  AcademyBanner: SpotEvent;
  AcademyBanner2: SpotEvent;
  Expert: AcademyExpert;
  OfficialUpdates: AcademyArticle;
  FeaturedContent: SpotEvent;
  Surgery: AcademyArticle;
  MedicalCase: AcademyArticle;
  Course: CourseSummary;
  Guideline: GuideSummary;
  MedicineFrontier: AcademyArticle;
}

interface ModuleOf<Type extends AcademyContentsType> {
  ContentType: Type;
  Name?: NameByLanguage;
  /** An item that is new to the member says so. */
  Content?: (ItemOf[Type] & { IsNew?: boolean })[];
  /** How many items the academy's page shows; without it all. */
  Length?: number | null;
  HasMore?: boolean;
  ShowNewLabel?: boolean;
  /** What selects and sorts the whole list. */
  TagIds?: string[];
  SortCol?: string;
  EntityType?: string;
}
export type AcademyModule = { [Type in AcademyContentsType]: ModuleOf<Type> }[AcademyContentsType];

/** The page of a specialty, as the server composes it. */
export interface CustomAcademy {
  kqvId: string;
  Name?: NameByLanguage;
  Description?: NameByLanguage;
  /** A page that tells more. */
  Url?: string;
  /** `app` is the header's picture. */
  BackgroundFile?: { app?: string };
  ShareImage?: NameByLanguage;
  Subscription?: { Enabled?: boolean; TagId?: string; DisplayText?: NameByLanguage };
  /** The way to the member's bookmarks of this academy. */
  Bookmark?: {
    Title?: NameByLanguage;
    Description?: NameByLanguage;
    Image?: string;
    PageName?: NameByLanguage;
    PageInfo?: NameByLanguage;
  };
  ContentList?: AcademyModule[];
}
