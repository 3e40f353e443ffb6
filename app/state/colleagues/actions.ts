import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';
import type { Colleague, DepartmentStatistics, OffboardReason } from './colleague';

export interface ColleagueQuery extends Paging {
  st?: string;
}
export interface DepartmentMemberQuery extends ColleagueQuery {
  /** Without both, the member's own department. */
  departmentId?: string;
  subDepartmentId?: string;
}
export interface Offboarding {
  item: Colleague;
  OffBoardReason: string;
  OffBoardNote: string;
}

export const GET_OFFBOARD_COLLEAGUES_REASONS = createRequestTypes<object, { list: OffboardReason[] }>(
  'GET_OFFBOARD_COLLEAGUES_REASONS',
);
export const OFFBOARD_COLLEAGUES = createRequestTypes<{ data: Offboarding }>('OFFBOARD_COLLEAGUES');
export const GET_COLLEAGUES = createRequestTypes<
  { data?: ColleagueQuery },
  { Colleagues: Colleague[]; Total: number; skip: number; canLoadMoreColleagues: boolean }
>('GET_COLLEAGUES');
export const GET_DEPARTMENTS = createRequestTypes<
  { data: Paging },
  { departments: DepartmentStatistics[]; skip: number; canLoadMoreDepartments: boolean }
>('GET_DEPARTMENTS');
export const GET_USERS_IN_ONE_DEPARTMENT = createRequestTypes<
  { params: DepartmentMemberQuery },
  { memberList: Colleague[]; skip: number; canLoadMoreMembers: boolean; memberTotal: number }
>('GET_USERS_IN_ONE_DEPARTMENT');
export const CLEAR_USERS_IN_ONE_DEPARTMENT = createRequestTypes('CLEAR_USERS_IN_ONE_DEPARTMENT');

export const getOffBoardMemberReasons = () => action(GET_OFFBOARD_COLLEAGUES_REASONS.REQUEST);
export const offboardMember = (data: Offboarding) => action(OFFBOARD_COLLEAGUES.REQUEST, { data });
export const getColleagues = (data?: ColleagueQuery) => action(GET_COLLEAGUES.REQUEST, { data });
export const getDepartmentsAndStatistics = (data: Paging) => action(GET_DEPARTMENTS.REQUEST, { data });
export const getUsersInOneDepartment = (params: DepartmentMemberQuery) =>
  action(GET_USERS_IN_ONE_DEPARTMENT.REQUEST, { params });
export const clearUsersInOneDepartment = () => action(CLEAR_USERS_IN_ONE_DEPARTMENT.REQUEST);
