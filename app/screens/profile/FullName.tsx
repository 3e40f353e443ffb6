/*
 * Edits the member's name in the current app language. The stored profile fills one form with a
 * whole name and two parts, and a pattern test on the username decides which of these are shown,
 * checked and sent. Saving requests the profile again, passes it through the form's over with the
 * same fieldsOf, and builds the update from the fields that come back. The typed values are
 * therefore not sent straight from the render.
 */
import { Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EditorPage } from '../../components/Form/EditorPage';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { ClearTextInput } from '../../components/TextInput/ClearTextInput';
import { TextInput } from '../../components/TextInput/TextInput';
import { useLanguage } from '../../context/useLanguage';
import { PHONE_REG } from '../../services/constants/patterns';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { updateName } from '../../state/profile/actions';
import { getCurrentProfile } from '../../state/profile/selectors';
import type { UserProfile } from '../../state/profile/userProfile';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { joinedName, lengthOf } from '../../utils/texts';

/**
 * Counted per trimmed part. With 20 for each part, the whole name may take 2 * 20 + 1 = 41.
 */
const LONGEST_PART = 20;
/** Of both parts with a blank between them: a name is as long whichever way its owner signs in. */
const LONGEST_NAME = 2 * LONGEST_PART + 1;

/** The member's name: whole for those who sign in with a mainland number, in two parts for all others. */
export default function FullName() {
  const language = useLanguage();
  const dispatch = useDispatch();
  // RegExp.test turns undefined into the text "undefined", so a missing username is replaced by a
  // string before the test.
  const hasWholeName = useSelector(({ users }: RootState) => PHONE_REG.test(users.username ?? ''));
  const profile = useSelector(getCurrentProfile);
  // Takes just the current language, without falling back to another one, so a name stored in a
  // different language leaves the field blank. Both the stored profile and the newly requested one
  // go through here, which gives them the same shape.
  const fieldsOf = ({ FullName: whole, FirstName, LastName }: Partial<UserProfile>) => ({
    full: whole?.[language] ?? '',
    first: FirstName?.[language] ?? '',
    last: LastName?.[language] ?? '',
  });
  // The language is part of the key, so text typed for one language is not kept under the key of
  // the other.
  const { values, change, over, hasChanged, forget } = useKeptForm(`name.${language}`, fieldsOf(profile));
  // Measured after trimming because save trims too: blanks alone count as no name, and blanks at
  // the ends do not use up the limit.
  const lengths = {
    full: lengthOf(values.full.trim(), LONGEST_NAME),
    first: lengthOf(values.first.trim(), LONGEST_PART),
    last: lengthOf(values.last.trim(), LONGEST_PART),
  };
  // The fields of the hidden layout are left out, so an overlong or missing value there cannot
  // block saving. In the two-part layout both parts are needed: a first name of 5 characters and a
  // last name of 0 keep the button off.
  const typed = hasWholeName ? [lengths.full] : [lengths.first, lengths.last];
  const canSave = typed.every(({ characters, isTooLong }) => characters > 0 && !isTooLong);

  const save = async () => {
    // The form and the fresh profile meet here, before anything is built. The result has the keys
    // of fieldsOf, so the trimming below can rely on all three texts.
    const fields = await over(api.getProfileAndCompleteness(), fieldsOf);
    const [full, first, last] = [fields.full, fields.first, fields.last].map((text) => text.trim());
    // The full name is derived from the parts in the two-part layout, so the two cannot drift
    // apart in one update.
    const name = { [language]: hasWholeName ? full : joinedName(first, last) };
    // Becomes false for a whole name, and spreading false adds no keys. FirstName and LastName are
    // then absent from the update rather than sent blank.
    const parts = !hasWholeName && { FirstName: { [language]: first }, LastName: { [language]: last } };
    return ask(dispatch, updateName({ ...parts, FullName: name, DisplayName: name }));
  };
  // Called as a plain function, not rendered as a component. A component defined inside FullName
  // would be a new type on each render, so React would remount the input and it would lose focus
  // while typing.
  const part = (field: 'first' | 'last', label: string) => (
    <View style={[styles.row, field === 'last' && styles.lastRow]}>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        testID={`${field}_name_input`}
        accessibilityLabel={label}
        value={values[field]}
        length={lengths[field]}
        placeholder={label}
        placeholderTextColor={styleVariable('$grayDarkFont3')}
        style={styles.part}
        onChangeText={(text) => change({ [field]: text })}
      />
    </View>
  );

  return (
    <EditorPage title={strings('common.name')} hasChanged={hasChanged} canSave={canSave} save={save} forget={forget}>
      <View style={styles.card}>
        {hasWholeName ? (
          <ClearTextInput
            autoFocus
            testID="full_name_input"
            accessibilityLabel={strings('common.name')}
            value={values.full}
            length={lengths.full}
            placeholder={strings('register.register_name_placeholder')}
            placeholderTextColor={styleVariable('$grayDarkFont3')}
            container={styles.field}
            style={styles.whole}
            onChangeText={(text) => change({ full: text })}
          />
        ) : (
          <>
            {part('first', strings('common.firstName'))}
            {part('last', strings('common.lastName'))}
          </>
        )}
      </View>
      <Text style={styles.tip}>{strings('profile.name_tips')}</Text>
    </EditorPage>
  );
}

/**
 * In the rows, lastRow has to follow row in the style array to remove the bottom border. On the
 * web, minWidth 0 lets the input shrink beside a long label, where a flex item otherwise keeps the
 * width of its content.
 */
const styles = createStyles({
  card: { paddingHorizontal: 16, backgroundColor: '$backgroundThirdColor' },
  field: { marginVertical: 16, backgroundColor: '$backgroundColor' },
  whole: { paddingLeft: 20 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  lastRow: { borderBottomWidth: 0 },
  label: { fontSize: 16, color: '$fontColor' },
  part: { flex: 1, minWidth: 0, height: 52, marginLeft: 16, fontSize: 16, textAlign: 'right', color: '$fontColor2' },
  tip: { padding: 16, fontSize: 13, lineHeight: 20, color: '$commonDarkFont2' },
});
