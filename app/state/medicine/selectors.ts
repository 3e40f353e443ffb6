import type { RootState } from '../rootReducer';

const NONE: never[] = [];

const choiceFor = ({ medicine }: RootState, consultationId = '') => medicine.choices[consultationId];

/** What is chosen in the library for the conclusion of a consultation. */
export const getSelectedMedicines = (state: RootState, consultationId?: string) =>
  choiceFor(state, consultationId)?.selectedMedicines ?? NONE;
export const getSelectedMedicineIds = (state: RootState, consultationId?: string) =>
  choiceFor(state, consultationId)?.selectedMedicineIds ?? NONE;
