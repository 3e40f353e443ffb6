import type { Draft } from 'immer';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { pagedList } from '../pagedList';
import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import * as ask from './actions';
import type { Colleague, DepartmentStatistics, OffboardReason } from './colleague';

interface ColleaguesState {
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
  /**
   * The places of the colleagues who are being taken out, by `MemberId`. They go back there when the server refuses.
   */
  leaving: Record<string, { colleaguesList?: number; memberList?: number }>;
  /** The colleague who left last. Numbers of members that were read before are no longer right. */
  lastOffboarded?: string;
  /** Of the last list that could not be loaded. */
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
  leaving: {},
};

const TOTALS = { colleaguesList: 'colleaguesTotal', memberList: 'memberTotal' } as const;
type List = keyof typeof TOTALS;
const LISTS = Object.keys(TOTALS) as List[];

const memberOf = ({ MemberId }: Colleague) => MemberId;

function count(state: Draft<ColleaguesState>, list: List, by: 1 | -1) {
  state[TOTALS[list]] = Math.max(0, (state[TOTALS[list]] ?? 0) + by);
}

/** The list has new rows, so the noted places are no longer right. */
function forgetPlaces({ leaving }: Draft<ColleaguesState>, list: List) {
  for (const places of Object.values(leaving)) delete places[list];
}

export const colleagues = createReducer<ColleaguesState>(initialState, [
  on(ask.GET_OFFBOARD_COLLEAGUES_REASONS.SUCCESS, (state, { list }) => {
    state.offboardReasonList = list;
  }),

  ...pagedList<ColleaguesState>(ask.GET_COLLEAGUES, 'colleaguesList', 'colleaguesStatus', memberOf),
  on(ask.GET_COLLEAGUES.SUCCESS, (state, { skip, total = 0 }) => {
    state.colleaguesTotal = total;
    if (!skip) forgetPlaces(state, 'colleaguesList');
  }),

  ...pagedList<ColleaguesState>(ask.GET_DEPARTMENTS, 'departments', 'departmentsStatus'),

  ...pagedList<ColleaguesState>(ask.GET_USERS_IN_ONE_DEPARTMENT, 'memberList', 'memberListStatus', memberOf),
  on(ask.GET_USERS_IN_ONE_DEPARTMENT.SUCCESS, (state, { skip, total = 0 }) => {
    state.memberTotal = total;
    if (!skip) forgetPlaces(state, 'memberList');
  }),
  on(ask.CLEAR_USERS_IN_ONE_DEPARTMENT.REQUEST, (state) => {
    Object.assign(state, { memberList: [], memberTotal: 0, memberListStatus: LIST_PAGE_STATUS.LOADING });
    forgetPlaces(state, 'memberList');
  }),

  on(ask.OFFBOARD_COLLEAGUES.REQUEST, (state, { data: { item } }) => {
    const places = (state.leaving[item.MemberId] ??= {});
    for (const list of LISTS) {
      const place = state[list].findIndex(({ MemberId }) => MemberId === item.MemberId);
      if (place < 0) continue;
      state[list].splice(place, 1);
      count(state, list, -1);
      places[list] = place;
    }
  }),
  on(ask.OFFBOARD_COLLEAGUES.SUCCESS, (state, { data: { item } }) => {
    delete state.leaving[item.MemberId];
    state.lastOffboarded = item.MemberId;
  }),
  on(ask.OFFBOARD_COLLEAGUES.FAILURE, (state, { data }) => {
    if (!data) return;
    const places = state.leaving[data.item.MemberId] ?? {};
    delete state.leaving[data.item.MemberId];
    for (const list of LISTS) {
      const place = places[list];
      if (place === undefined) continue;
      state[list].splice(place, 0, data.item);
      count(state, list, 1);
    }
  }),
  keepError([
    ask.GET_OFFBOARD_COLLEAGUES_REASONS,
    ask.GET_COLLEAGUES,
    ask.GET_DEPARTMENTS,
    ask.GET_USERS_IN_ONE_DEPARTMENT,
  ]),
]);
