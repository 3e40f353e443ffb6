import type { NameByLanguage } from '../../services/translations/byLanguage';
import { addPage } from '../paging';
import { createReducer, on, type RequestTypes } from '../requests';
import { loadingFlag } from '../sliceHandlers';
import * as lookup from './actions';

export interface CommonDataState {
  specialties: lookup.LookupEntry[] | null;
  subSpecialties: lookup.LookupEntry[] | null;
  departments: lookup.LookupEntry[] | null;
  subDepartments: lookup.LookupEntry[] | null;
  positions: NameByLanguage[] | null;
  schools: lookup.LookupEntry[] | null;
  hospitals: lookup.LookupEntry[];
  degrees: NameByLanguage[] | null;
  titleOptions: NameByLanguage[];
  educationType: lookup.NamedOption[];
  employeeSize: lookup.NamedOption[];
  achieveLabels: Record<string, NameByLanguage>;
  opportunityTypes: lookup.NamedOption[];
  mapOpportunityTypes: Record<string, NameByLanguage>;
  myRepGroups: lookup.RepresentedGroups;
  myGroups: lookup.LookupEntry[];
  canLoadGroup: boolean;
  countries: lookup.CountryEntry[];
  totalCountry: number;
  canLoadMoreCountry: boolean;
  loadingCountry: boolean;
  /** More hospitals or schools can be asked for. */
  showFooter: boolean;
}

const initialState: CommonDataState = {
  specialties: null,
  subSpecialties: null,
  departments: null,
  subDepartments: null,
  positions: null,
  schools: null,
  hospitals: [],
  degrees: null,
  titleOptions: [],
  educationType: [],
  employeeSize: [],
  achieveLabels: {},
  opportunityTypes: [],
  mapOpportunityTypes: {},
  myRepGroups: {},
  myGroups: [],
  canLoadGroup: false,
  countries: [],
  totalCountry: 0,
  canLoadMoreCountry: false,
  loadingCountry: false,
  showFooter: false,
};

type Field = keyof CommonDataState;
/** The lists that a reply simply replaces. */
const replaced: [RequestTypes, Field][] = [
  [lookup.GET_SPECIALTY, 'specialties'],
  [lookup.GET_SUB_SPECIALTY, 'subSpecialties'],
  [lookup.GET_DEPARTMENT, 'departments'],
  [lookup.GET_SUB_DEPARTMENT, 'subDepartments'],
  [lookup.GET_POSITION, 'positions'],
  [lookup.GET_DEGREE, 'degrees'],
  [lookup.GET_EDU_TYPE, 'educationType'],
  [lookup.GET_EMPLOYEE_SIZE, 'employeeSize'],
  [lookup.GET_ACHIEVEMENT_LABEL, 'achieveLabels'],
  [lookup.GET_OPPORTUNITY_TYPES, 'opportunityTypes'],
];
const paged = [
  [lookup.GET_HOSPITAL, 'hospitals'],
  [lookup.GET_SCHOOL, 'schools'],
] as const;

export const commonData = createReducer<CommonDataState>(initialState, [
  ...replaced.map(([{ SUCCESS }, field]) =>
    on<CommonDataState, typeof lookup.GET_SPECIALTY.SUCCESS>(SUCCESS as never, (state, { list }) => {
      Object.assign(state, { [field]: list });
    }),
  ),
  ...paged.map(([family, field]) =>
    on<CommonDataState, typeof family.SUCCESS>(family.SUCCESS, (state, { list, skip, showFooter }) => {
      addPage((state[field] ??= []), list, !skip);
      state.showFooter = showFooter;
    }),
  ),
  on(lookup.GET_OPPORTUNITY_TYPES.SUCCESS, (state, { mapOpportunityTypes }) => {
    state.mapOpportunityTypes = mapOpportunityTypes;
  }),
  on(lookup.GET_TITLE_OPTIONS.SUCCESS, (state, { titleOptions }) => {
    state.titleOptions = titleOptions;
  }),
  on(lookup.GET_REP_GROUPS.SUCCESS, (state, { data }) => {
    state.myRepGroups = data;
  }),
  on(lookup.GET_GROUPS.SUCCESS, (state, { list, canLoadGroup }) => {
    Object.assign(state, { myGroups: list, canLoadGroup });
  }),
  on(lookup.CLEAR_GROUP_LOOKUP.REQUEST, (state) => {
    state.myGroups = [];
  }),
  ...loadingFlag<CommonDataState>(lookup.GET_COUNTRIES, 'loadingCountry'),
  on(lookup.GET_COUNTRIES.SUCCESS, (state, { list, total, skip }) => {
    addPage(state.countries, list, skip === 0);
    state.totalCountry = total;
    state.canLoadMoreCountry = state.countries.length < total;
  }),
]);
