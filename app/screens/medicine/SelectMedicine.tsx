/*
 * Shows the entry to the medicine library: a search button, a preface card and the primary
 * categories. The categories live in the Redux store, so a visit that finds them there starts as
 * finished and sends no request, while otherwise load fetches them and turns the outcome into the
 * list's status. From here the member goes on to the search, the preface, a secondary level or a
 * medicine list. A consultationId is handed to the scenes in which medicines are chosen.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SearchButton } from '../../components/Search/SearchButton';
import { CustomFlatList } from '../../components/List/CustomFlatList';
import { CategoryItem, categoryId } from '../../components/Medicine/CategoryItem';
import { IntroductionCard } from '../../components/Medicine/IntroductionCard';
import { ItemSeparator } from '../../components/Medicine/ItemSeparator';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { withMedicineBox } from '../../hoc/withMedicineBox';
import { openScene } from '../../navigations/navigation';
import { analytics } from '../../services/analytics';
import { LIST_PAGE_STATUS, type ListPageStatus } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import { getPrimaryMedCategory, setSelectedMedicine } from '../../state/medicine/actions';
import { MEDICINE_SEARCH_PAGE } from '../../state/medicine/medicineConstants';
import type { MedicineCategory } from '../../state/medicine/medicineRecords';
import { PREFACE_OPENING } from '../../state/medicine/prefaceOpening';
import type { SelectMedicineParams } from '../../state/medicine/sceneParams';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { FontStyles } from '../../theme/fonts';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

const { LOADING, FINISH, FAILED } = LIST_PAGE_STATUS;

/** The medicine library, which begins with its primary categories. */
function SelectMedicine({ title, consultationId }: SelectMedicineParams) {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const categories = useSelector(({ medicine }: RootState) => medicine.primaryMedCategory);
  // The initial value counts for the first render only. After that the status changes through load
  // alone, not when the store changes.
  const [status, setStatus] = useState<ListPageStatus>(categories.length ? FINISH : LOADING);

  // The categories themselves arrive through the store, so only the status is kept here. An
  // outcome of 'done' gives FINISH, 'dropped' leaves the status untouched, and any other gives
  // FAILED.
  const load = async () => {
    setStatus(LOADING);
    const outcome = await ask(dispatch, getPrimaryMedCategory());
    if (outcome !== 'dropped') setStatus(outcome === 'done' ? FINISH : FAILED);
  };
  // The two steps do not depend on each other. Categories already in the store save a request, but
  // the selection belongs to a consultation and is asked for even then.
  useBeforePaint(() => {
    if (!categories.length) void load();
    if (consultationId) dispatch(setSelectedMedicine(consultationId));
  });

  const search = () => {
    openScene('medicineSearch', { consultationId });
    analytics.onWrapperAttrEvent('tap_med_search_input', MEDICINE_SEARCH_PAGE);
  };
  // HasSecondary decides the next scene, and both scenes take the same parameters. Without a
  // second level the medicine list opens with no secondaryId and so asks by primaryId alone.
  const open = (primaryId: string, { Title, Pandect, HasSecondary }: MedicineCategory) => {
    openScene(HasSecondary ? 'secondaryMedCategory' : 'medicineList', {
      primaryId,
      title: Title,
      Pandect,
      consultationId,
    });
    analytics.onWrapperAttrEvent('tap_med_category_primary', Title);
  };

  // A refresh calls load directly, without looking at the store, so it asks again even when
  // categories are already shown.
  return (
    <View style={styles.screen}>
      <CommonNavBar title={title || strings('medicine.select_medicine')} showShadowStyle={false} />
      <SearchButton
        placeholder={strings('medicine.search_medicine_placeholder')}
        containerStyle={styles.search}
        onPress={search}
      />
      <CustomFlatList
        data={categories}
        status={status}
        hideFooter
        bounces={false}
        keyExtractor={categoryId}
        renderItem={({ item }) => <CategoryItem data={item} onPress={open} />}
        ItemSeparatorComponent={ItemSeparator}
        ListHeaderComponent={<PrefaceHeader showBox={Boolean(consultationId)} />}
        onRefresh={() => void load()}
      />
    </View>
  );
}

/**
 * During a consultation the preface card is left out and the list begins with the heading of the
 * categories.
 */
function PrefaceHeader({ showBox }: { showBox?: boolean }) {
  useTheme();
  return (
    <>
      {!showBox && (
        <IntroductionCard
          testID="medicine_preface"
          title={strings('medicine.preface')}
          text={PREFACE_OPENING}
          onPress={() => openScene('prefacePage')}
        />
      )}
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.sectionTitle}>
          {strings('medicine.medicine_categories')}
        </Text>
      </View>
    </>
  );
}

export default withMedicineBox(SelectMedicine);

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  search: { height: 40, borderRadius: 0 },
  section: {
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  sectionTitle: { ...FontStyles.style.bold, fontSize: 16, lineHeight: 22, color: '$fontColor' },
});
