/*
 * Lets the member pick a state of a country, loaded page by page. A state with cities leads on to
 * the city page, which receives the same callback and can finish the choice there. A state without
 * cities ends the choice here.
 */
import { View } from 'react-native';
import { rowsOf, usePages } from '../../components/List/usePages';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { choiceText } from '../../components/Profile/choiceText';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { LONG_TAKE } from '../../services/constants/lists';
import type { StateEntry } from '../../state/lookups/actions';
import type { StateSelectParams } from '../../state/lookups/sceneParams';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { PlaceList } from './PlaceList';

/** The states of the chosen country. */
export default function StateSelect({ title, countryData, getFinalSelectedData }: StateSelectParams) {
  useTheme();
  const language = useLanguage();
  const scene = useScene();
  const { rows, status, pages } = usePages<StateEntry>({ pageSize: LONG_TAKE, keepsRows: true });

  // The loader leaves its first argument unused and asks by offset: `skip` says where the page
  // begins, and LONG_TAKE is both the size asked for and the page size given to usePages. The two
  // must stay equal.
  useBeforePaint(() =>
    pages.start(async (_, skip) =>
      rowsOf(await api.getStatesByCountryCode({ countryCode: countryData.Code, skip, take: LONG_TAKE }), 'States'),
    ),
  );

  const press = (state: StateEntry) => {
    if (state.HasCity) {
      const params = { title: choiceText(state, language), countryData, stateData: state, getFinalSelectedData };
      scene.open('citySelect', params);
    } else if (scene.isShown()) {
      // Reached only while this scene is shown, so a late press reports nothing. The empty City
      // tells the caller that the state has none, and the places are given by name, not by code.
      getFinalSelectedData({ City: {}, State: state.Name, Country: countryData.Name });
    }
  };

  return (
    <View style={styles.page}>
      <CommonNavBar title={title} />
      <PlaceList places={rows} status={status} more={pages.more} refresh={pages.restart} onPress={press} />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
