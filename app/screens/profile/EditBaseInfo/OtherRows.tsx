/*
 * Shows specialty, degree and region, and opens the page on which each is changed. Specialty and
 * region come back through callbacks that save with useProfileSaving, while the degree scene saves
 * by itself. The values are read from the stored profile, so a row changes when the saved profile
 * reaches the store.
 */
import { useSelector } from 'react-redux';
import { getAddress } from '../../../components/Address';
import { FormItem } from '../../../components/FormItem';
import { choiceText } from '../../../components/Profile/choiceText';
import { useLoadedList } from '../../../components/Profile/useLoadedList';
import { useLanguage } from '../../../context/useLanguage';
import { openScene, popToScene } from '../../../navigations/navigation';
import { useScene } from '../../../navigations/useScene';
import { MUTIPLE_SELECT } from '../../../services/constants/lists';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { getSpecialty } from '../../../state/lookups/actions';
import type { Choice, Picked } from '../../../state/lookups/sceneParams';
import { getCurrentProfile } from '../../../state/profile/selectors';
import type { UserProfile } from '../../../state/profile/userProfile';
import { isSameChoice } from './choices';
import { useProfileSaving } from './useProfileSaving';

/**
 * SubSpecialties is not reliably an array: pickSpecialty below saves {} when there are none.
 * Anything but an array becomes an empty list, so map and filter can be used on it.
 */
const listOf = (choices: UserProfile['SubSpecialties']) => (Array.isArray(choices) ? (choices as Choice[]) : []);

/** Specialty, degree and region: nobody has to fill them in, and no hospital looks after them. */
export function OtherRows() {
  const language = useLanguage();
  const scene = useScene();
  const loadedList = useLoadedList();
  const save = useProfileSaving();
  const profile = useSelector(getCurrentProfile);
  const { Specialty, SubSpecialties, MainDegree, OtherDegrees } = profile;

  // Waits for the list before opening the page, and passes on a null result as it is.
  const pickSpecialty = async () => {
    const dataList = (await loadedList('specialties', getSpecialty())) as Choice[] | null;
    scene.open('pageSelect', {
      dataList,
      specialty: Specialty as Choice,
      pageTitle: strings('userInfo.specialty'),
      hasSubMenu: true,
      subPageType: MUTIPLE_SELECT.getSubSpecialty,
      selectData: listOf(SubSpecialties),
      selectDataFilter: isSameChoice,
      // A choice on the sub-page saves its parent as the specialty and the ticked records as the
      // sub-specialties, or [] when none are given. A choice on the main page saves the item
      // itself and empties the sub-specialties, which belonged to the earlier specialty.
      getSelectData: ({ item, subPage, parentData, data = [] }: Picked) =>
        save(
          (subPage
            ? { Specialty: parentData, SubSpecialties: data }
            : { Specialty: item, SubSpecialties: {} }) as Partial<UserProfile>,
        ),
    });
  };
  // Region and address are one choice: city, state and country are replaced together and the
  // district is emptied in the same update.
  const pickRegion = () =>
    openScene('countrySelect', {
      getFinalSelectedData: ({ City, State, Country }) => {
        // Nobody picks a district, and the old one lies in the old region.
        void save({ City, State, Country, District: {} });
        // Goes back without waiting for the save, whose progress is covered by useSending on the
        // page underneath.
        popToScene('editBaseInfo');
      },
    });

  // Sub-specialties replace the specialty in the row: two of them appear as 'A, B', and with none
  // left after filtering out empty texts the specialty itself is shown.
  const fields = listOf(SubSpecialties).map((field) => choiceText(field, language));
  // Main degree first, then the others. With no main degree, '' and 'MPH' join to ' MPH', and the
  // trim below removes the gap; two empty texts end as '' rather than a space.
  const degrees = [choiceText(MainDegree as Choice, language), inEitherLanguage(OtherDegrees, language)];
  return (
    <>
      <FormItem
        testID="base_info_specialty"
        label={strings('userInfo.specialty')}
        value={fields.filter(Boolean).join(', ') || choiceText(Specialty, language)}
        onPress={pickSpecialty}
      />
      <FormItem
        testID="base_info_degree"
        label={strings('profile.degree')}
        value={degrees.join(' ').trim()}
        onPress={() => openScene('degree')}
      />
      <FormItem
        testID="base_info_region"
        label={strings('profile.region')}
        value={getAddress({ data: profile, language })}
        onPress={pickRegion}
      />
    </>
  );
}
