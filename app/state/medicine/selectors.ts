import type { RootState } from '../rootReducer';
import type { SelectedMedicine } from './medicineRecords';

const NONE: SelectedMedicine[] = [];

/** What is chosen in the library for the conclusion of a consultation. */
export const getSelectedMedicines = ({ medicine }: RootState, consultationId?: string) =>
  medicine.choices[consultationId ?? '']?.selected ?? NONE;
