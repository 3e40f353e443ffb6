import { type Colleague, ColleaguesType, type OffboardReason } from '../../app/state/colleagues/colleague';
import { type Account, accounts } from '../accounts/accounts';
import { acting } from '../accounts/acting';
import { institutions } from '../groups/institutions';
import { type Handlers, Refusal } from '../handlers';
import { pageOf } from '../paging';
import { leave } from '../profile/baseInfoHandlers';
import { matcher } from '../search/matching';
import { departmentEntry, fieldEntries } from './departments';
import { memberSummary, theMember } from './members';

const TAKE = 30;

const reasons: OffboardReason[] = [
  { Type: 'Resigned', DisplayText: { en: 'Has left the hospital', zh: '已离职' } },
  { Type: 'Retired', DisplayText: { en: 'Has retired', zh: '已退休' } },
  { Type: 'Transferred', DisplayText: { en: 'Works at another hospital now', zh: '已调往其他医院' } },
  { Type: 'NotStaff', DisplayText: { en: 'Was added by mistake', zh: '误加入，非本院人员' } },
  { Type: 'Other', DisplayText: { en: 'Other', zh: '其他' } },
];

/** The hospital that a member works in as a colleague; most members have none. */
export const hospitalOf = ({ profile: { UserContext } }: Account) =>
  UserContext?.CurrentGroupClassification === 'Customer' ? UserContext.CurrentGroupId : undefined;

function colleaguesOf(member: Account) {
  const hospital = hospitalOf(member);
  return hospital ? accounts.filter((other) => hospitalOf(other) === hospital) : [];
}

const colleagueRecord = (account: Account): Colleague => ({
  ...memberSummary(account),
  Status: account.profile.Status,
  Role: account.profile.UserContext?.MemberRoleInGroup as Colleague['Role'],
});

/** The colleagues whose name, position or department matches a text. Without a text, all of them. */
function found(members: Account[], st = '') {
  const matches = matcher(st);
  const records = members.map(colleagueRecord);
  if (!st.trim()) return records;
  return records.filter(({ DisplayName, Position, Department, SubDepartment }) =>
    matches(DisplayName, Position, Department?.Name, SubDepartment?.Name),
  );
}

const isIn = (department: string | undefined, field?: string) => (member: Account) =>
  member.about?.Department?.kqvId === department && (!field || member.about?.SubDepartment?.kqvId === field);

export const colleagueHandlers: Handlers = {
  getColleagues({ st, ...paging }, { account }) {
    const Colleagues = found(colleaguesOf(account), st);
    return { Colleagues: pageOf(Colleagues, paging, TAKE), Total: Colleagues.length };
  },

  getDepartmentsAndStatistics(paging, { account }) {
    const colleagues = colleaguesOf(account);
    const departments = institutions.get(hospitalOf(account))?.departments ?? [];
    const Departments = departments.map((id) => ({
      ...departmentEntry(id),
      CountUser: colleagues.filter(isIn(id)).length,
      CountSubDepartment: fieldEntries(id).length,
    }));
    return { Departments: pageOf(Departments, paging, TAKE) };
  },
  getSubDepartmentsAndStatistics({ departmentId, ...paging }, { account }) {
    const colleagues = colleaguesOf(account);
    const Departments = fieldEntries(departmentId).map((field) => ({
      ...field,
      CountUser: colleagues.filter(isIn(departmentId, field.kqvId)).length,
    }));
    return { Departments: pageOf(Departments, paging, TAKE) };
  },
  getUsersInOneDepartment({ st, departmentId, subDepartmentId, ...paging }, { account }) {
    const department = departmentId || account.about?.Department?.kqvId;
    const members = found(colleaguesOf(account).filter(isIn(department, subDepartmentId)), st);
    return { MemberDetails: pageOf(members, paging, TAKE), Total: members.length };
  },

  getOffBoardMemberReasons: () => reasons,
  offboardMember({ MemberIdToOffboard, OffBoardReason }, asker) {
    const administrator = acting(asker);
    const { id, profile, about } = theMember(MemberIdToOffboard);
    if (administrator.profile.UserContext?.MemberRoleInGroup !== ColleaguesType.Admin) {
      throw new Refusal('Only an administrator can do this.', '仅管理员可以操作。');
    }
    if (id === administrator.id) throw new Refusal('You cannot offboard yourself.', '不能将自己移出医院。');
    if (!colleaguesOf(administrator).some((colleague) => colleague.id === id)) {
      throw new Refusal('This member is no longer in the hospital.', '该成员已不在本院。');
    }
    if (!reasons.some(({ Type }) => Type === OffBoardReason)) {
      throw new Refusal('Please choose a reason.', '请选择原因。');
    }
    leave(id, about?.Affiliation?.Id);
    accounts.change(id, {
      about: { ...about, Affiliation: undefined, Department: undefined, SubDepartment: undefined },
      profile: {
        ...profile,
        UserContext: {
          CurrentGroupClassification: 'Public',
          CurrentGroupId: 'halvora',
          PermissionsHash: profile.UserContext?.PermissionsHash,
          MemberIdInGroup: id,
        },
      },
    });
  },
};
