import { inWords } from '../../state/medicine/medicineLines';
import type { MedicineLine } from '../../state/medicine/prescriptionRecords';
import { AdviceDrugItem } from './AdviceDrugItem';
import type { ItemProps } from './ListContent';

/** One drug of a prescription, whose record holds keys for how it is taken. */
export const DrugItem = ({ item, ...props }: ItemProps<MedicineLine>) => (
  <AdviceDrugItem {...props} item={inWords(item)} />
);
