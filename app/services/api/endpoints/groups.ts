import type { ColleagueQuery, DepartmentMemberQuery } from '../../../state/colleagues/actions';
import type { Colleague, DepartmentStatistics, OffboardReason } from '../../../state/colleagues/colleague';
import type { LookupEntry, LookupQuery, NamedOption } from '../../../state/lookups/actions';
import type { Paging } from '../../../state/paging';
import { get, post, uploadRequest } from '../http';

export const groups = {
  // Group
  getGroup: get<{ gId: string }, { kqvId: string; FollowingGroup?: boolean }>('/Group/GetGroup'),
  getUserInstitutions: get('/Group/GetUserInstitutions'),
  getUserInstitutionsBellAlertNums: get('/Group/GetUserInstitutionsBellAlertNums'),
  getGroupSuggests: get('/Group/GetGroupSuggests'),
  getUserInstitutionsSummary: get('/Group/GetUserInstitutionsSummary'),
  getEmployeeSize: get<object, NamedOption[]>('/Group/EmployeeSizeOptions'),
  getModerators: get('/Group/GetModerators'),
  getModeratorCandidates: get('/Group/GetModeratorCandidates'),
  getGroupRankings: get('/Group/GetGroupRankings'),
  claimGroup: post('/Group/Claim'),
  uploadGroupInfo: post('/Group/UpdateInfo'),
  removeModerator: post('/Group/RemoveModerator'),
  quitModerator: post('/Group/QuitModerator'),
  addModerator: post('/Group/AddModerator'),
  dismissModerator: post('/Group/DismissModerator'),
  appointModerator: post('/Group/AppointModerator'),
  testError: post('/Group/RemoveModerator'),
  shareGroupToChatSessions: post('/Group/ShareToChatSessions'),
  shareGroupWithFriends: post('/Group/ShareWithFriends'),
  shareGroupSocial: post('/Group/ShareSocial'),
  uploadLogo: uploadRequest('/Group/UploadLogo'),
  uploadLogoData: uploadRequest('/Group/UploadLogoData'),

  // GroupLookup
  getHospitals: get<LookupQuery, LookupEntry[]>('/GroupLookup/GetHospitals'),
  getSchools: get<LookupQuery, LookupEntry[]>('/GroupLookup/GetSchools'),
  getGroups: get<LookupQuery, LookupEntry[]>('/GroupLookup/GroupLookup'),

  // Member
  getAssociationMemberApplications: get('/Member/GetAssociationMemberApplications'),
  countJoinAssociationApplications: get('/Member/CountJoinAssociationApplications'),
  getColleagues: get<ColleagueQuery, { Colleagues?: Colleague[]; Total?: number } | null>('/Member/GetColleagues'),
  getOffBoardMemberReasons: get<object, OffboardReason[] | null>('/Member/GetOffBoardMemberReasons'),
  getUptodateCredential: get('/Member/GetUptodateCredential'),
  getUptodateSessionCredential: get('/Member/GetUptodateSessionCredential'),
  getUptodateSessionCredentialNew: get('/Member/GetUptodateSessionCredentialNew'),
  getAssociationMembers: get('/Member/GetAssociationMembers'),
  getZirEzoAuthentication: get<object, { data?: string } | string | null>('/Member/GetZirEzoCredential'),
  getDeptMembers: get('/Member/GetDeptMembers'),
  getDeptMembersByGroupId: get('/Member/GetDeptMembersByGroupId'),
  joinAssociation: post('/Member/JoinAssociation'),
  approveAssociationMemberApplication: post('/Member/ApproveAssociationMemberApplication'),
  denyAssociationMemberApplication: post('/Member/DenyAssociationMemberApplication'),
  archiveAssociationMemberApplication: post('/Member/ArchiveAssociationMemberApplication'),
  removeAssociationMember: post('/Member/RemoveAssociationMember'),
  offboardMember: post<{ MemberIdToOffboard: string; OffBoardReason: string; OffBoardNote: string }, void>(
    '/Member/OffboardMember',
  ),
  createUptodateLoginMethodLog: post('/Member/CreateUptodateLoginMethodLog'),

  // DepartmentLookup
  getDepartments: get<object, LookupEntry[]>('/DepartmentLookup/GetDepartments'),
  getDepartmentsByGroupId: get('/DepartmentLookup/GetDepartmentsByGroupId'),
  getSubDepartments: get<{ dId: string }, LookupEntry[]>('/DepartmentLookup/GetSubDepartments'),
  getDepartmentsAndStatistics: get<Paging, { Departments?: DepartmentStatistics[] } | null>(
    '/DepartmentLookup/GetDepartmentsAndStatistics',
  ),
  getSubDepartmentsAndStatistics: get<
    Paging & { departmentId: string },
    { Departments?: DepartmentStatistics[] } | null
  >('/DepartmentLookup/GetSubDepartmentsAndStatistics'),
  getUsersInOneDepartment: get<DepartmentMemberQuery, { MemberDetails?: Colleague[]; Total?: number } | null>(
    '/DepartmentLookup/GetUsersInOneDepartment',
  ),
};
