import type { PageFamily } from '../pagedList';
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
interface Offboarding {
  item: Colleague;
  OffBoardReason: string;
  OffBoardNote: string;
}

export const GET_OFFBOARD_COLLEAGUES_REASONS = createRequestTypes<object, { list: OffboardReason[] }>(
  'GET_OFFBOARD_COLLEAGUES_REASONS',
);
export const OFFBOARD_COLLEAGUES = createRequestTypes<{ data: Offboarding }, { data: Offboarding }>(
  'OFFBOARD_COLLEAGUES',
);
export const GET_COLLEAGUES: PageFamily<{ data?: ColleagueQuery }, Colleague> = createRequestTypes('GET_COLLEAGUES');
export const GET_DEPARTMENTS: PageFamily<{ data: Paging }, DepartmentStatistics> =
  createRequestTypes('GET_DEPARTMENTS');
export const GET_USERS_IN_ONE_DEPARTMENT: PageFamily<{ params: DepartmentMemberQuery }, Colleague> =
  createRequestTypes('GET_USERS_IN_ONE_DEPARTMENT');
export const CLEAR_USERS_IN_ONE_DEPARTMENT = createRequestTypes('CLEAR_USERS_IN_ONE_DEPARTMENT');

export const getOffBoardMemberReasons = () => action(GET_OFFBOARD_COLLEAGUES_REASONS.REQUEST);
export const offboardMember = (data: Offboarding) => action(OFFBOARD_COLLEAGUES.REQUEST, { data });
export const getColleagues = (data?: ColleagueQuery) => action(GET_COLLEAGUES.REQUEST, { data });
export const getDepartmentsAndStatistics = (data: Paging) => action(GET_DEPARTMENTS.REQUEST, { data });
export const getUsersInOneDepartment = (params: DepartmentMemberQuery) =>
  action(GET_USERS_IN_ONE_DEPARTMENT.REQUEST, { params });
export const clearUsersInOneDepartment = () => action(CLEAR_USERS_IN_ONE_DEPARTMENT.REQUEST);
