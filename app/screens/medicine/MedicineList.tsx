/*
 * Shows the medicines of one category below a header with its title and introduction. The screen
 * only puts together the request and its parameters, and MedicineRows does the listing. The
 * selection comes from withMedicineBox and is passed straight on. A consultationId turns on the
 * choosing of medicines and at the same time disables the header card.
 */
import { View } from 'react-native';
import { CategoryPandect } from '../../components/Medicine/CategoryPandect';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { withMedicineBox, type WithMedicineBox } from '../../hoc/withMedicineBox';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { defaultTake } from '../../state/medicine/medicineConstants';
import type { MedicineListParams } from '../../state/medicine/sceneParams';
import { createStyles } from '../../theme/styleSheet';
import { MedicineRows } from './MedicineRows';

/** The medicines of a category. */
function MedicineList({
  primaryId,
  secondaryId,
  title,
  Pandect,
  consultationId,
  selectedMedicineIds,
  selectMedicine,
}: MedicineListParams & WithMedicineBox) {
  useTheme();
  // Spreading a missing or empty secondaryId adds no key at all, so a category without a second
  // level is asked for by { primaryId, pageSize } alone.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={title || strings('medicine.medicine_categories')} showShadowStyle={false} />
      <MedicineRows
        requestFunc={api.getMedicineByCategoryId}
        requestParams={{ primaryId, ...(secondaryId && { secondaryId }), pageSize: defaultTake }}
        ListHeaderComponent={<CategoryPandect title={title} pandect={Pandect} disabled={Boolean(consultationId)} />}
        showBox={Boolean(consultationId)}
        selectedMedicineIds={selectedMedicineIds}
        selectMedicine={selectMedicine}
      />
    </View>
  );
}

export default withMedicineBox(MedicineList);

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
