import type { Language } from '../../services/constants/locale';
import type { ShareType, ShareWay } from '../../services/constants/share';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { DescribedMember } from '../Connection/memberTexts';

/** Some kinds of items have one text, others a text by language. */
type Text = string | NameByLanguage | null;

/** What the share sheet reads of the items that can be shared; each kind has only some of it. */
export interface SharedItem extends DescribedMember {
  FeedItemId?: string;
  MemberId?: string;
  UserId?: string;
  kqvId?: string;
  voucherId?: string;
  badgeId?: string;

  Title?: Text;
  Name?: Text;
  Description?: Text;
  ContentSummary?: string;
  AvatarVersion?: string | number;

  // Feed items
  EntityType?: string;
  IsRestrictedToInstitution?: boolean;
  CreatorType?: string;
  Creator?: DescribedMember & { AvatarVersion?: string | number };
  Institution?: { Name?: NameByLanguage; LogoFilename?: string };
  GroupId?: string;
  DateBucket?: string;
  PictureFileNames?: string[];
  CoverImageFileName?: string;

  // Courses and guidelines
  BroadCastType?: string;
  Files?: { Length?: number }[];
  ViewCount?: number;
  PreviewFileName?: string;
  Setter?: Text;

  // Institutions and meetups
  GroupName?: Text;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  LogoFilename?: string;
  LogoVersion?: string;
  StartDate?: string | number;

  // Words, academies, tags, doctors
  Word?: string;
  Translation?: string;
  ImageFileName?: string;
  ShareImage?: Text;
  IconFileNames?: Text;
  AvatarFileName?: string;
  Department?: { Name?: NameByLanguage };

  // Invitations and web pages
  inviteUrl?: string;
  link?: string;
  title?: string;
  desc?: string;

  /** A captured picture, as base64 text. */
  data?: string;
}

export interface ShareRequest {
  data?: SharedItem;
  shareType: ShareType;
  /** Where the card goes, not what is shared. */
  shareID: ShareWay;
  language: Language;
}
