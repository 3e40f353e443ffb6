/*
 * Holds the reference data behind the pickers as replies bring it. One table pairs request
 * families with fields, and both the handlers that replace a list and part of the failure handling
 * are built from it, so a new pair there needs no handler of its own. Lists that are read in pages
 * go through `pagedList`, with a status beside the rows. Where a reply carries more than its list,
 * a further handler stores the rest.
 */
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import { pagedList } from '../pagedList';
import { createReducer, on, type RequestTypes } from '../requests';
import { keepError } from '../sliceHandlers';
import * as lookup from './actions';

export interface CommonDataState {
  specialties: lookup.LookupEntry[] | null;
  /**
   * Holds the rows of one parent: a reply for another specialty overwrites them, and the state
   * does not record which id they belong to. The same goes for `subDepartments`.
   */
  subSpecialties: lookup.LookupEntry[] | null;
  departments: lookup.LookupEntry[] | null;
  subDepartments: lookup.LookupEntry[] | null;
  positions: NameByLanguage[] | null;
  schools: lookup.LookupEntry[];
  schoolStatus: ListPageStatus;
  hospitals: lookup.LookupEntry[];
  hospitalStatus: ListPageStatus;
  degrees: NameByLanguage[] | null;
  titleOptions: NameByLanguage[];
  educationType: lookup.NamedOption[];
  employeeSize: lookup.NamedOption[];
  achieveLabels: Record<string, NameByLanguage>;
  opportunityTypes: lookup.NamedOption[];
  mapOpportunityTypes: Record<string, NameByLanguage>;
  myRepGroups: lookup.RepresentedGroups;
  myGroups: lookup.LookupEntry[];
  groupStatus: ListPageStatus;
  countries: lookup.CountryEntry[];
  countryStatus: ListPageStatus;
  /**
   * Comes with the reply and can exceed `countries.length`, since countries are asked for 20 at a
   * time.
   */
  totalCountry: number;
  error?: unknown;
}

const { FINISH } = LIST_PAGE_STATUS;

const initialState: CommonDataState = {
  specialties: null,
  subSpecialties: null,
  departments: null,
  subDepartments: null,
  positions: null,
  schools: [],
  schoolStatus: FINISH,
  hospitals: [],
  hospitalStatus: FINISH,
  degrees: null,
  titleOptions: [],
  educationType: [],
  employeeSize: [],
  achieveLabels: {},
  opportunityTypes: [],
  mapOpportunityTypes: {},
  myRepGroups: {},
  myGroups: [],
  groupStatus: FINISH,
  countries: [],
  countryStatus: FINISH,
  totalCountry: 0,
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
export const commonData = createReducer<CommonDataState>(initialState, [
  ...replaced.map(([{ SUCCESS }, field]) =>
    on<CommonDataState, typeof lookup.GET_SPECIALTY.SUCCESS>(SUCCESS as never, (state, { list }) => {
      // The pair names the field: `[GET_DEGREE, 'degrees']` stores the list as `state.degrees`.
      // The types do not check that a list suits its field, so a wrong pair would still compile.
      Object.assign(state, { [field]: list });
    }),
  ),
  ...pagedList<CommonDataState>(lookup.GET_HOSPITAL, 'hospitals', 'hospitalStatus'),
  ...pagedList<CommonDataState>(lookup.GET_SCHOOL, 'schools', 'schoolStatus'),
  ...pagedList<CommonDataState>(lookup.GET_GROUPS, 'myGroups', 'groupStatus'),
  ...pagedList<CommonDataState>(lookup.GET_COUNTRIES, 'countries', 'countryStatus'),
  on(lookup.GET_COUNTRIES.SUCCESS, (state, { total = 0 }) => {
    // The rows of the same reply are left to `pagedList`; a reply without a total stores 0.
    state.totalCountry = total;
  }),
  on(lookup.GET_OPPORTUNITY_TYPES.SUCCESS, (state, { mapOpportunityTypes }) => {
    // The list of this reply is stored through `replaced`, so this handler adds just the map made
    // from it.
    state.mapOpportunityTypes = mapOpportunityTypes;
  }),
  on(lookup.GET_TITLE_OPTIONS.SUCCESS, (state, { titleOptions }) => {
    state.titleOptions = titleOptions;
  }),
  on(lookup.GET_REP_GROUPS.SUCCESS, (state, { data }) => {
    state.myRepGroups = data;
  }),
  on(lookup.CLEAR_GROUP_LOOKUP.REQUEST, (state) => {
    // Empties the rows and leaves `groupStatus` as it is; the count that the group search gives to
    // `readPages` falls to 0 with them.
    state.myGroups = [];
  }),
  keepError([
    ...replaced.map(([family]) => family),
    lookup.GET_HOSPITAL,
    lookup.GET_SCHOOL,
    lookup.GET_GROUPS,
    lookup.GET_COUNTRIES,
    lookup.GET_TITLE_OPTIONS,
    lookup.GET_REP_GROUPS,
  ]),
]);
