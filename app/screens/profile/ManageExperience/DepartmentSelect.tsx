/*
 * A form row that shows the chosen department and opens a two-level picker for it. It keeps no
 * choice of its own: a pick goes to one of two callbacks depending on its level, and the new value
 * returns through the props. The departments are requested early and awaited before the picker
 * opens.
 */
import { useDispatch } from 'react-redux';
import { PickerItem } from '../../../components/Profile/PickerItem';
import type { Language } from '../../../services/constants/locale';
import { useLoadedList } from '../../../components/Profile/useLoadedList';
import { useScene } from '../../../navigations/useScene';
import { strings } from '../../../services/translations';
import { getNameFromObj } from '../../../services/translations/byLanguage';
import type { JobDepartment } from '../../../state/experience/records';
import { getDepartment } from '../../../state/lookups/actions';
import type { Choice, Picked } from '../../../state/lookups/sceneParams';
import { useBeforePaint } from '../../../utils/useBeforePaint';

interface Props {
  department?: JobDepartment;
  subDepartment?: JobDepartment;
  /**
   * Gets picks from the upper level; the callback below gets those from the sub-menu, whose
   * parentData a caller can use to learn the department above.
   */
  setDepartment: (picked: Picked) => void;
  setSubDepartment: (picked: Picked) => void;
  language: Language;
  required?: boolean;
}

/**
 * Entries may carry their id under either name, so both sides of a comparison go through here.
 */
const idOf = ({ Id, kqvId }: Choice) => Id || kqvId;

/** A form row for a department, or for one of those below it. */
export function DepartmentSelect({ department, subDepartment, language, required, ...props }: Props) {
  const scene = useScene();
  const loadedList = useLoadedList();
  const dispatch = useDispatch();
  useBeforePaint(() => void dispatch(getDepartment()));
  const choose = async () =>
    scene.open('pageSelect', {
      dataList: await loadedList('departments', getDepartment()),
      pageTitle: strings('userInfo.department'),
      hasSubMenu: true,
      subPageType: 'getSubDepartment',
      selectData: subDepartment,
      // The check for an id keeps two entries without one from matching, since undefined equals
      // undefined.
      selectDataFilter: (selected, choice) => Boolean(idOf(choice)) && idOf(selected) === idOf(choice),
      getSelectData: (picked) => (picked.subPage ? props.setSubDepartment : props.setDepartment)(picked),
    });
  // The finer choice is shown first; the department's own name appears when the sub-department has
  // none.
  return (
    <PickerItem
      required={required}
      itemNameText={strings('userInfo.department')}
      contentText={getNameFromObj(subDepartment, language) || getNameFromObj(department, language)}
      onPress={choose}
    />
  );
}
