/*
 * Gives the shared search component a row for institutions and puts it on a page. Searching and
 * its results are left to `SearchSelect`; this code supplies the kind of search, the texts and the
 * way back.
 */
import { View } from 'react-native';
import GroupListItem from '../../components/Group/GroupListItem';
import { SearchSelect } from '../../components/Search/SearchSelect';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { popScene } from '../../navigations/navigation';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { InstitutionSummary } from '../../state/group/institution';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';

/**
 * Made once, outside the screen: inside it, each render would create a new component type and lose
 * what was typed. `styles` stands further down but is read when a row renders, after the module
 * has run.
 */
const Search = SearchSelect((item: InstitutionSummary, { language }: { language: Language }) => (
  <GroupListItem item={item} language={language} containerStyle={styles.row} />
));

/** Finds institutions and associations by their names. */
export default function GroupSearch() {
  useTheme();
  const language = useLanguage();
  return (
    <View style={styles.page}>
      <Search
        searchType="Group"
        language={language}
        searchPlaceholder={strings('group.search_group')}
        searchBarContainer={adaptStyles.navWrap}
        onBtnPress={popScene}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  row: { backgroundColor: '$backgroundThirdColor' },
});
