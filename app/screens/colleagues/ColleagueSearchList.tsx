/*
 * Joins a search bar to the list of colleagues. Typed text goes to `usePeopleSearch`, which calls
 * back with a query; the dispatched action brings the results into the store, and the selectors
 * read them from there. The screen itself keeps neither the query nor the rows.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { SearchBar } from '../../components/SearchBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { goBack } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { getColleagues } from '../../state/colleagues/actions';
import type { RootState } from '../../state/rootReducer';
import { adaptStyles } from '../../theme/adaptStyles';
import { createStyles } from '../../theme/styleSheet';
import { ColleagueRows } from './ColleagueRows';
import { usePeopleSearch } from './usePeopleSearch';

/** Everybody in the hospital, and whoever is looked for among them. */
export default function ColleagueSearchList() {
  useTheme();
  // The value is not used here. The call is there so that the placeholder is looked up again when
  // the language changes.
  useLanguage();
  const dispatch = useDispatch();
  const colleagues = useSelector((state: RootState) => state.colleagues.colleaguesList);
  const status = useSelector((state: RootState) => state.colleagues.colleaguesStatus);
  // The same hook serves typing, reaching the end and refreshing, so these three share one way of
  // loading. What the callback returns is the result of the dispatch.
  const { search, more, refresh } = usePeopleSearch((query) => dispatch(getColleagues(query)));
  return (
    <View style={styles.screen}>
      <SearchBar
        placeholder={strings('colleagues.search_placeholder')}
        customerStyle={{ searchBarContainer: [adaptStyles.navWrap, styles.bar] }}
        onChangeText={search}
        onBtnPress={goBack}
      />
      <ColleagueRows data={colleagues} status={status} onEndReached={more} onRefresh={refresh} />
    </View>
  );
}

/**
 * `bar` comes after `adaptStyles.navWrap` in the style array, so its background wins over one set
 * there.
 */
const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  bar: { backgroundColor: '$backgroundThirdColor' },
});
