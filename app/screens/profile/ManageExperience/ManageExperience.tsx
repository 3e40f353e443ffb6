/*
 * Edits one position in the member's career. The country in the profile decides between two forms:
 * a department picker with a position list for China, and a typed job title elsewhere. The same
 * test also governs what must be filled in and whether departments are sent, so these places have
 * to change together. Values stay in one kept form until saving merges them with the newest stored
 * entry through over.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useKeptForm } from '../../../components/Form/useKeptForm';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { PickerItem } from '../../../components/Profile/PickerItem';
import { WhenProfileLoaded } from '../../../components/Profile/WhenProfileLoaded';
import { GroupField } from '../../../components/Resume/GroupField';
import { isGoodLink, LinkField } from '../../../components/Resume/LinkField';
import { monthsOf, periodOf } from '../../../components/Resume/months';
import { newestEntry, nextTry } from '../../../components/Resume/newestEntry';
import { PeriodFields } from '../../../components/Resume/PeriodFields';
import { ResumeEditor } from '../../../components/Resume/ResumeEditor';
import { FloatingInput } from '../../../components/TextInput/FloatingInput';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { Country } from '../../../services/constants/locale';
import { api } from '../../../services/api';
import { strings } from '../../../services/translations';
import { ModalType } from '../../../state/accounts/userEnums';
import { removeProfession, saveProfession } from '../../../state/experience/actions';
import type { JobDepartment, Profession } from '../../../state/experience/records';
import { inEitherLanguage, type NameByLanguage } from '../../../services/translations/byLanguage';
import { getCurrentProfile } from '../../../state/profile/selectors';
import { ask } from '../../../state/requests';
import { useLastTry } from '../../../utils/useLastTry';
import { DepartmentSelect } from './DepartmentSelect';
import { PositionSelect } from './PositionSelect';

/**
 * Set when a department itself is picked, so that a sub-department of the former one does not stay
 * beside it.
 */
const NO_DEPARTMENT = { Name: '', Id: '' };

/**
 * Department and SubDepartment are grouped into one field, so a change replaces the pair at once
 * and cannot leave halves of two choices. The remaining fields go to monthsOf, which supplies the
 * months for the form.
 */
const fieldsOf = ({ Group, Department, SubDepartment, Title, Description = '', Url = '', ...period }: Profession) => ({
  Group,
  department: { Department, SubDepartment },
  Title,
  Description,
  Url,
  ...monthsOf(period),
});

/** One position of the member: where, as what, from when to when. */
export default function ManageExperience({ data = {} }: { data?: Profession }) {
  const language = useLanguage();
  const dispatch = useDispatch();
  // Depends on the loaded profile, which is why the form below is wrapped in WhenProfileLoaded.
  // Shown earlier, it could start with the wrong layout.
  const isInChina = useSelector(getCurrentProfile).AppCountry === Country.CHINA;
  const { kqvId } = data;
  // An existing position is keyed by its id, while new ones share profession.new. The description
  // scene extends this key with its field name.
  const key = `profession.${kqvId ?? 'new'}`;
  const lastTry = useLastTry(key, api.saveProfession);
  const { values, change, over, hasChanged, forget } = useKeptForm(key, fieldsOf(data), { lastTry });
  const { Department, SubDepartment } = values.department;
  // Holds a name, not a boolean, hence the conversion at canSave. In China a department is enough
  // and the position may stay open; elsewhere the title is needed, and a name in either language
  // will do.
  const isComplete = inEitherLanguage(isInChina ? Department?.Name : values.Title, language);

  const save = async () => {
    // A link that fails the check stops the save here with false, before the stored positions are
    // requested.
    if (!isGoodLink(values.Url)) return false;
    // The grouped department and the two months are split from the rest because they exist in this
    // shape in the form alone.
    const { start, end, department, ...rest } = await over(newestEntry(data, api.getUserProfessions), fieldsOf);
    // Undoes the grouping: Department and SubDepartment return to the top level of the entry.
    // Outside China the condition is false and its spread adds nothing, so departments are left
    // out of the request. The id is put back because fieldsOf does not name it.
    const entry = { kqvId, ...rest, ...(isInChina && department), ...periodOf({ start, end }) };
    return ask(dispatch, saveProfession(await nextTry(entry, lastTry)));
  };
  // The text is written in its own scene and comes back through change, so it is part of the form
  // but not yet saved.
  const writeDescription = () =>
    openScene('fillContent', {
      keptAs: `${key}.Description`,
      title: strings('profile.responsibility'),
      text: values.Description,
      getSelectData: (text) => change({ Description: text }),
    });

  // The bar is passed separately because ResumeEditor, which has the same title, is inside the
  // wrapper. Picking a sub-department stores its parentData along with it, so the pair stays
  // consistent. An emptied job title becomes undefined, the value a new entry starts with, rather
  // than a name without text.
  return (
    <WhenProfileLoaded bar={<CommonNavBar title={strings('profile.job_exp')} />}>
      <ResumeEditor
        title={strings('profile.job_exp')}
        hasChanged={hasChanged}
        canSave={Boolean(values.Group && isComplete)}
        save={save}
        forget={forget}
        remove={kqvId ? () => ask(dispatch, removeProfession(kqvId)) : undefined}
      >
        <GroupField
          label={strings('userInfo.hospital')}
          group={values.Group}
          modalType={ModalType.Hospital}
          onChange={(group) => change({ Group: group })}
        />
        {isInChina ? (
          <>
            <DepartmentSelect
              required
              language={language}
              department={Department}
              subDepartment={SubDepartment}
              setDepartment={({ item }) =>
                change({ department: { Department: item as JobDepartment, SubDepartment: NO_DEPARTMENT } })
              }
              setSubDepartment={({ item, parentData }) =>
                change({
                  department: { Department: parentData as JobDepartment, SubDepartment: item as JobDepartment },
                })
              }
            />
            <PositionSelect
              language={language}
              position={values.Title}
              contentText={inEitherLanguage(values.Title, language)}
              setPosition={({ item }) => change({ Title: item as NameByLanguage })}
            />
          </>
        ) : (
          <FloatingInput
            required
            testID="job_title"
            label={strings('profile.title')}
            value={values.Title?.[language] ?? ''}
            onChangeText={(text) => change({ Title: text ? { [language]: text } : undefined })}
          />
        )}
        <PeriodFields title={strings('profile.work_time')} months={values} onChange={change} />
        <PickerItem
          numberOfLines={3}
          itemNameText={strings('profile.responsibility')}
          contentText={values.Description}
          onPress={writeDescription}
        />
        <LinkField label={strings('profile.addLink')} link={values.Url} onChange={(link) => change({ Url: link })} />
      </ResumeEditor>
    </WhenProfileLoaded>
  );
}
