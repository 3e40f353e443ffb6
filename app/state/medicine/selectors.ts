import type { RootState } from '../rootReducer';

export const getSelectedMedicineIds = (state: RootState) => state.medicine.selectedMedicineIds;
