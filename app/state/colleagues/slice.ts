import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { createReducer } from '../requests';
import type { Colleague, DepartmentStatistics, OffboardReason } from './colleague';

export interface ColleaguesState {
  offboardReasonList: OffboardReason[];
  /** What the last search among all colleagues found. */
  colleaguesList: Colleague[];
  colleaguesStatus: ListPageStatus;
  colleaguesTotal: number | null;
  departments: DepartmentStatistics[];
  departmentsStatus: ListPageStatus;
  /** Of the department that is shown. */
  memberList: Colleague[];
  memberListStatus: ListPageStatus;
  memberTotal: number;
  error?: unknown;
}

const initialState: ColleaguesState = {
  offboardReasonList: [],
  colleaguesList: [],
  colleaguesStatus: LIST_PAGE_STATUS.LOADING,
  colleaguesTotal: null,
  departments: [],
  departmentsStatus: LIST_PAGE_STATUS.LOADING,
  memberList: [],
  memberListStatus: LIST_PAGE_STATUS.LOADING,
  memberTotal: 0,
};

export const colleagues = createReducer<ColleaguesState>(initialState, []);
