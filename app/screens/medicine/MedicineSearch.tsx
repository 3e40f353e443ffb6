/*
 * Shows a search field and, once something has been submitted, the medicines found. Typing alone
 * sends nothing: only submitted text reaches the state, which both mounts the list and serves as
 * its request parameter. A consultationId lets the results be chosen.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { GlobalSearchEmpty } from '../../components/Empty/GlobalSearchEmpty';
import { SearchInput } from '../../components/Search/SearchInput';
import { useTheme } from '../../context/ThemeManager';
import { withMedicineBox, type WithMedicineBox } from '../../hoc/withMedicineBox';
import { popScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import type { InLibrary } from '../../state/medicine/sceneParams';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';
import { MedicineRows } from './MedicineRows';

/** Looks for medicines by name, once the member submits one. */
function MedicineSearch({ consultationId, selectedMedicineIds, selectMedicine }: InLibrary & WithMedicineBox) {
  useTheme();
  const [st, setText] = useState('');
  // Blank input is ignored and leaves the earlier results in place. Other input is trimmed, so "
  // abc " searches for "abc", and submitting "abc" again sets an equal state, which React treats
  // as no change.
  const submit = (typed: string) => {
    if (typed.trim()) setText(typed.trim());
  };
  // The list is left out while the state is empty, so no request goes out without a term and the
  // empty notice cannot appear before the first search.
  return (
    <View style={styles.screen}>
      <SearchInput
        inputTestID="medicine_search_input"
        searchplaceholder={strings('medicine.search_medicine_placeholder')}
        showNavBarShadow={false}
        searchBarContainer={adaptStyles.navWrap}
        onSubmitEditing={({ nativeEvent }) => submit(nativeEvent.text)}
        onBtnPress={popScene}
      />
      {st !== '' && (
        <MedicineRows
          requestFunc={api.searchMedicine}
          requestParams={{ st }}
          ListHeaderComponent={<View style={styles.gap} />}
          ListEmptyComponent={<GlobalSearchEmpty />}
          showBox={Boolean(consultationId)}
          selectedMedicineIds={selectedMedicineIds}
          selectMedicine={selectMedicine}
        />
      )}
    </View>
  );
}

export default withMedicineBox(MedicineSearch);

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' }, gap: { height: 8 } });
