/*
 * Finds out whether a change to contacts, associations, groups or papers has taken effect. Some
 * changes leave a mark that can be read, such as a status or a right; others show only in a row
 * that is missing. A missing row counts only if the list is known in full, so false can also mean
 * that the server's reply does not settle it.
 */
import { api } from '..';
import { VerifyStatusEnums } from '../../../state/accounts/userEnums';
import type { Denial } from '../../../state/group/actions';
import { ApplicationMemberStatus, type ApplicationMemberStatusName } from '../../../state/group/groupConstants';
import type { IdentityPapers, PracticePapers, StoredPapers } from '../../../state/profile/serverRequests';

const { Failed } = VerifyStatusEnums;
const MANY = 1000;
/**
 * A list that is longer than what one request returns never counts as complete, so no removal can
 * be confirmed from it.
 */
const WHOLE_LIST = { skip: 0, take: MANY };

/** Whether a row is gone. Only a complete list can tell. */
const isGone = <Row>(rows: Row[] | undefined, total: number | undefined, isRow: (row: Row) => boolean) =>
  Boolean(rows && rows.length === total && !rows.some(isRow));

/** Requests that were answered are not listed any more. */
export async function answeredRequest({ RequestId }: { RequestId: string }): Promise<boolean> {
  const open = await api.getMyFriendRequest(WHOLE_LIST);
  return isGone(open.Friends, open.TotalNumber, (request) => request.RequestId === RequestId);
}

export async function reminder({ UserIdToRemind }: { UserIdToRemind: string }): Promise<boolean> {
  const invitees = (await api.getMyInvitees(WHOLE_LIST)).Users;
  // Somebody who is not among the invitees counts as not reminded.
  return Boolean(invitees?.find(({ kqvId }) => kqvId === UserIdToRemind)?.Reminded);
}

/** Applications do not name the association: it is one of those that the member looks after. */
async function petitions() {
  const { Associations = [] } = await api.getUserInstitutions();
  const own = Associations.filter(({ IsModerator }) => IsModerator);
  // The lists are read at the same time, one for each association that the member moderates. If
  // one request fails, the whole lookup fails.
  const lists = await Promise.all(own.map(({ kqvId: aId }) => api.getAssociationMemberApplications({ aId })));
  // A missing list stays undefined instead of becoming empty, because `archived` must not take it
  // for a list without the petition.
  return lists.map((list) => list?.Petitions);
}
const withStatus = async (id: string, status: ApplicationMemberStatusName) =>
  (await petitions()).flat().some((petition) => petition?.kqvId === id && petition.Status === status);

export const approval = ({ PetitionId }: { PetitionId: string }): Promise<boolean> =>
  withStatus(PetitionId, ApplicationMemberStatus.Approved);
export const denial = ({ PetitionId }: Denial): Promise<boolean> =>
  withStatus(PetitionId, ApplicationMemberStatus.Denied);
export async function archived({ PetitionId }: { PetitionId: string }): Promise<boolean> {
  const lists = await petitions();
  // The length is checked because `every` is true for an empty array: without it, a member who
  // moderates nothing would see each petition as archived. A single missing list also gives false.
  return lists.length > 0 && lists.every((list) => list && !list.some(({ kqvId }) => kqvId === PetitionId));
}

export async function removedMember(sent: { UserIdToRemove: string; AssociationId: string }): Promise<boolean> {
  const left = await api.getAssociationMembers({ aId: sent.AssociationId, ...WHOLE_LIST });
  return isGone(left.Members, left.Total, ({ UserId }) => UserId === sent.UserIdToRemove);
}
/**
 * Colleagues are compared by member id, whereas members of an association are compared by user id.
 */
export async function offboarded({ MemberIdToOffboard }: { MemberIdToOffboard: string }): Promise<boolean> {
  const left = await api.getColleagues(WHOLE_LIST);
  return isGone(left.Colleagues, left.Total, ({ MemberId }) => MemberId === MemberIdToOffboard);
}

/**
 * A claim is told by the rights in the group: a member who could claim it before no longer may.
 */
export async function claim({ GroupIdToClaim }: { GroupIdToClaim: string }): Promise<boolean> {
  const { CanDoList: can, IsGroupMember } = await api.getGroup({ gId: GroupIdToClaim });
  // Whoever is not verified, or does not belong there, may not claim it either.
  return Boolean(can && IsGroupMember && !can.Claim && !can.NeedVerify);
}
export async function resignation({ RepGroupId }: { RepGroupId: string }): Promise<boolean> {
  const can = (await api.getGroup({ gId: RepGroupId })).CanDoList;
  // Without a list of rights the answer is false, so that a gap in the reply does not pass for a
  // resignation.
  return Boolean(can && !can.Maintain);
}

/**
 * The order counts: a, b is not the same as b, a. A missing list equals an empty one.
 */
const isSame = (names: string[] = [], others: string[] = []) => names.join() === others.join();

/**
 * Finds papers by their names, since they get new ones each time they are chosen. Declined papers can be handed in
 * again under the same names, so those do not count.
 */
export async function identityPapers(sent: IdentityPapers): Promise<StoredPapers | undefined> {
  const own = await api.getProfileAndCompleteness({});
  return own && own.Status !== Failed && isSame(own.CertFilenames, sent.fileNames)
    ? { FileName: sent.fileNames }
    : undefined;
}
export async function practicePapers(sent: PracticePapers): Promise<PracticePapers | undefined> {
  const own = await api.getProfileAndCompleteness({});
  // A kind that was not sent must not be stored either: if the server holds a title certificate
  // and none was sent, the papers differ.
  const isStored = (kind: keyof PracticePapers) => isSame(own[kind], sent[kind]);
  const kinds = ['QualificationFilenames', 'PracticLicenseFilenames', 'TitleCertificateFilenames'] as const;
  const areStored = kinds.every(isStored) && isStored('FrontViewFilenames');
  // Practice papers have a status of their own, apart from the one that is checked for the
  // identity papers.
  return areStored && own.ServiceAuthStatus !== Failed ? sent : undefined;
}
