/*
 * Builds the profile that a member's page shows and scores how complete it is. ownProfile merges
 * the account's summary, its own texts and the groups it moderates into one new record. profileFor
 * hands that record to the owner unchanged, and to others without the private fields but with the
 * relationship between the two. completenessOf reads the same record and adds the resume, so a
 * change in ownProfile reaches both the page and the score.
 */
import { VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import type { ProfileCompleteness, UserProfile } from '../../app/state/profile/userProfile';
import type { Account } from '../accounts/accounts';
import { institutions } from '../groups/institutions';
import { memberIsGone, memberSummary } from './members';
import { blockedBy, relationship } from './relations';
import { resumeOf } from './resumes';

/**
 * One non-empty value is enough: { en: '', zh: '维' } counts as filled, while undefined, {} and {
 * en: '' } do not.
 */
const isFilled = (value: object | undefined) => Boolean(value && Object.values(value).some(Boolean));

/** The member as the own page shows one. */
function ownProfile(account: Account): UserProfile {
  // UserStatus is taken out here because the profile carries the same value under the name Status.
  const { UserStatus, ...summary } = memberSummary(account);
  const groups = institutions.filter(({ moderators }) => moderators.includes(account.id));
  const RepGroupIds = groups.map(({ summary: { Id } }) => Id);
  const { Affiliation, Education, Department, Position } = summary;
  const hasWork = isFilled(Affiliation) && isFilled(Department) && isFilled(Position);
  // Later spreads win: the summary overrides the member's own texts, and those can replace the
  // UnVerified default above them.
  return {
    ServiceAuthStatus: VerifyStatusEnums.UnVerified,
    ...account.about,
    ...summary,
    Status: UserStatus,
    AppCountry: account.profile.AppCountry,
    RepGroupId: RepGroupIds[0] ?? '',
    RepGroupIds,
    HasBaseInfoCompleted: isFilled(summary.DisplayName) && (hasWork || isFilled(Education)),
  };
}

/** What only the member may know. */
const PRIVATE = [
  'CertFilenames',
  'LastRejectReason',
  'ServiceRejectReason',
  'QualificationFilenames',
  'PracticLicenseFilenames',
  'TitleCertificateFilenames',
  'FrontViewFilenames',
  'SignatureId',
  'RepGroupId',
  'RepGroupIds',
] as const;

/** The member as others see one. */
export function profileFor(viewer: Account, account: Account): UserProfile {
  // The record is built anew for this call, so deleting fields from it below leaves the account
  // untouched.
  const profile = ownProfile(account);
  if (viewer.id === account.id) return profile;
  if (blockedBy(account.id).includes(viewer.id)) throw memberIsGone();
  for (const field of PRIVATE) delete profile[field];
  return { ...profile, ...relationship(viewer.id, account.id) };
}

/**
 * The full score is 100: six basic fields at 9 make 54, the verification adds 16, and work and
 * education add 15 each.
 */
const POINTS = { baseField: 9, certification: 16, experience: 15 };

/** How complete the profile is: six basic fields, the verification, the work and the education. */
export function completenessOf(account: Account): ProfileCompleteness {
  const { DisplayName, Affiliation, Education, Department, Position, Specialty, Country, Status } = ownProfile(account);
  const { professions, educations } = resumeOf(account.id);
  const base = [DisplayName, Affiliation ?? Education, Department, Position, Specialty, Country];
  const parts = {
    BaseInfo: base.filter((field) => isFilled(field)).length * POINTS.baseField,
    Certification: Status === VerifyStatusEnums.Verified ? POINTS.certification : 0,
    JobExperience: professions.length ? POINTS.experience : 0,
    EducationExperience: educations.length ? POINTS.experience : 0,
  };
  // Four basic fields, a verified status and one profession give 36 + 16 + 15 + 0 = 67.
  return { Total: Object.values(parts).reduce((sum, part) => sum + part, 0), ...parts };
}
