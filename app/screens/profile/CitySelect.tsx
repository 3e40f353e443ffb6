/*
 * Lists the cities of one country, or of one state in it, page by page, with a search field above.
 * The first load and each search both go through search, which starts the paging with a new
 * request; PlaceList gets the functions to continue or restart it. Pressing a city gives city,
 * state and country to the callback from the scene parameters.
 */
import { View } from 'react-native';
import { rowsOf, usePages } from '../../components/List/usePages';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { SearchInput } from '../../components/Search/SearchInput';
import { useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { LONG_TAKE } from '../../services/constants/lists';
import type { CityEntry } from '../../state/lookups/actions';
import type { CitySelectParams } from '../../state/lookups/sceneParams';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useLater } from '../../utils/useLater';
import { PlaceList } from './PlaceList';

const SEARCH_DELAY = 500;

/** The cities of the chosen state or country. */
export default function CitySelect({
  title,
  countryData,
  stateData,
  getFinalSelectedData,
  selectData,
  selectDataFilter,
}: CitySelectParams) {
  useTheme();
  const scene = useScene();
  const later = useLater(SEARCH_DELAY);
  const { rows, status, pages } = usePages<CityEntry>({ pageSize: LONG_TAKE, keepsRows: true });

  // Without an argument this is the first load, and start gets false as its second argument. Text
  // from the field makes that true, even after the field was cleared. The caller trims it, so '
  // Lyon ' is sent as 'Lyon'.
  const search = (st?: string) =>
    pages.start(async (_, skip) => {
      const place = { countryCode: countryData.Code, stateCode: stateData?.Code };
      return rowsOf(await api.getCities({ ...place, st, skip, take: LONG_TAKE }), 'Cities');
    }, st !== undefined);
  useBeforePaint(() => search());

  const press = ({ Name }: CityEntry) => {
    // A press is ignored once this scene is no longer shown. When the country was opened without a
    // state, State is reported as {}.
    if (scene.isShown()) getFinalSelectedData({ City: Name, State: stateData?.Name ?? {}, Country: countryData.Name });
  };

  return (
    <View style={styles.page}>
      <CommonNavBar title={title} showShadowStyle={false} />
      <SearchInput
        autoFocus={false}
        inputTestID="city_search"
        onChangeText={(text) => later(() => search(text.trim()))}
        searchBarContainer={styles.search}
      />
      <PlaceList
        places={rows}
        status={status}
        more={pages.more}
        refresh={pages.restart}
        onPress={press}
        selectData={selectData}
        selectDataFilter={selectDataFilter}
      />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  search: { height: 52, paddingBottom: 8 },
});
