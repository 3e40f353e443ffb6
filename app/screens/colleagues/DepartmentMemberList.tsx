/*
 * Puts a department's members under a navigation bar, a crumb path and a line with their number.
 * The path is worked out first, and its last entry also gives the bar its title. The rows come
 * from DepartmentMemberSearchList, which does the fetching; the total is read from the same
 * colleagues state.
 */
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { popToScene } from '../../navigations/navigation';
import { strings } from '../../services/translations';
import { inEitherLanguage } from '../../services/translations/byLanguage';
import type { DepartmentStatistics } from '../../state/colleagues/colleague';
import type { RootState } from '../../state/rootReducer';
import { createStyles } from '../../theme/styleSheet';
import { Crumb, type CrumbEntry } from './Crumb';
import { DeepRouteNav } from './DeepRouteNav';
import { DepartmentMemberSearchList } from './DepartmentMemberSearchList';

interface Props {
  department: DepartmentStatistics;
  /** Missing when the department has no further level. */
  subDepartment?: DepartmentStatistics;
}

/** Who works in a department. */
export default function DepartmentMemberList({ department, subDepartment }: Props) {
  useTheme();
  const language = useLanguage();
  const total = useSelector((state: RootState) => state.colleagues.memberTotal);
  // Without onPress the crumb has nowhere to lead, which suits only the end of the path, as Crumb
  // disables that one.
  const crumbOf = ({ kqvId, Name }: DepartmentStatistics, onPress?: () => void): CrumbEntry => ({
    id: kqvId,
    title: inEitherLanguage(Name, language),
    onPress,
  });
  // With a sub-department there are three crumbs, and the middle one goes back to
  // subDepartmentsList. Without one there are two and the department's press is disabled as the
  // last; DepartmentsList opens this screen directly then, with no such scene in between.
  const crumbs = [
    { id: '0', title: strings('colleagues.departmentList'), onPress: () => popToScene('departmentsList') },
    crumbOf(department, () => popToScene('subDepartmentsList')),
    ...(subDepartment ? [crumbOf(subDepartment)] : []),
  ];
  return (
    <View style={styles.screen}>
      <DeepRouteNav title={crumbs[crumbs.length - 1].title} />
      <Crumb data={crumbs} />
      <Text style={styles.total}>{`${strings('colleagues.department_member')}(${total})`}</Text>
      <DepartmentMemberSearchList departmentId={department.kqvId} subDepartmentId={subDepartment?.kqvId} />
    </View>
  );
}

const styles = createStyles({
  screen: { flex: 1, backgroundColor: '$backgroundColor' },
  total: { paddingHorizontal: 20, paddingVertical: 8, fontSize: 13, lineHeight: 18, color: '$grayDarkFont3' },
});
