import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { Award } from '../achievement/award';
import type { MemberDepartment, MemberSummary } from '../connection/memberSummary';
import type { Publication } from '../experience/records';
import type { NamedOption } from '../lookups/actions';

/** Why a review was declined. Without a `DeclineReason` it was not. */
export interface RejectReason {
  DeclineReason?: Partial<NamedOption>;
  Note?: string;
}

/**
 * A member as the own page and the pages of others show one. What a member has cleared is an empty record, also where
 * there was a list.
 */
export interface UserProfile extends Omit<MemberSummary, 'UserStatus' | 'SubSpecialties'> {
  FullName?: NameByLanguage;
  FirstName?: NameByLanguage;
  LastName?: NameByLanguage;
  /** "China" or "USA": which national lists apply. */
  AppCountry?: string;
  /** The post in which the member is introduced, in each language. */
  IntroFeedItemId?: NameByLanguage;

  Specialty?: MemberDepartment;
  SubSpecialties?: MemberDepartment[] | Record<string, never>;
  MainDegree?: Partial<NamedOption>;
  OtherDegrees?: NameByLanguage;
  Expertise?: NameByLanguage;
  /** Of research. */
  Area?: NameByLanguage;
  Country?: NameByLanguage;
  State?: NameByLanguage;
  City?: NameByLanguage;
  District?: NameByLanguage;
  /** Name, hospital, department and title are filled in. */
  HasBaseInfoCompleted?: boolean;

  /** The review of the identity, one of `VerifyStatusEnums`, and its papers. */
  Status?: string;
  LastRejectReason?: RejectReason;
  CertFilenames?: string[];
  /** The review of the practice, and its papers. */
  ServiceAuthStatus?: string;
  ServiceRejectReason?: RejectReason;
  QualificationFilenames?: string[];
  PracticLicenseFilenames?: string[];
  TitleCertificateFilenames?: string[];
  FrontViewFilenames?: string[];
  SignatureId?: string;

  /** The institutions in whose name the member may speak. */
  RepGroupId?: string;
  RepGroupIds?: string[];
  /** By the signed-in member. */
  Blocked?: boolean;
}

/** How much of the profile is there, out of 100 points in all. */
export interface ProfileCompleteness {
  Total: number;
  /** At most 54. */
  BaseInfo: number;
  /** At most 16. */
  Certification: number;
  /** At most 15, as for the next. */
  JobExperience: number;
  EducationExperience: number;
}

export interface PointsBalance {
  Balance: number;
}

export interface AwardSummary {
  Total?: number;
  /** The latest. */
  Award?: Award;
}
export interface PublicationSummary {
  Total?: number;
  Publication?: Publication;
}
