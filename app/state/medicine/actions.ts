import { action, createRequestTypes } from '../requests';
import type { MedicineCategory, SelectedMedicine } from './medicineRecords';

/** The consultation for whose conclusion medicines are chosen. */
interface OfConclusion {
  consultationId: string;
}
/** Together with those that the conclusion has. */
export interface ConclusionMedicines extends OfConclusion {
  medicines?: readonly SelectedMedicine[];
}
export const INIT_SELECTED_MEDICINE = createRequestTypes<ConclusionMedicines>('INIT_SELECTED_MEDICINE');
export const GET_PRIMARY_MED_CATEGORY = createRequestTypes<object, { data?: MedicineCategory[] }>(
  'GET_PRIMARY_MED_CATEGORY',
);
type Selection = OfConclusion & { params: SelectedMedicine };
export const SELECT_MEDICINE = createRequestTypes<Selection, Selection>('SELECT_MEDICINE');
export const SAVE_SELECTED_MEDICINE = createRequestTypes<OfConclusion>('SAVE_SELECTED_MEDICINE');
export const SET_SELECTED_MEDICINE = createRequestTypes<OfConclusion>('SET_SELECTED_MEDICINE');

/** Begins to choose with the medicines of a conclusion, or without any forgets what was chosen for it. */
export const initSelectedMedicine = (conclusion: ConclusionMedicines) =>
  action(INIT_SELECTED_MEDICINE.REQUEST, conclusion);
export const getPrimaryMedCategory = () => action(GET_PRIMARY_MED_CATEGORY.REQUEST);
/** Chooses a medicine, or takes it out again. */
export const selectMedicine = (consultationId: string, params: SelectedMedicine) =>
  action(SELECT_MEDICINE.REQUEST, { consultationId, params });
/** Takes what is chosen over into the conclusion. */
export const saveSelectedMedicine = (consultationId: string) =>
  action(SAVE_SELECTED_MEDICINE.REQUEST, { consultationId });
/** Begins choosing with what the conclusion holds. */
export const setSelectedMedicine = (consultationId: string) =>
  action(SET_SELECTED_MEDICINE.REQUEST, { consultationId });
