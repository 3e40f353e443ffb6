/*
 * Joins a search field, the member list in the store and the paging of usePeopleSearch. Typed text
 * goes to search, which asks anew after a pause; reaching the end asks for more, and a refresh
 * starts from the top with the same text. Each request goes out as a dispatched action, and the
 * rows come back through the selectors, not as a return value.
 */
import { useDispatch, useSelector } from 'react-redux';
import { StaticSearchInput } from '../../components/Search/StaticSearchInput';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import { clearUsersInOneDepartment, getUsersInOneDepartment } from '../../state/colleagues/actions';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';
import { ColleagueRows } from './ColleagueRows';
import { usePeopleSearch } from './usePeopleSearch';

interface Props {
  /** Without both, the member's own department. */
  departmentId?: string;
  subDepartmentId?: string;
}

/** The people of one department, and a field to look for somebody among them. */
export function DepartmentMemberSearchList({ departmentId, subDepartmentId }: Props) {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  // One list serves whichever department is shown, since it is not kept per department.
  const members = useSelector((state: RootState) => state.colleagues.memberList);
  const status = useSelector((state: RootState) => state.colleagues.memberListStatus);
  // Clears the members of the department that was shown before.
  useBeforePaint(() => void dispatch(clearUsersInOneDepartment()));
  // Has to stay below the clearing above, because usePeopleSearch sends its first request through
  // useBeforePaint too; the other way round, the clearing would follow the request. Both ids are
  // added to every query, so a search stays within the department.
  const { search, more, refresh } = usePeopleSearch((query) =>
    dispatch(getUsersInOneDepartment({ ...query, departmentId, subDepartmentId })),
  );
  return (
    <>
      <StaticSearchInput
        touchable={false}
        placeholder={strings('colleagues.search_members')}
        customerStyle={{ searchBarContainer: styles.search }}
        onChangeText={search}
      />
      <ColleagueRows data={members} status={status} onEndReached={more} onRefresh={refresh} />
    </>
  );
}

const styles = createStyles({ search: { backgroundColor: '$backgroundThirdColor' } });
