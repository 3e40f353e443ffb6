import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { InstitutionSummary } from '../group/institution';
import type { OpportunityStatus } from './opportunityTypes';

/** An opportunity as every list of opportunities shows it. */
export interface OpportunitySummary {
  kqvId: string;
  Title?: string;
  TitleLang?: string;
  Type?: { Name: string };
  Institution?: InstitutionSummary;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  StartDate?: string;
  EndDate?: string;
  NumberWanted?: number;
  NumberFulfilled?: number;
  /** In days. */
  Duration?: number;
  ApplicantCount?: number;
  /** The member has applied. */
  IApplied?: boolean;
}

export interface OpportunityPage<Row = OpportunitySummary> {
  Opportunities?: Row[];
  Total?: number;
}

/** An opportunity as its own page shows it. */
export interface OpportunityDetail extends OpportunitySummary {
  Status?: OpportunityStatus;
  Content?: string;
  ContentLang?: string;
  PublishDate?: string;
  Specialties?: { Name?: NameByLanguage }[];
  /** It is open to every specialty. */
  IncludeAllSpecialties?: boolean;
  BackgroundImgName?: string;
  BookmarkId?: string;
  /** The member speaks for the institution that offers it. */
  IAmRep?: boolean;
  CanEdit?: boolean;
  CanRecycle?: boolean;
  CanDelete?: boolean;
  ICanApply?: boolean;
  /** The member's own application. */
  ApplicationId?: string;
}

/** Who applied, as far as the card of a posted opportunity shows it. */
interface ApplicantAvatar {
  UserId: string;
  AvatarVersion?: string;
  UserStatus?: string;
}

/** An opportunity among those that the member has posted, with the one who posted it. */
export interface PostedOpportunity extends OpportunitySummary, Partial<ApplicantAvatar> {
  Status?: OpportunityStatus;
  Applicants?: ApplicantAvatar[];
  DisplayName?: NameByLanguage;
  PublishDate?: string;
  CreatedDate?: string;
}

/** An opportunity as the editor sends it. */
export interface OpportunityForm {
  /** Of the opportunity that is edited. */
  kqvId?: string;
  Type?: string;
  Title?: string;
  SpecialtyIds?: string[];
  Content?: string;
  Country?: object;
  State?: object;
  City?: object;
  /** In milliseconds since the epoch. */
  StartDate?: number;
  EndDate?: number;
  /** The institution that offers it. */
  RepGroupId?: string;
  Contact?: { Email?: string; Phone?: string };
  /** Without it the opportunity stays a draft. */
  Publish?: boolean;
}

/** An opportunity as the editor reads it. */
export interface DraftOpportunity extends Omit<OpportunityForm, 'RepGroupId' | 'Publish' | 'StartDate' | 'EndDate'> {
  Institution?: InstitutionSummary;
  StartDate?: string | number;
  EndDate?: string | number;
}
