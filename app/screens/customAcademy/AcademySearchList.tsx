/*
 * Shows a search bar and, below it, the list component that came with the scene's parameters. The
 * submitted text is kept as state and handed to that list as searchTerm, beside the props that the
 * opener prepared. The list does its own fetching; this screen knows nothing of its items.
 */
import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { SearchInput } from '../../components/Search/SearchInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { goBack } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import type { AcademySearchListParams } from '../../state/academy/sceneParams';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';

/** Searches in whatever list it is opened with: that list gets the text once it is submitted. */
export default function AcademySearchList({
  listComponent,
  props,
  defaultPlaceholder,
  inputTestID,
  btnTestID,
}: AcademySearchListParams) {
  useTheme();
  useLanguage();
  // Stays undefined until the first submit, and the list is not mounted before that. An empty text
  // counts as a submit, so it does mount the list.
  const [searchTerm, setSearchTerm] = useState<string>();
  const search = (text: string) => setSearchTerm(text.trim());
  // The opener may pass no component, in which case the search bar stands alone. searchTerm is
  // spread after props and so wins over one in there.
  const List = listComponent as ComponentType<{ searchTerm: string }> | undefined;
  return (
    <View style={styles.screen}>
      <SearchInput
        searchBarContainer={adaptStyles.navWrap}
        showNavBarShadow={false}
        inputTestID={inputTestID}
        btnTestID={btnTestID}
        searchplaceholder={defaultPlaceholder ?? strings('common.search_for')}
        onSubmitEditing={({ nativeEvent }) => search(nativeEvent.text)}
        searchAgain={search}
        onBtnPress={goBack}
      />
      {List && searchTerm !== undefined && <List {...props} searchTerm={searchTerm} />}
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
