import { createReducer, on } from '../requests';
import * as medicines from './actions';
import type { MedicineCategory, SelectedMedicine } from './medicineRecords';

interface Choice {
  /** What the conclusion recommends. */
  advised: SelectedMedicine[];
  /** What is chosen in the library, until it is confirmed. */
  selected: SelectedMedicine[];
}
interface MedicineState {
  /** By the consultation of the conclusion: while one is written, a notification can lead to another one. */
  choices: Record<string, Choice>;
  primaryMedCategory: MedicineCategory[];
}

const initialState: MedicineState = { choices: {}, primaryMedCategory: [] };

export const medicine = createReducer<MedicineState>(initialState, [
  on(medicines.GET_PRIMARY_MED_CATEGORY.SUCCESS, (state, { data }) => {
    state.primaryMedCategory = data ?? [];
  }),
  on(medicines.SELECT_MEDICINE.SUCCESS, ({ choices }, { consultationId, params }) => {
    const { advised = [], selected = [] } = choices[consultationId] ?? {};
    const others = selected.filter(({ MedicineId }) => MedicineId !== params.MedicineId);
    choices[consultationId] = { advised, selected: others.length < selected.length ? others : [...others, params] };
  }),
  on(medicines.SAVE_SELECTED_MEDICINE.REQUEST, ({ choices }, { consultationId }) => {
    const choice = choices[consultationId];
    if (choice) choice.advised = choice.selected;
  }),
  on(medicines.SET_SELECTED_MEDICINE.REQUEST, ({ choices }, { consultationId }) => {
    const choice = choices[consultationId];
    if (choice) choice.selected = choice.advised;
  }),
  on(medicines.INIT_SELECTED_MEDICINE.REQUEST, ({ choices }, { consultationId, medicines: held }) => {
    if (held) choices[consultationId] = { advised: [...held], selected: [...held] };
    else delete choices[consultationId];
  }),
]);
