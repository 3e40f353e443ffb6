import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { readPages } from '../pagedList';
import { every, latest, type Watcher } from '../requests';
import * as ask from './actions';

/** The size of all pages here. */
const take = 30;

export const colleaguesWorkers: Watcher[] = [
  latest(ask.GET_OFFBOARD_COLLEAGUES_REASONS, function* () {
    return { list: yield* call(api.getOffBoardMemberReasons) };
  }),
  every(ask.OFFBOARD_COLLEAGUES, function* ({ data }) {
    const { item, ...reason } = data;
    yield* call(api.offboardMember, { MemberIdToOffboard: item.MemberId, ...reason });
    showRootToast(strings('colleagues.offboard_success_tip'));
    return { data };
  }),

  readPages(ask.GET_COLLEAGUES, {
    take,
    held: ({ colleagues }) => colleagues.colleaguesList.length,
    async read(window, { data }) {
      const page = await api.getColleagues({ ...data, ...window });
      return { rows: page.Colleagues, total: page.Total };
    },
  }),
  readPages(ask.GET_DEPARTMENTS, {
    take,
    held: ({ colleagues }) => colleagues.departments.length,
    read: async (window) => (await api.getDepartmentsAndStatistics(window)).Departments,
  }),
  readPages(ask.GET_USERS_IN_ONE_DEPARTMENT, {
    take,
    held: ({ colleagues }) => colleagues.memberList.length,
    async read(window, { params }) {
      const page = await api.getUsersInOneDepartment({ ...params, ...window });
      return { rows: page.MemberDetails, total: page.Total };
    },
  }),
];
