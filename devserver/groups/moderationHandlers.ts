import { acting } from '../accounts/acting';
import { accounts } from '../accounts/accounts';
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import { type Handlers, type MemberAsker, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { isShown, memberSummary, theMember } from '../people/members';
import { areFriends } from '../people/relations';
import { matcher } from '../search/matching';
import { storedPicture } from '../storage/objects';
import { employeeSizes } from './employeeSizes';
import { belongsTo, type Institution, institutions, isModerator, theInstitution } from './institutions';
import {
  applicationsTo,
  approve,
  archive,
  deny,
  joinApplications,
  openApplicationsTo,
  tellMember,
} from './joinApplications';
import { appoint, isVerified, moderated, release } from './moderators';

const CANDIDATES_TAKE = 20;
const LONGEST_INTRO = 2000;
const LOGO_FOLDER = 'static/img/groups/';

/** An application, for those who answer it. */
function application(asker: MemberAsker, id: string) {
  const found = joinApplications.get(id);
  if (!found) throw new Refusal('This application does not exist any more.', '该申请已不存在。');
  return { found, institution: moderated(asker, found.institutionId) };
}

/** What those who look after an institution do. */
export const moderationHandlers: Handlers = {
  getModerators({ rgId }, { account }) {
    const { moderators } = theInstitution(rgId);
    if (!belongsTo(account.id, rgId)) return [];
    return moderators.map((id) => ({ ...memberSummary(theMember(id)), PubMemberId: id, IsModerator: true }));
  },
  getModeratorCandidates({ rgId, st = '', ...paging }, asker) {
    const { moderators, facts } = moderated(asker, rgId);
    const isCustomer = facts?.Classification === 'Customer';
    const matches = matcher(st);
    const found = accounts.filter(
      (member) =>
        isShown(member) &&
        isVerified(member.id) &&
        !moderators.includes(member.id) &&
        (!isCustomer || belongsTo(member.id, rgId!)) &&
        (!st.trim() || matches(member.profile.UserPersonal?.DisplayName)),
    );
    return pageOf(found, paging, CANDIDATES_TAKE).map((member) => ({
      ...memberSummary(member),
      PubMemberId: member.id,
      AlreadyFriend: areFriends(asker.account.id, member.id),
    }));
  },
  addModerator: ({ RepGroupId, UserIdToAdd }, asker) => appoint(moderated(asker, RepGroupId), UserIdToAdd),
  removeModerator({ RepGroupId, UserIdToRemove }, asker) {
    const institution = moderated(asker, RepGroupId);
    if (!isModerator(UserIdToRemove, RepGroupId)) return;
    release(institution, UserIdToRemove);
    const { Name } = institution.summary;
    tellMember(UserIdToRemove, MESSAGE_TYPE.REMOVE_MODERATOR, institution, {
      en: `You no longer look after the page of ${Name?.en}`,
      zh: `你不再是${Name?.zh}的主页管理员`,
    });
  },
  quitModerator: ({ RepGroupId }, asker) => release(moderated(asker, RepGroupId), acting(asker).id),

  uploadGroupInfo({ RepGroupId, Country, State, City, EstYear, Website, EmployeeSize, Intro }, asker) {
    const { summary, Description, facts } = moderated(asker, RepGroupId);
    if (EstYear && !/^[12]\d{3}$/.test(EstYear)) throw new Refusal('Please enter the correct year', '请输入正确的年份');
    if (Object.values(Intro ?? {}).some((text) => text.length > LONGEST_INTRO))
      throw new Refusal('This introduction is too long.', '简介过长。');
    const size = employeeSizes.find(({ Name }) => Name === EmployeeSize);
    institutions.change(RepGroupId, {
      summary: { ...summary, Country, State, City },
      Description: { ...Description, ...Intro },
      facts: { ...facts, EstYear, Website, EmployeeSize: size },
    });
  },
  /** The application has uploaded the picture to the storage before, under the id of the institution. */
  uploadLogoData(form, asker) {
    const { summary } = moderated(asker, String(form.get('RepGroupId')));
    const filename = storedPicture(LOGO_FOLDER, summary.Id);
    if (!filename) throw new Refusal('The picture has not arrived.', '图片上传失败。');
    const logoVersion = String(Date.now());
    institutions.change(summary.Id, { summary: { ...summary, LogoFilename: filename, LogoVersion: logoVersion } });
    return { logoVersion, filename };
  },

  /** The page requests this count for every reader, not only for moderators. */
  countJoinAssociationApplications: ({ aId }, { account }) =>
    isModerator(account.id, aId) ? openApplicationsTo(aId).length : 0,
  getAssociationMemberApplications({ aId }, asker) {
    moderated(asker, aId);
    const Petitions = applicationsTo(aId).map(({ id, status, at, memberId }) => ({
      kqvId: id,
      Status: status,
      CreatedDate: new Date(at).toISOString(),
      Petitioners: [{ ...memberSummary(theMember(memberId)), AlreadyFriend: areFriends(asker.account.id, memberId) }],
    }));
    return { Total: Petitions.length, Petitions };
  },
  approveAssociationMemberApplication({ PetitionId }, asker) {
    const { found, institution } = application(asker, PetitionId);
    approve(found, institution);
  },
  denyAssociationMemberApplication({ PetitionId, Reason, Comment }, asker) {
    const { found, institution } = application(asker, PetitionId);
    deny(found, institution, Reason, Comment);
  },
  archiveAssociationMemberApplication: ({ PetitionId }, asker) => archive(application(asker, PetitionId).found),
  removeAssociationMember({ AssociationId, UserIdToRemove }, asker) {
    const institution: Institution = moderated(asker, AssociationId);
    const { members = [], summary } = institution;
    if (isModerator(UserIdToRemove, AssociationId) || !members.includes(UserIdToRemove))
      throw new Refusal('This member cannot be removed.', '无法移除该成员。');
    institutions.change(AssociationId, { members: members.filter((id) => id !== UserIdToRemove) });
    tellMember(UserIdToRemove, MESSAGE_TYPE.REMOVE_ASSOCIATION_MEMBER, institution, {
      en: `You are no longer a member of ${summary.Name?.en}`,
      zh: `你已不再是${summary.Name?.zh}的成员`,
    });
  },
};
