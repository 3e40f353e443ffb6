import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { MemberSummary } from '../connection/memberSummary';
import type { InstitutionSummary } from '../group/institution';
import type { NamedOption } from '../lookups/actions';

/** `Name` is one of `ApplyStatus`. */
type ApplicationState = NamedOption;

/** Who applied. */
export interface Applicant extends MemberSummary {
  Status?: string;
}

/** An application to an opportunity as lists show it. */
export interface Application {
  kqvId: string;
  Status?: ApplicationState;
  /** What happened to it since the member last looked. */
  UnreadNum?: number;
  SubmitDate?: string;
  Applicant?: Applicant;

  OpportunityId?: string;
  OpportunityTitle?: string;
  TitleLang?: string;
  OpportunityType?: NamedOption;
  OpportunityInstitution?: InstitutionSummary;
  OpportunityCountry?: NameByLanguage;
  OpportunityState?: NameByLanguage;
  OpportunityCity?: NameByLanguage;
  OpportunityStartDate?: string;
  OpportunityEndDate?: string;
}

type OnlyInLists = 'OpportunityType' | 'OpportunityCountry' | 'OpportunityState' | 'OpportunityCity';

/** An application as its own page shows it, to either side. */
export interface ApplicationDetail extends Omit<Application, OnlyInLists> {
  /** The member looks at it for the institution. */
  IAmRep?: boolean;
  /** The name of the kind alone. */
  OpportunityType?: string;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  OfferNote?: string;
  RepDeclineReason?: NamedOption;
  RepDeclineNote?: string;
  DeclineOfferReason?: NamedOption;
  DeclineOfferNote?: string;
}

/** A comment on an application. One that has an `EntityStatus` tells of a change of status. */
export interface ApplicationComment extends Partial<MemberSummary> {
  kqvId: string;
  Text?: string;
  EntityStatus?: string;
  CreatedDate?: string;
  IsApplicant?: boolean;
  IsRep?: boolean;
  /** The one that offers the opportunity: the applicant sees it in place of its people. */
  Institution?: InstitutionSummary;
}

export interface ApplicationPage {
  Applications?: Application[];
  Total?: number;
}

/** What is new on applications: in all, and by the name of their status. */
export type UnreadNumbers = { Total: number } & Partial<Record<string, number>>;

/** What a member sends who applies for an opportunity. */
export interface ApplicationForm {
  OpportunityId: string;
  ApplicantName?: string;
  ApplicantAffiliation?: string;
  Email?: string;
  Note?: string;
  /** The name of the institution that offers it. */
  IntentionInstitution?: string;
}

/** What a member sends who looks for an opportunity that nobody offers. */
export interface IntentionForm {
  ApplicantName?: string;
  ApplicantAffiliation?: string;
  IntentionInstitution?: string;
  IntentionSpecialty?: string;
  FundSource?: string;
  Remark?: string;
}
