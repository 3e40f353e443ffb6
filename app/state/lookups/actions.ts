import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { PageFamily } from '../pagedList';
import type { Paging } from '../paging';
import { action, createRequestTypes } from '../requests';

/** An entry of a reference list; each list uses its own few of these fields. */
export interface LookupEntry {
  kqvId?: string;
  Id?: string;
  Name: NameByLanguage;
}
export interface NamedOption {
  Name: string;
  DisplayText: NameByLanguage;
}
export interface CountryEntry {
  Code: string;
  Name: NameByLanguage;
  HasState?: boolean;
  HasCity?: boolean;
}
export type StateEntry = Omit<CountryEntry, 'HasState'>;
export type CityEntry = Pick<CountryEntry, 'Code' | 'Name'>;
/** The institutions in whose name the member may post. */
export interface RepresentedGroups {
  Number?: number;
  RepGroups?: { kqvId: string; GroupName?: NameByLanguage }[];
}
export interface LookupQuery extends Paging {
  st?: string;
}

const listFamily = <Entry, Request = object>(base: string) => createRequestTypes<Request, { list: Entry[] }>(base);

type Asked = { data: LookupQuery };
/** Too many to list: a typed text finds some, page by page. */
const searchFamily = (base: string): PageFamily<Asked, LookupEntry> => createRequestTypes(base);

export const GET_SPECIALTY = listFamily<LookupEntry>('GET_SPECIALTY');
export const GET_SUB_SPECIALTY = listFamily<LookupEntry, { id: string }>('GET_SUB_SPECIALTY');
export const GET_DEPARTMENT = listFamily<LookupEntry>('GET_DEPARTMENT');
export const GET_SUB_DEPARTMENT = listFamily<LookupEntry, { id: string }>('GET_SUB_DEPARTMENT');
export const GET_HOSPITAL = searchFamily('GET_HOSPITAL');
export const GET_POSITION = listFamily<NameByLanguage>('GET_POSITION');
export const GET_SCHOOL = searchFamily('GET_SCHOOL');
export const GET_DEGREE = listFamily<NameByLanguage>('GET_DEGREE');
export const GET_COUNTRIES: PageFamily<{ skip?: number }, CountryEntry> = createRequestTypes('GET_COUNTRIES');
export const GET_OPPORTUNITY_TYPES = createRequestTypes<
  { lang?: string },
  { list: NamedOption[]; mapOpportunityTypes: Record<string, NameByLanguage> }
>('GET_OPPORTUNITY_TYPES');
export const GET_REP_GROUPS = createRequestTypes<object, { data: RepresentedGroups }>('GET_REP_GROUPS');
export const GET_GROUPS = searchFamily('GET_GROUPS');
export const CLEAR_GROUP_LOOKUP = createRequestTypes('CLEAR_GROUP_LOOKUP');
export const GET_EMPLOYEE_SIZE = listFamily<NamedOption>('GET_EMPLOYEE_SIZE');
export const GET_ACHIEVEMENT_LABEL = createRequestTypes<object, { list: Record<string, NameByLanguage> }>(
  'GET_ACHIEVEMENT_LABEL',
);
export const GET_EDU_TYPE = listFamily<NamedOption>('GET_EDU_TYPE');
export const GET_TITLE_OPTIONS = createRequestTypes<object, { titleOptions: NameByLanguage[] }>('GET_TITLE_OPTIONS');

export const getSpecialty = () => action(GET_SPECIALTY.REQUEST);
export const getEduType = () => action(GET_EDU_TYPE.REQUEST);
export const getSubSpecialty = (id: string) => action(GET_SUB_SPECIALTY.REQUEST, { id });
export const getDepartment = () => action(GET_DEPARTMENT.REQUEST);
export const getSubDepartment = (id: string) => action(GET_SUB_DEPARTMENT.REQUEST, { id });
export const getHospital = (data?: LookupQuery) => action(GET_HOSPITAL.REQUEST, { data: { skip: 0, ...data } });
export const getPosition = () => action(GET_POSITION.REQUEST);
export const getTitleOptions = () => action(GET_TITLE_OPTIONS.REQUEST);
export const getSchool = (data?: LookupQuery) => action(GET_SCHOOL.REQUEST, { data: { skip: 0, ...data } });
export const getCountries = (skip?: number) => action(GET_COUNTRIES.REQUEST, { skip });
export const getDegree = () => action(GET_DEGREE.REQUEST);
export const getOpportunityTypes = (lang?: string) => action(GET_OPPORTUNITY_TYPES.REQUEST, { lang });
export const getMyRepGroups = () => action(GET_REP_GROUPS.REQUEST);
export const getGroups = (data: LookupQuery) => action(GET_GROUPS.REQUEST, { data });
export const getEmployeeSize = () => action(GET_EMPLOYEE_SIZE.REQUEST);
export const getAchievementLabel = () => action(GET_ACHIEVEMENT_LABEL.REQUEST);
export const clearGroupLookUp = () => action(CLEAR_GROUP_LOOKUP.REQUEST);
