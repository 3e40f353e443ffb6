/*
 * Lists the countries held in the store and leads on to the next step of choosing a place. The
 * list is requested again on opening, and loading more or refreshing dispatches the same action
 * with different arguments. The callback for the final choice travels on in the scene parameters,
 * so a later page can finish the choice in place of this one.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { choiceText } from '../../components/Profile/choiceText';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { strings } from '../../services/translations';
import { type CountryEntry, getCountries } from '../../state/lookups/actions';
import type { CountrySelectParams } from '../../state/lookups/sceneParams';
import { getCountryList } from '../../state/lookups/selectors';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { PlaceList } from './PlaceList';

/** The first page of the choice of a place. The form that asked for it closes the pages when the choice is made. */
export default function CountrySelect({ getFinalSelectedData }: CountrySelectParams) {
  useTheme();
  const language = useLanguage();
  const scene = useScene();
  const dispatch = useDispatch();
  const countries = useSelector(getCountryList);
  const status = useSelector(({ commonData }: RootState) => commonData.countryStatus);
  const more = () => void dispatch(getCountries());
  // The 0 is what sets a reload apart from more, which passes no argument.
  const reload = () => void dispatch(getCountries(0));
  useBeforePaint(reload);

  const press = (country: CountryEntry) => {
    const params = { title: choiceText(country, language), countryData: country, getFinalSelectedData };
    // The order decides: a country with both HasState and HasCity goes to the states first. With
    // neither flag the choice ends here, and City and State are given as {} so that the callback
    // still gets all three fields.
    if (country.HasState) scene.open('stateSelect', params);
    else if (country.HasCity) scene.open('citySelect', params);
    else if (scene.isShown()) getFinalSelectedData({ City: {}, State: {}, Country: country.Name });
  };

  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('profile.region')} />
      <PlaceList places={countries} status={status} more={more} refresh={reload} onPress={press} />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: '$backgroundColor' } });
