import { action, createRequestTypes } from '../requests';
import type { MedicineCategory, SelectedMedicine } from './medicineRecords';

/** The conclusion that medicines are chosen for, and those that it has. */
export interface ConclusionMedicines {
  consultationId: string;
  medicines: readonly SelectedMedicine[];
}
export const INIT_SELECTED_MEDICINE = createRequestTypes<Partial<ConclusionMedicines>>('INIT_SELECTED_MEDICINE');
export const GET_PRIMARY_MED_CATEGORY = createRequestTypes<object, { data?: MedicineCategory[] }>(
  'GET_PRIMARY_MED_CATEGORY',
);
type Selection = { params: SelectedMedicine };
export const SELECT_MEDICINE = createRequestTypes<Selection, Selection>('SELECT_MEDICINE');
export const SAVE_SELECTED_MEDICINE = createRequestTypes('SAVE_SELECTED_MEDICINE');
export const SET_SELECTED_MEDICINE = createRequestTypes('SET_SELECTED_MEDICINE');

/** Forgets the medicines of the conclusion before, and begins with those of the given one. */
export const initSelectedMedicine = (conclusion?: ConclusionMedicines) =>
  action(INIT_SELECTED_MEDICINE.REQUEST, conclusion);
export const getPrimaryMedCategory = () => action(GET_PRIMARY_MED_CATEGORY.REQUEST);
/** Chooses a medicine, or takes it out again. */
export const selectMedicine = (params: SelectedMedicine) => action(SELECT_MEDICINE.REQUEST, { params });
/** Takes what is chosen over into the conclusion. */
export const saveSelectedMedicine = () => action(SAVE_SELECTED_MEDICINE.REQUEST);
/** Begins choosing with what the conclusion holds. */
export const setSelectedMedicine = () => action(SET_SELECTED_MEDICINE.REQUEST);
