import type { Paging } from '../paging';
import type { UserProfile } from './userProfile';

/** Somebody's résumé; without `uId` the signed-in member's own. `skip` 0 reads a list anew. */
export interface ResumeQuery extends Paging {
  uId?: string;
}

export type NameChange = Pick<UserProfile, 'FullName' | 'DisplayName' | 'FirstName' | 'LastName'>;
export type AffiliationChange = Pick<UserProfile, 'Affiliation' | 'Education'>;
export type DegreeChange = Pick<UserProfile, 'MainDegree' | 'OtherDegrees'>;

/** Papers of the identity: stored names, relative to the folder of the certificates. */
export interface IdentityPapers {
  fileNames: string[];
}
export interface StoredPapers {
  FileName?: string[];
}

/** Papers of the practice, by kind: stored names, relative to the folder of the certificates. */
export type PracticePapers = Pick<
  UserProfile,
  'QualificationFilenames' | 'PracticLicenseFilenames' | 'TitleCertificateFilenames' | 'FrontViewFilenames'
>;

/** A sample of a paper, to be shown beside its upload. */
export interface SamplePaper {
  /** One of `VerifyServiceAuthStatus`. */
  Type: string;
  Name: string;
}

export interface Signature {
  /** The drawing as a data address. */
  SignatureFile?: string;
  SignatureId?: string;
}

/** Which kinds of featured content an expert has. */
export interface FeaturedKinds {
  ExistArticle?: boolean;
  ExistCourse?: boolean;
  ExistGuide?: boolean;
}

export interface StateQuery extends Paging {
  countryCode: string;
}
export interface CityQuery extends StateQuery {
  stateCode?: string;
  st?: string;
}
