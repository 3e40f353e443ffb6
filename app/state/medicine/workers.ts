import { call, select } from 'typed-redux-saga';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { showRootToast } from '../../utils/rootToast';
import { every, latest, type Watcher } from '../requests';
import { getSelectedMedicineIds } from './selectors';
import * as medicines from './actions';
import { LIMIT_CATEGORY_NUM, MAX_SELECT_MEDICINE_NUM } from './medicineConstants';

export const medicineWorkers: Watcher[] = [
  latest(medicines.GET_PRIMARY_MED_CATEGORY, function* () {
    const data = (yield* call(api.getPrimaryMedCategory, { take: LIMIT_CATEGORY_NUM })).Categories;
    if (!data) throw new Error('The answer holds no categories');
    return { data };
  }),
  every(medicines.SELECT_MEDICINE, function* ({ consultationId, params }) {
    const chosen = yield* select(getSelectedMedicineIds, consultationId);
    if (chosen.includes(params.MedicineId) || chosen.length < MAX_SELECT_MEDICINE_NUM)
      return { consultationId, params };
    showRootToast(strings('medicine.limit_num'), true);
  }),
];
