/*
 * Answers the lookup requests with calls to `api` and returns the replies in the shape that the
 * `commonData` reducer reads. Lists that come whole mostly go through `listWorker`. Hospitals,
 * schools, groups and countries go through `readPages`, which is told how many rows the store
 * already holds.
 */
import { call, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { Country } from '../../services/constants/locale';
import { readPages } from '../pagedList';
import { latest, type RequestTypes } from '../requests';
import type { RootState } from '../rootReducer';
import { getCurrentProfile } from '../profile/selectors';
import * as lookup from './actions';
import { getCountryList, getGroupLookUpList } from './selectors';

const PAGE = 20;

const listWorker = <Request, Entry>(
  family: RequestTypes<Request, { list: Entry[] }>,
  ask: (request: Request) => Promise<Entry[]>,
) =>
  latest(family, function* (request) {
    // A null reply becomes an empty list, so the field in the store is no longer null once an
    // answer has come.
    return { list: (yield* call(ask, request)) ?? [] };
  });

/** Without a text there is nothing to find. */
const searchWorker = (
  family: typeof lookup.GET_HOSPITAL,
  ask: typeof api.getHospitals,
  held: (state: RootState) => readonly unknown[],
) =>
  readPages(family, {
    take: PAGE,
    // Calls the parameter of `searchWorker`, not this property of the same name.
    held: (state) => held(state).length,
    // An empty `st` gives no rows and makes no call. `window` is spread last, so its fields win
    // over fields of the same name in `data`.
    read: async (window, { data }) => (data.st ? ask({ ...data, ...window }) : []),
  });

export const lookupWorkers = [
  listWorker(lookup.GET_SPECIALTY, () => api.getSpecialties()),
  listWorker(lookup.GET_EDU_TYPE, () => api.getEduType()),
  listWorker(lookup.GET_SUB_SPECIALTY, ({ id }) => api.getSubSpecialties({ sId: id })),
  listWorker(lookup.GET_DEPARTMENT, () => api.getDepartments()),
  listWorker(lookup.GET_SUB_DEPARTMENT, ({ id }) => api.getSubDepartments({ dId: id })),
  listWorker(lookup.GET_POSITION, () => api.getPositions()),
  listWorker(lookup.GET_EMPLOYEE_SIZE, () => api.getEmployeeSize()),
  searchWorker(lookup.GET_HOSPITAL, api.getHospitals, ({ commonData }) => commonData.hospitals),
  searchWorker(lookup.GET_SCHOOL, api.getSchools, ({ commonData }) => commonData.schools),
  searchWorker(lookup.GET_GROUPS, api.getGroups, getGroupLookUpList),

  latest(lookup.GET_DEGREE, function* () {
    // Without a profile the comparison is false, and the USA degrees are read.
    const isChinese = (yield* select(getCurrentProfile))?.AppCountry === Country.CHINA;
    return { list: yield* call(isChinese ? api.getChinaDegrees : api.getUSADegrees) };
  }),
  latest(lookup.GET_TITLE_OPTIONS, function* () {
    return { titleOptions: yield* call(api.getTitleOptions) };
  }),
  latest(lookup.GET_ACHIEVEMENT_LABEL, function* () {
    return { list: yield* call(api.getAchievementLabel) };
  }),
  latest(lookup.GET_REP_GROUPS, function* () {
    return { data: yield* call(api.getMyRepGroups) };
  }),

  readPages(lookup.GET_COUNTRIES, {
    take: PAGE,
    held: (state) => getCountryList(state).length,
    async read(window) {
      const reply = await api.getAllCountries(window);
      // The total travels beside the rows, and the reducer keeps it as `totalCountry`.
      return { rows: reply.Countries, total: reply.Total };
    },
  }),

  latest(lookup.GET_OPPORTUNITY_TYPES, function* () {
    const list = yield* call(api.getOpportunityTypes);
    // One reply is returned in two forms: `[{ Name: 'a', DisplayText: x }]` also becomes `{ a: x
    // }`. Of two entries with the same `Name`, the later one stays in the map.
    return { list, mapOpportunityTypes: Object.fromEntries(list.map(({ Name, DisplayText }) => [Name, DisplayText])) };
  }),
];
