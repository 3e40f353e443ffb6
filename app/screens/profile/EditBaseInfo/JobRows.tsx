/*
 * Shows the job as rows that depend on the kind of member: a single school row for students, three
 * rows for everybody else. Values come from the current profile in the store, and presses go to
 * the functions of useJobPickers, which open a page and save the result. The rows hold no state of
 * their own, so a new choice appears once the stored profile changes.
 */
import { useSelector } from 'react-redux';
import { FormItem } from '../../../components/FormItem';
import { choiceText } from '../../../components/Profile/choiceText';
import { useLanguage } from '../../../context/useLanguage';
import { strings } from '../../../services/translations';
import { UserTypeEnums } from '../../../state/accounts/userEnums';
import { getCurrentProfile } from '../../../state/profile/selectors';
import { useJobPickers } from './useJobPickers';

interface Props {
  /**
   * Disables each row, whichever kind of member is shown.
   */
  isLocked: boolean;
  /**
   * Passed on to the rows as a mark; nothing here checks whether they are filled.
   */
  required: boolean;
}

/** Where the member works or learns: students have a school, all others a hospital or institution. */
export function JobRows({ isLocked, required }: Props) {
  const language = useLanguage();
  const { UserType, Education, Affiliation, Department, SubDepartment, Position } = useSelector(getCurrentProfile);
  const pick = useJobPickers();
  const common = { required, disabled: isLocked };

  // The hooks stand above this early return, because React needs them called in the same order on
  // each render, even when the kind of member changes.
  if (UserType === UserTypeEnums.Student) {
    return (
      <FormItem
        {...common}
        testID="base_info_school"
        label={strings('userInfo.school')}
        value={choiceText(Education, language)}
        placeholder={strings('profile.school_placeholder')}
        onPress={pick.school}
      />
    );
  }
  // Physicians choose department and position from lists, while others type them. A missing kind
  // also falls into the second group.
  const isPhysician = UserType === UserTypeEnums.Physician;
  // The department row prefers the sub-department and falls back to the department. The pickers
  // therefore empty SubDepartment when only a department is chosen; an old one left behind would
  // hide the new choice.
  return (
    <>
      <FormItem
        {...common}
        testID="base_info_hospital"
        label={isPhysician ? strings('userInfo.hospital') : strings('userInfo.institution')}
        value={choiceText(Affiliation, language)}
        placeholder={isPhysician ? strings('profile.hospital_placeholder') : strings('profile.group_placeholder')}
        onPress={pick.hospital}
      />
      <FormItem
        {...common}
        testID="base_info_department"
        label={isPhysician ? strings('userInfo.department') : strings('userInfo.dept')}
        value={choiceText(SubDepartment, language) || choiceText(Department, language)}
        placeholder={isPhysician ? strings('profile.department_placeholder') : strings('profile.dept_placeholder')}
        onPress={isPhysician ? pick.department : pick.typedDepartment}
      />
      <FormItem
        {...common}
        testID="base_info_position"
        label={strings('userInfo.position_title')}
        value={choiceText(Position, language)}
        placeholder={
          isPhysician ? strings('profile.position_placeholder') : strings('profile.enter_position_placeholder')
        }
        onPress={isPhysician ? pick.position : pick.typedPosition}
      />
    </>
  );
}
