import { call } from 'typed-redux-saga';
import { api } from '../../services/api';
import { readPages } from '../pagedList';
import { latest, latestPer } from '../requests';
import * as care from './actions';
import { DISEASE_TYPE_MAP, PATIENT_TYPE_MAP, REGISTRATION_STATUS } from './patientCareConstants';
import { planKey, templateListKey } from './patientHandlers';
import type { PatientTypeKey } from './patientRecords';

type DiseaseTypeKey = keyof typeof DISEASE_TYPE_MAP;

export const patientWorkers = [
  readPages(care.GET_MY_PATIENTS, {
    held: ({ patientCare }) => patientCare.myPatients.length,
    read: async (window, { params, requestApi = api.getMyPatients }) =>
      (await requestApi({ status: REGISTRATION_STATUS.Active, ...params, ...window }))?.Patients,
  }),
  readPages(care.GET_TODAY_NEW_PATIENTS, {
    held: ({ patientCare }) => patientCare.todayPatients.length,
    read: async (window) => (await api.getTodayNewPatientsByDoctorId(window))?.Patients,
  }),

  latest(care.COUNT_MY_PATIENTS_BY_TYPES, function* ({ params }) {
    const result = (yield* call(api.countMyPatientsByTypes, params)) ?? {};
    const countByTypesList = Object.entries(result).map(([TypeId, Count]) => ({
      TypeId,
      TypeName: PATIENT_TYPE_MAP[TypeId as PatientTypeKey],
      Count,
    }));
    return { result, countByTypesList };
  }),
  latest(care.COUNT_MY_PATIENTS_BY_TAGS, function* ({ params }) {
    const result = (yield* call(api.countMyPatientsByTags, params)) ?? {};
    const overall = Object.entries(DISEASE_TYPE_MAP).map(([TagId, TagName]) => ({
      TagId,
      TagName,
      Count: result[TagId as DiseaseTypeKey],
    }));
    return { result, countByTagsList: [...overall, ...(result.CountByTags ?? [])] };
  }),

  readPages(care.GET_TEMPLATES, {
    listOf: ({ params }) => templateListKey(params),
    isSinglePage: ({ params }) => Boolean(params.isFromCareChat),
    held: ({ patientCare }, { params }) => patientCare.followUpPlanTemplates[templateListKey(params)]?.rows.length ?? 0,
    read: async (window, { params: { isFromCareChat, ...params } }) => {
      const request = isFromCareChat ? api.getTemplatesForPatient : api.getTemplates;
      return (await request({ ...params, ...window }))?.Templates;
    },
  }),
  latestPer(
    care.GET_TEMPLATE_BY_ID,
    ({ payload }) => planKey(payload),
    function* ({ payload }) {
      const { planId, tId = '' } = payload;
      if (!planId) return { payload, data: yield* call(api.getTemplateById, { tId }) };
      return { payload, data: (yield* call(api.getPlanById, { pId: planId }))?.Template };
    },
  ),
];
