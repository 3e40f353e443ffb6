/*
 * Fits the common list to medicines: the caller brings the request, its parameters and the header
 * or empty component, and the row, key and separator are added here. A choice reported by a row
 * goes through choose to the caller's selectMedicine.
 */
import type { ComponentProps } from 'react';
import { CommonList } from '../../components/List/CommonList';
import { ItemSeparator } from '../../components/Medicine/ItemSeparator';
import { MedicineItem } from '../../components/Medicine/MedicineItem';
import { useLanguage } from '../../context/useLanguage';
import type { WithMedicineBox } from '../../hoc/withMedicineBox';
import type { MedicineSummary } from '../../state/medicine/medicineRecords';

/**
 * Fixing the type argument here gives the props picked below the types they have for a list of
 * MedicineSummary.
 */
type ListProps = ComponentProps<typeof CommonList<MedicineSummary>>;
interface Props
  extends
    WithMedicineBox,
    Pick<ListProps, 'requestFunc' | 'requestParams' | 'ListHeaderComponent' | 'ListEmptyComponent'> {
  showBox?: boolean;
}

/** Medicines of the library, which can be chosen while there is a box for them. */
export function MedicineRows({ showBox, selectedMedicineIds, selectMedicine, ...list }: Props) {
  const language = useLanguage();
  // Renames the fields of a row to those selectMedicine takes. The same kqvId is looked up in
  // selectedMedicineIds below.
  const choose = ({ kqvId, Name }: MedicineSummary) => selectMedicine({ MedicineId: kqvId, MedicineName: Name });
  // The caller's props are spread first, so those set here win over them.
  return (
    <CommonList<MedicineSummary>
      {...list}
      dataKey="Medicines"
      keyExtractor={({ kqvId }) => kqvId}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item }) => (
        <MedicineItem
          data={item}
          language={language}
          selected={selectedMedicineIds.includes(item.kqvId)}
          showButton={showBox}
          onSelect={choose}
        />
      )}
      ItemSeparatorComponent={ItemSeparator}
    />
  );
}
