import { createReducer } from '../requests';
import type { Colleague, DepartmentStatistics, OffboardReason } from './colleague';

export interface ColleaguesState {
  offboardReasonList: OffboardReason[];
  /** What the last search among all colleagues found. */
  colleaguesList: Colleague[];
  colleaguesTotal: number | null;
  canLoadMoreColleagues: boolean;
  departments: DepartmentStatistics[] | null;
  canLoadMoreDepartments: boolean;
  /** Of the department that is shown; null until its first page is there. */
  memberList: Colleague[] | null;
  canLoadMoreMembers: boolean;
  memberTotal: number;
  error?: unknown;
}

const initialState: ColleaguesState = {
  offboardReasonList: [],
  colleaguesList: [],
  colleaguesTotal: null,
  canLoadMoreColleagues: false,
  departments: null,
  canLoadMoreDepartments: false,
  memberList: null,
  canLoadMoreMembers: false,
  memberTotal: 0,
};

export const colleagues = createReducer<ColleaguesState>(initialState, []);
