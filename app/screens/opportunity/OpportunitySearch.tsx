/*
 * Searches opportunities by giving the general SearchSelect a way to draw one result. The screen
 * itself holds no query or results: it passes the kind of search, the language and the texts, and
 * closes its scene when the button of the search is pressed.
 */
import { View } from 'react-native';
import { OpportunityItem } from '../../components/FeedCard/OpportunityItem';
import { SearchSelect } from '../../components/Search/SearchSelect';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { OpportunitySummary } from '../../state/opportunity/opportunitySummary';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';

/**
 * Takes the item and the props as two arguments, not one props object as a component would. The
 * language has to be passed to Search below for it to be found here.
 */
const OpportunitySearchItem = (item: OpportunitySummary, { language }: { language: Language }) => (
  <OpportunityItem item={item} language={language} style={styles.card} />
);
/**
 * Made once, outside the screen. A new component type on each render would be mounted afresh and
 * lose its state.
 */
const Search = SearchSelect(OpportunitySearchItem);

/** Opportunities by what they or their institutions are called. */
export default function OpportunitySearch() {
  useTheme();
  const language = useLanguage();
  const { close } = useScene();
  return (
    <View style={styles.page}>
      <Search
        searchType="Opportunity"
        language={language}
        searchBarContainer={adaptStyles.navWrap}
        searchPlaceholder={strings('opportunity.search_opportunity')}
        ListHeaderComponent={<View style={styles.top} />}
        onBtnPress={close}
      />
    </View>
  );
}

/**
 * Cards have a margin only below them, so the header of 16 gives the first one the same space
 * above as lies between two.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  top: { height: 16 },
  card: { marginHorizontal: 12, marginBottom: 16 },
});
