/*
 * Edits one education entry whose kind is already settled, either by the entry or by a choice made
 * before. The kind decides the labels, whether a degree is asked for, and the type that is sent.
 * Group, degree, link and months live in one kept form, and saving merges the newest stored entry
 * with it through over before the months are turned back into a period.
 */
import { useDispatch } from 'react-redux';
import { useKeptForm } from '../../../components/Form/useKeptForm';
import { choiceText } from '../../../components/Profile/choiceText';
import { PickerItem } from '../../../components/Profile/PickerItem';
import { useLoadedList } from '../../../components/Profile/useLoadedList';
import { GroupField } from '../../../components/Resume/GroupField';
import { isGoodLink, LinkField } from '../../../components/Resume/LinkField';
import { monthsOf, periodOf } from '../../../components/Resume/months';
import { newestEntry, nextTry } from '../../../components/Resume/newestEntry';
import { PeriodFields } from '../../../components/Resume/PeriodFields';
import { ResumeEditor } from '../../../components/Resume/ResumeEditor';
import { useLanguage } from '../../../context/useLanguage';
import { useScene } from '../../../navigations/useScene';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../../services/translations/byLanguage';
import { EducationTypeEnum, EduTypeDisplayText, ModalType } from '../../../state/accounts/userEnums';
import { removeEducation, saveEducation } from '../../../state/experience/actions';
import type { Education } from '../../../state/experience/records';
import { getDegree, type NamedOption } from '../../../state/lookups/actions';
import { ask } from '../../../state/requests';
import { useBeforePaint } from '../../../utils/useBeforePaint';
import { useLastTry } from '../../../utils/useLastTry';

/**
 * What is left after the three named fields goes to monthsOf, so the form works with months
 * instead of the stored dates. Further fields of the entry, such as kqvId, are in that rest too,
 * which is why save adds the id explicitly.
 */
const fieldsOf = ({ Group, Degree, Url = '', ...period }: Education) => ({ Group, Degree, Url, ...monthsOf(period) });

interface Props {
  /**
   * Partial because a caller may know no more than the name of the kind; the title therefore has a
   * fallback for a missing DisplayText.
   */
  kind: Partial<NamedOption>;
  data?: Education;
}

/** Where the member learned, from when to when, and what a school awarded. */
export function EducationForm({ kind, data = {} }: Props) {
  const language = useLanguage();
  const dispatch = useDispatch();
  const scene = useScene();
  const loadedList = useLoadedList();
  // Makes the degree row appear and also makes it a condition for saving. Both must follow the
  // same test, or a form could demand a degree it does not show.
  const isSchool = kind.Name === EducationTypeEnum.School;
  const { kqvId } = data;
  // A new entry is keyed by its kind, so what was typed for a new school does not turn up in a new
  // training of another kind.
  const key = `education.${kqvId ?? kind.Name}`;
  const lastTry = useLastTry(key, api.saveEducation);
  const { values, change, over, hasChanged, forget } = useKeptForm(key, fieldsOf(data), { lastTry });
  // Requests the degrees as the form opens, ahead of a press on the degree row.
  useBeforePaint(() => void dispatch(getDegree()));

  // Waits for the list before opening the scene, because the choices are passed as a scene
  // parameter and would not arrive later by themselves.
  const pickDegree = async () => {
    const dataList = await loadedList('degrees', getDegree());
    scene.open('pageSelect', {
      dataList,
      pageTitle: strings('profile.degree'),
      selectData: values.Degree?.Name,
      // Compares names in the current language. Without the Boolean check, two missing names would
      // be equal as undefined, and a choice with no name in this language would appear selected.
      selectDataFilter: (selected, choice) => Boolean(choice[language]) && selected[language] === choice[language],
      // The picked item is itself the name by language, so it is wrapped to match the shape of a
      // stored Degree.
      getSelectData: ({ item }) => change({ Degree: { Name: item as NameByLanguage } }),
    });
  };
  const save = async () => {
    // Ends with false before any request is sent, so a link that fails the check leaves the stored
    // entry as it was.
    if (!isGoodLink(values.Url)) return false;
    const { start, end, ...rest } = await over(newestEntry(data, api.getUserEducations), fieldsOf);
    // The months are taken out of the rest and go back in as a period. EducationType is sent as
    // the bare name, though a stored entry carries it as an object with a Name.
    const entry = { kqvId, ...rest, ...periodOf({ start, end }), EducationType: kind.Name };
    return ask(dispatch, saveEducation(await nextTry(entry, lastTry)));
  };

  // A group is needed for each kind, a degree for schools alone: a fellowship with a group and no
  // degree can be saved. Removing is offered once the entry has an id.
  return (
    <ResumeEditor
      title={inEitherLanguage(kind.DisplayText, language) || EduTypeDisplayText.School[language]}
      hasChanged={hasChanged}
      canSave={Boolean(values.Group && (!isSchool || values.Degree))}
      save={save}
      forget={forget}
      remove={kqvId ? () => ask(dispatch, removeEducation(kqvId)) : undefined}
    >
      <GroupField
        label={isSchool ? strings('userInfo.school_name') : strings('userInfo.group_name')}
        group={values.Group}
        modalType={ModalType.School}
        onChange={(group) => change({ Group: group })}
      />
      {isSchool && (
        <PickerItem
          required
          itemNameText={strings('profile.degree')}
          contentText={choiceText(values.Degree?.Name, language)}
          onPress={pickDegree}
        />
      )}
      <PeriodFields title={strings('userInfo.school_time')} months={values} onChange={change} />
      <LinkField label={strings('profile.addLink')} link={values.Url} onChange={(link) => change({ Url: link })} />
    </ResumeEditor>
  );
}
