import { FormItem } from '../../../components/Profile/FormItem';
import type { Language } from '../../../services/constants/locale';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import type { JobDepartment } from '../../../state/experience/records';
import { getDepartment } from '../../../state/lookups/actions';
import type { Choice, Picked } from '../../../state/lookups/sceneParams';
import { useLookup } from '../../../state/lookups/useLookup';
import { getNameFromObj } from '../../../utils/texts';

interface Props {
  department?: JobDepartment;
  subDepartment?: JobDepartment;
  setDepartment: (picked: Picked) => void;
  setSubDepartment: (picked: Picked) => void;
  language: Language;
  required?: boolean;
}

const idOf = ({ Id, kqvId }: Choice) => Id || kqvId;

/** A form row for a department, or for one of those below it. */
export function DepartmentSelect({ department, subDepartment, language, required, ...props }: Props) {
  const withDepartments = useLookup('departments', getDepartment);
  const choose = () =>
    withDepartments((dataList) =>
      openScene('pageSelect', {
        dataList,
        pageTitle: strings('userInfo.department'),
        hasSubMenu: true,
        subPageType: 'getSubDepartment',
        selectData: subDepartment,
        selectDataFilter: (selected, choice) => Boolean(idOf(choice)) && idOf(selected) === idOf(choice),
        getSelectData: (picked) => (picked.subPage ? props.setSubDepartment : props.setDepartment)(picked),
      }),
    );
  return (
    <FormItem
      required={required}
      itemNameText={strings('userInfo.department')}
      contentText={getNameFromObj(subDepartment, language) || getNameFromObj(department, language) || ''}
      onPress={choose}
    />
  );
}
