import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { overNewest } from '../../utils/overNewest';
import { readPages } from '../pagedList';
import { inTurn, latest, latestPer, quietly } from '../requests';
import * as care from './actions';
import { REGISTRATION_STATUS } from './careEnums';
import { tagRows, typeRows } from './patientCounts';
import { planKey, templateListKey } from './patientHandlers';
import { getFollowUpPlanTemplates } from './selectors';

export const patientWorkers = [
  readPages(care.GET_MY_PATIENTS, {
    held: ({ patientCare }) => patientCare.myPatients.length,
    async read(window, { params, requestApi = api.getMyPatients }) {
      const page = await requestApi({ status: REGISTRATION_STATUS.Active, ...params, ...window });
      return { rows: page?.Patients, total: page?.Total };
    },
  }),
  readPages(care.GET_TODAY_NEW_PATIENTS, {
    held: ({ patientCare }) => patientCare.todayPatients.length,
    read: async (window) => (await api.getTodayNewPatientsByDoctorId(window)).Patients,
  }),

  inTurn(care.CHANGE_DISEASE_GROUPS, function* ({ pId, ...change }) {
    const { TagId: id } = 'added' in change ? change.added : change.removed;
    const Tags = yield* call(() =>
      overNewest(api.getPatientDetails({ pId }), ({ DiseaseTags = [] }) => [
        ...DiseaseTags.filter(({ TagId }) => TagId !== id),
        ...('added' in change ? [change.added] : []),
      ]),
    );
    yield* call(api.setMyPatientDiseaseTags, { PatientId: pId, Tags });
    yield* put(care.syncPatientDetail({ PatientId: pId, DiseaseTags: Tags }));
    yield* put(quietly(care.countMyPatientsByTags()));
  }),

  latest(care.COUNT_MY_PATIENTS_BY_TYPES, function* ({ params }) {
    const result = yield* call(api.countMyPatientsByTypes, params);
    return { result, countByTypesList: typeRows(result) };
  }),
  latest(care.COUNT_MY_PATIENTS_BY_TAGS, function* ({ params }) {
    const result = yield* call(api.countMyPatientsByTags, params);
    return { result, countByTagsList: tagRows(result) };
  }),

  readPages(care.GET_TEMPLATES, {
    listOf: ({ params }) => templateListKey(params),
    isSinglePage: ({ params }) => Boolean(params.isFromCareChat),
    held: (state, { params }) => getFollowUpPlanTemplates(state)[templateListKey(params)]?.rows.length ?? 0,
    read: async (window, { params: { isFromCareChat, pId } }) => {
      const request = isFromCareChat ? api.getTemplatesForPatient : api.getTemplates;
      return (await request({ pId, ...window }))?.Templates;
    },
  }),
  latestPer(
    care.GET_TEMPLATE_BY_ID,
    ({ payload }) => planKey(payload),
    function* ({ payload }) {
      const { planId, tId = '' } = payload;
      if (!planId) return { payload, data: yield* call(api.getTemplateById, { tId }) };
      return { payload, data: (yield* call(api.getPlanById, { pId: planId })).Template };
    },
  ),
];
