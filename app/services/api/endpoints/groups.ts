import type { ColleagueQuery, DepartmentMemberQuery } from '../../../state/colleagues/actions';
import type { Colleague, DepartmentStatistics, OffboardReason } from '../../../state/colleagues/colleague';
import type { LookupEntry, LookupQuery, NamedOption } from '../../../state/lookups/actions';
import type { Paging } from '../../../state/paging';
import type { Denial, InstitutionsSummary, StoredLogo } from '../../../state/group/actions';
import type {
  GroupChanges,
  GroupDetail,
  GroupMember,
  JoinApplication,
  RankedInstitution,
  UserInstitutions,
} from '../../../state/group/groupDetail';
import type { SuggestedInstitution } from '../../../state/group/institution';
import type { SocialShare } from '../../../state/shares';
import type { UptodateSessionCredential } from '../../../state/uptodate/actions';
import { get, getIfAny, set, tell, upload } from '../operations';
import { once, seen } from '../once';
import { intoChats, toFriends } from './sharing';

const peopleLooks = () => import('../arrived/people');

type OfGroup = { GroupId: string };
/** The institution for which the member acts. */
type Represented = { RepGroupId: string };
type Petition = { PetitionId: string };
/** `to` leaves out those who only work there. */
type DeptMembersQuery = { dId?: string; take?: number; to?: boolean };
type DeptMembers = { Members?: { UserId: string; AvatarVersion?: string }[] };

export const groups = {
  // Group
  getGroup: get<{ gId: string }, GroupDetail>('/Group/GetGroup'),
  getUserInstitutions: get<object, Partial<UserInstitutions>>('/Group/GetUserInstitutions'),
  getUserInstitutionsBellAlertNums: get<object, Record<string, number>>('/Group/GetUserInstitutionsBellAlertNums'),
  getGroupSuggests: get<{ take?: number }, SuggestedInstitution[]>('/Group/GetGroupSuggests'),
  getUserInstitutionsSummary: get<object, InstitutionsSummary>('/Group/GetUserInstitutionsSummary'),
  getEmployeeSize: get<object, NamedOption[]>('/Group/EmployeeSizeOptions'),
  getModerators: get<{ rgId: string }, GroupMember[]>('/Group/GetModerators'),
  getModeratorCandidates: get<Paging & { rgId?: string; st?: string }, GroupMember[]>('/Group/GetModeratorCandidates'),
  getGroupRankings: get<Paging & { rankingType: string }, RankedInstitution[]>('/Group/GetGroupRankings'),
  claimGroup: once<{ GroupIdToClaim: string }, void>('/Group/Claim', seen(peopleLooks, 'claim')),
  uploadGroupInfo: set<GroupChanges, void>('/Group/UpdateInfo'),
  removeModerator: set<Represented & { UserIdToRemove: string }, void>('/Group/RemoveModerator'),
  quitModerator: once<Represented, void>('/Group/QuitModerator', seen(peopleLooks, 'resignation')),
  addModerator: set<Represented & { UserIdToAdd: string }, void>('/Group/AddModerator'),
  dismissModerator: set<{ MemberIdToDismiss: string }, void>('/Group/DismissModerator'),
  appointModerator: set<{ MemberIdToAppoint: string }, void>('/Group/AppointModerator'),
  testError: set('/Group/RemoveModerator'),
  shareGroupToChatSessions: intoChats<OfGroup>('/Group/ShareToChatSessions'),
  shareGroupWithFriends: toFriends<OfGroup>('/Group/ShareWithFriends'),
  shareGroupSocial: tell<OfGroup & Partial<SocialShare>, void>('/Group/ShareSocial'),
  uploadLogo: upload<void>('/Group/UploadLogo'),
  uploadLogoData: upload<StoredLogo>('/Group/UploadLogoData'),

  // GroupLookup
  getHospitals: get<LookupQuery, LookupEntry[]>('/GroupLookup/GetHospitals'),
  getSchools: get<LookupQuery, LookupEntry[]>('/GroupLookup/GetSchools'),
  getGroups: get<LookupQuery, LookupEntry[]>('/GroupLookup/GroupLookup'),

  // Member
  getAssociationMemberApplications: get<{ aId: string }, { Total?: number; Petitions?: JoinApplication[] }>(
    '/Member/GetAssociationMemberApplications',
  ),
  countJoinAssociationApplications: get<{ aId: string }, number>('/Member/CountJoinAssociationApplications'),
  getColleagues: get<ColleagueQuery, { Colleagues?: Colleague[]; Total?: number }>('/Member/GetColleagues'),
  getOffBoardMemberReasons: get<object, OffboardReason[]>('/Member/GetOffBoardMemberReasons'),
  getUptodateCredential: get('/Member/GetUptodateCredential'),
  getUptodateSessionCredential: get('/Member/GetUptodateSessionCredential'),
  getUptodateSessionCredentialNew: get<object, Partial<UptodateSessionCredential>>(
    '/Member/GetUptodateSessionCredentialNew',
  ),
  getAssociationMembers: get<Paging & { aId: string; st?: string }, { Total?: number; Members?: GroupMember[] }>(
    '/Member/GetAssociationMembers',
  ),
  getZirEzoAuthentication: getIfAny<object, { data?: string } | string | null>('/Member/GetZirEzoCredential'),
  getDeptMembers: get<DeptMembersQuery, DeptMembers>('/Member/GetDeptMembers'),
  getDeptMembersByGroupId: get<DeptMembersQuery & { gId: string }, DeptMembers>('/Member/GetDeptMembersByGroupId'),
  joinAssociation: set<{ AssociationIdToJoin: string }, void>('/Member/JoinAssociation'),
  approveAssociationMemberApplication: once<Petition, void>(
    '/Member/ApproveAssociationMemberApplication',
    seen(peopleLooks, 'approval'),
  ),
  denyAssociationMemberApplication: once<Denial, void>(
    '/Member/DenyAssociationMemberApplication',
    seen(peopleLooks, 'denial'),
  ),
  archiveAssociationMemberApplication: once<Petition, void>(
    '/Member/ArchiveAssociationMemberApplication',
    seen(peopleLooks, 'archived'),
  ),
  removeAssociationMember: once<{ UserIdToRemove: string; AssociationId: string }, void>(
    '/Member/RemoveAssociationMember',
    seen(peopleLooks, 'removedMember'),
  ),
  offboardMember: once<{ MemberIdToOffboard: string; OffBoardReason: string; OffBoardNote: string }, void>(
    '/Member/OffboardMember',
    seen(peopleLooks, 'offboarded'),
  ),
  createUptodateLoginMethodLog: tell<{ Type: string }, void>('/Member/CreateUptodateLoginMethodLog'),

  // DepartmentLookup
  getDepartments: get<object, LookupEntry[]>('/DepartmentLookup/GetDepartments'),
  getDepartmentsByGroupId: get<{ gId: string }, LookupEntry[]>('/DepartmentLookup/GetDepartmentsByGroupId'),
  getSubDepartments: get<{ dId: string }, LookupEntry[]>('/DepartmentLookup/GetSubDepartments'),
  getDepartmentsAndStatistics: get<Paging, { Departments?: DepartmentStatistics[] }>(
    '/DepartmentLookup/GetDepartmentsAndStatistics',
  ),
  getSubDepartmentsAndStatistics: get<Paging & { departmentId: string }, { Departments?: DepartmentStatistics[] }>(
    '/DepartmentLookup/GetSubDepartmentsAndStatistics',
  ),
  getUsersInOneDepartment: get<DepartmentMemberQuery, { MemberDetails?: Colleague[]; Total?: number }>(
    '/DepartmentLookup/GetUsersInOneDepartment',
  ),
};
