/*
 * Lists the subcategories of a primary category and opens the medicine list for the one pressed.
 * The common list loads them by primaryId, and each row hands its id and category to open. The
 * consultationId is passed on unchanged, so medicines can still be chosen one screen further, and
 * here it disables the header card.
 */
import { View } from 'react-native';
import { CommonList } from '../../components/List/CommonList';
import { CategoryItem, categoryId } from '../../components/Medicine/CategoryItem';
import { CategoryPandect } from '../../components/Medicine/CategoryPandect';
import { ItemSeparator } from '../../components/Medicine/ItemSeparator';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { withMedicineBox } from '../../hoc/withMedicineBox';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { MedicineCategory } from '../../state/medicine/medicineRecords';
import type { MedCategoryParams } from '../../state/medicine/sceneParams';
import { createStyles } from '../../theme/styleSheet';

/** What a primary category is divided into. */
function SecondaryMedCategory({ primaryId, title, Pandect, consultationId }: MedCategoryParams) {
  useTheme();
  // Both ids go along because the medicine list asks by primary and secondary id together. Title
  // and Pandect are taken from the pressed category, not from this screen's props, so the next
  // screen is headed by the narrower category.
  const open = (secondaryId: string, category: MedicineCategory) => {
    const { Title } = category;
    openScene('medicineList', { primaryId, secondaryId, title: Title, Pandect: category.Pandect, consultationId });
    analytics.onWrapperAttrEvent('tap_med_category_secondary', Title);
  };
  // The title is used twice: the bar falls back to a general heading when it is missing, while
  // CategoryPandect receives it as it is.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={title || strings('medicine.medicine_categories')} showShadowStyle={false} />
      <CommonList<MedicineCategory>
        requestFunc={api.getSecondMedCategoryByPid}
        requestParams={{ primaryId }}
        dataKey="Categories"
        keyExtractor={categoryId}
        renderItem={({ item }) => <CategoryItem data={item} onPress={open} />}
        ItemSeparatorComponent={ItemSeparator}
        ListHeaderComponent={<CategoryPandect title={title} pandect={Pandect} disabled={Boolean(consultationId)} />}
      />
    </View>
  );
}

export default withMedicineBox(SecondaryMedCategory);

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
