/*
 * Edits the member's degrees: one main degree picked from a list, and a free text for other
 * degrees in the language of the app. The stored profile passes through fieldsOf into the kept
 * form, and both inputs write back through change, so nothing is sent while the member edits.
 * Saving requests the profile again, hands it to over together with fieldsOf, and sends main and
 * other degrees in one update.
 */
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { FormItem } from '../../components/FormItem';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { choiceText } from '../../components/Profile/choiceText';
import { ClearTextInput } from '../../components/TextInput/ClearTextInput';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { Country } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import type { NamedOption } from '../../state/lookups/actions';
import type { Choice } from '../../state/lookups/sceneParams';
import { updateMyDegrees } from '../../state/profile/actions';
import { getCurrentProfile } from '../../state/profile/selectors';
import type { UserProfile } from '../../state/profile/userProfile';
import { ask } from '../../state/requests';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { lengthOf } from '../../utils/texts';
import { useSending } from '../../utils/useSending';

/**
 * Limit given to lengthOf for the other degrees; a longer text blocks saving through canSave.
 */
const LONGEST_TEXT = 30;

/**
 * Flattens a profile into the three fields of the form. A profile without degrees gives { main:
 * {}, en: '', zh: '' }, so the text input has a string to show. The stored profile and the one
 * requested on saving go through the same function, which keeps their fields comparable.
 */
const fieldsOf = ({ MainDegree = {}, OtherDegrees }: Partial<UserProfile>) => ({
  main: MainDegree,
  en: OtherDegrees?.en ?? '',
  zh: OtherDegrees?.zh ?? '',
});

/** What stands behind the member's name: one degree of the country's list, and others in the member's words. */
export default function Degree() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const profile = useSelector(getCurrentProfile);
  const { AppCountry, MainDegree = {} } = profile;
  const isChinese = AppCountry === Country.CHINA;
  const scene = useScene();
  // Shared by the request of the page and by pick, so both ask for the list of the same country.
  const load = () => (isChinese ? api.getChinaMainDegrees() : api.getUSAMainDegrees());
  const degrees = useApiRequest(load);
  const { values, change, over, hasChanged, forget } = useKeptForm('degree', fieldsOf(profile));

  const [pick] = useSending(async () => {
    // Takes the list that is already there and asks once more if it is not. If that gives nothing
    // either, the page opens with an empty list.
    const dataList = (degrees.data ?? (await load()) ?? []) as unknown as Choice[];
    scene.open('pageSelect', {
      dataList,
      pageTitle: strings('profile.degree'),
      selectData: MainDegree as Choice,
      // Matches by name. Without the check for a name, two records lacking one would count as
      // equal, since undefined === undefined.
      selectDataFilter: (selected, choice) => Boolean(choice.Name) && selected.Name === choice.Name,
      getSelectData: ({ item }) => change({ main: item as unknown as NamedOption }),
    });
  });
  // Measures the text of the current language alone; the other language is not editable here and
  // does not block saving.
  const othersLength = lengthOf(values[language], LONGEST_TEXT);

  const save = async () => {
    // The check below compares the stored text with the form. With en 'MPH' and zh '硕士' stored,
    // emptying the field in English sends '' for both. If the English text was empty from the
    // start, isEmptied is falsy and the Chinese text goes out as over returned it.
    const { main, en, zh } = await over(api.getProfileAndCompleteness(), fieldsOf);
    // Whoever has emptied the field has no other degrees, in no language.
    const isEmptied = profile.OtherDegrees?.[language] && !values[language];
    return ask(
      dispatch,
      updateMyDegrees({ MainDegree: main, OtherDegrees: isEmptied ? { en: '', zh: '' } : { en, zh } }),
    );
  };

  return (
    <EditorPage
      title={strings('profile.degree')}
      hasChanged={hasChanged}
      canSave={hasChanged && !othersLength.isTooLong}
      save={save}
      forget={forget}
    >
      <View style={styles.card}>
        <FormItem
          testID="degree_main"
          label={strings('profile.degree')}
          value={choiceText(values.main as Choice, language)}
          placeholder={strings('profile.degree_placeholder')}
          containerStyle={styles.row}
          onPress={pick}
        />
        <ClearTextInput
          testID="degree_others"
          accessibilityLabel={strings('profile.other_degree_label')}
          value={values[language]}
          length={othersLength}
          placeholder={strings('profile.other_degree_label')}
          placeholderTextColor={styleVariable('$grayDarkFont3')}
          container={styles.field}
          style={styles.input}
          onChangeText={(text) => change({ [language]: text })}
        />
      </View>
    </EditorPage>
  );
}

const styles = createStyles({
  card: { paddingLeft: 16, backgroundColor: '$backgroundThirdColor' },
  row: { borderBottomWidth: 0 },
  field: { marginTop: 8, marginRight: 16, marginBottom: 16, backgroundColor: '$backgroundColor' },
  input: { paddingLeft: 20 },
});
