/*
 * Supplies one function for each way of choosing or typing a part of the job. Each opens a scene
 * with the present value and a callback, and the callback saves. School and hospital go through
 * savePlace, which closes their page after success; departments and positions from lists go
 * through the covering save; typed texts return the result of the request to the editor. The
 * profile is read from the store at the moment of use, so the hook does not render again when it
 * changes.
 */
import { useDispatch, useStore } from 'react-redux';
import { askYesOrNo } from '../../../components/ConfirmDialog/askYesOrNo';
import { useLoadedList } from '../../../components/Profile/useLoadedList';
import { useLanguage } from '../../../context/useLanguage';
import { openScene } from '../../../navigations/navigation';
import { shownScene, useScene } from '../../../navigations/useScene';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import { UserTypeEnums } from '../../../state/accounts/userEnums';
import { getUserInstitutions } from '../../../state/group/actions';
import { getDepartment, getTitleOptions } from '../../../state/lookups/actions';
import type { Choice, Picked } from '../../../state/lookups/sceneParams';
import { updateMyAffiliation, updateProfile } from '../../../state/profile/actions';
import type { AffiliationChange } from '../../../state/profile/serverRequests';
import { ask } from '../../../state/requests';
import type { RootState } from '../../../state/rootReducer';
import { getObjProperty } from '../../../services/translations/byLanguage';
import { isSameChoice, withId } from './choices';
import { useProfileSaving } from './useProfileSaving';

/** Opens what each row of the job is chosen or typed on, and saves what comes of it. */
export function useJobPickers() {
  const language = useLanguage();
  const dispatch = useDispatch();
  const { getState } = useStore<RootState>();
  // A function rather than a value: after waiting for a list, the pickers still read the profile
  // as it is then.
  const current = () => getState().profile.currentProfile;
  const scene = useScene();
  const loadedList = useLoadedList();
  const save = useProfileSaving();

  /** Closes the page of the choice once it is saved. After a failure the page stays open with the choice. */
  const savePlace = async (page: ReturnType<typeof shownScene>, data: AffiliationChange) => {
    // Any result other than 'done' ends here. Only after success are the institutions requested
    // again, which changeHospital needs for its next check, and the page closed.
    if ((await ask(dispatch, updateMyAffiliation(data))) !== 'done') return;
    dispatch(getUserInstitutions());
    page.close();
  };

  /** Whoever looks after the page of a hospital cannot do so from another one. */
  const changeHospital = async (page: ReturnType<typeof shownScene>, group: Choice) => {
    const { kqvId, IsModerator, GroupName } = getState().group.userInstitutions.Institution;
    // Asks only if there is a present institution, the new one differs from it, and the member
    // moderates it. A moderator of 12 who picks 12 again is not asked; picking 15 brings the
    // question.
    if (kqvId && group.Id !== kqvId && IsModerator) {
      const question = strings('profile.change_job_claim_msg', { group: inEitherLanguage(GroupName, language) });
      const isWanted = await askYesOrNo(question, { title: strings('common.alert') });
      // There are three outcomes: yes goes on to save, an explicit false closes the page without
      // saving, and any other empty answer leaves the page open for another choice.
      if (!isWanted) return isWanted === false ? page.close() : undefined;
    }
    return savePlace(page, { Affiliation: group });
  };

  return {
    school: () =>
      openScene('groupLookUpList', {
        title: strings('userInfo.school'),
        placeholder: strings('profile.input_school_placeholder'),
        selectedData: current().Education as Choice,
        // The shown page is taken at the moment of the choice, before any waiting, so that
        // savePlace later closes this page and not whichever is on top by then.
        onSelected: (group) => savePlace(shownScene(), { Education: group }),
      }),
    hospital: () => {
      // Decides the wording alone; both kinds of member search with the same scene and save an
      // Affiliation.
      const isPhysician = current().UserType === UserTypeEnums.Physician;
      openScene('groupLookUpList', {
        title: isPhysician ? strings('userInfo.hospital') : strings('userInfo.institution'),
        placeholder: isPhysician
          ? strings('profile.input_hospital_placeholder')
          : strings('profile.institution_placeholder'),
        selectedData: current().Affiliation as Choice,
        onSelected: (group) => changeHospital(shownScene(), group),
      });
    },
    department: async () => {
      const dataList = (await loadedList('departments', getDepartment())) as Choice[] | null;
      scene.open('pageSelect', {
        dataList,
        pageTitle: strings('userInfo.department'),
        hasSubMenu: true,
        subPageType: 'getSubDepartment',
        selectData: current().SubDepartment as Choice,
        selectDataFilter: isSameChoice,
        // A choice on the sub-page saves both levels; one on the main page empties the
        // sub-department. withId copies the list's id to the name used in the profile: { kqvId: 7
        // } becomes { kqvId: 7, Id: 7 }, and a record without any id is copied without one.
        getSelectData: ({ item = {}, subPage, parentData = {} }: Picked) =>
          save(
            subPage
              ? { SubDepartment: withId(item), Department: withId(parentData) }
              : { SubDepartment: {}, Department: withId(item) },
          ),
      });
    },
    typedDepartment: () =>
      openScene('enterProfilePage', {
        title: strings('userInfo.dept'),
        defaultValue: current().Department as Choice,
        // Empties the sub-department too, since the row would otherwise go on showing it in place
        // of the typed department.
        onSave: (value) => ask(dispatch, updateProfile({ Department: withId(value), SubDepartment: {} })),
      }),
    position: async () => {
      const dataList = await loadedList('titleOptions', getTitleOptions());
      scene.open('pageSelect', {
        dataList,
        pageTitle: strings('userInfo.position_title'),
        selectData: current().Position,
        // Titles are compared by their text in the current language. A choice without such a text
        // never matches, or it would equal a profile whose title lacks one as well.
        selectDataFilter: (selected, choice) =>
          Boolean(choice[language]) && getObjProperty(selected, language) === choice[language],
        getSelectData: ({ item }: Picked) => save({ Position: item }),
      });
    },
    typedPosition: () =>
      openScene('enterProfilePage', {
        title: strings('userInfo.position_title'),
        defaultValue: current().Position,
        hasNameField: false,
        // Without a name field the texts lie directly on the value, as in { en: 'Nurse' }, which
        // is the form Position is saved in; a typed department has them under Name.
        onSave: (value) => ask(dispatch, updateProfile({ Position: value })),
      }),
  };
}
