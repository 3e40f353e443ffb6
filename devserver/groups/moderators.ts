/*
 * Manages who moderates an institution, either by direct appointment or through a claim that a
 * timer answers. A claim is stored first, answered after a delay and then goes through the same
 * appointment function, so the rules for new moderators hold both ways. Each change to the list of
 * moderators is followed by a fresh calculation of the member's permission to offer opportunities.
 * That calculation reads the stored lists, so the list has to be written first.
 */
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { VerifyStatusEnums } from '../../app/state/accounts/userEnums';
import { GroupBusinessType, ModeratorLength } from '../../app/state/group/groupConstants';
import { accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { type MemberAsker, Refusal } from '../handlers';
import { collection, inOneWrite } from '../records';
import { type Institution, institutions, isModerator, theInstitution } from './institutions';
import { tellMember } from './joinApplications';

/** The institution, for one of those who look after it. */
export function moderated(asker: MemberAsker, id: string | undefined) {
  const institution = theInstitution(id);
  if (!isModerator(acting(asker).id, id))
    throw new Refusal('You do not look after this institution.', '您不是该机构的管理员。');
  return institution;
}

export const isVerified = (memberId: string) => accounts.get(memberId)?.profile.Status === VerifyStatusEnums.Verified;

/** Whoever looks after an institution offers its opportunities, too. */
function letOffer(memberId: string) {
  // The id must belong to an existing account.
  const { profile } = accounts.get(memberId)!;
  const { UserContext } = profile;
  // Worked out anew from all institutions, so that a member released by one keeps the permission
  // while another still lists them.
  const ManageAffiliationOpportunity = institutions.all().some(({ moderators }) => moderators.includes(memberId));
  const PermissionsHash = { ...UserContext?.PermissionsHash, ManageAffiliationOpportunity };
  accounts.change(memberId, { profile: { ...profile, UserContext: { ...UserContext, PermissionsHash } } });
}

export function appoint(institution: Institution, memberId: string) {
  const { moderators, summary } = institution;
  // A repeated appointment ends here, before the other checks, and sends no second message.
  if (moderators.includes(memberId)) return;
  if (!isVerified(memberId))
    throw new Refusal('Only verified members can be moderators.', '只有认证用户可以成为管理员。');
  if (moderators.length >= ModeratorLength)
    throw new Refusal('There are enough moderators already.', '管理员人数已达上限。');
  institutions.change(summary.Id, { moderators: [...moderators, memberId] });
  letOffer(memberId);
  tellMember(memberId, MESSAGE_TYPE.MODERATOR_APPLICATION_APPROVED, institution, {
    en: `You can now look after the page of ${summary.Name?.en}`,
    zh: `你已成为${summary.Name?.zh}的主页管理员`,
  });
}

/** Whoever looked after an association stays its member. */
export function release({ summary, moderators, members = [], BusinessType }: Institution, memberId: string) {
  // The Set keeps a single entry for a moderator who was a member already. For other kinds of
  // institution the members stay out of the change.
  institutions.change(summary.Id, {
    moderators: moderators.filter((id) => id !== memberId),
    ...(BusinessType === GroupBusinessType.Association && { members: [...new Set([...members, memberId])] }),
  });
  letOffer(memberId);
}

interface Claim {
  institutionId: string;
  memberId: string;
}
/** Who would like to look after the page of their institution, and waits for an answer. */
const claims = collection<Claim>('institution-claim');
const REVIEW_TIME = 8000;
const keyOf = ({ institutionId, memberId }: Claim) => `${institutionId} ${memberId}`;

export const hasClaimed = (memberId: string, institutionId: string) =>
  Boolean(claims.get(keyOf({ institutionId, memberId })));

function answer(claim: Claim) {
  const institution = institutions.get(claim.institutionId);
  claims.delete(keyOf(claim));
  // The claim is deleted by now, so one for an institution that is full or no longer found lapses
  // without a message.
  if (institution && institution.moderators.length < ModeratorLength) appoint(institution, claim.memberId);
}
/**
 * With unref, a waiting answer does not keep the process alive. The claim stays stored, and
 * continueClaims gives it the full delay again.
 */
const answerLater = (claim: Claim) => void setTimeout(() => inOneWrite(() => answer(claim)), REVIEW_TIME).unref();

export function claim(memberId: string, institutionId: string) {
  const asked = { institutionId, memberId };
  // Without this check, a repeated claim would start a second timer for the same answer.
  if (hasClaimed(memberId, institutionId)) return;
  claims.put(keyOf(asked), asked);
  answerLater(asked);
}

/** Answers the requests that were still waiting when the server stopped. */
export const continueClaims = () => claims.all().forEach(answerLater);
