/*
 * Edits one publication, or a new one when `data` has no `kqvId`. `fieldsOf` turns the record into
 * form values, `useKeptForm` holds these under a key, and `save` builds a record from them again
 * and sends it. The form and the save share `lastTry`, which goes by the same key. `ResumeEditor`
 * is given the actions to save, forget and remove, and calls `leave` once an entry has been
 * removed.
 */
import { View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { isGoodLink, LinkField } from '../../components/Resume/LinkField';
import { MonthField } from '../../components/Resume/MonthField';
import { storedMonth } from '../../components/Resume/months';
import { newestEntry, nextTry } from '../../components/Resume/newestEntry';
import { ResumeEditor } from '../../components/Resume/ResumeEditor';
import { TextInput } from '../../components/TextInput/TextInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { jumpToScene } from '../../navigations/navigation';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { removePublication, savePublication } from '../../state/experience/actions';
import type { Publication } from '../../state/experience/records';
import { ask } from '../../state/requests';
import type { RootState } from '../../state/rootReducer';
import { createStyles, styleVariable } from '../../theme/styleSheet';
import { getObjProperty } from '../../services/translations/byLanguage';
import { lengthOf } from '../../utils/texts';
import { useLastTry } from '../../utils/useLastTry';

const LONGEST = 500;

/** One publication of the member, in the member's own words. */
export default function ManagePublication({ data = {} }: { data?: Publication }) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  const { close, isShown } = useScene();
  const { kqvId } = data;
  // Serves both the record the page was opened with and, on saving, the newest one, so both reach
  // the form in the same shape. A missing `Url` becomes an empty string here, which keeps the
  // field controlled.
  const fieldsOf = ({ Info, Url = '', PublishDate }: Publication) => ({
    Info: getObjProperty(Info, language),
    Url,
    month: storedMonth(PublishDate),
  });
  // A record with the id 42 gets `publication.42`, one without an id `publication.new`, so what
  // was typed for one record does not turn up in another. New entries share a single key.
  const key = `publication.${kqvId ?? 'new'}`;
  const lastTry = useLastTry(key, api.savePublication);
  const { values, change, over, hasChanged, forget } = useKeptForm(key, fieldsOf(data), { lastTry });

  const length = lengthOf(values.Info, LONGEST);

  const save = async () => {
    // A link that does not pass ends the save with false, before the newest entry is asked for or
    // anything is sent.
    if (!isGoodLink(values.Url)) return false;
    // What is sent comes from the awaited result of `over`, not directly from `values`. The month
    // is taken out because the record carries it as `PublishDate`: 2024-03 becomes 1709251200000,
    // and no month becomes an empty string.
    const { month, ...rest } = await over(newestEntry(data, api.getUserPublications), fieldsOf);
    // A month is kept as its first day in UTC.
    const entry: Publication = { kqvId, ...rest, PublishDate: month ? Date.parse(month) : '' };
    // `nextTry` has to finish first, because its result, and not `entry` itself, is what gets
    // sent.
    return ask(dispatch, savePublication(await nextTry(entry, lastTry)));
  };
  /** Without any publication there is no list to go back to. */
  const leave = () => {
    // Reads the store at the moment of leaving, since a value from the last render could be older
    // than the removal. The jump to `me` is made only while this page is still shown, so that a
    // member who has moved on is not pulled away.
    if (getState().experience.publications.length) close();
    else if (isShown()) jumpToScene('me');
  };

  return (
    <ResumeEditor
      title={strings('common.publication')}
      hasChanged={hasChanged}
      canSave={values.Info.trim() !== '' && !length.isTooLong}
      save={save}
      forget={forget}
      remove={kqvId ? () => ask(dispatch, removePublication(kqvId, data)) : undefined}
      onRemoved={leave}
    >
      <View style={styles.box}>
        <TextInput
          multiline
          autoFocus
          testID="publication_info"
          accessibilityLabel={strings('common.publication')}
          value={values.Info}
          length={length}
          counter="/"
          placeholder={strings('profile.pubPlaceholder')}
          placeholderTextColor={styleVariable('$grayDarkFont3')}
          style={styles.input}
          onChangeText={(text) => change({ Info: text })}
        />
      </View>
      <MonthField
        label={strings('profile.publish_time')}
        month={values.month}
        onChange={(month) => change({ month })}
      />
      <LinkField label={strings('profile.publish_link')} link={values.Url} onChange={(link) => change({ Url: link })} />
    </ResumeEditor>
  );
}

const styles = createStyles({
  box: { height: 200, marginTop: 16, padding: 12, borderRadius: 8, backgroundColor: '$backgroundColor' },
  input: { flex: 1, fontSize: 16, lineHeight: 22, textAlignVertical: 'top', color: '$fontColor2' },
});
