import { createReducer, on } from '../requests';
import { keepError } from '../sliceHandlers';
import * as medicines from './actions';
import type { MedicineCategory, SelectedMedicine } from './medicineRecords';

interface MedicineChoice {
  /** What the conclusion recommends. */
  adviceMedicines: SelectedMedicine[];
  /** What is chosen in the library, until it is confirmed. */
  selectedMedicines: SelectedMedicine[];
  /** The ids of those, in the same order. */
  selectedMedicineIds: string[];
}
interface MedicineState {
  /** By the consultation of the conclusion: while one is written, a notification can lead to another one. */
  choices: Record<string, MedicineChoice>;
  primaryMedCategory: MedicineCategory[];
  error?: unknown;
}

const initialState: MedicineState = { choices: {}, primaryMedCategory: [], error: null };

const choiceOf = (adviceMedicines: SelectedMedicine[], selectedMedicines = adviceMedicines): MedicineChoice => ({
  adviceMedicines,
  selectedMedicines,
  selectedMedicineIds: selectedMedicines.map(({ MedicineId }) => MedicineId),
});

export const medicine = createReducer<MedicineState>(initialState, [
  on(medicines.GET_PRIMARY_MED_CATEGORY.SUCCESS, (state, { data }) => {
    state.primaryMedCategory = data ?? [];
  }),
  on(medicines.SELECT_MEDICINE.SUCCESS, ({ choices }, { consultationId, params }) => {
    const { adviceMedicines, selectedMedicines: held } = choices[consultationId] ?? choiceOf([]);
    const others = held.filter(({ MedicineId }) => MedicineId !== params.MedicineId);
    choices[consultationId] = choiceOf(adviceMedicines, others.length < held.length ? others : [...others, params]);
  }),
  on(medicines.SAVE_SELECTED_MEDICINE.REQUEST, ({ choices }, { consultationId }) => {
    const choice = choices[consultationId];
    if (choice) choice.adviceMedicines = choice.selectedMedicines;
  }),
  on(medicines.SET_SELECTED_MEDICINE.REQUEST, ({ choices }, { consultationId }) => {
    const choice = choices[consultationId];
    if (choice) choices[consultationId] = choiceOf(choice.adviceMedicines);
  }),
  on(medicines.INIT_SELECTED_MEDICINE.REQUEST, ({ choices }, { consultationId, medicines: held }) => {
    if (held) choices[consultationId] = choiceOf([...held]);
    else delete choices[consultationId];
  }),

  keepError([medicines.GET_PRIMARY_MED_CATEGORY]),
]);
