import { call, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { Country } from '../../services/constants/locale';
import { latest, type RequestTypes } from '../requests';
import { getCountryList, getGroupLookUpList } from './selectors';
import { getCurrentProfile } from '../profile/selectors';
import * as lookup from './actions';

const PAGE = 20;

const listWorker = <Request, Entry>(
  family: RequestTypes<Request, { list: Entry[] }>,
  ask: (request: Request) => Promise<Entry[]>,
) =>
  latest(family, function* (request) {
    return { list: (yield* call(ask, request)) ?? [] };
  });

/** Hospitals and schools are too many to list: only a typed text finds any. */
const searchWorker = (family: typeof lookup.GET_HOSPITAL, ask: typeof api.getHospitals) =>
  latest(family, function* ({ data }) {
    const { st, take = PAGE, skip = 0 } = data;
    if (!st) return { list: [], showFooter: true, skip };
    const list = (yield* call(ask, data)) ?? [];
    return { list, showFooter: list.length < take, skip };
  });

export const lookupWorkers = [
  listWorker(lookup.GET_SPECIALTY, () => api.getSpecialties()),
  listWorker(lookup.GET_EDU_TYPE, () => api.getEduType()),
  listWorker(lookup.GET_SUB_SPECIALTY, ({ id }) => api.getSubSpecialties({ sId: id })),
  listWorker(lookup.GET_DEPARTMENT, () => api.getDepartments()),
  listWorker(lookup.GET_SUB_DEPARTMENT, ({ id }) => api.getSubDepartments({ dId: id })),
  listWorker(lookup.GET_POSITION, () => api.getPositions()),
  listWorker(lookup.GET_EMPLOYEE_SIZE, () => api.getEmployeeSize()),
  searchWorker(lookup.GET_HOSPITAL, api.getHospitals),
  searchWorker(lookup.GET_SCHOOL, api.getSchools),

  latest(lookup.GET_DEGREE, function* () {
    const isChinese = (yield* select(getCurrentProfile))?.AppCountry === Country.CHINA;
    return { list: (yield* call(isChinese ? api.getChinaDegrees : api.getUSADegrees)) ?? [] };
  }),
  latest(lookup.GET_TITLE_OPTIONS, function* () {
    return { titleOptions: (yield* call(api.getTitleOptions)) ?? [] };
  }),
  latest(lookup.GET_ACHIEVEMENT_LABEL, function* () {
    return { list: (yield* call(api.getAchievementLabel)) ?? {} };
  }),
  latest(lookup.GET_REP_GROUPS, function* () {
    return { data: (yield* call(api.getMyRepGroups)) ?? {} };
  }),

  latest(lookup.GET_COUNTRIES, function* ({ skip: asked }) {
    const skip = asked === 0 ? 0 : (yield* select(getCountryList)).length;
    const reply = yield* call(api.getAllCountries, { skip, take: PAGE });
    return { list: reply?.Countries ?? [], total: reply?.Total ?? 0, skip };
  }),

  latest(lookup.GET_OPPORTUNITY_TYPES, function* () {
    const list = (yield* call(api.getOpportunityTypes)) ?? [];
    return { list, mapOpportunityTypes: Object.fromEntries(list.map(({ Name, DisplayText }) => [Name, DisplayText])) };
  }),

  latest(lookup.GET_GROUPS, function* ({ data = {} }) {
    const { st, skip: asked, take = PAGE } = data;
    if (!st) return;
    const held = asked ? yield* select(getGroupLookUpList) : [];
    const page = (yield* call(api.getGroups, { skip: held.length, take, st })) ?? [];
    return { list: [...held, ...page], canLoadGroup: page.length >= take };
  }),
];
