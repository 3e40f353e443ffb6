/*
 * Edits the details of an institution: region, size, founding year, website and introduction.
 * toFields turns the group from the store into form fields, which useKeptForm keeps under a key
 * for group and language. The pickers open other scenes and hand their choice back through change,
 * so nothing but the form's values is touched until save. save checks the year, lets over combine
 * the form with a fresh read of the group, and dispatches updateInfo. The logo goes its own way,
 * past the form and its save button.
 */
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ActionSheet } from '../../components/ActionSheet/ActionSheet';
import { FormArrow } from '../../components/Form/FormArrow';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { useOfGroup } from '../../components/Group/groupState';
import { InstitutionLogo, type InstitutionLogoHandle } from '../../components/InstitutionLogo';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { PickerItem } from '../../components/Profile/PickerItem';
import { useLoadedList } from '../../components/Profile/useLoadedList';
import { FloatingInput } from '../../components/TextInput/FloatingInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene, popToScene } from '../../navigations/navigation';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import { UploadAction } from '../../state/accounts/userEnums';
import { updateInfo, updateLogoData } from '../../state/group/actions';
import type { GroupDetail } from '../../state/group/groupDetail';
import { getEmployeeSize, type NamedOption } from '../../state/lookups/actions';
import { ask } from '../../state/requests';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { numberProblem } from '../../utils/numberProblem';
import { readTyped } from '../../utils/typedNumber';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useSending } from '../../utils/useSending';

/**
 * Shared by the check in isGoodYear and the reading in save, so both judge a year by the same
 * bounds.
 */
const YEAR = { least: 1000, most: 2999 };

/**
 * Used for the starting values and again for the fresh read in save, so both have the same shape.
 * Missing texts become '' because the inputs need strings; a missing size stays undefined. The
 * introduction is taken in the one language given.
 */
const toFields = (group: Partial<GroupDetail>, language: Language) => ({
  region: { Country: group.Country, State: group.State, City: group.City },
  year: String(group.EstYear ?? ''),
  size: group.EmployeeSize,
  intro: group.Intro?.[language] ?? '',
  website: group.Website ?? '',
});
/**
 * Derived from toFields, so a field added there is known to the rest of the form without a second
 * declaration.
 */
type Fields = ReturnType<typeof toFields>;

function regionText({ Country, State, City }: Fields['region'], language: Language) {
  // Without any part the template is skipped, as its own separators would otherwise be shown with
  // nothing between them.
  if (!Country && !State && !City) return '';
  const names = { country: Country?.[language], state: State?.[language], city: City?.[language] };
  // Each missing name becomes '', so that the template gets a string for all three parts.
  const shown = Object.fromEntries(Object.entries(names).map(([part, name]) => [part, name ?? '']));
  // An empty part can leave a double space in the filled template: 'Springfield  USA' is folded to
  // 'Springfield USA', and trim removes a gap at either end.
  return strings('group.address', shown).replace(/\s+/g, ' ').trim();
}

/** What the page of an institution tells, for those who look after it. A new logo is saved at once. */
export default function EditGroup({ gId }: { gId: string }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const scene = useScene();
  const group = useOfGroup(gId, 'groupDetail');
  // The initializer runs once per mount. Later changes of the group in the store, such as a new
  // logo version, therefore don't replace the starting values under the user's hands.
  const [initial] = useState(() => toFields(group, language));
  // The language belongs in the key because intro holds the text of one language; without it, a
  // draft in one language could be taken for the other.
  const { values, change, over, ...form } = useKeptForm(`group.${gId}.${language}`, initial);
  const loadedList = useLoadedList();
  // Asks for the sizes early, ahead of the first press on the size row; pickSize still waits for
  // the list itself.
  useBeforePaint(() => void dispatch(getEmployeeSize()));
  const logo = useRef<InstitutionLogoHandle>(null);

  // Runs when the year field loses focus and again before saving. A bad year brings up a toast but
  // is left in the field for the user to correct.
  const isGoodYear = () => {
    if (!numberProblem(values.year, YEAR)) return true;
    showRootToast(strings('group.toast_year'), true);
    return false;
  };
  // Gives false for a bad year, before any request is made; otherwise passes on what ask yields.
  const save = async () => {
    if (!isGoodYear()) return false;
    // What is sent comes from the result of over, not straight from values. If over rejects,
    // updateInfo isn't dispatched.
    const { region, year, size, intro, website } = await over(api.getGroup({ gId }), (newest) =>
      toFields(newest, language),
    );
    // The region is spread into Country, State and City. Intro carries the current language alone,
    // and a year that readTyped can't turn into a number goes as ''. Without a size, EmployeeSize
    // is undefined and selectEmployeeSize an empty object. Name is taken from the store, since the
    // form has no field for it.
    const changes = {
      ...region,
      EstYear: String(readTyped(year, YEAR) ?? ''),
      Website: website.trim(),
      EmployeeSize: size?.Name,
      selectEmployeeSize: size ?? {},
      Intro: { [language]: intro },
      RepGroupId: gId,
      Id: gId,
      Name: group.GroupName,
    };
    return ask(dispatch, updateInfo(changes));
  };

  // The whole row opens this sheet, while the logo itself is disabled and is driven through its
  // ref. The optional chaining turns a choice into nothing if the logo is no longer mounted.
  const changeLogo = () =>
    ActionSheet.show({
      mainTitle: strings('common.update_avatar'),
      itemTitles: [strings('common.choose_photo_from_library'), strings('common.take_photo')],
      selectionCallbacks: [
        () => logo.current?.pickUpImage(UploadAction.Album),
        () => logo.current?.pickUpImage(UploadAction.Take_Photo),
      ],
    });
  // Adds the group's id to the very FormData that InstitutionLogo hands over, so it must be done
  // before the dispatch.
  const saveLogo = (source: FormData) => {
    source.append('RepGroupId', gId);
    dispatch(updateLogoData(source, gId));
  };
  const pickRegion = () =>
    openScene('countrySelect', {
      // Copies just the three parts the form knows, dropping whatever else the selection carries.
      // The return goes by scene name, so it doesn't depend on how many pages the selection went
      // through.
      getFinalSelectedData({ Country, State, City }) {
        change({ region: { Country, State, City } });
        popToScene('editGroup');
      },
    });
  // Opens the list of sizes once it is there; with an empty list no page opens and the form stays
  // as it was.
  const [pickSize] = useSending(async () => {
    const dataList = await loadedList('employeeSize', getEmployeeSize());
    if (!dataList.length) return;
    scene.open('pageSelect', {
      dataList,
      pageTitle: strings('group.employeeSize'),
      testID: 'edit_group',
      selectData: values.size ?? {},
      // Compared by Name, because the size in the form and the option in the loaded list may be
      // different objects. With no size yet, the selected {} has no Name and so matches no named
      // option.
      selectDataFilter: (selected, option) => selected.Name === option.Name,
      getSelectData: ({ item }) => change({ size: item as NamedOption }),
    });
  });
  // The text being written has a key of its own, the form's key plus '.intro'. It reaches the form
  // through getSelectData.
  const writeIntro = () =>
    openScene('fillContent', {
      keptAs: `group.${gId}.${language}.intro`,
      title: strings('group.intro'),
      text: values.intro,
      placeholder: ' ',
      getSelectData: (intro) => change({ intro }),
    });

  return (
    <EditorPage {...form} title={strings('group.edit_page')} save={save}>
      <View style={styles.card}>
        <PressableOpacity testID="edit_group_logo" style={styles.logoRow} onPress={changeLogo}>
          <Text style={styles.label}>{strings('common.update_avatar')}</Text>
          <InstitutionLogo
            ref={logo}
            disabled
            id={gId}
            logoFilename={group.LogoFilename}
            logoVersion={group.LogoVersion}
            logoStyle={styles.logo}
            updateLogoData={saveLogo}
          />
          <FormArrow />
        </PressableOpacity>
        <PickerItem
          itemNameText={strings('profile.region')}
          contentText={regionText(values.region, language)}
          onPress={pickRegion}
        />
        <PickerItem
          itemNameText={strings('group.employeeSize')}
          contentText={inEitherLanguage(values.size?.DisplayText, language)}
          onPress={() => void pickSize()}
        />
        <FloatingInput
          testID="edit_group_year"
          label={strings('group.estYear')}
          placeholder={strings('group.estYear_placeholder')}
          value={values.year}
          selectTextOnFocus
          keyboardType="numeric"
          style={styles.field}
          onChangeText={(year) => change({ year })}
          onBlur={isGoodYear}
        />
        <FloatingInput
          testID="edit_group_website"
          label={strings('group.website')}
          value={values.website}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
          clearButtonMode="while-editing"
          style={styles.field}
          onChangeText={(website) => change({ website })}
        />
        <PickerItem
          noBorder
          numberOfLines={3}
          itemNameText={strings('group.intro')}
          contentText={values.intro}
          onPress={writeIntro}
        />
      </View>
    </EditorPage>
  );
}

const styles = createStyles({
  card: { paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  logoRow: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 74,
    paddingRight: 20,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  label: { flex: 1, fontSize: 16, color: '$commonDarkFont2' },
  logo: { width: 50, height: 50, marginRight: 10 },
  field: { marginRight: 20 },
});
