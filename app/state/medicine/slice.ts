import { createReducer, on } from '../requests';
import * as medicines from './actions';
import type { MedicineCategory, SelectedMedicine } from './medicineRecords';

interface MedicineState {
  /** What the conclusion of a consultation recommends. */
  adviceMedicines: SelectedMedicine[];
  /** The consultation of that conclusion: medicines are never taken over by another one. */
  consultationId?: string;
  /** What is chosen in the library, until it is confirmed. */
  selectedMedicines: SelectedMedicine[];
  /** The ids of those, in the same order. */
  selectedMedicineIds: string[];
  primaryMedCategory: MedicineCategory[];
}

const initialState: MedicineState = {
  adviceMedicines: [],
  selectedMedicines: [],
  selectedMedicineIds: [],
  primaryMedCategory: [],
};

const select = (state: MedicineState, chosen: SelectedMedicine[]) => {
  state.selectedMedicines = chosen;
  state.selectedMedicineIds = chosen.map(({ MedicineId }) => MedicineId);
};

export const medicine = createReducer<MedicineState>(initialState, [
  on(medicines.GET_PRIMARY_MED_CATEGORY.SUCCESS, (state, { data }) => {
    state.primaryMedCategory = data ?? [];
  }),
  on(medicines.SELECT_MEDICINE.SUCCESS, (state, { params }) => {
    const others = state.selectedMedicines.filter(({ MedicineId }) => MedicineId !== params.MedicineId);
    select(state, others.length < state.selectedMedicines.length ? others : [...others, params]);
  }),
  on(medicines.SAVE_SELECTED_MEDICINE.REQUEST, (state) => {
    state.adviceMedicines = state.selectedMedicines;
  }),
  on(medicines.SET_SELECTED_MEDICINE.REQUEST, (state) => select(state, state.adviceMedicines)),
  on(medicines.INIT_SELECTED_MEDICINE.REQUEST, (state, { consultationId, medicines: held = [] }) => {
    state.consultationId = consultationId;
    state.adviceMedicines = [...held];
    select(state, state.adviceMedicines);
  }),
]);
