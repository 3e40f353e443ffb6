import type { Handlers } from '../handlers';
import { newAlertsOf } from '../notifications/alerts';
import { pageOf } from '../paging';
import { matcher } from '../search/matching';
import { employeeSizes } from './employeeSizes';
import { groupDetail, ownInstitutions } from './groupRecords';
import { institutions, theInstitution } from './institutions';

const LOOKUP_TAKE = 20;

export const groupHandlers: Handlers = {
  getGroup: ({ gId }, { account }) => groupDetail(theInstitution(gId), account),
  getGroups({ st = '', ...paging } = {}) {
    const matches = matcher(st);
    const found = institutions.filter(({ summary: { Name, City } }) => !st.trim() || matches(Name, City));
    return pageOf(found, paging, LOOKUP_TAKE).map(({ summary }) => ({ ...summary, Name: summary.Name ?? {} }));
  },
  getEmployeeSize: () => employeeSizes,

  getUserInstitutions: (_, { account }) => ownInstitutions(account),
  getUserInstitutionsSummary(_, { account }) {
    const { Institution, Associations, OpenCustomers } = ownInstitutions(account);
    return { InstitutionsSum: Number('kqvId' in Institution) + Associations.length + OpenCustomers.length };
  },
  getUserInstitutionsBellAlertNums: (_, { account }) =>
    Object.fromEntries(
      institutions
        .filter(({ moderators }) => moderators.includes(account.id))
        .map(({ summary }) => [summary.Id, newAlertsOf(summary.Id)]),
    ),
};
