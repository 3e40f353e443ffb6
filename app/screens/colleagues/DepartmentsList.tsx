/*
 * Shows the top level of departments from the store and leads on to the next level. The list is
 * fetched from its beginning on mount, on refresh and whenever lastOffboarded changes, and further
 * pages are asked for at the end of the list. Pressing a row opens either the sub-departments or,
 * where there are none, the members directly.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { getDepartmentsAndStatistics } from '../../state/colleagues/actions';
import type { DepartmentStatistics } from '../../state/colleagues/colleague';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { DepartmentRows } from './DepartmentRows';

const take = 30;

/**
 * Stands outside the component, so DepartmentRows gets the same handler on each render.
 */
function open(department: DepartmentStatistics) {
  // 0 and a missing count both go straight to the members; 3 opens the sub-departments.
  if (department.CountSubDepartment) openScene('subDepartmentsList', { parentData: department });
  else openScene('departmentMemberList', { department });
}

export default function DepartmentsList() {
  useTheme();
  useLanguage();
  const dispatch = useDispatch();
  const departments = useSelector((state: RootState) => state.colleagues.departments);
  const status = useSelector((state: RootState) => state.colleagues.departmentsStatus);
  const lastOffboarded = useSelector((state: RootState) => state.colleagues.lastOffboarded);
  // The void matters to useEffect, which would take a returned value for a cleanup function.
  const reload = () => void dispatch(getDepartmentsAndStatistics({ skip: 0, take }));
  useEffect(reload, [dispatch, lastOffboarded]);
  return (
    <View style={styles.screen}>
      <CommonNavBar title={strings('colleagues.departmentList')} />
      <DepartmentRows
        data={departments}
        status={status}
        onEndReached={() => dispatch(getDepartmentsAndStatistics({ take }))}
        onRefresh={reload}
        onPressItem={open}
      />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
