/*
 * Edits one award, or a new one if it comes without a kqvId. Texts are written in a separate scene
 * and the day is chosen in a dialog, and both report back through change into one kept form.
 * Saving runs the newest stored entry through the form's over, adds the id, and dispatches what
 * nextTry returns.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { DateDialog } from '../../components/DatePicker/DateDialog';
import { useKeptForm } from '../../components/Form/useKeptForm';
import { PickerItem } from '../../components/Profile/PickerItem';
import { momentOfDay, storedDay } from '../../components/Resume/months';
import { newestEntry, nextTry } from '../../components/Resume/newestEntry';
import { ResumeEditor } from '../../components/Resume/ResumeEditor';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { strings } from '../../services/translations';
import { removeAward, saveAward } from '../../state/achievement/actions';
import type { Award } from '../../state/achievement/award';
import { ask } from '../../state/requests';
import { getObjProperty } from '../../services/translations/byLanguage';
import { useLastTry } from '../../utils/useLastTry';

/**
 * Turns missing values into definite ones, so the form has the same four fields for a new award as
 * for a stored one. The ?? operator also covers null, whereas the default of AwardName covers
 * undefined alone. Fields not named here, such as kqvId, are dropped.
 */
const fieldsOf = ({ AwardName = '', AwardInstitution, Info, AwardDate }: Award) => ({
  AwardName,
  AwardInstitution: AwardInstitution ?? '',
  Info: Info ?? '',
  AwardDate: AwardDate ?? null,
});

/** One honour or award of the member. */
export default function ManageAwards(award: Award) {
  // The scene's props are the award itself, not an object with a data field.
  const { kqvId = '' } = award;
  const language = useLanguage();
  const dispatch = useDispatch();
  const [isChoosingDay, setChoosingDay] = useState(false);
  const stored = fieldsOf(award);
  // Uses || because kqvId defaults to an empty text, which ?? would keep. The form, the last try
  // and the text scenes build on this key, for example award.new.Info for the explanation of a new
  // award.
  const key = `award.${kqvId || 'new'}`;
  const lastTry = useLastTry(key, api.saveAward);
  const { values, change, over, hasChanged, forget } = useKeptForm(key, stored, { lastTry });
  // For display and for the dialog. The form keeps AwardDate in its stored form, and a chosen day
  // goes back through momentOfDay before it is put there.
  const day = storedDay(values.AwardDate);

  // Each text allows 100 unless the caller says otherwise; the explanation asks for 500. Of the
  // three, just AwardName is marked as required, matching the condition for saving.
  const textRow = (
    field: 'AwardName' | 'AwardInstitution' | 'Info',
    title: string,
    placeholder: string,
    maxLength = 100,
  ) => {
    const text = getObjProperty(values[field], language);
    return (
      <PickerItem
        required={field === 'AwardName'}
        numberOfLines={3}
        itemNameText={title}
        contentText={text}
        onPress={() =>
          openScene('fillContent', {
            keptAs: `${key}.${field}`,
            title,
            text,
            placeholder,
            maxLength,
            getSelectData: (written) => change({ [field]: written }),
          })
        }
      />
    );
  };

  const save = async () => {
    // The id is added back after the spread because fieldsOf leaves it out. Without it, an edited
    // award would be sent with nothing to tell which one it is.
    const entry = { ...(await over(newestEntry(award, api.getUserAwards), fieldsOf)), kqvId };
    return ask(dispatch, saveAward(await nextTry(entry, lastTry)));
  };

  // A new award gets no remove action, as there is no id to remove. Removing hands over the stored
  // fields along with the id, not the values being typed.
  return (
    <ResumeEditor
      title={strings('profile.awards')}
      hasChanged={hasChanged}
      canSave={Boolean(values.AwardName)}
      save={save}
      forget={forget}
      remove={kqvId ? () => ask(dispatch, removeAward({ AwardId: kqvId }, { ...stored, kqvId })) : undefined}
    >
      {textRow('AwardName', strings('profile.awardName'), strings('profile.awardName_text'))}
      {textRow('AwardInstitution', strings('profile.awardGroup'), strings('profile.awardGroup_text'))}
      <PickerItem itemNameText={strings('profile.awardDate')} contentText={day} onPress={() => setChoosingDay(true)} />
      {isChoosingDay && (
        <DateDialog
          label={strings('profile.awardDate')}
          day={day}
          first="1970-01-01"
          onClose={() => setChoosingDay(false)}
          onConfirm={(chosen) => {
            setChoosingDay(false);
            change({ AwardDate: momentOfDay(chosen) });
          }}
        />
      )}
      {textRow('Info', strings('profile.explain'), strings('profile.explain_text'), 500)}
    </ResumeEditor>
  );
}
