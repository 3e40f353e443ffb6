import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { emptyList, pagedList, type PagedList } from '../pagedList';
import { mirrorPatients } from '../recordMirrors';
import { type Handler, on } from '../requests';
import { loadingFlag, recordsById } from '../sliceHandlers';
import * as care from './actions';
import type { FollowUpPlanTemplate } from './followUpPlan';
import type {
  CountByTags,
  CountByTypes,
  PatientDetailRecord,
  PatientRecord,
  TagCount,
  TypeCount,
} from './patientRecords';

/** A follow-up plan on its page. */
export interface FollowUpPlanDetail {
  template: FollowUpPlanTemplate | null;
  isLoading: boolean;
}

export interface PatientsState {
  myPatients: PatientRecord[];
  /** What these have been narrowed by. */
  myPatientsFilter: string;
  /** How many patients fit that filter, also those not read yet. */
  totalMyPatients: number;
  loadingMyPatientsStatus: ListPageStatus;
  /** What is known last of the patients whose pages were opened; a patient can have several pages open. */
  patientDetail: Record<string, PatientDetailRecord>;
  /** Who has registered today. */
  todayPatients: PatientRecord[];
  loadingApplyingPatientsStatus: ListPageStatus;

  /** How many patients each type and each disease group has, and the same as rows to choose from. */
  countPatientTypes: CountByTypes;
  countByTypesList: TypeCount[];
  countPatientTags: CountByTags;
  countByTagsList: TagCount[];

  /** The patients ticked in each picker, in that order: while one is open, a notification can lead to another one. */
  selectedPatientIds: Record<string, string[]>;

  /** By `templateListKey`. */
  followUpPlanTemplates: Record<string, PagedList<FollowUpPlanTemplate>>;
  /** By the id of a patient's plan, or of the template. */
  followUpPlanDetail: Record<string, FollowUpPlanDetail>;
}

export const noPatients: PatientsState = {
  myPatients: [],
  myPatientsFilter: '',
  totalMyPatients: 0,
  patientDetail: {},
  loadingMyPatientsStatus: LIST_PAGE_STATUS.LOADING,
  todayPatients: [],
  loadingApplyingPatientsStatus: LIST_PAGE_STATUS.LOADING,
  countPatientTypes: {},
  countByTypesList: [],
  countPatientTags: {},
  countByTagsList: [],
  selectedPatientIds: {},
  followUpPlanTemplates: {},
  followUpPlanDetail: {},
};

/** The studio's list, and that of each patient whose chat offers one. */
export const templateListKey = ({ pId = '', isFromCareChat }: care.TemplateQuery) => (isFromCareChat ? pId : 'studio');
export const planKey = ({ planId, tId }: care.TemplateId) => planId || tId;

const keyOf = ({ PatientId }: PatientRecord) => PatientId;

export const patientHandlers: Handler<PatientsState>[] = [
  // Nobody may take the patients of one filter for those of another while these load, or when they cannot be loaded.
  on(care.GET_MY_PATIENTS.REQUEST, (state, { params: { skip: _skip, take: _take, ...filter } }) => {
    const wanted = JSON.stringify(filter);
    if (wanted !== state.myPatientsFilter) Object.assign(state, { myPatients: [], myPatientsFilter: wanted });
  }),
  ...pagedList<PatientsState>(care.GET_MY_PATIENTS, 'myPatients', 'loadingMyPatientsStatus', keyOf),
  on(care.GET_MY_PATIENTS.SUCCESS, (state, { total = 0 }) => {
    state.totalMyPatients = total;
  }),
  ...pagedList<PatientsState>(care.GET_TODAY_NEW_PATIENTS, 'todayPatients', 'loadingApplyingPatientsStatus', keyOf),
  on(care.SYNC_PATIENT_DETAIL.REQUEST, ({ patientDetail }, { params, isWhole }) => {
    const { PatientId: id } = params;
    patientDetail[id] = isWhole ? params : { ...patientDetail[id], ...params };
  }),
  ...mirrorPatients<PatientsState>(({ myPatients, todayPatients }) => [myPatients, todayPatients]),

  on(care.COUNT_MY_PATIENTS_BY_TYPES.SUCCESS, (state, { result, countByTypesList }) => {
    state.countPatientTypes = result;
    state.countByTypesList = countByTypesList;
  }),
  on(care.COUNT_MY_PATIENTS_BY_TAGS.SUCCESS, (state, { result, countByTagsList }) => {
    state.countPatientTags = result;
    state.countByTagsList = countByTagsList;
  }),

  on(care.SELECT_PATIENT.REQUEST, ({ selectedPatientIds }, { picker, pId }) => {
    const ticked = selectedPatientIds[picker] ?? [];
    if (!pId) delete selectedPatientIds[picker];
    else if (ticked.includes(pId)) selectedPatientIds[picker] = ticked.filter((id) => id !== pId);
    else selectedPatientIds[picker] = [...ticked, pId];
  }),

  ...recordsById<PatientsState, PagedList<FollowUpPlanTemplate>>(
    'followUpPlanTemplates',
    emptyList,
    ({ params }: { params: care.TemplateQuery }) => templateListKey(params),
    pagedList<PagedList<FollowUpPlanTemplate>>(
      care.GET_TEMPLATES,
      'rows',
      'status',
      ({ kqvId }: FollowUpPlanTemplate) => kqvId,
    ),
  ),
  on(care.SYNC_FUP_TEMPLATE_USER_COUNT, ({ followUpPlanTemplates }, { payload: { tId, count } }) => {
    for (const { rows } of Object.values(followUpPlanTemplates)) {
      const template = rows.find(({ kqvId }) => kqvId === tId);
      if (template) template.UserCount = (template.UserCount ?? 0) + count;
    }
  }),
  ...recordsById<PatientsState, FollowUpPlanDetail>(
    'followUpPlanDetail',
    { template: null, isLoading: false },
    ({ payload }: { payload: care.TemplateId }) => planKey(payload),
    [
      ...loadingFlag<FollowUpPlanDetail>(care.GET_TEMPLATE_BY_ID, 'isLoading'),
      on(care.GET_TEMPLATE_BY_ID.SUCCESS, (detail, { data }) => {
        detail.template = data ?? null;
      }),
    ],
  ),
];
