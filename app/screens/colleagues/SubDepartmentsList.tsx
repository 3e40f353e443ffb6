/*
 * Lists the sub-departments of one department. Unlike the top level, the rows are held by usePages
 * in this screen, not in the store, and come straight from the api. The effect starts the paging;
 * the list then drives it through pages.more and pages.restart. A pressed row opens the members
 * with both the parent and the sub-department.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { rowsOf, usePages } from '../../components/List/usePages';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { openScene } from '../../navigations/navigation';
import { api } from '../../services/api';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { DepartmentStatistics } from '../../state/colleagues/colleague';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { DeepRouteNav } from './DeepRouteNav';
import { DepartmentRows } from './DepartmentRows';

const take = 30;

/** The fields of work within a department. */
export default function SubDepartmentsList({ parentData }: { parentData: DepartmentStatistics }) {
  useTheme();
  const language = useLanguage();
  const { rows, status, pages } = usePages<DepartmentStatistics>({ pageSize: take, keepsRows: true });
  // Not displayed; it only makes the effect run again when it changes, so that the rows and their
  // counts are fetched anew.
  const lastOffboarded = useSelector((state: RootState) => state.colleagues.lastOffboarded);
  useEffect(() => {
    // The page number is ignored, as the api goes by skip, the number of rows to pass over.
    pages.start(async (_, skip) =>
      rowsOf(await api.getSubDepartmentsAndStatistics({ skip, take, departmentId: parentData.kqvId }), 'Departments'),
    );
  }, [pages, parentData.kqvId, lastOffboarded]);
  // Stays the same while parentData does, which lets DepartmentRows keep its renderItem.
  const open = useCallback(
    (subDepartment: DepartmentStatistics) =>
      openScene('departmentMemberList', { department: parentData, subDepartment }),
    [parentData],
  );
  return (
    <View style={styles.screen}>
      <DeepRouteNav title={inEitherLanguage(parentData.Name, language)} />
      <DepartmentRows
        data={rows}
        status={status}
        onEndReached={pages.more}
        onRefresh={pages.restart}
        onPressItem={open}
      />
    </View>
  );
}

const styles = createStyles({ screen: { flex: 1, backgroundColor: '$backgroundColor' } });
