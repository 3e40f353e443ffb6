/*
 * Edits a single text in the current language and hands the result to the onSave of whoever opened
 * the page. The caller's value comes either with its texts under Name or as the texts themselves,
 * and hasNameField selects the form for both reading and returning.
 */
import { View } from 'react-native';
import { useState } from 'react';
import { EditorPage } from '../../components/Form/EditorPage';
import { ClearTextInput } from '../../components/TextInput/ClearTextInput';
import { useLanguage } from '../../context/useLanguage';
import type { EnterProfileParams } from '../../state/lookups/sceneParams';
import { createStyles } from '../../theme/styleSheet';
import { getObjProperty } from '../../services/translations/byLanguage';
import { lengthOf } from '../../utils/texts';

const LONGEST_TEXT = 100;

/** One short text of the base information. */
export default function EnterProfilePage({
  title,
  defaultValue = {},
  hasNameField = true,
  onSave,
}: EnterProfileParams) {
  const language = useLanguage();
  // Kept from the first render, so later changes of the props or the language do not shift what
  // the text is compared with.
  const [initial] = useState(() => getObjProperty(hasNameField ? defaultValue.Name : defaultValue, language));
  const [text, setText] = useState(initial);
  // Spaces at the ends count neither as a change nor towards the length, and spaces alone count as
  // empty, which blocks saving.
  const typed = text.trim();
  const length = lengthOf(typed, LONGEST_TEXT);

  const save = () => {
    // An unchanged text returns the whole original value, with its id and other languages. A
    // changed one returns a new object holding just the current language, because the old id and
    // translations belong to the old text.
    if (typed === initial) return onSave(defaultValue);
    const texts = { [language]: typed };
    return onSave(hasNameField ? { Name: texts } : texts);
  };
  return (
    <EditorPage title={title} hasChanged={typed !== initial} canSave={typed !== '' && !length.isTooLong} save={save}>
      <View style={styles.card}>
        <ClearTextInput
          autoFocus
          testID="enter_profile_input"
          accessibilityLabel={title}
          value={text}
          length={length}
          container={styles.field}
          style={styles.input}
          onChangeText={setText}
        />
      </View>
    </EditorPage>
  );
}

const styles = createStyles({
  card: { padding: 16, backgroundColor: '$backgroundThirdColor' },
  field: { backgroundColor: '$backgroundColor' },
  input: { paddingLeft: 20 },
});
