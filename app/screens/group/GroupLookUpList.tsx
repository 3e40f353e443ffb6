/*
 * Lets a member pick a group from search results or confirm a name of their own, and hands either
 * one to `onSelected`. Each change of the field updates the shown text and passes the trimmed text
 * on to the search. A pressed result and the confirm button end in the same `choose`, so both are
 * subject to its check that the page is still shown.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useAskedLeave } from '../../components/Form/useAskedLeave';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../components/NavBar/NavBarText';
import { GroupResults } from '../../components/Profile/GroupResults';
import { useGroupSearch } from '../../components/Profile/useGroupSearch';
import { ClearTextInput } from '../../components/TextInput/ClearTextInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { useScene } from '../../navigations/useScene';
import { strings } from '../../services/translations';
import { clearGroupLookUp } from '../../state/lookups/actions';
import type { Choice, GroupLookUpParams } from '../../state/lookups/sceneParams';
import { createStyles } from '../../theme/styleSheet';
import { getObjProperty } from '../../services/translations/byLanguage';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { useSending } from '../../utils/useSending';

/** Where a member works or learns: an institution that is found, or a typed name. Whoever asked for it closes the page. */
export default function GroupLookUpList({ title, placeholder, selectedData, onSelected }: GroupLookUpParams) {
  useTheme();
  const language = useLanguage();
  const { isShown } = useScene();
  const dispatch = useDispatch();
  const search = useGroupSearch();
  // Read once, when the page is mounted: a later change of `selectedData` or of the language does
  // not move the name that the typed text is compared with.
  const [name] = useState(() => getObjProperty(selectedData?.Name, language));
  const [text, setText] = useState(name);
  const typed = text.trim();
  // True for text that is neither blank nor the opening name. If the page opened with "Oxford",
  // then "Oxford " and an empty field give false, and "Oxf" gives true.
  const leave = useAskedLeave(typed !== '' && typed !== name);
  // The store outlives this page, so the look-up is cleared before the first paint, not after an
  // old result has been seen.
  useBeforePaint(() => void dispatch(clearGroupLookUp()));

  const changeText = (next: string) => {
    setText(next);
    search.searchSoon(next.trim());
  };
  const [choose] = useSending(async (group: Choice) => {
    if (isShown()) await onSelected(group);
  });
  const confirm = () => {
    // The Id belongs to the opening name alone. With Id "7" and "Oxford", confirming "Oxford"
    // sends both, while "Oxford B" sends just a name. Without an Id the spread adds nothing, so
    // the key is absent and not undefined.
    const Id = typed === name ? selectedData?.Id : undefined;
    void choose({ Name: { [language]: typed }, ...(Id && { Id }) });
  };

  return (
    <View style={styles.page}>
      <CommonNavBar
        title={title}
        rightChild={<NavBarText disabled={!typed}>{strings('common.confirm')}</NavBarText>}
        rightDisabled={!typed}
        onPressLeft={leave}
        onPressRight={confirm}
      />
      <ClearTextInput
        autoFocus
        testID="group_look_up_input"
        accessibilityLabel={title}
        value={text}
        placeholder={placeholder}
        container={styles.field}
        style={styles.input}
        onChangeText={changeText}
      />
      <GroupResults search={search} pressItem={({ item }) => void choose(item)} />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  field: { margin: 16, backgroundColor: '$backgroundColor' },
  // At the right stands the cross that empties the field.
  input: { paddingLeft: 20 },
});
