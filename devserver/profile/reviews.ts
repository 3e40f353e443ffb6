import { Country } from '../../app/services/constants/locale';
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { DeclineReasonEnums, VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import type { RejectReason } from '../../app/state/profile/userProfile';
import { type Account, accounts } from '../accounts/accounts';
import type { About } from '../people/members';
import { addAlert } from '../notifications/alerts';
import { push } from '../realtime/connections';
import { collection, inOneWrite } from '../records';

type Kind = 'identity' | 'practice';
interface Review {
  memberId: string;
  kind: Kind;
}

/** What waits for the reviewer. */
const reviews = collection<Review>('review');
const REVIEW_TIME = 8000;

const listed = (en: string, zh: string): RejectReason => ({ DeclineReason: { DisplayText: { en, zh } } });
export const BACK_IS_MISSING = listed('One side of the identity card is missing.', '身份证缺少其中一面。');
export const PAGE_IS_MISSING: RejectReason = {
  DeclineReason: { DisplayText: DeclineReasonEnums.Other },
  Note: '执业证书缺少变更记录页，请补充后重新提交。The page with the changes of the practice license is missing.',
};

/**
 * The reviewer checks that the papers are complete. A Chinese identity card needs both sides. Elsewhere one picture of
 * a photo ID is enough. The practice license needs both pages.
 */
const faultOf: Record<Kind, (papers: About, country?: string) => RejectReason | undefined> = {
  identity: ({ CertFilenames = [] }, country) =>
    country === Country.CHINA && CertFilenames.length < 2 ? BACK_IS_MISSING : undefined,
  practice: ({ PracticLicenseFilenames = [] }) => (PracticLicenseFilenames.length < 2 ? PAGE_IS_MISSING : undefined),
};

/** Both kinds of proof let a member post. Proof of the right to practise also counts as proof of identity. */
function accept(member: Account, kind: Kind) {
  const isPractice = kind === 'practice';
  const { profile, about } = member;
  const PermissionsHash = { ...profile.UserContext?.PermissionsHash, CreatePost: true };
  accounts.change(member.id, {
    profile: {
      ...profile,
      Status: VerifyStatusEnums.Verified,
      UserContext: { ...profile.UserContext, PermissionsHash },
      ...(isPractice && { PatientCareEnabled: true }),
    },
    about: { ...about, ...(isPractice && { ServiceAuthStatus: VerifyStatusEnums.Verified }) },
  });
}

function decline(member: Account, kind: Kind, reason: RejectReason) {
  const { profile, about } = member;
  if (kind === 'practice') {
    const ServiceAuthStatus = VerifyStatusEnums.Failed;
    accounts.change(member.id, { about: { ...about, ServiceAuthStatus, ServiceRejectReason: reason } });
  } else {
    accounts.change(member.id, {
      profile: { ...profile, Status: VerifyStatusEnums.Failed },
      about: { ...about, LastRejectReason: reason },
    });
  }
}

const message = {
  identity: { passed: MESSAGE_TYPE.VERIFY_PASSED, declined: MESSAGE_TYPE.VERIFICATION_DECLINED },
  practice: { passed: MESSAGE_TYPE.SERVICE_VERIFY_PASSED, declined: MESSAGE_TYPE.SERVICE_VERIFICATION_DECLINED },
};
const answers = {
  passed: { en: 'Your documents have been approved.', zh: '您提交的认证资料已通过审核。' },
  declined: { en: 'Your documents could not be approved.', zh: '您提交的认证资料未通过审核。' },
};

function answer(id: string) {
  const review = reviews.get(id);
  const member = accounts.get(review?.memberId);
  reviews.delete(id);
  if (!review || !member) return;
  const fault = faultOf[review.kind](member.about ?? {}, member.profile.AppCountry);
  if (fault) decline(member, review.kind, fault);
  else accept(member, review.kind);
  const result = fault ? 'declined' : 'passed';
  const Type = message[review.kind][result];
  addAlert(member.id, { EntityType: 'User', NotificationTypeName: Type, Content: answers[result] });
  push(member, { Type });
}

const answerLater = (id: string) => void setTimeout(() => inOneWrite(() => answer(id)), REVIEW_TIME).unref();

export function askForReview(memberId: string, kind: Kind) {
  const id = `${memberId} ${kind}`;
  const isWaiting = reviews.get(id);
  reviews.put(id, { memberId, kind });
  if (!isWaiting) answerLater(id);
}

/** Answers the reviews that were still waiting when the server stopped. */
export const continueReviews = () => reviews.all().forEach(({ memberId, kind }) => answerLater(`${memberId} ${kind}`));
